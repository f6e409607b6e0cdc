import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { isApiError } from '#/K3VBaseModule/Network/ApiErrors';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { addressValidaationAndReverseMappingSelector } from '../AddressConfigSelectors';
import { ADDRESS_FIELDS } from '../AddressConstants';
import type { AddressRecord, GeocodedPlace } from '../AddressModels';
import { addressFormLoaderAction } from '../AddressResultActions';
import { extractAddress } from '../Utils/extractAddress';
import { getExtraMetaData } from '../Utils/getExtraMetaData';
import { extractLocation, populateLookupData } from '../Utils/placeLocation';
import { hasCoordinates } from './getUserLocationFromLatLng';
import { handleToastMessage } from './handleToastMessage';
import { lookUpPlace } from './lookUpPlace';
import {
  makeAddressSuggestionsBasedOnReverseLookup,
  type Reviewed,
} from './makeAddressSuggestionsBasedOnReverseLookup';

type Save = Reviewed & { readonly addressForLookup: Text };

/** What an add and an update do differently. */
interface Way {
  readonly errorMessage: string;
  /** Under which name analytics hears of a failed request. */
  readonly failureKey: 'error' | 'locationLookupResponse';
  /** A partial address whose pin was placed by hand needs no lookup. */
  readonly trustsPin: boolean;
  readonly store: (record: AddressRecord) => Generator;
}

/** The save can't go on; the details are for analytics. */
export class NotSaved {
  constructor(readonly details: { readonly [name: string]: unknown } = {}) {}
}

const isPinned = (address: AddressRecord) =>
  hasCoordinates(address) && address.location_accuracy === ADDRESS_FIELDS.PRECISE;

/** Answers whether the user is asked first. */
function* isHeldForReview(save: Save, place: GeocodedPlace) {
  const found = extractAddress(place, yield* select(selectS3Response));
  if (!found || !(yield* select(addressValidaationAndReverseMappingSelector))) return false;
  return yield* makeAddressSuggestionsBasedOnReverseLookup(save, found);
}

function movedTo(place: GeocodedPlace, address: AddressRecord): AddressRecord {
  const reversLookupData = populateLookupData(place);
  const extra_meta = address.extra_meta && { ...address.extra_meta, reversLookupData };
  return { ...address, ...reversLookupData, extra_meta };
}

/** The address with a position; nothing when a review has taken the save over. */
function* locate(save: Save, { trustsPin }: Way) {
  const address = save.addressObj;
  const partialText = address.isInitialAddressPartial && address.formed_address;
  const isPlaced = hasCoordinates(address);
  if (isPlaced && (!partialText || (trustsPin && isPinned(address)))) return address;

  const answer = yield* lookUpPlace({
    addressObj: { value: partialText || save.addressForLookup },
  });
  const place = answer?.data?.[0];
  const location = extractLocation(place);
  if (!place || !location) {
    if (isPlaced) return address;
    throw new NotSaved({ locationLookupResponse: answer });
  }
  if (!partialText) return { ...address, ...location };
  if (yield* isHeldForReview(save, place)) return undefined;
  return isPinned(address) ? address : movedTo(place, address);
}

/** Without what only the form needs; the id is the address book's to give. */
function recordOf({ id, filteredLabel, instructions, extra_meta, ...fields }: AddressRecord) {
  return {
    ...fields,
    ...(instructions && { instructions }),
    extra_meta: getExtraMetaData(extra_meta),
  };
}

function tellFailure(failure: unknown, save: Save, { errorMessage, failureKey }: Way) {
  const { addressObj, viewType, addressForLookup } = save;
  const details = failure instanceof NotSaved ? failure.details : { [failureKey]: failure };
  const texts = Object.entries({ addressObj, ...details }).map(([name, value]) => [
    name,
    JSON.stringify(value),
  ]);
  trackEvent(ANALYTICS_EVENTS.ADDRESS_FAILED_TO_SAVE, {
    ...Object.fromEntries(texts),
    viewType,
    addressForLookup,
  });
  const isVague = isApiError(failure) && failure.message.includes(LOCALIZATION_STRINGS.WENT_WRONG);
  handleToastMessage(failure instanceof NotSaved || isVague ? errorMessage : failure);
}

/** Looks the form's address up where needed and has it stored. A failure leaves the form open. */
export function* saveAddress(save: Save, way: Way) {
  try {
    if (!save.addressForLookup) throw new NotSaved();
    yield* put(addressFormLoaderAction(true));
    const address = yield* locate(save, way);
    if (address) yield* way.store(recordOf(address));
  } catch (failure) {
    tellFailure(failure, save, way);
  } finally {
    yield* put(addressFormLoaderAction(false));
  }
}
