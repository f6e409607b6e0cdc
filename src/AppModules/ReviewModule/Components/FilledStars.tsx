/*
 * Draws a rating as a row of filled stars, under one label for the whole row, so that a screen
 * reader meets one image.
 */
import { StyleSheet, View } from 'react-native';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { createDynamicListWithNumber } from '#/K3VBaseModule/Utils/Formatting';
import { useStarsLabel } from './useStarsLabel';

interface FilledStarsProps {
  readonly count: number;
  readonly size: number;
}

/** A rating that was given, as that many stars. */
export function FilledStars({ count, size }: FilledStarsProps) {
  const { ratingYellow } = useColors();
  const labelOf = useStarsLabel();
  // A rating of 0 draws nothing, not even an empty row with a label. The check stands below the
  // hooks, which must run in the same order on each render.
  if (count === 0) return null;
  return (
    <View role="img" aria-label={labelOf(count)} style={styles.row}>
      {createDynamicListWithNumber(count).map((star) => (
        <K3VIcon key={star} icon={FONT_ICON.STAR_FILL} size={size} color={ratingYellow} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 2 } });
