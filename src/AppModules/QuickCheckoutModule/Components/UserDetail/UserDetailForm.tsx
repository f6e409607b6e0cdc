import { type Ref, useImperativeHandle, useRef } from 'react';
import { Keyboard, View } from 'react-native';
import { validName } from '#/AppModules/AuthModule/Utils/nameRules';
import { AUTO_COMPLETE_TYPES } from '#/AppModules/ProfileModule/ProfileConstants';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { VIEW_ID } from '#/AppModules/ProfileModule/ProfileViewIds';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  selectDineInQuickOrder,
  selectDineInUserDetailConfig,
  selectShowDineInUserDetails,
} from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectGuestUserProfile } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { Form, useForm } from '#/K3VBaseModule/UI/Form/Form';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { checkIsValidEmail, isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { type FieldHandle, InputField } from './InputField';
import { MobileNumberField } from './MobileNumberField';

export interface UserDetailHandle {
  /** Marks the fields of what is missing in the guest's profile, and leads to the first one. */
  showErrorOnInValidFileds(): void;
}

const isEmail = (text: string) => checkIsValidEmail(text.trim());

interface UserDetailFormProps {
  readonly ref?: Ref<UserDetailHandle>;
}

/** Who orders at the table, as far as the app's settings ask for it. */
export default function UserDetailForm({ ref }: UserDetailFormProps) {
  // Whoever signs in begins with empty fields, as with an empty record.
  return <UserDetailFields key={useAppSelector(selectUserID)} ref={ref} />;
}

function UserDetailFields({ ref }: UserDetailFormProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { getState } = useAppStore();
  const asked = useAppSelector(selectDineInUserDetailConfig);
  const isQuickOrder = useAppSelector(selectDineInQuickOrder);
  const isShown = useAppSelector(selectShowDineInUserDetails) && isQuickOrder;
  const first_name = useRef<FieldHandle>(null);
  const last_name = useRef<FieldHandle>(null);
  const phone = useRef<FieldHandle>(null);
  const email = useRef<FieldHandle>(null);
  const form = useForm();
  useImperativeHandle(ref, () => ({
    showErrorOnInValidFileds() {
      const guest = selectGuestUserProfile(getState());
      const fields = { first_name, last_name, phone, email };
      for (const key of ['first_name', 'last_name', 'phone', 'email'] as const)
        if (!isNonEmptyString(guest?.[key])) fields[key].current?.setIsInvalid();
      form.refuse();
    },
  }));
  if (!isShown || !asked) return null;
  const name = asked.first_name && asked.last_name ? styles.half : styles.whole;
  return (
    <Form form={form} onSubmit={Keyboard.dismiss}>
      <View style={styles.card}>
        {asked.first_name && (
          <View style={name}>
            <InputField
              ref={first_name}
              profileKey="first_name"
              viewId={VIEW_ID.FIRST_NAME_TEXT}
              labelId={texts.FIRST_NAME}
              errorText={texts.ERROR_MESSAGE_FIRST_NAME}
              invalidErrorText={texts.PLEASE_ENTER_VALID_FIRST_NAME}
              autoComplete={AUTO_COMPLETE_TYPES.given_name}
              validator={validName}
            />
          </View>
        )}
        {asked.last_name && (
          <View style={name}>
            <InputField
              ref={last_name}
              profileKey="last_name"
              viewId={VIEW_ID.LAST_NAME_TEXT}
              labelId={texts.LAST_NAME}
              errorText={texts.ERROR_MESSAGE_LAST_NAME}
              invalidErrorText={texts.PLEASE_ENTER_VALID_LAST_NAME}
              autoComplete={AUTO_COMPLETE_TYPES.family_name}
              validator={validName}
            />
          </View>
        )}
        {asked.phone && (
          <View style={styles.whole}>
            <MobileNumberField ref={phone} />
          </View>
        )}
        {asked.email && (
          <View style={styles.whole}>
            <InputField
              ref={email}
              profileKey="email"
              viewId={VIEW_ID.EMAIL_ID_TEXT}
              labelId={texts.EMAIL}
              errorText={texts.ERROR_MESSAGE_EMAIL}
              invalidErrorText={texts.ERROR_MESSAGE_EMAIL}
              autoComplete={AUTO_COMPLETE_TYPES.email}
              textContentType="emailAddress"
              validator={isEmail}
            />
          </View>
        )}
      </View>
    </Form>
  );
}

const GUTTER = 6;

const useStyles = makeStyles((colors) => ({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginBottom: 15,
    paddingHorizontal: GUTTER,
    paddingTop: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
  },
  half: { width: '50%', paddingHorizontal: GUTTER },
  whole: { width: '100%', paddingHorizontal: GUTTER },
}));
