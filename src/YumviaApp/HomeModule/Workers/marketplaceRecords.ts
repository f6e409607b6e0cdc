/*
 * Runs three requests and puts their answers in the store. Each worker passes its answer through
 * usableRecord and dispatches a success action only if something comes back, so an unusable answer
 * leaves the state as it was. The savings and footer workers hand a failure to reportUnexpected,
 * while the place search shows the customer a message.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { getDeviceUniqueId } from '#/K3VBaseModule/Session/getDeviceUniqueId';
import { put } from '#/K3VBaseModule/Store/effects';
import {
  type getAutoCompletePlacesAction,
  getAutocompletePlacesSuccessAction,
  getYumviaTotalsavingsSuccessAction,
  updateFooterUsefulLinks,
} from '../YumviaHomeActions';
import { HomeNetwork } from '../YumviaHomeNetwork';

/** Nobody waits for it: without an answer the last figure stays. */
export function* makeGetYumviaTotalSavingsCall() {
  try {
    const savings = usableRecord(yield* apiCall(HomeNetwork.getYumviaTotalSavingsCall));
    if (savings) yield* put(getYumviaTotalsavingsSuccessAction(savings));
  } catch (failure) {
    reportUnexpected(failure);
  }
}

/** The same for the links at the foot of the site. */
export function* makeGetFooterUsefulLinksCall() {
  try {
    const answer = usableRecord(yield* apiCall(HomeNetwork.getFooterUsefulLinksCall));
    // An answer without links still goes through: the action's default turns undefined into an
    // empty list, which then replaces the links held.
    if (answer) yield* put(updateFooterUsefulLinks(answer.links));
  } catch (failure) {
    reportUnexpected(failure);
  }
}

export function* makeGetAutocompletePlacesCall({
  text,
  sessiontoken,
  isFuzzySearch,
}: ReturnType<typeof getAutoCompletePlacesAction>) {
  try {
    const deviceId = yield* getDeviceUniqueId();
    const search = { text, sessiontoken, deviceId };
    const answer = usableRecord(yield* apiCall(HomeNetwork.fuzzySearchAutoComplete, search));
    if (!answer) {
      showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
      return;
    }
    // The places sit under result or data. With isFuzzySearch set, result is taken even when
    // missing, so { data: [a] } ends as null; without it the same answer gives [a].
    const places = isFuzzySearch || answer.result ? answer.result : answer.data;
    yield* put(getAutocompletePlacesSuccessAction(places ?? null));
  } catch (failure) {
    showErrorMessage(failure);
  }
}
