/*
 * Runs the search by name within the grocery list. Each search dispatches an action built from the
 * current state, and the result lands in the store, not in this hook, which keeps just the text
 * and the mode. Because the store's list can be rebuilt without the name, the hook watches for
 * that and searches again. On leaving, it takes the name out of the list.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { removingUnWantedSpace } from '#/AppModules/MenuModule/Utils/itemNames';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useOnChange } from '#/K3VBaseModule/Utils/useOnChange';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { selectHasOrderTypeToggle } from '#/YumviaApp/TakeawayListModule/Screens/TakeawaySearchList/listRequests';
import { searchElementMethodAction } from '#/YumviaApp/TakeawayListModule/TakeawayFilterActions';
import { SEARCH_TYPE } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import {
  selectGroceryList,
  selectZedaraFilterList,
  selectZedaraSortType,
} from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';

const SITE_PAUSE_MS = 100;

/** A name is found under either order type; the whole list goes by the chosen one. */
const searchAction = (state: RootState, text: string) =>
  searchElementMethodAction(
    selectGroceryList(state),
    text,
    SEARCH_TYPE.GROCERY_FILTER,
    text || !selectHasOrderTypeToggle(state) ? null : selectSelectedTAOrderType(state),
    selectZedaraSortType(state),
  );

/** A change of any of these builds the list anew, without the name. So does another place. */
const selectChoices = (state: RootState) =>
  [
    selectZedaraSortType(state),
    selectZedaraFilterList(state).length,
    selectSelectedTAOrderType(state),
  ].join();

interface Around {
  readonly scrollToTop: () => void;
  readonly hideBar: () => void;
}

/** The search for a shop's name, and whether its field has taken the place of the list's head. */
export function useGrocerySearch({ scrollToTop, hideBar }: Around) {
  const { dispatch, getState } = useAppStore();
  const [text, setText] = useState('');
  const [isSearchMode, setIsSearchMode] = useState(false);
  const timer = useTimer();
  // Reads the state at the moment of the call, so a search started from a timer uses the latest
  // list and filters.
  const search = (wanted: string) => void dispatch(searchAction(getState(), wanted));

  function clearSearchValue() {
    search('');
    setText('');
  }

  // Text that is empty after the clean-up counts as clearing the field, so typing spaces alone
  // brings the whole list back.
  function handleTextChanged(typed: string) {
    const wanted = removingUnWantedSpace(typed);
    if (!wanted) return clearSearchValue();
    setText(wanted);
    search(wanted);
    scrollToTop();
  }

  function toggleSearchMode() {
    hideBar();
    setIsSearchMode((isOn) => !isOn);
  }

  function handleSearchIcon(isSticky: boolean) {
    // Closing the search also scrolls up, as the head returns at the top of the list.
    if (isSticky || isSearchMode) scrollToTop();
    if (isWeb()) timer.start(SITE_PAUSE_MS, toggleSearchMode);
    else toggleSearchMode();
  }

  function handleBackIcon() {
    if (!isWeb()) Keyboard.dismiss();
    // The text is cleared before the mode is switched. On the web the callback starts the same
    // timer again, with SITE_PAUSE_MS.
    timer.start(0, () => {
      clearSearchValue();
      handleSearchIcon(false);
    });
  }

  const searchAgain = () => {
    // With no text, the rebuilt list is already right.
    if (text) search(text);
  };
  useOnChange(useAppSelector(selectChoices), searchAgain);
  useOnChange(useAppSelector(selectGroceryList), searchAgain);

  // An effect event sees the latest text. A plain cleanup with empty dependencies would keep the
  // first render's empty text and never reset the list.
  const close = useEffectEvent(() => {
    if (text) search('');
  });
  useEffect(() => () => close(), []);

  return {
    text,
    isSearchMode,
    handleTextChanged,
    clearSearchValue,
    handleSearchIcon,
    handleBackIcon,
  };
}
