import { useEffect, useRef, useState } from 'react';
import { Animated, FlatList, StyleSheet, View } from 'react-native';
import type { SuggestedItem } from '#/AppModules/UpsellingModule/UpsellingModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { CarouselNav } from '#/K3VBaseModule/UI/CustomUI/Carousel/CarouselNav';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { ARROW_SIZE, useInlineUpsellingStyle } from '../../Styles/InlineUpsellingStyle';
import { UpsellingItemCard } from './UpsellingItemCard';

const OPEN_HEIGHT = 250;
const OPEN_MS = 300;
/** About two cards. */
const SCROLL_STEP = 332;

/** Lists that have opened: a strip that only scrolls back into view neither moves nor calls. */
const opened = new WeakSet<readonly SuggestedItem[]>();

function useOpening(suggestions: readonly SuggestedItem[], onOpen?: () => void) {
  const [opening] = useState(() => {
    const isNew = !opened.has(suggestions);
    const start = (end: number) => new Animated.Value(isNew ? 0 : end);
    return { isNew, onOpen, height: start(OPEN_HEIGHT), opacity: start(1) };
  });
  useEffect(() => {
    if (!opening.isNew) return;
    opened.add(suggestions);
    opening.onOpen?.();
    const duration = prefersReducedMotion() ? 0 : OPEN_MS;
    // A height can't be left to the device, and its neighbour must run the same way.
    const to = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: false });
    const animation = Animated.sequence([to(opening.height, OPEN_HEIGHT), to(opening.opacity, 1)]);
    animation.start();
    return () => animation.stop();
  }, [opening, suggestions]);
  return opening;
}

interface UpsellingStripProps {
  readonly id?: string;
  readonly suggestions: readonly SuggestedItem[];
  /** The column of the added item, counted from 0, among so many. */
  readonly column: number;
  readonly columns: number;
  readonly onOpen?: () => void;
}

/** Suggestions that go with the item above the arrow. */
export function UpsellingStrip({ id, suggestions, column, columns, onOpen }: UpsellingStripProps) {
  const look = useInlineUpsellingStyle();
  const texts = useTexts();
  const list = useRef<FlatList<SuggestedItem>>(null);
  const [width, setWidth] = useState(1);
  const [contentWidth, setContentWidth] = useState(1);
  const [offset, setOffset] = useState(0);
  const { height, opacity } = useOpening(suggestions, onOpen);
  const scrollTo = (target: number) =>
    list.current?.scrollToOffset({ offset: target, animated: true });

  return (
    <Animated.View
      nativeID={id}
      style={[look.inlineListContainer, { height }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <View style={[look.arrow, { left: (width / columns) * (column + 0.5) - ARROW_SIZE / 2 }]} />
      <Animated.View style={[styles.content, { opacity }]}>
        <View style={styles.header}>
          <K3VText role="heading" aria-level={4} numberOfLines={1} style={styles.title}>
            {texts.YOU_WILL_LOVE_PAIRING_WITH}
          </K3VText>
          {contentWidth >= width && (
            <CarouselNav
              title={texts.YOU_WILL_LOVE_PAIRING_WITH}
              position="relative"
              bottom={0}
              mb="none"
              isLeftArrowDisabled={offset <= 0}
              isRightArrowDisabled={offset >= contentWidth - width}
              prevClick={() => scrollTo(offset > width ? offset - SCROLL_STEP : 0)}
              nextClick={() => scrollTo(offset + SCROLL_STEP)}
            />
          )}
        </View>
        <FlatList
          ref={list}
          horizontal
          showsHorizontalScrollIndicator={false}
          data={suggestions}
          keyExtractor={(item) => String(item.id)}
          renderItem={({ item }) => <UpsellingItemCard item={item} />}
          onContentSizeChange={setContentWidth}
          onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.x)}
          scrollEventThrottle={16}
        />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, overflow: 'hidden', paddingVertical: 12, gap: 8 },
  header: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
  },
  title: { ...typography('BOLD', 16), flexShrink: 1 },
});
