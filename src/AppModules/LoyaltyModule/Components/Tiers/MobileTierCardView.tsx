/*
 * Shows one level at a time in a carousel, with a row of dots beneath it. The carousel starts at
 * the customer's level and reports where it settles, which moves the bright dot. The parent draws
 * the cards themselves.
 */
import { type ReactNode, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Carousel } from '#/K3VBaseModule/UI/CustomUI/Carousel/Carousel';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import type { TierCard } from '../../Utils/tierRules';

interface MobileTierCardViewProps {
  readonly data: readonly TierCard[];
  readonly activeTier: string;
  readonly renderView: (tier: TierCard, position: number) => ReactNode;
}

/** The levels' cards to swipe through, from the customer's own on. */
export function MobileTierCardView({ data, activeTier, renderView }: MobileTierCardViewProps) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  // Worked out once, so a later change of `activeTier` doesn't move the carousel. With levels A,
  // B, C and B active it gives 1; an unknown name gives -1, raised to 0. If names repeat, the last
  // one counts.
  const [start] = useState(() =>
    Math.max(0, data.map(({ tierName }) => tierName).lastIndexOf(activeTier)),
  );
  // Begins at the same place as the carousel, so the right dot is bright before the first swipe.
  const [current, setCurrent] = useState(start);
  return (
    <View style={styles.frame}>
      <Carousel
        data={data}
        slideWidth={width * 0.7}
        firstSlide={start}
        gutter="none"
        showNav={false}
        onSettle={setCurrent}
        renderSlide={({ item, index }) => (
          <View style={styles.slide}>{renderView(item, index)}</View>
        )}
      />
      <View aria-hidden style={styles.dots}>
        {data.map(({ tierName }, at) => (
          <View key={`${tierName} ${at}`} style={[styles.dot, at !== current && styles.faint]} />
        ))}
      </View>
    </View>
  );
}

/**
 * The slide has a fixed height and centres its card, so cards of different heights share one
 * middle line.
 */
const useStyles = makeStyles((colors) => ({
  frame: { paddingBottom: 16 },
  slide: { height: 450, alignItems: 'center', justifyContent: 'center' },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { ...circle(8), backgroundColor: colors.primaryColor },
  faint: { opacity: 0.5 },
}));
