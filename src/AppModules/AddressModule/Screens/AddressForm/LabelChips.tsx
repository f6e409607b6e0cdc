/*
 * Shows the suggested address labels as a row of radio chips. It keeps no state: the parent passes
 * the selected word, and a press hands the word back.
 */
import { View } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { labelSuggestions } from '../../AddressConstants';
import { SCREEN_NAME } from '../../AddressViewConstants';

interface LabelChipsProps {
  readonly name: string;
  /**
   * Compared exactly with each word, so text that matches none selects no chip. The caller
   * therefore passes the Other word for a custom label.
   */
  readonly selected: string;
  /**
   * Called for a chip that is already selected as well, which lets the caller react to a repeated
   * press.
   */
  readonly onPress: (word: string) => void;
}

export function LabelChips({ name, selected, onPress }: LabelChipsProps) {
  const styles = useStyles();
  return (
    <View role="radiogroup" aria-label={name} style={styles.row}>
      {Object.values(labelSuggestions).map((word) => (
        <K3VTouchableOpacity
          key={word}
          screenName={SCREEN_NAME.ADD_ADDRESS}
          id={word}
          role="radio"
          aria-checked={word === selected}
          style={[styles.chip, word === selected && styles.selected]}
          onPress={() => onPress(word)}
        >
          <K3VText style={[styles.word, word === selected && styles.selectedWord]}>{word}</K3VText>
        </K3VTouchableOpacity>
      ))}
    </View>
  );
}

/**
 * The selected styles come later in their arrays and override only colours, so a chip keeps its
 * size when it is chosen.
 */
const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 16 },
  chip: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.borderColor,
  },
  selected: { backgroundColor: colors.black, borderColor: colors.black },
  word: { ...typography('MEDIUM', 14), color: colors.textMain },
  selectedWord: { color: colors.white },
}));
