/*
 * Keeps the feature gates in the store in step with the country. makeCountryBasedFeatureGateCall
 * first applies the gates at hand, then fetches the service's file and applies its gates over
 * them, provided the country is still the same. applyGates also sets the default order type, while
 * updateLocalFeatureGate only stores gates.
 */
import { updateDefaultOrderTypeAction } from '#/AppModules/AddressModule/AddressActions';
import { getOrderTypeToggleDefaultValue } from '#/AppModules/AddressModule/Utils/orderTypeToggle';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import { countryBaseFeatureGateSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import {
  getBussinessType,
  getFeatureGateDataByCountry,
} from '#/K3VBaseModule/Config/FeatureGates/GateLookup';
import { tellGatesAnswered } from '#/K3VBaseModule/Config/FeatureGates/gatesAnswered';
import {
  DEFAULT_FEATURE_GATE_ID,
  getLocalFeatureConfigData,
} from '#/K3VBaseModule/Config/FeatureGates/LocalFeatureGates';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectBusinessType, selectClientType } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getTakeawayCountryId } from '#/K3VBaseModule/Utils/Postcodes';
import { appBase } from '../AppNetwork';
import { flagOf } from './flagOf';

interface GatesOf {
  readonly countryID: number;
}

/**
 * The id is stored along with the gates, so that updateExistingCountryBaseFeatureGateResponse can
 * tell later whose they are. Dine-in wins over the order type that the gates would give.
 */
function* applyGates(gates: FeatureGateSet | undefined, countryID: number) {
  yield* put(countryBaseFeatureGateSuccessAction(gates, countryID));
  const isDineIn = yield* select((state) => state.dineInState.showDineIn);
  yield* put(
    updateDefaultOrderTypeAction(
      isDineIn ? ORDER_TYPE.RESTAURANT : getOrderTypeToggleDefaultValue(gates),
    ),
  );
}

export function* updateLocalFeatureGate(countryID: number) {
  yield* put(
    countryBaseFeatureGateSuccessAction(getLocalFeatureConfigData()[countryID], countryID),
  );
}

/** Keeps the gates that are held, unless they are another country's. */
export function* updateExistingCountryBaseFeatureGateResponse({ countryID }: GatesOf) {
  // With gates stored for country 1 and a call for country 2, this gives null and the local gates
  // of 2 are applied instead.
  const held = yield* select(({ appState }) =>
    appState.featureGateCountryId === countryID ? appState.countryBaseFeatureGateResponse : null,
  );
  yield* applyGates(held ?? getLocalFeatureConfigData()[countryID], countryID);
}

/** So that every reader has gates before any country is known. */
export function* setDefaultFeatureGateIfNotAvailable() {
  // Asks only whether gates are there, not whose they are.
  const held = yield* select(({ appState }) => appState.countryBaseFeatureGateResponse);
  if (!held) yield* updateLocalFeatureGate(Number(DEFAULT_FEATURE_GATE_ID));
}

/**
 * Changes `enable` alone: { enable: '1', limit: 5 } becomes { enable: true, limit: 5 }. Empty
 * gates stay as they are, and undefined stays undefined, which the caller takes as nothing to
 * apply.
 */
const withFlags = (gates: FeatureGateSet | undefined) =>
  gates &&
  Object.fromEntries(
    Object.entries(gates).map(([name, gate]) => [
      name,
      gate && { ...gate, enable: flagOf(gate.enable) },
    ]),
  );

function* fetchGates(countryID: number) {
  const config = yield* select(getConfiguration);
  const clientType = yield* select(selectClientType);
  const businessType = yield* select(selectBusinessType);
  const portal = getBussinessType({ clientType, businessType });
  // The file is asked for by portal, not by country; the country's part is taken out of it
  // afterwards.
  const file = yield* apiCall(appBase.featureGateAPICall, { portal, config });
  return withFlags(getFeatureGateDataByCountry(countryID, file?.data));
}

/** The country's gates: at once those at hand, then the service's. */
export function* makeCountryBasedFeatureGateCall({
  baseUrl,
  countryID,
}: GatesOf & { readonly baseUrl?: string | null }) {
  // Comes before the request, so that this country's gates are in force during the wait and after
  // a failure.
  yield* updateExistingCountryBaseFeatureGateResponse({ countryID });
  try {
    // Without a base address no file is fetched and the gates just applied remain.
    const gates = baseUrl ? yield* fetchGates(countryID) : undefined;
    // The user may have chosen another country while the file was on its way.
    const current = yield* select(selectCountryId);
    if (gates && getTakeawayCountryId(current) === countryID) yield* applyGates(gates, countryID);
  } catch (failure) {
    // The gates at hand stay in force.
    reportUnexpected(failure);
  }
  // Stands after the try block, so it is also reached when the fetch failed or its gates were
  // dropped.
  tellGatesAnswered();
}
