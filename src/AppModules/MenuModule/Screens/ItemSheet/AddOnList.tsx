/*
 * Draws the scrolling body of the sheet: header, groups of add-ons, footer. `choice` supplies the
 * groups and takes the presses, `scroll` is told heights and offset, and `warning` says which
 * groups stand out. The first render with groups draws only the leading ones, and a transition
 * brings the rest.
 */
import { type ReactElement, startTransition, useEffect, useState } from 'react';
import { View } from 'react-native';
import { selectCurrencyFromStore } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { blockColumn } from '#/platform/ui/blockColumn';
import { ValueScroller } from '../../Components/Lists/ValueScroller';
import { AddOnGroup } from './AddOnGroup';
import type { Sections } from './addOnSections';
import type { AddOnChoice } from './useAddOnChoice';
import type { GroupWarning } from './useGroupWarning';
import type { SheetScroll } from './useSheetScroll';

/** So many rows fill a screen. */
const FIRST_ROWS = 20;

/** The first groups show at once. The others follow while nobody waits: a press may lead to any group. */
function useDrawnGroups(sections: Sections): Sections {
  // Goes from false to true once and stays there, so later changes of the sections are drawn in
  // full.
  const [isWhole, setIsWhole] = useState(false);
  const hasGroups = sections.length > 0;
  // Waits until there are groups; an empty list at the start would otherwise use up the short
  // first render.
  useEffect(() => {
    if (hasGroups) startTransition(() => setIsWhole(true));
  }, [hasGroups]);
  if (isWhole) return sections;
  // Groups are never cut. With 12, 10 and 5 rows they start at 0, 12 and 22, so the first two are
  // drawn and the third waits. As the count never falls, the result is the front of the list, and
  // indexes and keys stay valid when the rest follows.
  let rows = 0;
  return sections.filter(({ data }) => {
    const isAmongFirst = rows < FIRST_ROWS;
    rows += data.length;
    return isAmongFirst;
  });
}

interface AddOnListProps {
  readonly choice: AddOnChoice;
  readonly scroll: SheetScroll;
  readonly warning: GroupWarning;
  readonly isClosed: boolean;
  readonly header: ReactElement;
  readonly footer: ReactElement;
}

/** The dish's head, and below it everything that can go with the dish. */
export function AddOnList({ choice, scroll, warning, isClosed, header, footer }: AddOnListProps) {
  const currency = useAppSelector(selectCurrencyFromStore);
  // Only the group at the pointer's index receives the pointer, so a new one doesn't redraw the
  // others. The index in the key keeps keys apart should a section's id occur twice.
  return (
    <ValueScroller
      ref={scroll.list}
      offset={scroll.offset}
      scrollEventThrottle={16}
      contentContainerStyle={blockColumn}
      onLayout={({ nativeEvent }) => scroll.setViewHeight(nativeEvent.layout.height)}
      onScroll={({ nativeEvent }) => scroll.follow(nativeEvent.contentOffset.y)}
    >
      <View onLayout={({ nativeEvent }) => scroll.setHeight(0, nativeEvent.layout.height)}>
        {header}
      </View>
      {useDrawnGroups(choice.sections).map((section, index) => (
        <AddOnGroup
          key={`${index}-${section.id}`}
          section={section}
          index={index}
          v3Status={choice.v3Status}
          currency={currency}
          isClosed={isClosed}
          isWarning={warning.isShown}
          isBlinking={warning.isBlinking}
          pointer={warning.pointer?.index === index ? warning.pointer : undefined}
          wave={warning.wave}
          onBlinkEnd={warning.endBlink}
          onPress={choice.press}
          onQuantity={choice.pressQuantity}
          onModifier={choice.pressModifier}
          onHeight={scroll.setHeight}
        />
      ))}
      {footer}
    </ValueScroller>
  );
}
