import { basketLoaderAction } from '#/AppModules/BasketModule/BasketActions';
import { setOrderTypeLoader } from '#/AppModules/BasketModule/BasketChangeActions';
import { selectDeliveryAddress } from '#/AppModules/BasketModule/BasketSelectors';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectedOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectSearchedPostcode } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { askForDelivery, lookupRequestOf } from './askForDelivery';
import {
  hanldeDeliveryLokupFailure,
  type Lookup,
  switchLoadersOff,
  takeDeliveryAnswer,
} from './takeDeliveryAnswer';

/** The given address, else the delivery address, else the postcode of the last search. */
function* whatToAsk({ addressObj }: Lookup) {
  if (addressObj?.postcode) return addressObj;
  const deliveryAddress = yield* select(selectDeliveryAddress);
  if (deliveryAddress?.postcode) return yield* lookupRequestOf(deliveryAddress);
  const postcode = yield* select(selectSearchedPostcode);
  return postcode ? { postcode } : undefined;
}

/**
 * Asks whether the takeaway delivers there; `takeDeliveryAnswer` changes the order by it. Any answer
 * counts as a yes here: the checkout asks again.
 */
export function* makeDeliveryLookupCall(lookup: Lookup) {
  yield* put(basketLoaderAction(true));
  yield* put(setOrderTypeLoader(true));
  const orderType = yield* select(selectedOrderType);
  const addressObj = yield* whatToAsk(lookup);
  if (!addressObj) {
    yield* switchLoadersOff();
    return;
  }
  try {
    const answer = yield* askForDelivery(addressObj);
    yield* takeDeliveryAnswer({ ...lookup, addressObj }, answer, orderType);
  } catch (failure) {
    reportUnexpected(failure);
    yield* hanldeDeliveryLokupFailure(failure, lookup);
  }
}
