/*
 * Builds the styles of the text boxes, their counters and their buttons from the theme's colours.
 * The variants for a filled box, an error and a full counter hold just what differs, so they have
 * to be laid over their base style and come after it. When a filled box also has an error, the
 * error's style must be last for its border colour to win.
 */
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** Of every box for a free text: a note on an item, instructions, a coupon's code. */
export const useAllergyInstructionModalStyle = makeStyles((colors) => {
  // Holds no colour, because the two buttons differ in it: the add button has its own text colour,
  // while the delete button uses the brand's for text and border.
  const buttonText = { ...typography('BOLD', 14), letterSpacing: 1 } as const;
  return {
    textInput: {
      borderWidth: 1,
      borderColor: colors.borderColor,
      borderRadius: 6,
      paddingVertical: 5,
      paddingHorizontal: 10,
    },
    textInputWrapperWithValue: { borderColor: colors.textMain },
    textInputError: { borderWidth: 0.5, borderColor: colors.borderRed },
    errorStyle: { ...typography('REGULAR', 12), color: colors.borderRed },
    instructionTextStyle: {
      ...typography('REGULAR', 14),
      textAlignVertical: 'top',
      color: colors.textMain,
    },
    inputLengthContainer: { flexDirection: 'row', columnGap: 12, marginTop: 4 },
    inputLengthText: { ...typography('REGULAR'), fontSize: 12, color: colors.textGrey },
    inputLengthTextFull: { color: brandText(colors) },
    noteText: { ...typography('MEDIUM', 12), color: colors.textGrey, marginTop: 6 },
    bottomButton: {
      flexDirection: 'row',
      justifyContent: 'center',
      columnGap: 15,
      marginTop: 16,
    },
    addButton: { flex: 1 },
    addButtonText: { ...buttonText, color: colors.buttonTextColor },
    deleteButton: {
      flex: 1,
      borderWidth: 2,
      borderColor: brandText(colors),
      backgroundColor: 'transparent',
    },
    deleteButtonText: { ...buttonText, color: brandText(colors) },
    inputMaxHeight: {
      ...typography('REGULAR', 14),
      flexGrow: 1,
      padding: 0,
      color: colors.black,
      textAlignVertical: 'top',
    },
    couponCode: { ...typography('REGULAR', 14), minHeight: 50, color: colors.textMain },
  };
});
