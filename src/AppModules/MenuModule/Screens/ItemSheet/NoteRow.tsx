import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { ItemNotes } from '../../Components/ItemSheet/ItemNotes';
import { VIEW_ID } from '../../MenuViewIds';
import { SHEET } from './sheetItem';

interface NoteRowProps {
  readonly note: string;
  /** The allergens above it have drawn the line between them. */
  readonly isBelowAllergens: boolean;
  readonly onPress: () => void;
  readonly onDelete: () => void;
}

/** The note for the kitchen, or the invitation to write one. */
export function NoteRow({ note, isBelowAllergens, onPress, onDelete }: NoteRowProps) {
  const styles = useStyles();
  const { textGrey } = useColors();
  const { ADD_INSTRUCTION } = useTexts();
  const row = {
    webID: VIEW_ID.ADD_INSTRUCTION_ICON,
    style: [styles.row, isBelowAllergens && styles.below],
  };
  if (note) {
    return (
      <K3VView {...row}>
        <ItemNotes
          screenName={SHEET}
          instructionText={note}
          onPress={onPress}
          deleteInstruction={onDelete}
          containerStyle={styles.text}
        />
      </K3VView>
    );
  }
  return (
    <K3VTouchableOpacity {...row} onPress={onPress}>
      <K3VIcon icon={FONT_ICON.ADD} size={20} color={textGrey} />
      <K3VText screenName={SHEET} id={VIEW_ID.ADD_INSTRUCTION} style={[styles.text, styles.prompt]}>
        {ADD_INSTRUCTION}
      </K3VText>
      <K3VIcon icon={FONT_ICON.RIGHT_ARROW_2} size={24} color={textGrey} />
    </K3VTouchableOpacity>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    marginTop: 12,
    padding: 16,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
    outlineOffset: -2,
  },
  below: { marginTop: 0, borderTopWidth: 0 },
  text: { flex: 1 },
  prompt: { ...typography('REGULAR', 14), color: colors.textMain },
}));
