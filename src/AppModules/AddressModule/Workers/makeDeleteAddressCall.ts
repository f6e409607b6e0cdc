import { selectDeliveryAddress } from '#/AppModules/BasketModule/BasketSelectors';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { UserGoneError } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectTakeawayListReducer } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  setIsNewUserLOcation,
  setSelectedAddressAction,
} from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { type deleteAddressAction, selectDeliveryAddressAction } from '../AddressActions';
import type { AddressRecord } from '../AddressModels';
import { AddressNetwork } from '../AddressNetwork';
import { getAddressSuccessAction } from '../AddressResultActions';
import { selectedAddressState, selectSavedAddress } from '../AddressSelectors';
import { isAlreadySavedAddress } from '../Utils/addressComparison';
import { handlePostAddressNavigation } from '../Utils/addressNavigation';
import { handleToastMessage } from './handleToastMessage';
import { beginAddressBookTurn, fetchAddressBook, makeGetAddressCall } from './makeGetAddressCall';

type Deletion = ReturnType<typeof deleteAddressAction>;

/** Answers what went wrong, if anything did. */
function* deleteFromAccount({ id }: Deletion) {
  try {
    const answer = yield* apiCall(AddressNetwork.makeDeleteAddressCall, { id });
    return answer?.outcome === Constants.SUCCESS ? undefined : LOCALIZATION_STRINGS.WENT_WRONG;
  } catch (failure) {
    return failure;
  }
}

/** The account's list tells best, as an answer may get lost; else the list from before returns. */
function* isStillSaved({ id }: Deletion, before: readonly AddressRecord[]) {
  try {
    return (yield* fetchAddressBook()).some((address) => address.id === id);
  } catch (failure) {
    reportUnexpected(failure);
    if (yield* select(selectHasUserLoggedIn)) yield* put(getAddressSuccessAction({ data: before }));
    return true;
  }
}

/** The action itself has taken the id off the searched address. */
function* relinkSearchedAddress(saved: AddressRecord | undefined) {
  const searched = yield* select(selectedAddressState);
  if (!saved || searched?.id !== null) return;
  if (!isAlreadySavedAddress(saved, { ...searched, houseno: searched.house_number })) return;
  const { searchAddress } = yield* select(selectTakeawayListReducer);
  yield* put(setSelectedAddressAction({ ...searched, id: saved.id }, searchAddress));
}

/** An order may still go there, but not as to a saved address. */
function* confirmDeletion({ id }: Deletion) {
  showInfoMessage(LOCALIZATION_STRINGS.DELETE_ADDRESS_SUCCESS_MSG);
  const deliveryAddress = yield* select(selectDeliveryAddress);
  if (deliveryAddress?.id !== id) return;
  yield* put(selectDeliveryAddressAction({ ...deliveryAddress, id: null }));
  yield* put(setIsNewUserLOcation(true));
}

export function* makeDeleteAddressCall(deletion: Deletion) {
  const { id, navigation } = deletion;
  const isSignedIn = yield* select(selectHasUserLoggedIn);
  const before = (yield* select(selectSavedAddress))?.data ?? [];
  if (before.length > 0) {
    beginAddressBookTurn();
    yield* put(getAddressSuccessAction({ data: before.filter((address) => address.id !== id) }));
  }

  const failure = isSignedIn ? yield* deleteFromAccount(deletion) : undefined;
  if (failure instanceof UserGoneError) return;
  if (failure && (yield* isStillSaved(deletion, before))) {
    yield* relinkSearchedAddress(before.find((address) => address.id === id));
    handleToastMessage(failure);
    return;
  }
  yield* confirmDeletion(deletion);
  if (isSignedIn && !failure) yield* makeGetAddressCall();
  handlePostAddressNavigation({ navigation });
}
