import { take } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { setOrderTypeChoiceAction } from '#/AppModules/AddressModule/AddressActions';
import { getGroupOrderStatus, resetBasket } from '#/AppModules/BasketModule/BasketActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import {
  getHygieneRatingAction,
  hygieneRatingSuccessAction,
} from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { onAppMountedSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectHygieneRating } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside, besideLate, callLate } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getAssociateTakeawayAction } from '#/YumviaApp/TakeawayListModule/TakeawayFavouriteActions';
import { makeStoreConfigCall } from './storeConfiguration';

/** The customer app goes on with the order type of the last time. */
export function* restoreOrderType() {
  const { addressState, dineInState } = yield* select((state) => state);
  const { selectedAddressId, deliveryAddress, selectedPostcode } = addressState;
  const isDineInPage = dineInState.showDineIn === true && isWeb();
  yield* put(
    setOrderTypeChoiceAction({
      selectedOrderType: isDineInPage ? ORDER_TYPE.RESTAURANT : yield* select(selectOrderType),
      selectedAddressId: selectedAddressId ?? deliveryAddress?.id ?? null,
      selectedPostcode,
    }),
  );
}

const selectSkipsLocation = (state: RootState) =>
  state.appConfiguratorState.skip_location_for_takeaway_listing;

const listAllTakeaways = () =>
  callLate(
    () => import('#/YumviaApp/TakeawayListModule/Workers/getAllTakeawayListForFranchise'),
    'getAllTakeawayListForFranchise',
  );

/** The switches are fetched beside the start, so on a first visit they may come after this step. */
function* listAllIfSwitchedOn() {
  yield* take(TYPES_CONFIG.SET_APP_CONFIGURATOR);
  if (yield* select(selectSkipsLocation)) yield* listAllTakeaways();
}

/** An app that skips the location lists all takeaways at once. */
export function* loadTakeaways() {
  if (yield* select(selectSkipsLocation)) return yield* listAllTakeaways();
  // A phone's list asks by itself when it opens.
  if (isWeb()) yield* beside(listAllIfSwitchedOn);
  yield* put(onAppMountedSetupAction());
}

function* loadHygieneRating() {
  const rating = yield* select(selectHygieneRating);
  const storeId = (yield* select(selectStoreConfigResponse))?.id;
  if (isValidElement(rating?.rating_value)) yield* put(hygieneRatingSuccessAction(rating));
  else if (isValidElement(storeId)) yield* put(getHygieneRatingAction(storeId));
}

function* leaveJoinedGroup() {
  const state = yield* select();
  yield* put(resetBasket(false));
  yield* besideLate(() => import('./tellOfLeftGroup'), 'tellOfLeftGroup', state);
}

function* resumeGroupOrder() {
  const { groupOrdering, groupParticipant, groupOrderParticipantBasket } = yield* select(
    (state) => state.basketState,
  );
  // A basket that was only shared with this device doesn't outlive the group.
  if (!isWeb() && !groupParticipant && groupOrderParticipantBasket) yield* leaveJoinedGroup();
  if (groupOrdering) yield* put(getGroupOrderStatus(null));
}

/** What the takeaway's pages and its basket need besides its configuration. */
export function* startTakeaway() {
  if (isCustomerApp()) {
    // A site's front page asks for it at no other time.
    if (!(yield* select(selectStoreConfigResponse))) yield* makeStoreConfigCall();
    const storeId = (yield* select(selectStoreConfigResponse))?.id;
    yield* besideLate(
      () => import('#/AppModules/BasketModule/Workers/getPaymentProviderForStoreCall'),
      'getPaymentProviderForStoreCall',
      { storeId },
    );
    yield* loadHygieneRating();
  } else if (yield* select(selectHasUserLoggedIn)) {
    // No launch keeps which takeaways have blocked the customer.
    yield* put(getAssociateTakeawayAction());
  }
  yield* resumeGroupOrder();
}
