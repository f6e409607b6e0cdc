import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { RootState } from '#/App/rootReducer';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { resetAutoCompletePlaces } from '#/AppModules/AddressModule/PlaceActions';
import { removingUnWantedSpace } from '#/AppModules/MenuModule/Utils/itemNames';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { selectSkipLocationWithSearch } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { afterFrame } from '#/K3VBaseModule/Utils/afterFrame';
import { EMITTER_CONSTANT, onScreenEvent } from '#/K3VBaseModule/Utils/ScreenEvents';
import { useOnChange } from '#/K3VBaseModule/Utils/useOnChange';
import { animateNextLayout } from '#/platform/ui/layoutAnimation';
import { getAllTakeawayListForFranchise } from '../../TakeawayListActions';
import { selectFilterType } from '../../TakeawayListSelectors';
import { handleSearchAction, wholeListAction } from './listRequests';
import { type ListRoute, selectIsSimpleListing, selectShownList } from './listRoute';

export type NameSearch = ReturnType<typeof useNameSearch>;

/** A change of any of these may build the list anew, without the name. */
const selectChoices = (state: RootState) =>
  [selectFilterType(state), selectSelectedTAOrderType(state), selectHasUserLoggedIn(state)].join();

/** The list has been built anew: only a search leaves a count of what it has found. */
const selectLacksName = (state: RootState, route: ListRoute) =>
  Boolean(selectShownList(state, route).takeawayList) &&
  selectShownList(state, route).searchedTakeawayCount === null;

/** The search for a takeaway's name: its text, and whether the narrow header shows its field. */
export function useNameSearch(route: ListRoute, scrollToTop: () => void) {
  const { dispatch, getState } = useAppStore();
  const [textInputValue, setText] = useState(route.params?.searchText ?? '');
  // What the list follows. A letter stands in its field before that: the list may be long.
  const [searchedText, setSearchedText] = useState(textInputValue);
  const dropSearch = useRef(() => {});
  const [showSearch, setShowSearch] = useState(false);
  // The route's text only stands in the field, and outlasts the choice of a place.
  const [isTyped, setIsTyped] = useState(false);

  function searchNow(text: string) {
    dropSearch.current();
    setSearchedText(text);
    dispatch(handleSearchAction(getState(), route, text));
  }

  function showWholeList() {
    dropSearch.current();
    setSearchedText('');
    dispatch(wholeListAction(getState(), route));
  }

  function handleTextChanged(typed: string) {
    const text = removingUnWantedSpace(typed) ?? '';
    setText(text);
    setIsTyped(text !== '');
    // Whoever leaves with an empty field must leave the whole list.
    if (!text) return searchNow(text);
    logEvent(ANALYTICS_SCREENS.TAKEAWAY_LIST, ANALYTICS_EVENTS.SEARCH_TAKEAWAY);
    // Whoever types fast waits for the list of the last letter only.
    dropSearch.current();
    dropSearch.current = afterFrame(() => {
      searchNow(text);
      scrollToTop();
    });
  }

  function clearIconOnPress() {
    logEvent(ANALYTICS_SCREENS.TAKEAWAY_LIST, ANALYTICS_EVENTS.ICON_CLEAR);
    setText('');
    setIsTyped(false);
    showWholeList();
  }

  function close() {
    setShowSearch(false);
    clearIconOnPress();
  }

  function handleSearchIcon() {
    animateNextLayout();
    setShowSearch((isShown) => !isShown);
  }

  function handleBackButton() {
    close();
    if (selectSkipLocationWithSearch(getState())) {
      dispatch(resetAutoCompletePlaces());
      dispatch(getAllTakeawayListForFranchise());
    }
    animateNextLayout();
  }

  const clearSearch = useEffectEvent(() => {
    if (showSearch) close();
    scrollToTop();
  });
  useEffect(() => onScreenEvent(EMITTER_CONSTANT.CLEAR_SEARCH, () => clearSearch()), []);

  // Another layout of a site brings another list, whose field is empty.
  const leave = useEffectEvent(() => {
    dropSearch.current();
    if (isTyped) dispatch(wholeListAction(getState(), route));
  });
  useEffect(() => () => leave(), []);

  // The large page of all branches has no field: nothing would say why most of them are missing.
  const { isLargeScreenMode } = useScreenModes();
  const isSimple = useAppSelector((state) => selectIsSimpleListing(state, route));
  const lacksField = isLargeScreenMode && isSimple;
  useOnChange(lacksField, () => {
    if (lacksField && isTyped) close();
  });

  useOnChange(useAppSelector(selectedAddressState), () => {
    if (isTyped) clearIconOnPress();
  });
  const searchAgain = () => {
    if (textInputValue) searchNow(textInputValue);
  };
  useOnChange(useAppSelector(selectChoices), searchAgain);
  // A cuisine's page over this one builds its own list.
  const isFocused = useIsFocused();
  const lacksName = useAppSelector((state) => selectLacksName(state, route)) && isFocused;
  useOnChange(lacksName, () => lacksName && isTyped && searchAgain());

  return {
    textInputValue,
    searchedText,
    showSearch,
    handleTextChanged,
    clearIconOnPress,
    handleSearchIcon,
    handleBackButton,
    close,
  };
}
