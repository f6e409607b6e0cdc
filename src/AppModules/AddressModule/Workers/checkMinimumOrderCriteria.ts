/*
 * Makes an address that is served the order's, notes by how much the basket falls short of the
 * minimum there, and then has the basket viewed again. The shortfall is worked out from the store
 * and basket in the state before the order type and address change. Where the basket asked, its
 * screen is closed as well, and a shortfall brings up the minimum order popup.
 */
import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { selectBasketViewResponse } from '#/AppModules/BasketModule/BasketSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { handleGoBack, handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { setIsNewUserLOcation } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { selectDeliveryAddressAction, updateSelectedOrderType } from '../AddressActions';
import type { AddressRecord, DeliveryRecord } from '../AddressModels';
import {
  updateMinOrderDetailsAction,
  updateMinOrderForSelectedAddressAction,
} from '../AddressResultActions';
import { shortfallOf } from '../Utils/shortfallOf';

interface Served {
  readonly response: DeliveryRecord;
  readonly address: AddressRecord;
  readonly isFromBasket?: boolean;
  readonly fromCheckout: boolean;
}

function* deliverTo(address: AddressRecord) {
  yield* put(
    updateSelectedOrderType({
      selectedOrderType: ORDER_TYPE.DELIVERY,
      selectedPostcode: address.postcode,
      selectedAddressId: address.id,
      resetDeliveryLookUp: true,
    }),
  );
  // That update finds only saved addresses, and this one may be none, or none any more.
  yield* put(selectDeliveryAddressAction(address));
}

/** Makes an address that is served the order's, and notes what the basket lacks for it. */
export function* checkMinimumOrderCriteria(served: Served) {
  const { response, address, isFromBasket, fromCheckout } = served;
  const store = yield* select(selectStoreConfigResponse);
  const basket = yield* select(selectBasketViewResponse);
  const shortfall = shortfallOf(basket, response, store?.min_order_toggle);
  const note = fromCheckout ? updateMinOrderDetailsAction : updateMinOrderForSelectedAddressAction;
  // Without a shortfall the id is noted as null, so the address of an earlier check does not stay
  // marked. `fromCheckout` decides which of the two notes is written; the other is left as it was.
  yield* put(note(shortfall ? address.id : null, shortfall));
  yield* deliverTo(address);

  // The step back comes before the popup, as afterwards it would close the popup instead of the
  // screen that asked.
  if (isFromBasket) handleGoBack();
  if (isFromBasket && shortfall) {
    handleNavigation(SCREEN_OPTIONS.MINIMUM_ORDER_POPUP.route_name, {
      screenName: SCREEN_OPTIONS.CHECKOUT.route_name,
      orderMoreValue: shortfall,
      town: seoFriendlyUrl(store?.town),
      slug_name: seoFriendlyUrl(store?.slug_name),
    });
  }
  yield* put(setIsNewUserLOcation(false));
  // Asked for after `deliverTo`, so that the order type and address are already set when the
  // basket is viewed.
  yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
}
