import { type FixedTask, join, type SagaGenerator, spawn } from 'typed-redux-saga';
import { selectDeliveryAddress } from '#/AppModules/BasketModule/BasketSelectors';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { watchDeparture } from '#/K3VBaseModule/Session/userChange';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { type getAddressAction, selectDeliveryAddressAction } from '../AddressActions';
import type { AddressRecord } from '../AddressModels';
import { selectAddressState, selectSavedAddress } from '../AddressSelectors';
import { isLocalAddress } from '../Utils/addressList';
import { handleToastMessage } from './handleToastMessage';
import { makeGetAddressCall } from './makeGetAddressCall';
import { postAddress, saysTheSame } from './postAddress';
import { updateLocalAddressList } from './updateLocalAddressList';

/** By the id that it had on the device, which a form that was opened before may still hold. */
const idsInAccount = new Map<AddressRecord['id'], LooseNumber>();

/** An earlier try may have got there, although its answer was lost. */
function* findInAccount(record: AddressRecord) {
  const held = (yield* select(selectSavedAddress))?.data;
  return held?.find((one) => !isLocalAddress(one) && saysTheSame(one, record));
}

function* addToAccount(record: AddressRecord) {
  const answer = yield* postAddress(record);
  return answer?.outcome === Constants.SUCCESS ? { ...record, id: answer.resource_id } : undefined;
}

/** Answers whether the account has it now. Otherwise it stays as it is, and can be ordered to. */
function* moveToAccount({ id, ...record }: AddressRecord) {
  // After a sign-out, ids are given anew.
  idsInAccount.delete(id);
  try {
    const saved = (yield* findInAccount(record)) ?? (yield* addToAccount(record));
    if (!saved) return false;
    if (saved.id) idsInAccount.set(id, saved.id);
    yield* updateLocalAddressList(saved, id);
    if (isSameId((yield* select(selectDeliveryAddress))?.id, id))
      yield* put(selectDeliveryAddressAction(saved));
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
  if (!isLocalAddress({ id }) || !(yield* select(selectHasUserLoggedIn))) return id;
  if (moving?.isRunning()) yield* join(moving);
  return idsInAccount.get(id) ?? id;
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
