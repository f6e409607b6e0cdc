/*
 * Draws a row of stars as a radio group and reports the rating that is chosen. A tap on a star and
 * a swipe along the row end in the same `onPress`. The component keeps no rating of its own: the
 * parent has to store what it hears and pass it back as `starValue`, or the stars stay as they
 * were.
 */
import { type ComponentRef, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { createDynamicListWithNumber } from '#/K3VBaseModule/Utils/Formatting';
import { arrowsChoose } from '#/platform/ui/roleKeys';
import { useStarSwipe } from './useStarSwipe';
import { useStarsLabel } from './useStarsLabel';

interface StarsProps {
  /**
   * One swipe can call this several times, once for each new star reached, so it shouldn't do what
   * may happen only once per gesture.
   */
  readonly onPress: (rating: number) => void;
  readonly screenName: string;
  readonly id: string;
  /** What the stars show; pass the chosen rating back for it to be seen. */
  readonly starValue?: number;
  readonly size?: number;
  readonly totalStars?: number;
  /**
   * Replaces the default row style instead of adding to it, so a style given here must set
   * `flexDirection` itself.
   */
  readonly starContainerStyle?: StyleProp<ViewStyle>;
  readonly emptyStarColor?: string;
  /** There a swipe chooses nothing. */
  readonly isLandscapeTabletWebDevice?: boolean;
  /** What is rated, for a screen reader. */
  readonly 'aria-label'?: string;
}

/** A rating given with one tap, one swipe, or the arrows. */
export function Stars({
  onPress,
  screenName,
  id,
  starValue = 0,
  size = 50,
  totalStars = 5,
  starContainerStyle = styles.row,
  emptyStarColor,
  isLandscapeTabletWebDevice = false,
  'aria-label': label,
}: StarsProps) {
  const colors = useColors();
  const labelOf = useStarsLabel();
  // The swipe measures this view to turn a finger's place in the window into a place in the row.
  const row = useRef<ComponentRef<typeof View>>(null);
  const swipe = useStarSwipe(row, !isLandscapeTabletWebDevice, onPress);
  return (
    <View
      ref={row}
      role="radiogroup"
      aria-label={label}
      style={starContainerStyle}
      {...setTestId(screenName, id)}
      {...swipe.handlers}
    >
      {createDynamicListWithNumber(totalStars).map((rating) => {
        // Every star up to the value is filled, but only an exact match is checked: 3 fills three
        // stars and checks the third, 3.5 fills the same three and checks none, and 0 does
        // neither.
        const isFilled = rating <= starValue;
        return (
          <K3VTouchableOpacity
            key={rating}
            role="radio"
            {...arrowsChoose}
            aria-label={labelOf(rating)}
            aria-checked={rating === starValue}
            style={styles.star}
            onLayout={swipe.noteStar(rating)}
            onPress={() => onPress(rating)}
          >
            <K3VIcon
              icon={isFilled ? FONT_ICON.STAR_FILL : FONT_ICON.STAR_STROKE}
              size={size}
              color={isFilled ? colors.ratingYellow : (emptyStarColor ?? colors.textGrey)}
            />
          </K3VTouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  star: { marginRight: 5 },
});
