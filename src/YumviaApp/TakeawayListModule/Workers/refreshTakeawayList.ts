import { call, delay } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { addressWorkers } from '#/AppModules/AddressModule/AddressSaga';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getUserAddressFormBackground } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import type { cancelRefreshTakeawayOnBlur, refreshTakeawayOnFocus } from '../TakeawayListActions';
import { selectIsTakeawayListEmpty, selectTakeawayListState } from '../TakeawayListSelectors';
import { getTakeawayListAction, searchTakeawaysAction } from '../TakeawaySearchActions';
import type { SearchRecord } from '../TakeawaySearchModels';

const FOCUS_REFRESH_DELAY = 6000;

/** Repeats the last search where no list is held; the user stays on his screen. */
export function* refreshTakeawayList({
  actionItems,
}: {
  readonly actionItems?: SearchRecord | null;
}) {
  const held = yield* select(selectTakeawayListState);
  const { takeawayList, searchedAddressData, selectedPostcode } = held;
  const byPostcode: SearchRecord | null = selectedPostcode ? { postCode: selectedPostcode } : null;
  const search = searchedAddressData ?? actionItems ?? byPostcode;
  if (takeawayList || held.search?.progress === 'running' || !search) return;
  const deliveryAddress = yield* select((state) => state.addressState.deliveryAddress);
  yield* put(
    searchTakeawaysAction({
      ...getTakeawayListAction({
        ...search,
        ...(!search.postCode && isValidString(search.postcode) && { postCode: search.postcode }),
        ...(deliveryAddress && { isNewUserLocation: false, isSavedAddress: true }),
        updateAddress: false,
        redirectTAList: false,
      }),
      // The site's links to its lists name the place by it.
      postcode: search.postcode,
    }),
  );
}

/** A slow search is still one. */
const selectIsUnsearched = (state: RootState): boolean =>
  selectIsTakeawayListEmpty(state) && state.takeawayListReducer.search?.progress !== 'running';

/** A list that nobody has begun to fill after a while shows the last place, or asks for one. */
export function* refreshTakewayListOnFocus(
  action: ReturnType<typeof refreshTakeawayOnFocus | typeof cancelRefreshTakeawayOnBlur>,
) {
  if ('cancel' in action) return;
  yield* delay(FOCUS_REFRESH_DELAY);
  if (!action.payload.hitTakeawayListOnFocus || !(yield* select(selectIsUnsearched))) return;
  // With its code still on its way, the lookup would start late and break off a search that has begun
  // meanwhile. Should the code stay away, the action below tells of it.
  yield* call(() => addressWorkers.preload().catch(() => undefined));
  if (!(yield* select(selectIsUnsearched))) return;
  const { latitude = null, longitude = null } = (yield* select(selectedAddressState)) ?? {};
  yield* put(getUserAddressFormBackground(latitude, longitude, false));
}
