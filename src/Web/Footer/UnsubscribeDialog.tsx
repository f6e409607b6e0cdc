/*
 * Asks for an email address or phone number and sends it off to be unsubscribed. The caller owns
 * whether the dialog is visible, while the entry and its fault live here. Both the button and the
 * Enter key run submit, which checks the entry with faultOf, and either shows and announces the
 * fault or clears the field, closes the dialog and dispatches the action.
 */
import { useId, useState } from 'react';
import { View } from 'react-native';
import { unsubscribeAction } from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { errorWords } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/FieldError';
import { K3VMUITextInput } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getAppNameForWeb } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { checkIsValidEmail, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { announce } from '#/platform/ui/announce';
import { VIEW_ID } from '#/YumviaApp/HomeModule/YumviaHomeViewIds';

/**
 * The dialog does not hide itself: it calls onClose, and the owner has to set isVisible to false.
 */
interface UnsubscribeDialogProps {
  readonly isVisible: boolean;
  readonly onClose: () => void;
  readonly screenName: string;
}

/** What is wrong with an entry, as a text's key. A phone number is written in digits only. */
function faultOf(entry: string) {
  // Has to come first, because Number turns an empty or blank string into 0, which would pass
  // below as a number.
  if (!isValidString(entry.trim())) return 'UNSUBSCRIBE_ERROR_MESSAGE';
  // "07700900100" converts and is accepted. "07700 900 100" gives NaN because of its spaces, and
  // as it is no email address either, it ends as INVALID_EMAIL.
  const isNumber = !Number.isNaN(Number(entry));
  return isNumber || checkIsValidEmail(entry) ? null : 'INVALID_EMAIL';
}

/** Ends offers to an address or a number, whoever's they are. */
export function UnsubscribeDialog({ isVisible, onClose, screenName }: UnsubscribeDialogProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { black } = useColors();
  const isWide = useIsWide();
  const dispatch = useAppDispatch();
  // The empty string stands in for a missing name, so that the description can still be formatted.
  const siteName = getAppNameForWeb(useAppSelector(({ appState }) => appState.appName)) ?? '';
  // Ties the field to its error message: errorWords gets this id, and the message below the field
  // carries it.
  const errorId = useId();
  // Kept here and not in the form, so a half-typed entry is still there if the dialog is closed
  // and opened again while this component stays mounted.
  const [entry, setEntry] = useState('');
  // Holds the key of a text and not the words, so the message follows the language. Null means
  // nothing to complain of.
  const [fault, setFault] = useState<ReturnType<typeof faultOf>>(null);

  function submit() {
    const found = faultOf(entry);
    // Set even when null, which removes a message left from an earlier try.
    setFault(found);
    if (found) {
      // The words are drawn below the field as well; this passes them on for those who do not see
      // the message appear.
      announce(texts[found]);
      return;
    }
    // Clearing the state does not touch the entry of this draw, so the dispatch two steps on still
    // sends what was typed. It goes out exactly as typed, without trimming.
    setEntry('');
    onClose();
    dispatch(unsubscribeAction(entry));
  }
  // Reads the state around it, so it is made anew at each draw and shows the current entry and
  // fault.
  const form = () => (
    <K3VView screenName={screenName} id={VIEW_ID.UNSUBSCRIBE_MAIN_VIEW}>
      <CloseButton
        screenName={screenName}
        id={VIEW_ID.UNSUBSCRIBE_CLOSE_BUTTON}
        size={16}
        color={black}
        style={styles.close}
        onPress={onClose}
      />
      <K3VView
        screenName={screenName}
        id={VIEW_ID.UNSUBSCRIBE_SUB_CONTAINER_VIEW}
        style={styles.column}
      >
        <K3VText
          screenName={screenName}
          id={VIEW_ID.UNSUBSCRIBE_TITLE}
          role="heading"
          aria-level={2}
          style={styles.title}
        >
          {texts.UNSUBSCRIBE_HEADER}
        </K3VText>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.UNSUBSCRIBE_DESCRIPTION}
          style={styles.description}
        >
          {texts.formatString(texts.UNSUBSCRIBE_DESCRIPTION_TEXT, siteName)}
        </K3VText>
        <View style={styles.field}>
          <K3VMUITextInput
            screenName={screenName}
            label={texts.UNSUBSCRIBE_EMAIL_PHONE}
            value={entry}
            onChangeText={(text) => {
              // Typing takes the message away at once. The new text is not checked until the next
              // submit.
              setFault(null);
              setEntry(text);
            }}
            submitBehavior="submit"
            onSubmitEditing={submit}
            autoFocus
            inputMode="email"
            autoCapitalize="none"
            changeUnderlineColor={Boolean(fault)}
            {...(fault && errorWords(errorId, texts[fault]))}
          />
          {fault && (
            <K3VText
              screenName={screenName}
              id={VIEW_ID.UNSUBSCRIBE_TEXT_INPUT_ERROR}
              nativeID={errorId}
              style={styles.error}
            >
              {texts[fault]}
            </K3VText>
          )}
        </View>
        <View style={styles.whole}>
          <K3VButton uppercase title={texts.UNSUBSCRIBE} onPress={submit} />
        </View>
      </K3VView>
    </K3VView>
  );
  // The modal gets the title but does not show it, as the form draws its own heading with the same
  // words. Side margins of 35% leave the middle 30% of a wide page, and 5% leave 90% of a narrow
  // one.
  return (
    <K3VModal
      isVisible={isVisible}
      requestClose={onClose}
      title={texts.UNSUBSCRIBE_HEADER}
      isTitleVisible={false}
      customView={form}
      modalContainerStyle={{ marginHorizontal: isWide ? '35%' : '5%' }}
    />
  );
}

/**
 * The column centres its children, which would shrink them to their content. The field and the
 * button's wrapper therefore ask for the full width.
 */
const useStyles = makeStyles((colors) => ({
  close: { ...circle(32), alignSelf: 'flex-end' },
  column: { alignItems: 'center', gap: 12 },
  title: { ...typography('BOLD', 20, 26), textAlign: 'center' },
  description: { ...typography('REGULAR', 14, 21), textAlign: 'center', color: colors.textGrey },
  whole: { width: '100%' },
  field: { width: '100%', gap: 4 },
  error: { ...typography('REGULAR', 12, 17), color: colors.borderRed },
}));
