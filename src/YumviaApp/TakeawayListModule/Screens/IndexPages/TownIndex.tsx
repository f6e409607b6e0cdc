/*
 * Shows the card, a bar of letters that sticks to the top, and one section of towns for each
 * letter. Card and sections report their heights as they are laid out, and a press on a letter
 * adds up the heights above its section to find where to scroll. At first just enough sections are
 * drawn to reach FIRST_ENTRIES towns.
 */
import { type ReactNode, type RefObject, useCallback, useMemo, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, type ScrollViewInstance, View } from 'react-native';
import { isCachedCopy } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { browserPage } from '#/platform/page/browserPage';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { LOCATIONS } from '#/Web/Seo/getSeoContentForCuisineList';
import type { LocationGroup } from '../../TakeawayListModels';
import { useIndexStyles } from './indexStyles';
import { LetterBar } from './LetterBar';
import { TownSection } from './TownSection';
import { FIRST_ENTRIES, useIsWhole } from './useIsWhole';

interface TownIndexProps {
  readonly page: RefObject<ScrollViewInstance | null>;
  readonly towns: readonly LocationGroup[];
  /** Above the letters. */
  readonly card: ReactNode;
}

/** The letters whose towns fill the window. */
function firstSections(towns: readonly LocationGroup[]) {
  let count = 0;
  // Counts towns, but keeps or drops whole sections. If FIRST_ENTRIES were 40 and the sections
  // held 30, 25 and 10 towns, the first two would stay: the count is 30 before the second and 55
  // before the third.
  return towns.filter(({ data }) => {
    const isNeeded = count < FIRST_ENTRIES;
    count += data.length;
    return isNeeded;
  });
}

const CARD = 'card';

/** All towns from A to Z, under letters that lead to theirs. */
export function TownIndex({ page, towns, card }: TownIndexProps) {
  const { content } = useIndexStyles().styles;
  const isWhole = useIsWhole(towns);
  const titles = useMemo(() => towns.map(({ title }) => title), [towns]);
  // A ref, as a new height needs no new drawing; it is read only on a press.
  const heights = useRef(new Map<string, number>());

  const noteHeight = useCallback((part: string, { nativeEvent }: LayoutChangeEvent) => {
    heights.current.set(part, nativeEvent.layout.height);
  }, []);

  const margin = content.paddingVertical;
  const goToLetter = useCallback(
    (letter: string) => {
      const place = titles.indexOf(letter);
      if (place < 0) return;
      // The bar's own height is left out on purpose: it stays stuck at the top, so the section
      // comes to rest just below it. With a card of 300, a margin of 16 and one section of 200
      // above, y is 516. A part not laid out yet counts as 0.
      const above = [CARD, ...titles.slice(0, place)].map((part) => heights.current.get(part) ?? 0);
      const y = above.reduce((sum, height) => sum + height, margin);
      page.current?.scrollTo({ y, animated: !prefersReducedMotion() });
      if (!isCachedCopy()) setTimeout(() => browserPage.setFragment(`#${letter}`));
    },
    [titles, margin, page],
  );

  return (
    <ScrollView ref={page} keyboardShouldPersistTaps="handled" stickyHeaderIndices={[1]}>
      <View onLayout={(event) => noteHeight(CARD, event)}>{card}</View>
      {towns.length > 0 && <LetterBar known={titles} onPress={goToLetter} />}
      {towns.length > 0 && (
        <K3VWebContainer fullWidth>
          <View style={content}>
            {(isWhole ? towns : firstSections(towns)).map((section) => (
              <TownSection
                key={section.title}
                screenName={LOCATIONS}
                section={section}
                onLayout={noteHeight}
              />
            ))}
          </View>
        </K3VWebContainer>
      )}
    </ScrollView>
  );
}
