/*
 * Draws a rating as a row of five stars that act as radio buttons, and reports the value of the
 * one pressed. It keeps no rating of its own: fill, checked state and face all follow from the
 * prop, so a press shows only once the parent passes the new value back.
 */
import { StyleSheet, View } from 'react-native';
import one from '#/K3VBaseModule/Images/Animations/rating1.json';
import two from '#/K3VBaseModule/Images/Animations/rating2.json';
import three from '#/K3VBaseModule/Images/Animations/rating3.json';
import four from '#/K3VBaseModule/Images/Animations/rating4.json';
import five from '#/K3VBaseModule/Images/Animations/rating5.json';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Animation } from '#/platform/ui/animation';
import { useStarsLabel } from './useStarsLabel';

/**
 * Ordered from worst to best: the position plus one is the star's value, and the length decides
 * how many stars there are.
 */
const FACES = [one, two, three, four, five];
const GOLD = 'gold';
/**
 * How far a press may miss a star. It applies above and below each one, but sideways only at the
 * outer ends of the row, so that neighbouring stars don't claim each other's presses.
 */
const REACH = 40;

interface CustomStarRatingProps {
  /** A fraction fills the stars below it. */
  readonly rating: number;
  /**
   * Receives a whole number from 1 to 5, also when the star pressed is the current rating.
   */
  readonly onPress: (rating: number) => void;
  readonly size?: number;
  /** Spreads the stars over the row. */
  readonly spacing?: boolean;
  readonly screenName?: string;
  readonly id?: string;
  readonly disabled?: boolean;
  /** What is rated, for a screen reader. */
  readonly 'aria-label'?: string;
}

/** Five stars to tap; the last one that is filled shows how the customer feels. */
export function CustomStarRating({
  rating,
  onPress,
  size,
  spacing = false,
  screenName = '',
  id = '',
  disabled = false,
  'aria-label': label,
}: CustomStarRatingProps) {
  const { borderColor } = useColors();
  const labelOf = useStarsLabel();
  // The star is drawn 8 larger than the face on it: a size of 24 gives a star of 32 and a face of
  // 24. Without a size they are 50 and 40.
  const glyph = size ? size + 8 : 50;
  const face = size ?? 40;
  return (
    <View role="radiogroup" aria-label={label} style={[styles.row, spacing && styles.spread]}>
      {FACES.map((source, at) => {
        const value = at + 1;
        // A rating of 3.5 fills stars 1 to 3, but equals no star's value, so no face appears and
        // no radio button is checked. At 0 all five are outlines.
        const isFilled = rating >= value;
        return (
          <K3VTouchableOpacity
            key={value}
            screenName={screenName}
            id={id}
            role="radio"
            aria-label={labelOf(value)}
            aria-checked={rating === value}
            disabled={disabled}
            activeOpacity={0.7}
            hitSlop={{
              top: REACH,
              bottom: REACH,
              left: value === 1 ? REACH : 0,
              right: value === FACES.length ? REACH : 0,
            }}
            style={[styles.star, { width: glyph, height: glyph }]}
            onPress={() => onPress(value)}
          >
            <K3VIcon
              icon={isFilled ? FONT_ICON.STAR_FILL : FONT_ICON.STAR_STROKE}
              size={glyph}
              color={isFilled ? GOLD : borderColor}
            />
            {/* On the star, which is there before the face has loaded. */}
            {rating === value && (
              <Animation
                source={source}
                isPlaying={false}
                style={[styles.face, { width: face, height: face }]}
              />
            )}
          </K3VTouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * The face is positioned absolutely, which takes it out of the layout: it lies centred over the
 * star instead of pushing it aside.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  spread: { justifyContent: 'space-around' },
  star: { alignItems: 'center', justifyContent: 'center' },
  face: { position: 'absolute' },
});
