/*
 * Shows a pressable title whose content slides open beneath it. Pressing flips the open state, an
 * effect animates the height of a clipping area, and the content reports its measured height back
 * as the new target. The content exists only while the item is open, so its own state is lost on
 * closing.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { cardSurface } from './cardSurface';

interface AccordionItemProps {
  readonly title: string;
  readonly children?: ReactNode;
}

/**
 * Both the first target of the animation and the minimum height of the content, so opening doesn't
 * aim higher than the content will turn out.
 */
const LEAST_HEIGHT = 80;

/** A title that opens its content below. */
export function AccordionItem({ title, children }: AccordionItemProps) {
  const styles = useStyles();
  const { black } = useColors();
  const [isOpen, setIsOpen] = useState(false);
  // Kept when the item closes, so the next opening aims at the last measured height straight away.
  const [contentHeight, setContentHeight] = useState(LEAST_HEIGHT);
  // Made once by the initialiser and kept between renders; a new value each time would lose the
  // progress of the animation.
  const [height] = useState(() => new Animated.Value(0));

  // Runs again when the measured height changes. With content 200 high, the first opening starts
  // towards 80, then `onLayout` reports 200 and the motion goes on to there. The cleanup stops the
  // old motion before the next one starts.
  useEffect(() => {
    const motion = Animated.timing(height, {
      toValue: isOpen ? contentHeight : 0,
      duration: prefersReducedMotion() ? 0 : 300,
      // Only the layout itself can change a height.
      useNativeDriver: false,
    });
    motion.start();
    return () => motion.stop();
  }, [isOpen, contentHeight, height]);

  return (
    <View style={styles.item}>
      <K3VTouchableOpacity
        aria-expanded={isOpen}
        style={styles.header}
        onPress={() => setIsOpen(!isOpen)}
      >
        <K3VText style={styles.title}>{title}</K3VText>
        <K3VIcon
          icon={isOpen ? FONT_ICON.UP_ARROW : FONT_ICON.DOWN_ARROW}
          size={27}
          color={black}
        />
      </K3VTouchableOpacity>
      <Animated.View style={[styles.area, { height }]}>
        {isOpen && (
          <View
            style={styles.content}
            onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
          >
            {children}
          </View>
        )}
      </Animated.View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  item: { ...cardSurface(colors), marginTop: 16 },
  header: {
    minHeight: SMALLEST_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  title: { flexShrink: 1, ...typography('BOLD', 16), color: colors.textMain },
  area: { overflow: 'hidden' },
  // Keeps its own height while the area around it grows.
  content: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    minHeight: LEAST_HEIGHT,
    gap: 6,
    paddingHorizontal: 16,
    paddingBottom: 14,
  },
}));
