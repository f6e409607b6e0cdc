import { type FixedTask, join, type SagaGenerator, spawn } from 'typed-redux-saga';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { watchDeparture } from '#/K3VBaseModule/Session/userChange';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { getAddressAction } from '../AddressActions';
import type { AddressRecord } from '../AddressModels';
import { addressIdChangedAction } from '../AddressResultActions';
import { selectAddressState, selectSavedAddress } from '../AddressSelectors';
import { isLocalAddress } from '../Utils/addressList';
import { idNow, noteNewId } from '../Utils/newIds';
import { handleToastMessage } from './handleToastMessage';
import { makeGetAddressCall } from './makeGetAddressCall';
import { saveInAccount, saysTheSame } from './saveInAccount';
import { updateLocalAddressList } from './updateLocalAddressList';

/** An earlier try may have got there, although its answer was lost. */
function* findInAccount(record: AddressRecord) {
  const held = (yield* select(selectSavedAddress))?.data;
  return held?.find((one) => !isLocalAddress(one) && saysTheSame(one, record));
}

function* addToAccount(record: AddressRecord) {
  const answer = yield* saveInAccount(record);
  return answer?.outcome === Constants.SUCCESS ? { ...record, id: answer.resource_id } : undefined;
}

/** Answers whether the account has it now. Otherwise it stays as it is, and can be ordered to. */
function* moveToAccount({ id, ...record }: AddressRecord) {
  try {
    const saved = (yield* findInAccount(record)) ?? (yield* addToAccount(record));
    if (!saved) return false;
    yield* updateLocalAddressList(saved, id);
    if (saved.id) {
      noteNewId(id, saved.id);
      yield* put(addressIdChangedAction(id, saved.id));
    }
    return true;
  } catch (failure) {
    reportUnexpected(failure);
    return false;
  }
}

function* moveEach() {
  const hasUserGone = watchDeparture();
  const onDevice = (yield* select(selectSavedAddress))?.data?.filter(isLocalAddress) ?? [];
  let hasMovedAll = true;
  for (const address of onDevice) {
    if (!(yield* moveToAccount(address))) hasMovedAll = false;
    // They are not for the account of whoever comes next.
    if (hasUserGone()) return true;
  }
  return hasMovedAll;
}

let moving: FixedTask<boolean> | undefined;

/**
 * Answers whether nothing is left on the device. What is can be tried again: a sign-in and a screen
 * with addresses may both ask for it, and nothing goes twice.
 */
function* moveAll() {
  if (!moving?.isRunning()) moving = yield* spawn(moveEach);
  return yield* join(moving);
}

/** The address's id by now. A change must wait for a move under way, which would undo it. */
export function* idAfterMove<Id extends AddressRecord['id']>(
  id: Id,
): SagaGenerator<Id | LooseNumber> {
  if (!(yield* select(selectHasUserLoggedIn))) return id;
  if (isLocalAddress({ id }) && moving?.isRunning()) yield* join(moving);
  return idNow(id);
}

/** After a sign-in, before the account's list is fetched. */
export function* addLocalAddressToUser() {
  if (!(yield* moveAll())) handleToastMessage(LOCALIZATION_STRINGS.ADD_ADDRESS_ERROR_MESSAGE);
}

/**
 * For a screen that shows the addresses. What a sign-in couldn't move is tried again, silently, once
 * the account's own list tells what it lacks.
 */
export function* refreshAddressBook({ isQuiet }: ReturnType<typeof getAddressAction>) {
  yield* makeGetAddressCall({ isQuiet });
  const { hasAddressFetchFailed } = yield* select(selectAddressState);
  if (!hasAddressFetchFailed && (yield* select(selectHasUserLoggedIn))) yield* moveAll();
}
