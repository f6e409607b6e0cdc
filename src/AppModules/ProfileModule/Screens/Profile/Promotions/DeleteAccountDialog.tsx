/*
 * Asks the user to type a shown word before his account is deleted. The typed text is kept here in
 * upper case, while the parent owns whether the dialog is visible. Pressing the red button runs
 * confirm, which compares the text with the word and then closes the dialog and dispatches the
 * deletion. Cancelling and requests to close go through leave, which also clears the text.
 */
import { useState } from 'react';
import { Keyboard, ScrollView } from 'react-native';
import { convertProfileResponseToAnalytics } from '#/K3VBaseModule/Analytics/ProfileAttributes';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectProfileResponseState } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { K3VMUITextInput } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { plainKeyboard } from '#/K3VBaseModule/Utils/plainKeyboard';
import { useDialogWidth } from '../../../Components/useDialogWidth';
import { deleteAccountAction } from '../../../ProfileActions';
import { ProfileConstants } from '../../../ProfileConstants';
import { selectSavedEmail } from '../../../ProfileSelectors';
import { VIEW_ID } from '../../../ProfileViewIds';

const SCREEN = SCREEN_OPTIONS.PROFILE.route_name;
const { DEVICE_INFO, DELETE } = ProfileConstants;

interface DialogProps {
  readonly isVisible: boolean;
  readonly close: () => void;
}

/** Deletes the account of whoever types the word that it shows. */
export function DeleteAccountDialog({ isVisible, close }: DialogProps) {
  // Redux store methods do not depend on this, so they can be taken out of the store. Using
  // getState rather than selectors means that changes in the store do not redraw the dialog.
  const { dispatch, getState } = useAppStore();
  const texts = useTexts();
  const styles = useStyles();
  const { red } = useColors();
  const isWide = useIsWide();
  const width = useDialogWidth();
  const [typed, setTyped] = useState('');
  // The word is translated and differs by language. Both it and the typed text are put in upper
  // case, so the case of the user's input does not matter.
  const word = texts.APP_DELETE.toUpperCase();

  // The text is state of this component and not of the modal. Without the reset, a dialog that
  // stays mounted would open again with the old word filled in.
  function leave() {
    close();
    setTyped('');
  }
  function confirm() {
    // Read at the moment of the press, so the profile, the country and the consent id are the
    // current ones.
    const state = getState();
    const profile = selectProfileResponseState(state);
    Keyboard.dismiss();
    trackEvent(
      SEGMENT_EVENTS.DELETE_ACCOUNT,
      convertProfileResponseToAnalytics(profile, selectCountryIso(state)),
    );
    // Spaces at the ends are forgiven: " delete " is held as " DELETE " and trimmed to "DELETE",
    // which passes. "DELET" does not. On a mismatch the dialog stays open and keeps the text, so
    // that it can be corrected.
    if (typed.trim() !== word) {
      showFailedPress(texts.DELETE_ACCOUNT_ERROR);
      return;
    }
    leave();
    const { consentId } = state.authState;
    // The address comes from selectSavedEmail, the same source that the export dialog uses, and
    // not from the text typed here.
    dispatch(deleteAccountAction(selectSavedEmail(state), consentId, DEVICE_INFO, DELETE, isWide));
  }

  // The input has no submit handler, so the keyboard's own key deletes nothing; confirm is reached
  // by the positive button. Taps that a child handles get through while the keyboard is open.
  return (
    <K3VModal
      isVisible={isVisible}
      screenName={SCREEN}
      title={`${texts.ENTER} ${word} ${texts.DELETE_ACCOUNT_MODAL_TITLE}`}
      isTitleVisible={false}
      customView={() => (
        <ScrollView
          testID={VIEW_ID.DELETE_ACCOUNT_MODAL}
          keyboardShouldPersistTaps="handled"
          style={styles.body}
        >
          <K3VText role="heading" aria-level={2} style={styles.title}>
            {texts.ENTER} <K3VText style={styles.word}>{word}</K3VText>{' '}
            {texts.DELETE_ACCOUNT_MODAL_TITLE}
          </K3VText>
          <K3VMUITextInput
            isOutlined
            autoFocus
            screenName={SCREEN}
            id={VIEW_ID.DELETE_ACCOUNT_TEXT}
            aria-label={word}
            placeholder={word}
            value={typed}
            autoCapitalize="characters"
            autoCorrect={false}
            keyboardType={plainKeyboard()}
            onChangeText={(text) => setTyped(text.toUpperCase())}
            style={styles.input}
          />
        </ScrollView>
      )}
      modalContainerStyle={width}
      textAllCaps={false}
      positiveButtonText={texts.APP_DELETE}
      positiveButtonStyle={{ backgroundColor: red }}
      positiveButtonClicked={confirm}
      negativeButtonText={texts.CANCEL.toUpperCase()}
      negativeButtonClicked={leave}
      requestClose={leave}
    />
  );
}

/**
 * A ScrollView grows to fill its parent by default; flexGrow 0 on the body stops that, so the
 * dialog fits its content.
 */
const useStyles = makeStyles((colors) => ({
  body: { flexGrow: 0, marginBottom: 20 },
  title: {
    marginBottom: 16,
    ...typography('REGULAR', 16, 22),
    textAlign: 'center',
    color: colors.black,
  },
  // There is no label above the text.
  input: { paddingTop: 8 },
  word: { ...typography('BOLD', 16, 22), color: colors.borderRed },
}));
