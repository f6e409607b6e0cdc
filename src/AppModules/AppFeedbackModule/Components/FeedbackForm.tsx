/*
 * Takes the visitor's comment and passes on the wish to send it only if there is some text. The
 * text lives with the parent and comes back as comment, while the form itself remembers whether
 * the error is shown and where the caret starts. The button and the field's own submit event run
 * the same check, which ends either in onSubmit or in the error and a focused field.
 */
import { useId, useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { errorWords } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/FieldError';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTextInput } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/K3VTextInput';
import { useLateFocus } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/useLateFocus';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { announce } from '#/platform/ui/announce';
import { APP_FEEDBACK_CONSTANTS as ID, APP_FEEDBACK_CONFIG as MS } from '../AppFeedbackConstants';

interface FeedbackFormProps {
  readonly comment: string;
  readonly onEdit: (comment: string) => void;
  readonly onSubmit: () => void;
}

export function FeedbackForm({ comment, onEdit, onSubmit }: FeedbackFormProps) {
  const styles = useStyles();
  const texts = useTexts();
  // Ties the error to the field: errorWords and the message's nativeID must get the same id.
  const missingId = useId();
  const [isMissing, setIsMissing] = useState(false);
  const { isSmallScreenMode } = useScreenModes();
  // The delay depends on the screen mode. The same ref serves submit later, when it sends the
  // visitor back to the field.
  const focus = useLateFocus(
    true,
    isSmallScreenMode ? MS.INPUT_FOCUS_TIMEOUT_MOBILE : MS.INPUT_FOCUS_TIMEOUT_DESKTOP,
  );
  // After a text that was left half written; from then on the caret is the visitor's.
  const end = comment.length;
  // Read at the first render only: with "Good" left over, start and end are both 4.
  const [caret, setCaret] = useState<{ start: number; end: number } | undefined>({
    start: end,
    end,
  });

  function edit(text: string) {
    // A caret still held at 4 would be pulled back there after each typed letter; undefined leaves
    // it to the field.
    setCaret(undefined);
    onEdit(text);
    // Deleting the text doesn't bring the error up by itself; only submit does that.
    if (text) setIsMissing(false);
  }
  function submit() {
    if (comment) {
      onSubmit();
      return;
    }
    // If the error is already showing, this changes nothing on the screen, but the visitor is
    // still told or led to the field below.
    setIsMissing(true);
    // Who is in the field already hears nothing of it by the focus.
    if (focus.input.current?.isFocused()) announce(texts.ENTER_YOUR_COMMENTS);
    else focus.input.current?.focus();
  }

  return (
    <View style={styles.form}>
      <K3VText screenName={ID.SCREEN_NAME} id={ID.FEEDBACK_TITLE} style={styles.prompt}>
        {texts.FEEDBACK_REDESIGNED_ORDER}
      </K3VText>
      <K3VTextInput
        screenName={ID.SCREEN_NAME}
        id={ID.FEEDBACK_INPUT}
        aria-label={texts.LEAVE_YOUR_COMMENTS}
        {...(isMissing && errorWords(missingId, texts.ENTER_YOUR_COMMENTS))}
        inputRef={focus.input}
        onBlur={focus.onBlur}
        selection={caret}
        value={comment}
        onChangeText={edit}
        onSubmitEditing={submit}
        returnKeyType={ID.DONE}
        multiline
        numberOfLines={4}
        style={styles.input}
      />
      {isMissing && (
        <K3VText
          screenName={ID.SCREEN_NAME}
          id={ID.FEEDBACK_VALIDATION}
          nativeID={missingId}
          style={styles.missing}
        >
          {texts.ENTER_YOUR_COMMENTS}
        </K3VText>
      )}
      <K3VButton
        screenName={ID.SCREEN_NAME}
        id={ID.FEEDBACK_SUBMIT}
        title={texts.SUBMIT}
        uppercase
        onPress={submit}
      />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  form: { padding: 16, gap: 12 },
  prompt: { ...typography('REGULAR', 14, 20), color: colors.textMain },
  input: {
    ...typography('REGULAR', 14, 20),
    minHeight: 96,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: 4,
    textAlignVertical: 'top',
  },
  missing: { ...typography('REGULAR', 12), color: colors.borderRed },
}));
