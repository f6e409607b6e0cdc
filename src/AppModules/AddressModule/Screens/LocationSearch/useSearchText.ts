/*
 * Holds what is typed into a search field and turns it into requests for places. Each change goes
 * through handleSearchTextChange, which drops places that no longer fit and restarts a single
 * timer; when that runs out, settle records the text and dispatches the request. Calling ask skips
 * the wait, while clear empties the text and the places together. The timer sits in a ref so that
 * it outlasts the renders that typing causes.
 */
import { type RefObject, useRef, useState } from 'react';
import { SEARCH_TYPE } from '#/K3VBaseModule/Config/CountryConfig';
import { selectCountryId, selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectGoogleSessionToken } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { ValidatePostCodeUK } from '#/K3VBaseModule/Utils/Postcodes';
import type { PlaceSearch } from '../../AddressModels';
import { getAutoCompletePlaces, resetAutoCompletePlaces } from '../../PlaceActions';
import { handlePostCodeSearch } from '../../Utils/searchInput';
import { type SearchView, selectSearchStoreId } from './searchView';

const SETTLE_TIME = 500;

/** The text of the search field, which asks for suggestions once it has rested. */
export function useSearchText(
  view: SearchView,
  coordinates: RefObject<PlaceSearch['coordinates']>,
) {
  const store = useAppStore();
  const isUK = isUKApp(useAppSelector(selectCountryId));
  const searchType = useAppSelector(selectS3Response)?.search?.type;
  // An entry view is searched as free text even where the configured type is postcode.
  const byPostcode = !view.isEntry && searchType === SEARCH_TYPE.POSTCODE;
  const [suggestion, setSuggestion] = useState('');
  const [settledText, setSettledText] = useState('');
  const [isTextFieldEdit, setIsTextFieldEdit] = useState(false);
  const [refusal, setRefusal] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function settle(text: string) {
    setSettledText(text);
    // In postcode mode a text that fails the UK check still becomes settledText, but no request
    // goes out; an empty one is let through.
    const isWorthAsking = !byPostcode || (isUK && (text === '' || ValidatePostCodeUK(text)));
    if (!isWorthAsking) return;
    // Read when the text settles, not when the key was pressed, so the token and store id are
    // those of that moment.
    const state = store.getState();
    const token = selectGoogleSessionToken(state);
    const storeId = selectSearchStoreId(state, view);
    store.dispatch(
      getAutoCompletePlaces(text, token, undefined, storeId, view.isEntry, coordinates.current),
    );
  }

  function handleSearchTextChange(typed: string) {
    const text = byPostcode && isUK ? handlePostCodeSearch(typed) : typed;
    // Places are found letter by letter, but another text has nothing of what the earlier one has found.
    const isTypedOn = text.startsWith(settledText) || settledText.startsWith(text);
    // With "Lon" settled, "London" keeps the places and "Paris" drops them. A postcode keeps them
    // just when the formatted text equals the one before.
    const goesOn = byPostcode ? text === suggestion : isTypedOn;
    if (!goesOn) store.dispatch(resetAutoCompletePlaces());
    setSuggestion(text);
    setRefusal('');
    setIsTextFieldEdit(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => settle(text), SETTLE_TIME);
  }

  function ask() {
    // A timer left running would send a second request after this one.
    clearTimeout(timer.current);
    settle(suggestion);
  }

  function clear() {
    // Otherwise a pending settle would bring the old text back after the field was emptied.
    clearTimeout(timer.current);
    setSuggestion('');
    setSettledText('');
    setRefusal('');
    setIsTextFieldEdit(false);
    store.dispatch(resetAutoCompletePlaces());
  }

  return {
    byPostcode,
    suggestion,
    settledText,
    isTextFieldEdit,
    /** Why Enter led nowhere; it belongs to the text, and goes with it. */
    refusal,
    refuse: setRefusal,
    handleSearchTextChange,
    ask,
    clear,
  };
}

export type SearchText = ReturnType<typeof useSearchText>;
