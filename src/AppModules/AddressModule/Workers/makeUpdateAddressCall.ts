import { selectIsOtherShown } from '#/AppModules/BasketModule/Utils/selectIsOtherShown';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectIsDelivered } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside, guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { searchTakeawaysAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import {
  resetManualAddress,
  selectDeliveryAddressAction,
  type updateAddressAction,
} from '../AddressActions';
import { ADDRESS_FORM_TYPE } from '../AddressConstants';
import type { AddressRecord } from '../AddressModels';
import { selectAddressState } from '../AddressSelectors';
import { isLocalAddress } from '../Utils/addressList';
import { isFormInFront, postEditBackAction, watchScreen } from '../Utils/addressNavigation';
import { selectIsOrderAddressed } from '../Utils/selectIsOrderAddressed';
import { addLocalAddressToUser, idAfterMove } from './addLocalAddressToUser';
import { checkDeliveryAddressAvailability } from './checkDeliveryAddressAvailability';
import { logTakeawayListSearch } from './logTakeawayListSearch';
import { makeGetAddressCall } from './makeGetAddressCall';
import { NotSaved, saveAddress } from './saveAddress';
import { idAfterChange, saveInAccount } from './saveInAccount';
import { searchAround } from './searchAround';
import { updateLocalAddressList } from './updateLocalAddressList';

type Update = ReturnType<typeof updateAddressAction>;

/** A user who has left the form meanwhile stays where he is. */
type Edit = Update & { readonly isOnForm: boolean };

const { SEARCH_TAKEAWAY, CHECKOUT, ADDRESS_BOOK } = ADDRESS_FORM_TYPE;

/** A basket that goes to another saved address goes on doing so. */
function* triggerGetTakeawayList(address: AddressRecord) {
  const { deliveryAddress } = yield* select(selectAddressState);
  const isOrders = isSameId(deliveryAddress?.id, address.id);
  const search = yield* searchAround(address);
  yield* beside(logTakeawayListSearch, address.postcode, 'update_address');
  yield* put(
    searchTakeawaysAction({
      ...search,
      selectedAddress: address,
      isSavedAddress: true,
      updateAddress: isOrders || !(yield* select(selectIsOrderAddressed)),
    }),
  );
}

/** Whoever edits an address at the checkout chooses where to deliver; the address book only keeps. */
function* shouldTriggerPostEditAction({ id }: AddressRecord, source: Update['source']) {
  const state = yield* select();
  const { deliveryAddress, nonDeliverableId, addressResponse } = state.addressState;
  const goesThere = isSameId(deliveryAddress?.id, id);
  if (source === ADDRESS_BOOK)
    return goesThere && selectIsDelivered(state) && !selectIsOtherShown(state);
  const isOnlyOne = addressResponse?.data?.length === 1;
  return source === CHECKOUT && (goesThere || isSameId(nonDeliverableId, id) || isOnlyOne);
}

function* handlePostAddressEditAction(address: AddressRecord, { source, isOnForm }: Edit) {
  const { id } = address;
  const { deliveryAddress, selectedAddress } = yield* select(selectAddressState);
  yield* updateLocalAddressList(address, id);
  // The order goes there as it is now, so the checkout shows it so, whatever comes of the check.
  if (isSameId(deliveryAddress?.id, id)) yield* put(selectDeliveryAddressAction(address));
  if (isSameId(selectedAddress?.id, id)) yield* triggerGetTakeawayList(address);

  if (source === SEARCH_TAKEAWAY && isOnForm) handleGoBack();
  if (!(yield* select(selectStoreConfigResponse))?.id) return;
  if (yield* shouldTriggerPostEditAction(address, source)) {
    yield* checkDeliveryAddressAvailability({
      deliveryAddress: address,
      fromCheckout: true,
      isFromBasket: source === CHECKOUT && isOnForm,
    });
  }
}

function* finishEdit(address: AddressRecord, edit: Edit) {
  yield* guarded(handlePostAddressEditAction, address, edit);
  showInfoMessage(LOCALIZATION_STRINGS.ADDRESS_UPDATED_SUCCESS);
}

function* updateInAccount(record: AddressRecord, action: Update, closeForm: () => Edit) {
  const answer = yield* saveInAccount(record, action.id);
  if (answer?.outcome !== Constants.SUCCESS) throw new NotSaved({ error: answer });
  const address = { ...record, id: yield* idAfterChange(action.id, answer) };
  yield* put(resetManualAddress());
  const edit = closeForm();
  if (action.viewType === SEARCH_TAKEAWAY) yield* triggerGetTakeawayList(address);
  yield* finishEdit(address, edit);
  yield* beside(makeGetAddressCall, { id: address.id, onItemPress: action.onItemPress });
}

function* updateOnDevice(record: AddressRecord, action: Update, closeForm: () => Edit) {
  const address = { ...record, id: action.id };
  yield* updateLocalAddressList(address, action.id);
  yield* finishEdit(address, closeForm());
  if (yield* select(selectHasUserLoggedIn)) yield* beside(addLocalAddressToUser);
}

export function* makeUpdateAddressCall(action: Update) {
  // A save on the device is over at once: a second press comes from a form that is closing.
  if (!isFormInFront(action.navigation)) return;
  const isSignedIn = yield* select(selectHasUserLoggedIn);
  const isStillThere = watchScreen();
  const closeForm = () => {
    const isOnForm = isStillThere();
    if (isOnForm) postEditBackAction(action);
    return { ...action, isOnForm };
  };
  yield* saveAddress(action, {
    errorMessage: LOCALIZATION_STRINGS.UPDATE_ADDRESS_ERROR_MESSAGE,
    failureKey: 'locationLookupResponse',
    trustsPin: true,
    *store(record) {
      const id = yield* idAfterMove(action.id);
      const update = isSignedIn && !isLocalAddress({ id }) ? updateInAccount : updateOnDevice;
      yield* update(record, { ...action, id }, closeForm);
    },
  });
}
