import { call, delay, race } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { getInitialConfigWeb } from '#/K3VBaseModule/Config/Configuration';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { setCookies } from '#/K3VBaseModule/Utils/cookies';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWebAddress } from '#/K3VBaseModule/Utils/isWebAddress';
import { browserPage } from '#/platform/page/browserPage';
import {
  checkAndHandle404Action,
  type shortUrlAction,
  shortUrlResponseAction,
} from '#/YumviaApp/LandingPage/LandingActions';
import { LandingNetwork, SHORT_URL_COOKIE } from '#/YumviaApp/LandingPage/LandingNetwork';
import { setTaEventIdAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { FilterTakeawayNetwork } from '#/YumviaApp/TakeawayListModule/TakeawayListNetwork';

/** Longer than this the count of visits must not keep the visitor. */
const COUNT_MS = 1500;

function selectSiteId(state: RootState) {
  const { storeConfigResponse, s3ConfigResponse } = state.appState;
  if (isCustomerApp()) return storeConfigResponse?.id;
  const site = getInitialConfigWeb(state).franchise?.legacyStoreId;
  return site ?? s3ConfigResponse?.config?.franchise?.store_id;
}

function* countVisit() {
  try {
    const config_id = yield* select(selectSiteId);
    const visit = { config_id, type: 'create', filter_by: 'short_url' };
    const answer = yield* apiCall(FilterTakeawayNetwork.makeLiveTrackingCall, visit);
    if (answer?.outcome === 'success') yield* put(setTaEventIdAction(answer.id ?? null));
  } catch (failure) {
    reportUnexpected(failure);
  }
}

/** A path that no screen has may be a short link: leads on to what it stands for. */
export function* makeShortUrlCall({ payload }: ReturnType<typeof shortUrlAction>) {
  yield* put(shortUrlResponseAction(true));
  try {
    const answer = yield* apiCall(LandingNetwork.shortUrlApiCall, payload);
    if (answer?.outcome === 'success' && isWebAddress(answer.url)) {
      setCookies(SHORT_URL_COOKIE, answer.short_url_id);
      // Leaving the page would end a request that is under way.
      yield* race({ counted: call(countVisit), late: delay(COUNT_MS) });
      // Left in the history, the short link would lead on again at each step back.
      browserPage.replace(answer.url);
      return;
    }
  } catch (failure) {
    // No short link either.
    reportUnexpected(failure);
  }
  yield* put(checkAndHandle404Action(payload));
}
