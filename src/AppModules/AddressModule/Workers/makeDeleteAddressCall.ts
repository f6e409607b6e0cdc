import type { RootState } from '#/App/rootReducer';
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
import { oncePer } from '#/K3VBaseModule/Store/oncePer';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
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
import { isLocalAddress } from '../Utils/addressList';
import { handlePostAddressNavigation } from '../Utils/addressNavigation';
import { idAfterMove } from './addLocalAddressToUser';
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

const selectRows = (state: RootState): readonly AddressRecord[] =>
  selectSavedAddress(state)?.data ?? [];

/** A list that is on its way may still hold it. */
function* takeOffList({ id }: Deletion) {
  const rows = yield* select(selectRows);
  if (rows.length === 0) return;
  beginAddressBookTurn();
  yield* put(
    getAddressSuccessAction({ data: rows.filter((address) => !isSameId(address.id, id)) }),
  );
}

/** Among the others, which may have changed since; the newest stands first. */
function* bringBack(deleted: AddressRecord) {
  const rows = yield* select(selectRows);
  if (rows.some(({ id }) => isSameId(id, deleted.id))) return;
  const older = rows.findIndex(({ id }) => Number(id) < Number(deleted.id));
  const place = older < 0 ? rows.length : older;
  const data = [...rows.slice(0, place), deleted, ...rows.slice(place)];
  yield* put(getAddressSuccessAction({ data }));
}

/** The account's list tells best, as an answer may get lost; else the address returns. */
function* isStillSaved({ id }: Deletion, saved: AddressRecord | undefined) {
  try {
    return (yield* fetchAddressBook()).some((address) => isSameId(address.id, id));
  } catch (failure) {
    reportUnexpected(failure);
    if (saved && (yield* select(selectHasUserLoggedIn))) yield* bringBack(saved);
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
  if (!isSameId(deliveryAddress?.id, id)) return;
  yield* put(selectDeliveryAddressAction({ ...deliveryAddress, id: null }));
  yield* put(setIsNewUserLOcation(true));
}

function* deleteAddress(asked: Deletion) {
  const id = yield* idAfterMove(asked.id);
  const deletion = { ...asked, id };
  const isSignedIn = yield* select(selectHasUserLoggedIn);
  const isInAccount = isSignedIn && !isLocalAddress(deletion);
  const saved = (yield* select(selectRows)).find((address) => isSameId(address.id, id));
  // The session ended while he was asked whether he is sure: the account still has it.
  if (!saved && !isSignedIn) return;
  yield* takeOffList(deletion);

  const failure = isInAccount ? yield* deleteFromAccount(deletion) : undefined;
  if (failure instanceof UserGoneError) return;
  if (failure && (yield* isStillSaved(deletion, saved))) {
    yield* relinkSearchedAddress(saved);
    handleToastMessage(failure);
    return;
  }
  // The list that another one has fetched meanwhile may have held it.
  yield* takeOffList(deletion);
  yield* confirmDeletion(deletion);
  if (isInAccount && !failure) yield* makeGetAddressCall();
  handlePostAddressNavigation({ navigation: asked.navigation });
}

/** Several go side by side, each by one press. */
export const makeDeleteAddressCall = oncePer(({ id }: Deletion) => String(id), deleteAddress);
