import type { RootState } from '#/App/rootReducer';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { ADDRESS_FORM_TYPE } from '../../AddressConstants';
import { SCREEN_NAME } from '../../AddressViewConstants';

export type SearchScreenProps = ScreenProps<'location_search_modal' | 'add_location_search_modal'>;
export type SearchParams = NonNullable<SearchScreenProps['route']['params']>;

export const screenName = SCREEN_NAME.SEARCH_PLACES_SCREEN;

const { ADD, EDIT, ADD_SELECTED_ADDRESS, QC, SEARCH_TAKEAWAY } = ADDRESS_FORM_TYPE;
const ENTRIES: readonly unknown[] = [ADD, EDIT, ADD_SELECTED_ADDRESS, QC];

/** What the search was opened for. */
export const searchViewOf = (params: SearchParams, sourceType?: string) => ({
  ...params,
  /** It ends on the address form. */
  isEntry: ENTRIES.includes(params.viewType),
  /** It ends on the takeaway list. */
  forSearchTA: params.viewType === SEARCH_TAKEAWAY,
  /** It stands in the menu's question for a postcode, without a route of its own. */
  isEmbedded: sourceType === ADDRESS_FORM_TYPE.ASK_FOR_POSTCODE_MODAL,
});

export type SearchView = ReturnType<typeof searchViewOf>;

/** The takeaway near which places are suggested first. */
export function selectSearchStoreId(state: RootState, { viewType }: SearchView) {
  if (isCustomerApp()) return selectStoreId(state);
  return (viewType === QC && selectBasketStoreID(state)) || undefined;
}
