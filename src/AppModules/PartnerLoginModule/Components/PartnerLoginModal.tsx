import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { K3VMUITextInput } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { Spinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/Spinner';
import { Form, useForm } from '#/K3VBaseModule/UI/Form/Form';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { loginPartnerAction, loginPartnerUpdateAction } from '../PartnerLoginActions';
import { PARTNER_LOGIN_MODAL_FROM, type PartnerLoginFrom } from '../PartnerLoginModels';

const screenName = 'partner_login';
const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

function complaintAbout(email: string, password: string): string {
  if (!email || !password) return 'Email is required';
  return EMAIL.test(email) ? '' : 'Please enter a valid email address';
}

interface PartnerLoginModalProps {
  readonly isVisible: boolean;
  readonly onClose: () => void;
  /** The address of the partner's logo. */
  readonly partnerLogo?: string;
  readonly from: PartnerLoginFrom;
  /** Without one the login is for the takeaway in view. */
  readonly storeId?: LooseNumber | Missing;
}

/** What is known of the login at that takeaway: the state holds one at a time. */
function usePartnerLogin(storeId: LooseNumber | Missing) {
  const shown = useAppSelector(selectStoreId);
  const { isLoading, isLoggedIn, isStatusChecked, storeStatus, credentials } = useAppSelector(
    (state) => state.partnerState,
  );
  const isChecked = isStatusChecked && isSameId(storeStatus.storeId, storeId ?? shown);
  return { isLoading, isChecked, isSignedIn: isChecked && isLoggedIn, credentials };
}

/** Signs the customer in with the partner of a takeaway. */
export function PartnerLoginModal({
  isVisible,
  onClose,
  partnerLogo,
  from,
  storeId,
}: PartnerLoginModalProps) {
  const { isSignedIn, credentials } = usePartnerLogin(storeId);
  const isDone = isSignedIn && from !== PARTNER_LOGIN_MODAL_FROM.PARTNER_INTEGRATIONS_SCREEN;
  // Every login that is accepted brings new ones. Who is signed in can still open it, to change them.
  const close = useEffectEvent((_accepted: typeof credentials) => onClose());
  useEffect(() => {
    if (isDone) close(credentials);
  }, [isDone, credentials]);
  return (
    <K3VModalWrapper
      isVisible={isVisible}
      aria-label="Login"
      style={{ margin: 0, alignItems: 'center', justifyContent: 'center' }}
      onRequestClose={onClose}
    >
      <LoginForm partnerLogo={partnerLogo} storeId={storeId} onClose={onClose} />
    </K3VModalWrapper>
  );
}

type FormProps = Pick<PartnerLoginModalProps, 'partnerLogo' | 'storeId' | 'onClose'>;

function LoginForm({ partnerLogo, storeId, onClose }: FormProps) {
  const styles = useStyles();
  const { dispatch } = useAppStore();
  const { isLoading, isChecked, isSignedIn } = usePartnerLogin(storeId);
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [complaint, setComplaint] = useState('');
  const form = useForm();

  function handleLogin() {
    if (isLoading) return;
    const trouble = complaintAbout(email, password);
    setComplaint(trouble);
    if (trouble) {
      form.refuse();
      return;
    }
    const send = isChecked ? loginPartnerUpdateAction : loginPartnerAction;
    dispatch(send({ email, password }, storeId));
  }
  return (
    <View style={styles.box}>
      <CloseButton
        screenName={screenName}
        id="close"
        size={20}
        style={styles.close}
        onPress={onClose}
      />
      {partnerLogo ? (
        <View style={styles.logoPlate}>
          <K3VFastImage source={{ uri: partnerLogo }} resizeMode="contain" style={styles.logo} />
        </View>
      ) : null}
      <Form form={form} onSubmit={handleLogin}>
        <K3VMUITextInput
          screenName={screenName}
          id="email"
          label="Email"
          isOutlined
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          value={email}
          onChangeText={setEmail}
          error={complaint}
          errorText={complaint}
        />
        <K3VMUITextInput
          screenName={screenName}
          id="password"
          label="Password"
          isOutlined
          isPassword
          secureTextEntry
          autoCapitalize="none"
          autoComplete="current-password"
          value={password}
          onChangeText={setPassword}
        />
      </Form>
      {isLoading ? (
        <Spinner size="large" />
      ) : (
        <K3VButton
          screenName={screenName}
          id="login"
          title={isSignedIn ? 'Update Credentials' : 'Login'}
          onPress={handleLogin}
        />
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  box: {
    ...dialogSurface(colors),
    width: '90%',
    maxWidth: 400,
    borderRadius: 10,
    padding: 20,
    gap: 14,
  },
  close: {
    alignSelf: 'flex-end',
    ...circle(36),
    backgroundColor: colors.smoothDark,
  },
  // The partners' logos are made for white.
  logoPlate: {
    maxWidth: '100%',
    alignSelf: 'center',
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.defaultWhite,
  },
  logo: { width: 300, maxWidth: '100%', height: 80 },
}));
