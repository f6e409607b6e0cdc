/*
 * Shows the sort and filter sections for one list, either the main one or the one named by the
 * route's parameters. The same list object goes to the tab bar, the reset button and the foot, so
 * they all act on the same choices in the store. A narrow screen uses the navigator's header for
 * title and reset, with a foot that shows the result count; a wide one draws its own title bar and
 * has no foot.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { CardTitleBar } from '#/K3VBaseModule/UI/CustomUI/Card/CardTitleBar';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { FilterTakeawayTabBar } from '../../Components/Filter/FilterTakeawayTabBar';
import { filterSteps } from '../../Components/Filter/filterSteps';
import { selectCountOf, selectHasChoices } from '../../Components/Filter/listChoices';
import { SectionButton } from '../../Components/Filter/SectionButton';
import { FILTER_OBJ_KEYS, SCREEN_NAME } from '../../TakeawayListConstants';
import type { FilteredList } from '../../TakeawayListModels';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { useListBehind } from './useListBehind';

/**
 * One shared object rather than a new one per render, because the list is a dependency of the
 * effect that sets the header.
 */
const MAIN_LIST: FilteredList = {};
const FOOT_PADDING = 12;

/** An address can carry a list's key, but never its takeaways. */
function listOf(params: FilteredList | undefined): FilteredList {
  // The parameters may come from a typed address, so the key is checked against the known ones. An
  // unknown or missing key drops all the parameters and leaves the main list.
  const isKnown = FILTER_OBJ_KEYS.some((key) => key === params?.selectedFilterKey);
  return params && isKnown ? params : MAIN_LIST;
}

function ResetButton({ list }: { readonly list: FilteredList }) {
  const texts = useTexts();
  // The store hook here and the selector below must both run before the early return, since React
  // needs the same hooks in the same order on each render.
  const { resetFilters } = filterSteps(useAppStore(), list);
  // With no choices made there is nothing to reset, so the button is left out rather than
  // disabled.
  if (!useAppSelector((state) => selectHasChoices(state, list))) return null;
  return (
    <SectionButton
      screenName={SCREEN_NAME.SORT_FILTER_SCREEN}
      id={VIEW_ID.SHOW_MORE_TEXT}
      onPress={resetFilters}
    >
      {texts.RESET_ALL}
    </SectionButton>
  );
}

/** The way on for those who have reached the end; it changes nothing that the way back doesn't. */
function ShowListButton({
  list,
  goBack,
}: {
  readonly list: FilteredList;
  readonly goBack: () => void;
}) {
  const texts = useTexts();
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const count = useAppSelector((state) => selectCountOf(state, list));
  // Undefined and zero differ: without a count there is no foot at all, while zero shows the "none
  // found" sentence in the button's place.
  if (count === undefined) return null;
  // The first text is a template that takes the count; the second stands alone when the count is
  // zero.
  const [found, none] = list.isZedara
    ? [texts.SHOW_SHOPS, texts.SORRY_NO_STORE_FOUND]
    : [texts.SHOW_TAKEAWAYS, texts.SORRY_NO_TAKEAWAY_FOUND];
  // The bottom padding adds the safe area to the foot's own: an inset of 34 gives 46, and no inset
  // gives 12 as on the other sides.
  return (
    <View style={[styles.foot, { paddingBottom: FOOT_PADDING + bottom }]}>
      {count > 0 ? (
        <K3VButton
          screenName={SCREEN_NAME.SORT_FILTER_SCREEN}
          id="show_list_button"
          title={texts.formatString(found, count)}
          onPress={goBack}
        />
      ) : (
        <K3VText role="status" style={styles.none}>
          {none}
        </K3VText>
      )}
    </View>
  );
}

/** Sort, filters and cuisines. Nothing waits for an "apply": a sort takes effect when it closes. */
export default function FilterScreen({ navigation, route }: ScreenProps<'filter_Screen'>) {
  const texts = useTexts();
  const styles = useStyles();
  const isWide = useIsWide();
  const list = listOf(route.params);
  const title = texts.SORT_AND_FILTER;
  // Shared by the card's title bar and the foot's button, so both leave in the same way.
  const goBack = () => handleSafeGoBack(navigation);
  useListBehind(navigation);
  // A layout effect sets the header before the screen is painted, so the title and button don't
  // turn up a moment late.
  useLayoutEffect(() => {
    // ResetButton reads the store by itself, so it comes and goes with the choices without the
    // options being set again.
    const headerRight = () => (
      <View style={styles.headerRight}>
        <ResetButton list={list} />
      </View>
    );
    // The navigator's header and the card's title bar take turns: isWide is a dependency, so
    // resizing the window across the limit swaps them and never leaves both.
    navigation.setOptions({ headerShown: !isWide, title, headerRight });
  }, [navigation, isWide, title, list, styles]);

  return (
    <ModalWrapper webType={MODAL_TYPES.WEB_MODAL_VERTICAL} aria-label={isWide ? title : undefined}>
      <View style={styles.page}>
        {/* The site's wide header has no room for a title or a button. */}
        {isWide && (
          <CardTitleBar
            title={title}
            showBack
            headerButton={<ResetButton list={list} />}
            hasLine
            lineColor="borderColor"
            p="md"
            roomForClose={false}
            goBack={goBack}
          />
        )}
        <FilterTakeawayTabBar {...list} route={route} />
        {!isWide && <ShowListButton list={list} goBack={goBack} />}
      </View>
    </ModalWrapper>
  );
}

const useStyles = makeStyles((colors) => ({
  headerRight: { marginRight: 16 },
  page: { flex: 1, backgroundColor: colors.white },
  foot: {
    padding: FOOT_PADDING,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.borderColor,
  },
  none: {
    ...typography('MEDIUM', 15, 20),
    textAlign: 'center',
    color: colors.textGrey,
    // As high as the button.
    paddingVertical: 16,
  },
}));
