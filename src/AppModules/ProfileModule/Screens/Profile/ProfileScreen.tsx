import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';
import { PolicyLine } from '#/AppModules/AuthModule/Components/PolicyLine';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { column } from '#/K3VBaseModule/UI/Theme/column';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { KeyboardAwareScrollView } from '#/platform/ui/keyboard';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { AccountWrapper } from '../../Components/AccountWrapper';
import { DiscardChangesModal } from '../../Components/DiscardChangesModal';
import type { ProfileParams } from '../../ProfileActions';
import { VIEW_ID } from '../../ProfileViewIds';
import { FailedUpdate } from './FailedUpdate';
import { ProfileFields } from './ProfileFields';
import { Promotions } from './Promotions/Promotions';
import { GuestButton, UpdateButton } from './SaveButtons';
import { type ProfileFormHandle, useProfileForm } from './useProfileForm';
import { useProfileSave } from './useProfileSave';
import {
  screenNameOf,
  useHeaderTick,
  useProfileFocus,
  useProfileLeave,
  useProfileOpening,
} from './useProfileVisit';

interface LayoutProps {
  readonly form: ProfileFormHandle;
  readonly params: ProfileParams;
  readonly screenName: string;
  readonly save: () => void;
  readonly back: () => void;
}

const ROOM_FOR_KEYBOARD = 150;
const SCREEN = SCREEN_OPTIONS.PROFILE.route_name;

function GuestFooter({ params, screenName, save }: LayoutProps) {
  const isOnWayToPay = params.bypassGuestAcknowledgement === true;
  return (
    <>
      {!isOnWayToPay && <PolicyLine opensTab screenName={screenName} />}
      <GuestButton isOnWayToPay={isOnWayToPay} onPress={save} />
    </>
  );
}

function PhoneLayout(props: LayoutProps) {
  const styles = useStyles();
  const { form, screenName, save } = props;
  const page = useRef<ScrollViewInstance>(null);
  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView
        ref={page}
        bottomOffset={ROOM_FOR_KEYBOARD}
        extraKeyboardSpace={ROOM_FOR_KEYBOARD}
        contentContainerStyle={styles.column}
      >
        <FailedUpdate />
        <ProfileFields form={form} screenName={screenName} save={save} />
        {hasPromotions(props) && <Promotions isWide={false} page={page} />}
      </KeyboardAwareScrollView>
      {!form.isSignedIn && (
        <View style={styles.footer}>
          <GuestFooter {...props} />
        </View>
      )}
    </View>
  );
}

function WideLayout(props: LayoutProps) {
  const { form, screenName, save } = props;
  const page = useRef<ScrollViewInstance>(null);
  const styles = useStyles();
  const texts = useTexts();
  return (
    <ScrollView
      ref={page}
      style={styles.page}
      contentContainerStyle={styles.wide}
      keyboardShouldPersistTaps="handled"
    >
      <View style={styles.titleRow}>
        <K3VText role="heading" aria-level={1} style={styles.title}>
          {texts.ACCOUNT}
        </K3VText>
        {form.isChanged && (
          <UpdateButton isSmall screenName={screenName} title={texts.UPDATE} onPress={save} />
        )}
      </View>
      <FailedUpdate />
      <ProfileFields isGrid form={form} screenName={screenName} save={save} />
      {hasPromotions(props) && <Promotions isWide page={page} />}
    </ScrollView>
  );
}

function ModalLayout(props: LayoutProps) {
  const { form, screenName, save, back } = props;
  const styles = useStyles();
  const texts = useTexts();
  return (
    <KeyboardAwareScrollView style={styles.page} contentContainerStyle={styles.wide}>
      <View style={styles.titleRow}>
        <K3VText role="heading" aria-level={1} style={styles.modalTitle}>
          {form.isSignedIn
            ? texts.UPDATE_CONTACT_DETAILS_FOR_YOUR_ORDER
            : texts.ADD_CONTACT_DETAILS_FOR_YOUR_ORDER}
        </K3VText>
        <K3VIcon
          icon={FONT_ICON.CLOSE}
          size={20}
          screenName={screenName}
          id={VIEW_ID.CLOSE_ICON}
          aria-label={texts.CLOSE}
          onPress={back}
        />
      </View>
      <FailedUpdate />
      <ProfileFields form={form} screenName={screenName} save={save} />
      {form.isSignedIn ? (
        <UpdateButton screenName={screenName} title={texts.CONTINUE_TO_PAYMENT} onPress={save} />
      ) : (
        <GuestFooter {...props} />
      )}
    </KeyboardAwareScrollView>
  );
}

/** Somebody whose order waits for his details isn't asked about promotions. */
const hasPromotions = ({ form, params }: LayoutProps) => form.isSignedIn && !params.isUpdateProfile;

/** A user's details, to be changed; or a guest's, without which he can't order. */
export default function Profile({
  navigation,
  route,
}: ScreenProps<'profile' | 'profile_modal' | 'account'>) {
  const params: ProfileParams = route.params ?? {};
  const isWide = useIsWide();
  const isModal = isWide && route.name === SCREEN_OPTIONS.PROFILE_MODAL.route_name;
  const screenName = screenNameOf(params);
  const form = useProfileForm(false);
  const save = useProfileSave({ form, params, isGuestLogin: false });
  const { isAsking, stay, back, discard } = useProfileLeave(form, params, navigation, isModal);
  useProfileOpening(form.isSignedIn);
  useProfileFocus(form, params, navigation);
  useHeaderTick(form, screenName, !isWide, navigation, { save, back });

  const wasRefused = useRef(false);
  const layout = { form, params, screenName, save, back };
  const Narrow = isWide ? WideLayout : PhoneLayout;
  return (
    <AccountWrapper screenName="profile" RemoveLeftView={isModal}>
      <MetaTagsWeb page="profile" />
      {isModal ? <ModalLayout {...layout} /> : <Narrow {...layout} />}
      <DiscardChangesModal
        isVisible={isAsking}
        screenName={screenName}
        analyticsScreenName={SCREEN}
        requestClose={stay}
        handlePositiveButtonClicked={() => {
          stay();
          wasRefused.current = !save();
        }}
        onModalHide={() => {
          // The dialog has given the focus back to what opened it.
          if (wasRefused.current) form.fields.refuse();
          wasRefused.current = false;
        }}
        handleNegativeButtonClicked={discard}
      />
    </AccountWrapper>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  column: { ...column, padding: 16 },
  footer: { ...column, padding: 16 },
  wide: { padding: 24 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 50,
    marginBottom: 16,
  },
  title: { ...typography('BOLD', 22), color: colors.black },
  modalTitle: { flexShrink: 1, ...typography('BOLD', 18), color: colors.black },
}));
