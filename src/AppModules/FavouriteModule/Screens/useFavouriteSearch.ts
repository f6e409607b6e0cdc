/*
 * Holds the typed text in local state and keeps the results in the store, where the page reads
 * them. Gaining focus empties the text and loads; losing it, or unmounting, empties the text and
 * resets the results.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { removingUnWantedSpace } from '#/AppModules/MenuModule/Utils/itemNames';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import {
  getFavouriteTakeawayAction,
  getFavouriteTakeawayListAction,
  resetFavouriteSearchListAction,
} from '#/YumviaApp/TakeawayListModule/TakeawayFavouriteActions';
import { searchElementMethodAction } from '#/YumviaApp/TakeawayListModule/TakeawayFilterActions';
import { SEARCH_TYPE } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';

/** The search by name, and the load of the favourites whenever their page comes to the front. */
export function useFavouriteSearch() {
  const { dispatch, getState } = useAppStore();
  const isFocused = useIsFocused();
  const [text, setText] = useState('');

  // Among the ones that are shown: a heart that was just taken off must not come back.
  const search = (wanted: string) => {
    // Read at the moment of the call, not at render, so a search right after a heart changed sees
    // the new list.
    const { favouriteTakeawayList } = getState().takeawayListReducer;
    const { FAVOURITE_TAKEAWAYS } = SEARCH_TYPE;
    dispatch(searchElementMethodAction(favouriteTakeawayList, wanted, FAVOURITE_TAKEAWAYS));
  };

  function load() {
    if (!selectHasUserLoggedIn(getState())) return;
    dispatch(getFavouriteTakeawayListAction());
    dispatch(getFavouriteTakeawayAction());
  }

  // An effect event sees the latest `load` without being a dependency; otherwise the effect would
  // run again on each render.
  const open = useEffectEvent(() => {
    setText('');
    load();
  });
  useEffect(() => {
    if (!isFocused) return;
    open();
    return () => {
      setText('');
      dispatch(resetFavouriteSearchListAction());
    };
  }, [isFocused, dispatch]);

  return {
    text,
    load,
    handleTextChanged(typed: string) {
      // A nullish result becomes an empty string, so `text` stays a string.
      const wanted = removingUnWantedSpace(typed) ?? '';
      setText(wanted);
      search(wanted);
    },
    // The old results remain in the store, but the page passes over them while the text is empty.
    clear: () => setText(''),
    updateFavouriteTakeawayList() {
      // Without a text the page shows the whole list straight from the store, so there is nothing
      // to search again.
      if (text) search(text);
    },
  };
}
