import { type ReactElement, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isArrayNonEmpty, isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { getTakeAwayListColumns } from '#/K3VBaseModule/Utils/ScreenModes';
import { useOnChange } from '#/K3VBaseModule/Utils/useOnChange';
import { setTakeawayScrollTop } from '../../TakeawayFilterActions';
import { openListedTakeawayAction } from '../../TakeawayListActions';
import { FILTER_TAKEAWAY_CONSTANTS } from '../../TakeawayListConstants';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { CardList, type CardListHandle } from '../CardList/CardList';
import { GUTTER, ListFrame, ListScroller } from '../CardList/ListFrame';

const { FAVOURITE_TAKEAWAY_LIST, CUISINE_LIST } = FILTER_TAKEAWAY_CONSTANTS;

interface TakeawayListWidgetProps {
  readonly viewType: typeof FAVOURITE_TAKEAWAY_LIST | typeof CUISINE_LIST;
  readonly data: readonly TakeawayListItem[] | Missing;
  readonly screenName: string;
  readonly orderType: string | Missing;
  readonly navigation?: ScreenNavigation;
  /** Of the favourites: searches them again by the text that stands in the field. */
  readonly updateFavouriteTakeawayList?: () => void;
  /** Heads the list of a cuisine. */
  readonly selectedCuisine?: string | false;
  readonly isSearched?: string;
  /** Stays in sight above the cards. */
  readonly above?: ReactNode;
  /** Scrolls away with the cards. */
  readonly intro?: ReactNode;
  /** Stands in place of the heading and the cards. */
  readonly instead?: ReactElement;
}

const NEXT_ROUTES = ['menu_screen'] as const;

/** Another list's filter screen asks for it. */
function useScrollToTop(navigation: ScreenNavigation | undefined) {
  const { dispatch, getState } = useAppStore();
  const list = useRef<CardListHandle>(null);
  useEffect(
    () =>
      navigation?.addListener('focus', () => {
        if (!getState().takeawayListReducer.takeawayListScrollTop) return;
        list.current?.scrollToOffset({ offset: 0, animated: false });
        dispatch(setTakeawayScrollTop(false));
      }),
    [navigation, dispatch, getState],
  );
  return list;
}

/** A search goes on among the favourites of the moment. */
function useFavouritesInStep(update: (() => void) | undefined) {
  const store = useAppStore();
  const searchAgain = useEffectEvent(() => update?.());
  useEffect(() => {
    if (selectHasUserLoggedIn(store.getState())) searchAgain();
    return () => searchAgain();
  }, [store]);
  useOnChange(
    useAppSelector((state) => state.takeawayListReducer.favouriteTakeaways),
    () => searchAgain(),
  );
}

function Heading({ viewType, data, screenName, selectedCuisine }: TakeawayListWidgetProps) {
  const texts = useTexts();
  const styles = useStyles();
  if (viewType === CUISINE_LIST) {
    if (!isValidString(selectedCuisine) || !selectedCuisine) return null;
    return (
      <K3VText
        screenName={screenName}
        id={VIEW_ID.CUISINE_TITLE}
        role="heading"
        aria-level={2}
        style={styles.heading}
      >
        {selectedCuisine.toUpperCase()}
      </K3VText>
    );
  }
  if (!isArrayNonEmpty(data)) return null;
  return (
    <K3VText
      screenName={screenName}
      id={VIEW_ID.YOUR_FAV}
      role="heading"
      aria-level={1}
      style={styles.heading}
    >
      {texts.YOUR_FAVOURITES}
    </K3VText>
  );
}

/** The cards of the favourites, or of the takeaways of a cuisine. */
export function TakeawayListWidget(props: TakeawayListWidgetProps) {
  const { viewType, data, screenName, orderType, instead } = props;
  const styles = useStyles();
  const { dispatch } = useAppStore();
  const columns = getTakeAwayListColumns(useScreenModes());
  const hasItems = useAppSelector((state) => isArrayNonEmpty(selectCartItems(state)));
  const takeaways = instead ? [] : safeArray(data);
  const list = useScrollToTop(props.navigation);
  useFavouritesInStep(props.updateFavouriteTakeawayList);
  usePreload(NEXT_ROUTES, takeaways.length > 0);

  function handlePersistLogic(
    takeaway: TakeawayListItem | Missing,
    choice: string | Missing,
    position?: number,
  ) {
    if (!takeaway) return;
    const isFavourite = viewType === FAVOURITE_TAKEAWAY_LIST;
    const press = { source: screenName, orderType: choice, position, isFavourite };
    dispatch(openListedTakeawayAction(takeaway, press));
  }

  return (
    <View style={[styles.page, hasItems && styles.overBar]}>
      <ListFrame above={props.above}>
        <CardList
          listRef={list}
          takeaways={takeaways}
          columns={columns}
          card={{
            screenName,
            viewType,
            filterByType: orderType,
            isSearched: Boolean(props.isSearched),
            handlePersistLogic,
          }}
          renderScrollComponent={ListScroller}
          ListHeaderComponent={
            <>
              {props.intro}
              {instead ?? <Heading {...props} />}
            </>
          }
          ListHeaderComponentStyle={[styles.head, instead && styles.alone]}
          ListFooterComponent={hasItems ? <View style={styles.room} /> : null}
        />
      </ListFrame>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1 },
  overBar: { marginBottom: 20 },
  head: { marginHorizontal: -GUTTER },
  alone: { flexGrow: 1 },
  heading: {
    ...typography('BOLD', 18),
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 8,
    color: brandText(colors),
  },
  room: { height: 80 },
}));
