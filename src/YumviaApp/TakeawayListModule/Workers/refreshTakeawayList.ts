import { delay } from 'typed-redux-saga';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getUserAddressFormBackground } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import type { cancelRefreshTakeawayOnBlur, refreshTakeawayOnFocus } from '../TakeawayListActions';
import { selectIsTakeawayListEmpty, selectTakeawayListState } from '../TakeawayListSelectors';
import { getTakeawayListAction } from '../TakeawaySearchActions';
import type { SearchRecord } from '../TakeawaySearchModels';

const FOCUS_REFRESH_DELAY = 6000;

/** Repeats the last search where no list is held; the user stays on his screen. */
export function* refreshTakeawayList({
  actionItems,
}: {
  readonly actionItems?: SearchRecord | null;
}) {
  const { takeawayList, searchedAddressData, selectedPostcode } =
    yield* select(selectTakeawayListState);
  const byPostcode: SearchRecord | null = selectedPostcode ? { postCode: selectedPostcode } : null;
  const search = searchedAddressData ?? actionItems ?? byPostcode;
  if (takeawayList || !search) return;
  const deliveryAddress = yield* select((state) => state.addressState.deliveryAddress);
  yield* put(
    getTakeawayListAction({
      ...search,
      ...(!search.postCode && isValidString(search.postcode) && { postCode: search.postcode }),
      ...(deliveryAddress && { isNewUserLocation: false, isSavedAddress: true }),
      updateAddress: false,
      redirectTAList: false,
    }),
  );
}

/** A list that is still not there after a while looks for the user's place again. */
export function* refreshTakewayListOnFocus(
  action: ReturnType<typeof refreshTakeawayOnFocus | typeof cancelRefreshTakeawayOnBlur>,
) {
  if ('cancel' in action) return;
  yield* delay(FOCUS_REFRESH_DELAY);
  if (!action.payload.hitTakeawayListOnFocus || !(yield* select(selectIsTakeawayListEmpty))) return;
  const { latitude = null, longitude = null } = (yield* select(selectedAddressState)) ?? {};
  yield* put(getUserAddressFormBackground(latitude, longitude, false));
}
