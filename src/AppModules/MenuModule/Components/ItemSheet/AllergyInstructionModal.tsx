/*
 * Draws a dialog with a text field for a note on one item or for the instructions of a whole
 * basket. The outer modal picks the title and handles closing, while the inner form holds the
 * draft, counts and checks it, and hands the cleaned text to `onSubmit`. The kept text comes in
 * through `allergyInfo` and decides whether the customer sees one button or two. Nothing is stored
 * here: the owner has to save what it is given and pass it back.
 */
import { memo, useState } from 'react';
import { Keyboard, type TextInputProps, View } from 'react-native';
import {
  DEFAULT_MAX_INSTRUCTIONS_LIMIT,
  SCREEN_NAME,
} from '#/AppModules/BasketModule/BasketConstants';
import { VIEW_ID } from '#/AppModules/BasketModule/BasketViewIds';
import {
  getInstructionPlaceHolderText,
  getInstuctionLableText,
  getInstuctionsNoteText,
  sanitizeInstructionInput,
} from '#/AppModules/BasketModule/Utils/instructions';
import { useNoteField } from '#/AppModules/BasketModule/Utils/useNoteField';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTextInput } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/K3VTextInput';
import { useLateFocus } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/useLateFocus';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { YVModal } from '#/K3VBaseModule/UI/CustomUI/YVModal/YVModal';
import { useAllergyInstructionModalStyle } from '../../Styles/AllergyInstructionModalStyle';

interface FormProps extends Pick<TextInputProps, 'onEndEditing'> {
  /** The text as it is kept now. */
  readonly allergyInfo?: Text;
  /** Without a text, the kept one goes. */
  readonly onSubmit: (text?: string) => void;
  /** In place of removing the text. */
  readonly onCancel?: () => void;
  /**
   * Used where a kept text exists; with none, the button says `texts.ADD` whatever is passed here.
   */
  readonly updateButtonTitle?: string;
  readonly cancelButtonTitle?: string;
  readonly maxLength?: LooseNumber;
  /** A note on an item; else the instructions of the whole basket. */
  readonly isFromItemInstruction?: boolean;
  /** Picks the words of the basket's instructions. */
  readonly businessType?: Text;
}

interface AllergyInstructionModalProps extends FormProps {
  readonly isVisible: boolean;
  /**
   * Called when the modal asks to close. Neither submitting nor removing calls it, so an owner
   * that wants the dialog gone after those has to lower `isVisible` itself.
   */
  readonly onCloseHandler: () => void;
  readonly ismobileBottomPosition?: boolean;
}

/**
 * Used for notes on an item too, although it names the basket's screen.
 */
const SCREEN = SCREEN_NAME.BASKET_SCREEN;
const FIELD_HEIGHT = 87;
/** The dialog has arrived by then; before, a phone would drop the focus. */
const FOCUS_AFTER_MS = 200;

/** Lives as long as the dialog is open, so each opening starts with the kept text. */
function InstructionForm({
  allergyInfo,
  onSubmit,
  onCancel,
  updateButtonTitle,
  cancelButtonTitle,
  maxLength,
  isFromItemInstruction = false,
  businessType,
  onEndEditing,
  title,
}: FormProps & { readonly title: string }) {
  const styles = useAllergyInstructionModalStyle();
  const texts = useTexts();
  const { input, onBlur } = useLateFocus(true, FOCUS_AFTER_MS);
  const kept = allergyInfo ?? '';
  // The kept text that the draft was last started from. If `allergyInfo` changes from '' to 'No
  // nuts' while the form is open, the two differ, and 'No nuts' replaces the draft. Setting
  // `known` in the same step ends the comparison, without which the render would repeat for ever.
  // A kept text that becomes empty does not touch the draft.
  const [known, setKnown] = useState(kept);
  const [text, setText] = useState(kept);
  if (kept && kept !== known) {
    setKnown(kept);
    setText(kept);
  }

  // Missing, zero and non-numeric limits all fall back to the default: undefined becomes NaN and
  // '0' becomes 0, both falsy, while '150' gives 150.
  const limit = Number(maxLength ?? NaN) || DEFAULT_MAX_INSTRUCTIONS_LIMIT;
  const field = useNoteField(text, limit);
  const clean = sanitizeInstructionInput(text);
  // Holds for item notes alone; the basket's instructions may be sent again as they are. Both
  // forms are compared, so a kept text that cleaning would alter still counts as unchanged, and so
  // does a draft that differs from the kept text just by what cleaning takes away.
  const isUnchanged = isFromItemInstruction && [text, clean].includes(kept);
  // Guards both ways to send: it disables the button and stops the keyboard's submit key.
  const isIdle = isUnchanged || field.isUnsendable;

  function submit() {
    // The field then shows exactly what was sent.
    setText(clean);
    onSubmit(clean);
  }
  // Calls `onSubmit` without an argument, which is how the owner tells removal from a new text.
  // With `onCancel` given, this does not run, and the draft stays as it is.
  function remove() {
    setText('');
    onSubmit();
  }
  return (
    <K3VView screenName={SCREEN} id={VIEW_ID.ENTER_INSTRUCTIONS}>
      <K3VTextInput
        inputRef={input}
        screenName={SCREEN}
        id={VIEW_ID.INSTRUCTION_TEXT_INPUT}
        aria-label={title}
        placeholder={
          isFromItemInstruction ? undefined : getInstructionPlaceHolderText(businessType, texts)
        }
        {...field.input}
        autoCapitalize="sentences"
        autoCorrect
        onChangeText={setText}
        onSubmitEditing={() => !isIdle && submit()}
        onEndEditing={onEndEditing}
        onBlur={onBlur}
        style={[styles.textInput, styles.instructionTextStyle, { height: FIELD_HEIGHT }]}
      />
      <View style={styles.inputLengthContainer}>
        <K3VText nativeID={field.errorId} style={[styles.errorStyle, { flex: 1 }]}>
          {field.error}
        </K3VText>
        <K3VText style={[styles.inputLengthText, field.isFull && styles.inputLengthTextFull]}>
          {field.count}
        </K3VText>
      </View>
      {!isFromItemInstruction && (
        <K3VText style={styles.noteText}>{getInstuctionsNoteText(businessType, texts)}</K3VText>
      )}
      <View style={styles.bottomButton}>
        {kept !== '' && (
          <K3VButton
            screenName={SCREEN}
            id={VIEW_ID.DELETE_INSTRUCTION_BUTTON}
            mode="outlined"
            uppercase
            title={cancelButtonTitle ?? texts.REMOVE}
            onPress={onCancel ?? remove}
            style={styles.deleteButton}
            buttonTextStyle={styles.deleteButtonText}
          />
        )}
        <K3VButton
          screenName={SCREEN}
          id={VIEW_ID.ADD_INSTRUCTION_BUTTON}
          uppercase
          title={kept === '' ? texts.ADD : (updateButtonTitle ?? texts.ADD)}
          disabled={isIdle}
          showAsDisabled={false}
          opacity={isIdle ? 0.7 : 1}
          onPress={submit}
          style={styles.addButton}
          buttonTextStyle={styles.addButtonText}
        />
      </View>
    </K3VView>
  );
}

/** Where a customer writes to the takeaway: about one item, or about the whole order. */
export const AllergyInstructionModal = memo(function AllergyInstructionModal({
  isVisible,
  onCloseHandler,
  ismobileBottomPosition = true,
  ...form
}: AllergyInstructionModalProps) {
  const texts = useTexts();
  // Serves as the modal's heading and also as the spoken label of the field.
  const title = form.isFromItemInstruction
    ? texts.ENTER_INSTRUCTIONS_TEXT
    : getInstuctionLableText(form.businessType, texts);

  function close() {
    onCloseHandler();
    Keyboard.dismiss();
  }
  return (
    <YVModal
      isVisible={isVisible}
      requestClose={close}
      title={title}
      titleId={VIEW_ID.ENTER_INSTRUCTIONS_TEXT}
      screenName={SCREEN}
      mobileBottomPosition={ismobileBottomPosition}
    >
      <InstructionForm {...form} title={title} />
    </YVModal>
  );
});
