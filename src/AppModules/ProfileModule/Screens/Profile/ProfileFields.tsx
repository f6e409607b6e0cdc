import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { NAME_INPUT } from '#/AppModules/AuthModule/Utils/nameRules';
import { isDisableEditMail } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Form } from '#/K3VBaseModule/UI/Form/Form';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide, useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { checkIsValidEmail } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { ProfileDetails } from '../../Components/ProfileDetails';
import { AUTO_COMPLETE_TYPES } from '../../ProfileConstants';
import { selectUpdateFailure } from '../../ProfileSelectors';
import { VIEW_ID } from '../../ProfileViewIds';
import { PhoneRow } from './PhoneRow';
import type { ProfileFormHandle } from './useProfileForm';

interface ProfileFieldsProps {
  readonly form: ProfileFormHandle;
  readonly save: () => void;
  /** Of the phone number's test ids; the other fields always have the profile's. */
  readonly screenName?: string;
  /** The form for going on as a guest. */
  readonly isGuestLogin?: boolean;
  readonly isInFront?: boolean;
  /** Fields side by side where there is room. */
  readonly isGrid?: boolean;
}

const SCREEN = SCREEN_OPTIONS.PROFILE.route_name;

/** The field that takes the focus when the form opens: the first one that lacks something. */
function useFirstToFill({ form, isGuestLogin, isInFront }: ProfileFieldsProps) {
  const { values, flags, isSignedIn } = form;
  const [atStart] = useState(() => {
    if (!isSignedIn) return undefined;
    if (values.firstName === '') return 'firstName';
    if (flags.showEmptyLastNameError) return 'lastName';
    if (values.phone === '') return 'phone';
    return flags.showValidEmailIdError ? 'emailId' : undefined;
  });
  if (!isGuestLogin) return atStart;
  if (!isInFront) return undefined;
  return form.isFilledIn ? 'emailId' : 'firstName';
}

export function ProfileFields(props: ProfileFieldsProps) {
  const { form, save, screenName = SCREEN, isGrid = false } = props;
  const { values, flags, isSignedIn, changeField } = form;
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  const { isLargeScreenMode } = useScreenModes();
  const hasFailed = useAppSelector(selectUpdateFailure) !== undefined;
  const isMailLocked =
    useAppSelector(isDisableEditMail) &&
    isSignedIn &&
    !hasFailed &&
    checkIsValidEmail(form.profile?.email);
  const focused = useFirstToFill(props);

  const shared = {
    screenName: SCREEN,
    isLandscapeTabletWebDevice: isWide,
    handleOnChangeText: changeField,
  };
  const half = isGrid ? styles.half : undefined;
  const halfIfLarge = isGrid && !isLargeScreenMode ? styles.whole : half;
  function saveChange() {
    if (form.isChanged) save();
    else if (!isWeb()) Keyboard.dismiss();
  }
  return (
    <Form isSentFromAll form={form.fields} onSubmit={saveChange}>
      <View style={isGrid && styles.grid}>
        <View style={half}>
          <ProfileDetails
            {...shared}
            {...NAME_INPUT}
            viewId={VIEW_ID.FIRST_NAME_TEXT}
            labelId={texts.FIRST_NAME}
            value={values.firstName}
            showEmptyError={flags.showEmptyFirstNameError}
            inValidError={flags.inValidFirstName}
            errorText={texts.ERROR_MESSAGE_FIRST_NAME}
            invalidErrorText={texts.PLEASE_ENTER_VALID_FIRST_NAME}
            autoComplete={AUTO_COMPLETE_TYPES.given_name}
            autoFocus={focused === 'firstName'}
          />
        </View>
        <View style={half}>
          <ProfileDetails
            {...shared}
            {...NAME_INPUT}
            viewId={VIEW_ID.LAST_NAME_TEXT}
            labelId={texts.LAST_NAME}
            value={values.lastName}
            showEmptyError={flags.showEmptyLastNameError}
            inValidError={flags.inValidLastName}
            errorText={texts.ERROR_MESSAGE_LAST_NAME}
            invalidErrorText={texts.PLEASE_ENTER_VALID_LAST_NAME}
            autoComplete={AUTO_COMPLETE_TYPES.family_name}
            autoFocus={focused === 'lastName'}
          />
        </View>
        <View style={halfIfLarge}>
          <PhoneRow form={form} screenName={screenName} takesFocus={focused === 'phone'} />
        </View>
        <View style={halfIfLarge}>
          <ProfileDetails
            {...shared}
            viewId={VIEW_ID.EMAIL_ID_TEXT}
            labelId={texts.EMAIL}
            value={values.emailId}
            inValidError={flags.showValidEmailIdError}
            invalidErrorText={texts.INVALID_EMAIL}
            autoComplete={AUTO_COMPLETE_TYPES.email}
            textContentType="emailAddress"
            disabled={isMailLocked}
            autoFocus={focused === 'emailId'}
            description={
              isSignedIn
                ? undefined
                : texts.WE_WILL_SEND_ORDER_CONFIRMATIONS_AND_RECEIPTS_TO_THIS_EMAIL
            }
          />
        </View>
      </View>
    </Form>
  );
}

const GUTTER = 8;

const useStyles = makeStyles(() => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -GUTTER },
  half: { width: '50%', paddingHorizontal: GUTTER },
  whole: { width: '100%', paddingHorizontal: GUTTER },
}));
