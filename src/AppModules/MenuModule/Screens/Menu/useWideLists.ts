import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { Dimensions } from 'react-native';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { pageGeometry } from '#/platform/page/pageGeometry';
import { categoryRowId, type ExpandedIds, expandedId, type MenuLists } from '../../Hooks/menuLists';
import { CATEGORY_CARDS_GAP } from '../../MenuConstants';
import type { CategoryRow } from '../../Utils/menuRows';

const SCROLL_DELAY_MS = 100;
/** The main list draws its last rows a little after the first. */
const MOST_TRIES = 30;
const REST_MS = 200;
/** A card counts as reached a little before it rests at its gap. */
const REACHED = CATEGORY_CARDS_GAP + 5;

const toggled = (ids: ExpandedIds, id: string): ExpandedIds =>
  ids.has(id) ? new Set([...ids].filter((other) => other !== id)) : new Set([...ids, id]);

/** Scrolls to a row as soon as it is drawn; answers how to give up. */
function scrollWhenDrawn(position: number, triesLeft = MOST_TRIES) {
  let timer = setTimeout(attempt, SCROLL_DELAY_MS);
  function attempt() {
    const id = categoryRowId(position);
    if (pageGeometry.topOf(id) !== undefined) pageGeometry.scrollTo(id, CATEGORY_CARDS_GAP);
    else if (triesLeft-- > 0) timer = setTimeout(attempt, SCROLL_DELAY_MS);
  }
  return () => clearTimeout(timer);
}

const topOf = (position: number) => pageGeometry.topOf(categoryRowId(position));

function isInWindow(position: number): boolean {
  const top = topOf(position);
  return top !== undefined && top >= 0 && top < Dimensions.get('window').height;
}

/** The place of the last category whose card has reached the top of the page, else of the first. */
const findReached = (categories: readonly CategoryRow[]): number =>
  categories.findLast(({ catIndex }) => (topOf(catIndex) ?? Infinity) <= REACHED)?.catIndex ?? 0;

/** Keeps the column of categories and the main list of the wide page in step. */
export function useWideLists(categories: readonly CategoryRow[], target: LooseNumber | Missing) {
  const [activeIndex, setActiveIndex] = useState(0);
  const [expandedItemId, setExpanded] = useState<ExpandedIds>(new Set());
  // While the page travels to a pressed category, those on the way don't count.
  const isTravelling = useRef(false);
  const stopScroll = useRef(() => {});

  const lists = useMemo(
    (): MenuLists => ({
      toggleAccordion: (id) => setExpanded((ids) => toggled(ids, id)),
      onPress(position) {
        isTravelling.current = true;
        setActiveIndex(position);
      },
      scrollToRow(position) {
        stopScroll.current();
        stopScroll.current = scrollWhenDrawn(position);
      },
    }),
    [],
  );
  useEffect(() => () => stopScroll.current(), []);

  const follow = useEffectEvent(() => {
    if (!isTravelling.current) setActiveIndex(findReached(categories));
  });
  const settle = useEffectEvent(() => {
    isTravelling.current = false;
    // The last categories are too short to reach the top.
    if (!isInWindow(activeIndex)) follow();
  });
  useEffect(() => {
    let rest: ReturnType<typeof setTimeout>;
    const stop = pageGeometry.onScroll(() => {
      follow();
      clearTimeout(rest);
      rest = setTimeout(() => settle(), REST_MS);
    });
    return () => {
      clearTimeout(rest);
      stop();
    };
  }, []);

  const bringIntoView = useEffectEvent(() => {
    const row = categories.find(({ props }) => props.id === target);
    if (!row) return;
    setExpanded((ids) => new Set([...ids, expandedId(row.props.id)]));
    lists.onPress(row.catIndex);
    lists.scrollToRow(row.catIndex);
  });
  useEffect(() => bringIntoView(), [target]);

  return { activeIndex, expandedItemId, lists };
}
