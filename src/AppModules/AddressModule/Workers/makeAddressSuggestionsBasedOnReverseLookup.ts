import type { PaymentAction } from '#/AppModules/BasketModule/BasketPaymentModels';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { push } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId, selectPostcodeRegex } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { showReverseLookupAddressPopupAction } from '../AddressActions';
import type { ReviewKeys } from '../AddressConfigModels';
import { reverseAddressFormObjKyesSelector } from '../AddressConfigSelectors';
import type { AddressRecord } from '../AddressModels';
import { checkSameAddressObj, matchAddressForm } from '../Utils/addressComparison';
import { checkFieldValues, isValidPostCodeCheck, iterateMultipleValue } from '../Utils/formFields';

/** The save that is reviewed. */
export interface Reviewed {
  readonly addressObj: AddressRecord;
  readonly id?: AddressRecord['id'];
  readonly viewType?: Text;
  readonly paymentAction?: PaymentAction | null;
  readonly source?: Text;
  /** How many screens an update closes. */
  readonly popBackCount?: number;
}

const lacksRequiredField = ({ filteredLabel = [] }: AddressRecord, found: AddressRecord) =>
  filteredLabel.some(
    (field) => field.required && checkFieldValues(iterateMultipleValue(field, found) ?? '', found),
  );

/** A waiting payment is none of analytics' business. */
const described = ({ addressObj, id, viewType, source }: Reviewed, found: AddressRecord) =>
  JSON.stringify({ addressObj, extractReverseLookupAddress: found, id, viewType, source });

function offerBothOnMap(save: Reviewed, found: AddressRecord, keys: ReviewKeys) {
  const { addressObj, id = null, viewType, paymentAction, source, popBackCount = 1 } = save;
  const { latitude, longitude, place_id } = found;
  const typed = addressObj.place_id ? addressObj : { ...addressObj, latitude, longitude, place_id };
  const reviewed = { isInitialAddressPartial: false };
  // The form stays open, though a pin screen may lie below it.
  push(SCREEN_OPTIONS.GET_ADDRESS_MAP.route_name, {
    data: { ...found, ...reviewed, id, extra_meta: typed.extra_meta ?? {} },
    isReversLookup: true,
    revesreLookupAddressObj: {
      orginalAddress: { ...typed, ...reviewed },
      reverseLookupAddress: { ...typed, ...found, ...reviewed },
      reverseLookupAddressMatchFormData: matchAddressForm(typed, found, keys),
    },
    viewType: viewType ?? undefined,
    paymentAction: paymentAction ?? undefined,
    source: source ?? undefined,
    popBack: popBackCount > 1,
  });
  trackEvent(ANALYTICS_EVENTS.REVERSE_LOOKUP_ADDRESS_SUGGESTED_ADDRESS_SCREEN, {
    actionData: described(save, found),
    reverse_Lookup_data: JSON.stringify(found),
  });
}

function* askToReview(save: Reviewed, found: AddressRecord) {
  yield* put(showReverseLookupAddressPopupAction(true, found));
  trackEvent(ANALYTICS_EVENTS.REVERSE_LOOKUP_ADDRESS_REVIEW_ADDRESS_POPUP_DISPLAYED, {
    reverseLookupAddressData: JSON.stringify(found),
    actionData: described(save, found),
  });
}

/** Compares what was typed with what the geocoder found. True: the user decides how to go on. */
export function* makeAddressSuggestionsBasedOnReverseLookup(save: Reviewed, found: AddressRecord) {
  try {
    const typed = save.addressObj;
    const keys = yield* select(reverseAddressFormObjKyesSelector);
    const isUK = isUKApp(yield* select(selectCountryId));
    const isValid = isValidPostCodeCheck(found.postcode, yield* select(selectPostcodeRegex), isUK);
    const isIncomplete = lacksRequiredField(typed, found);

    if (!isIncomplete && isValid && !checkSameAddressObj(typed, found, keys)) {
      offerBothOnMap(save, found, keys);
      return true;
    }
    if (
      isIncomplete ||
      (found.postcode && !(isValid && typed.postcode?.includes(found.postcode)))
    ) {
      yield* askToReview(save, found);
      return true;
    }
  } catch (failure) {
    reportUnexpected(failure);
  }
  return false;
}
