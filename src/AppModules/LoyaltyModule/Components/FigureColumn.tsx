/*
 * Draws one figure centred above its title, both in the colour the parent passes. The column takes
 * an equal share of its row, so several can stand side by side.
 */
import { View } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

interface FigureColumnProps {
  /**
   * Undefined is shown as 0, so the column keeps its shape before the points are known.
   */
  readonly value: number | undefined;
  readonly title: string;
  readonly color: string;
  readonly screenName: string;
}

/** A number of points over what became of them. */
export function FigureColumn({ value, title, color, screenName }: FigureColumnProps) {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      <K3VText screenName={screenName} style={[styles.figure, { color }]}>
        {value || 0}
      </K3VText>
      <K3VText screenName={screenName} style={[styles.title, { color }]}>
        {title}
      </K3VText>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  column: { flex: 1, alignItems: 'center' },
  figure: typography('BOLD', 22),
  title: typography('MEDIUM', 14),
}));
