/*
 * Names the address that takes over when the primary one is deleted, and reports the change. The
 * choice is made from the lists handed in, but the previous address is read from the store, so the
 * helper has to run before the store lets go of it.
 */
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectPrimaryAddressSelector } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { AddressRecord } from '../AddressModels';

type Addresses = readonly AddressRecord[] | Missing;

const cityOf = ({ address_line1, address_line2, postcode }: AddressRecord) =>
  [address_line1, address_line2, postcode].join(', ');

/** Tells analytics that another address becomes the primary one. */
export function logSegment(next: AddressRecord | Missing): void {
  const primary = selectPrimaryAddressSelector(getStore().getState());
  if (!primary || !next) return;
  trackEvent(SEGMENT_EVENTS.HOME_ADDRESS_CHANGE, {
    previous_city: cityOf(primary),
    current_city: cityOf(next),
  });
}

/** The id of the last address that stays, when a delete leaves no primary one. */
export function deletePrimaryAddressHelper(
  saved: Addresses,
  primaries: Addresses,
  deletedId: AddressRecord['id'],
): AddressRecord['id'] {
  const primary = primaries?.[0];
  // Only the first primary is compared. If it stays, there is nothing to hand over; if there is
  // none, a successor is named all the same.
  if (primary && !isSameId(primary.id, deletedId)) return undefined;
  // Of 1, 2 and 3, deleting 1 leaves 3 as the last. When nothing is left, logSegment stays silent
  // and the id is undefined.
  const next = saved?.filter(({ id }) => !isSameId(id, deletedId)).at(-1);
  logSegment(next);
  return next?.id;
}
