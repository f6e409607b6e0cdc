import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** Of every box for a free text: a note on an item, an allergy, instructions for the driver. */
export const useInstructionModalStyles = makeStyles((colors) => ({
  textInput: {
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: 6,
    paddingVertical: 5,
    paddingHorizontal: 10,
  },
  inputMaxHeight: {
    ...typography('REGULAR', 14),
    flexGrow: 1,
    padding: 0,
    color: colors.black,
    textAlignVertical: 'top',
  },
  noteText: { ...typography('MEDIUM', 12), color: colors.textGrey, marginTop: 6 },
}));
