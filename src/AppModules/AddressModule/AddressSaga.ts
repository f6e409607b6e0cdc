import { late } from '#/K3VBaseModule/Store/late';
import { every, latest, leading } from '#/K3VBaseModule/Store/policies';
import { HOME_TYPE } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { ADDRESS_TYPE } from './AddressActions';

export const addressWorkers = late(() => import('./AddressWorkers'));
const paymentWorkers = late(() => import('#/AppModules/BasketModule/Workers/updatePaymentMode'));

/** Where the user is has nothing to do with who he is. */
function* watchPlaces() {
  const TYPE = ADDRESS_TYPE;
  const workers = addressWorkers;
  yield* latest(
    TYPE.GET_ADDRESS_FROM_LOCATION,
    workers('makeGetAddressFromLocationCall'),
    'anyone',
  );
  yield* latest(
    HOME_TYPE.GET_USER_ADDRESS_LOCATION_FROM_BACKGROUND,
    workers('getUserAddressFromBackground'),
    'anyone',
  );
  yield* latest(
    TYPE.MANAGE_ADDRESS_GET_AUTO_COMPLETE_PLACE,
    workers('getAutoCompletePlaces'),
    'anyone',
  );
  yield* latest(
    TYPE.MANAGE_ADDRESS_GET_NEAR_BY_PLACE,
    workers('getNearbyAddressLocations'),
    'background',
  );
  yield* latest(
    TYPE.FUSSY_SEARCH_AUTOCOMPLETE,
    workers('makeSearchAutoCompletePostcodeCall'),
    'background',
  );
  yield* every(
    TYPE.MANAGE_GET_ADDRESS_FROM_PLACE_ID,
    workers('getSearchAddressByPlaceId'),
    'anyone',
  );
  yield* latest(
    TYPE.GET_ADDRESS_RESPONSE_FROM_PLACE_ID,
    workers('getAddressResponseFormPlaceId'),
    'anyone',
  );
}

function* watchAddressBook() {
  const TYPE = ADDRESS_TYPE;
  const workers = addressWorkers;
  yield* leading(TYPE.GET_ADDRESS, workers('refreshAddressBook'), 'background');
  yield* leading(TYPE.POST_ADD_ADDRESS, workers('makePostAddAddressCall'));
  yield* leading(TYPE.UPDATE_ADDRESS, workers('makeUpdateAddressCall'));
  yield* every(TYPE.DELETE_ADDRESS, workers('makeDeleteAddressCall'));
  yield* latest(TYPE.UPDATE_DELIVERY_INSTRUCTION, workers('makeDeliveryInstructionUpdate'));
}

function* watchDeliveryLookups() {
  const TYPE = ADDRESS_TYPE;
  const workers = addressWorkers;
  yield* latest(TYPE.POSTCODE_LOOKUP, workers('makePostcodeLookupCall'));
  yield* latest(TYPE.FETCH_DELIVERY_ADDRESS_BY_POSTCODE, workers('fetchDeliveryAddressByPostcode'));
  yield* latest(TYPE.DELIVERY_LOOKUP, workers('makeDeliveryLookupCall'));
  yield* latest(
    TYPE.CHECK_DELIVERY_ADDRESS_AVAILABILITY,
    workers('checkDeliveryAddressAvailability'),
  );
  yield* latest(TYPE.UPDATE_SELECTED_ORDER_TYPE, paymentWorkers('updatePaymentMode'), 'background');
}

export function* AddressSaga() {
  yield* watchAddressBook();
  yield* watchDeliveryLookups();
  yield* watchPlaces();
}
