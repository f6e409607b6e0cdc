/*
 * Shows three password fields and sends the change once all of them are accepted. Values, messages
 * and eye states sit in one object, and the functions of passwordForm make the next object from it
 * after typing, leaving a field or pressing an eye. The progress of the request is kept in the
 * store: LOADING shows on the button and holds back a second request, while SUCCESS empties the
 * fields and is then cleared.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { afterPress } from '#/AppModules/AuthModule/Components/afterPress';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import type { StringKey } from '#/K3VBaseModule/Localization/LocalizationModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import {
  getPasswordMaxLength,
  getPasswordMinLength,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { Form, useForm } from '#/K3VBaseModule/UI/Form/Form';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { updateChangePasswordUIState } from '#/K3VBaseModule/UIState/UIStateActions';
import { getAPIAccessToken } from '#/K3VBaseModule/Utils/ProfileFields';
import { KeyboardAwareScrollView } from '#/platform/ui/keyboard';
import { AccountWrapper } from '../../Components/AccountWrapper';
import { ProfileDetails } from '../../Components/ProfileDetails';
import { changePasswordAction } from '../../ProfileActions';
import { SCREEN_NAME, VIEW_ID } from '../../ProfileViewIds';
import {
  checkAll,
  DEFAULT_STATE,
  isAccepted,
  leaveField,
  type PasswordField,
  toggleEye,
  typePassword,
} from './passwordForm';

/**
 * Two names for test ids: SCREEN goes to the page, the eyes and the button, ROUTE to the wrapper
 * and the fields. They aren't interchangeable for whoever looks the elements up.
 */
const SCREEN = SCREEN_NAME.CHANGE_PASSWORD;
const ROUTE = SCREEN_OPTIONS.CHANGE_PASSWORD.route_name;

/**
 * Drawn in this order. Each id is also the key of the field's entry in the form state, and the
 * return key relies on confirm_password being the last.
 */
const MATERIAL_TEXT_INPUT: readonly { id: PasswordField; label: StringKey }[] = [
  { id: 'old_password', label: 'OLD_PASSWORD_HEADER' },
  { id: 'new_password', label: 'NEW_PASSWORD_HEADER' },
  { id: 'confirm_password', label: 'CONFIRM_PASSWORD' },
];

/**
 * Joins the local entries with the progress from the store. The screen gets actions that name only
 * the field, and the lengths are added here so that typing, leaving and saving use the same
 * limits.
 */
function usePasswordForm() {
  const { dispatch, getState } = useAppStore();
  const [form, setForm] = useState(DEFAULT_STATE);
  // The fallbacks apply only to null and undefined: a configured 8 gives 8, nothing gives 7, and a
  // configured 0 would stay 0.
  const min = useAppSelector(getPasswordMinLength) ?? 7;
  const max = useAppSelector(getPasswordMaxLength) ?? 100;
  const lengths = { min, max };
  const progress = useAppSelector(({ uiState }) => uiState.changePasswordUIState);
  const isSending = progress === UI_STATE_TYPES.LOADING;

  // Only SUCCESS empties the fields; with any other progress the typed passwords stay. Setting
  // null uses the success up: the effect runs once more and returns at its first line, and a later
  // visit doesn't find an old success.
  useEffect(() => {
    if (progress !== UI_STATE_TYPES.SUCCESS) return;
    setForm(DEFAULT_STATE);
    dispatch(updateChangePasswordUIState(null));
  }, [progress, dispatch]);

  return {
    form,
    lengths,
    isSending,
    // Each change starts from the latest state, not from this render's form. That matters for
    // leave, which the screen hands to afterPress instead of calling it directly, so other changes
    // may have come in between.
    type: (field: PasswordField, text: string) =>
      setForm((now) => typePassword(now, field, text, lengths)),
    leave: (field: PasswordField) => setForm((now) => leaveField(now, field, lengths)),
    toggle: (field: PasswordField) => setForm((now) => toggleEye(now, field)),
    /** False when a field is wrong. */
    save(): boolean {
      // Asked of the store, because isSending is only as fresh as the last render. The answer is
      // true since no field is wrong: false would make the screen refuse the form while a request
      // is under way.
      if (getState().uiState.changePasswordUIState === UI_STATE_TYPES.LOADING) return true;
      // The checked entries are used from here on. setForm takes effect with the next render, so
      // form would still lack the messages just found.
      const checked = checkAll(form, lengths);
      setForm(checked);
      if (!isAccepted(checked)) return false;
      const { old_password: old, new_password: next, confirm_password: repeated } = checked;
      // Taken from the profile at the moment of sending, so a token that has changed since the
      // last render is picked up.
      const token = getAPIAccessToken(getState().profileState.profileResponse);
      dispatch(changePasswordAction(old.value, next.value, repeated.value, token));
      return true;
    },
  };
}

/**
 * The icon and its id show the opposite of the state: a visible password has EYE_CLOSE, a hidden
 * one EYE_OPEN. The label stays the same in both cases, and aria-checked tells a screen reader
 * which one holds.
 */
function Eye({ isOpen, onPress }: { readonly isOpen: boolean; readonly onPress: () => void }) {
  const texts = useTexts();
  const { textGrey } = useColors();
  const id = isOpen ? VIEW_ID.EYE_CLOSE : VIEW_ID.EYE_OPEN;
  return (
    <K3VTouchableOpacity
      screenName={SCREEN}
      id={`${id} ${VIEW_ID.BUTTON}`}
      role="switch"
      aria-checked={isOpen}
      aria-label={texts.SHOW_PASSWORD}
      hitSlop={10}
      onPress={onPress}
    >
      <K3VIcon
        screenName={SCREEN}
        id={id}
        icon={isOpen ? FONT_ICON.EYE_CLOSE : FONT_ICON.EYE_OPEN}
        size={25}
        color={textGrey}
      />
    </K3VTouchableOpacity>
  );
}

/** Replaces the password of the account; the user then signs in with the new one. */
export default function ChangePassword() {
  const texts = useTexts();
  const styles = useStyles();
  const isWide = useIsWide();
  // Two things go by the name of form: entries are the passwords with their messages, while form
  // below is the handle of the surrounding Form, needed to refuse a submission.
  const { form: entries, lengths, isSending, type, leave, toggle, save } = usePasswordForm();
  const form = useForm();
  // Serves both the button and the submission of the Form, so either way passes the same check.
  function submit() {
    if (!save()) form.refuse();
  }
  return (
    <AccountWrapper screenName={ROUTE}>
      <KeyboardAwareScrollView
        {...setTestId(SCREEN)}
        style={styles.page}
        contentContainerStyle={[styles.form, isWide && styles.wideForm]}
        keyboardShouldPersistTaps="handled"
      >
        {isWide && (
          <K3VText role="heading" aria-level={1} style={styles.title}>
            {texts.CHANGE_PASSWORD}
          </K3VText>
        )}
        <Form form={form} onSubmit={submit}>
          {MATERIAL_TEXT_INPUT.map(({ id, label }) => {
            // errorMessage is the key of a text, not the text itself. It is looked up at
            // rendering, so it follows the language, and the limits are filled in: 7 and 100 if
            // none are configured.
            const { value, errorMessage, showPassword } = entries[id];
            // The autoComplete values let a password manager fill the old password in and treat
            // the other two as a new one.
            return (
              <ProfileDetails
                key={id}
                screenName={ROUTE}
                viewId={id}
                labelId={texts[label]}
                value={value}
                isPassword
                secureTextEntry={!showPassword}
                returnKeyType={id === 'confirm_password' ? 'go' : 'next'}
                autoComplete={id === 'old_password' ? 'current-password' : 'new-password'}
                inValidError={errorMessage !== null}
                invalidErrorText={
                  errorMessage
                    ? texts.formatString(texts[errorMessage], lengths.min, lengths.max)
                    : undefined
                }
                isLandscapeTabletWebDevice={isWide}
                handleOnChangeText={(_, text) => type(id, text)}
                onBlurTextInput={() => afterPress(() => leave(id))}
                renderRightIcon={() => <Eye isOpen={showPassword} onPress={() => toggle(id)} />}
              />
            );
          })}
        </Form>
        <View style={styles.save}>
          <K3VButton
            screenName={SCREEN}
            id={VIEW_ID.CHANGE_PASSWORD_BUTTON}
            title={texts.SAVE}
            loading={isSending}
            style={styles.button}
            buttonTextStyle={styles.buttonText}
            onPress={submit}
          />
        </View>
      </KeyboardAwareScrollView>
    </AccountWrapper>
  );
}

/**
 * wideForm is laid over form, and the more specific paddings win: the sides and the top become 32,
 * while the bottom keeps 16 from padding. The right margin of 25% leaves the fields about three
 * quarters of the width.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  form: { padding: 16, paddingTop: 24 },
  wideForm: { paddingHorizontal: 32, paddingTop: 32, marginRight: '25%' },
  title: { ...typography('MEDIUM', 24), color: colors.textMain, marginBottom: 24 },
  save: { alignItems: 'center', marginTop: 8 },
  button: { minWidth: 200, borderRadius: 5, backgroundColor: colors.primaryColor },
  buttonText: { ...typography('MEDIUM', 18), color: colors.buttonTextColor },
}));
