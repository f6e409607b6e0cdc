/*
 * Finds the takeaway that a route means and returns its configuration, taken from state, from a
 * record in the route, or from a request by id or name. findTakeaway first decides whether the
 * held one will do; if not, the customer app goes through findOwn and other builds through
 * findAnother, which clears the previous takeaway's state before it looks. An unknown name throws
 * TakeawayMissing, whereas a request by id without a usable record returns a falsy value, so
 * callers have to handle both.
 */
import { resetMenuResponseAction } from '#/AppModules/MenuModule/MenuActions';
import { appBase } from '#/AppModules/StartupModule/AppNetwork';
import { logStoreConfigResponse } from '#/AppModules/StartupModule/Workers/logStoreConfigResponse';
import {
  isForThisSite,
  storeConfiguration,
  withEventChanges,
} from '#/AppModules/StartupModule/Workers/storeConfiguration';
import {
  resetStoreConfigAction,
  storeConfigResponseAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { googleBotUserAgent, UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { ADDITIONAL_LOGS, logNonUserErrorMsg } from '#/K3VBaseModule/Messages/errorLogWorkers';
import { divideStoreId } from '#/K3VBaseModule/Navigation/StoreIdUrls';
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { singleTakeawayRedirect } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import {
  selectBasketStoreConfig,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { updateTakeawayDetailsUIState } from '#/K3VBaseModule/UIState/UIStateActions';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { isMoreZero, isValidNumber, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import { cancelTakeawayListClickAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { updateStoreID } from '#/YumviaApp/TakeawayListModule/Workers/updateStoreID';
import type { RouteTakeaway } from '../TakeawayDetailsActions';
import { getSlugAndTownFromPaths, type Place, placeSlugs } from '../Utils/askedPlace';
import { checkIfSameMenuParamsReceivedForStore } from '../Utils/checkIfSameMenuParamsReceivedForStore';

export const BAD_REQUEST = 'Bad Request';

/** There is no such takeaway, or none that may be shown; the message says so to the user. */
export class TakeawayMissing extends Error {}

/** Routes spell the id in two ways; old addresses carry it in place of the town. */
export function storeIdOf({ storeId, storeID, town }: RouteTakeaway) {
  // A storeID counts only while storeId is null or undefined. An id that isn't a valid number
  // falls through to the town, which is read as an encoded id when it is numeric and otherwise
  // gives undefined.
  const id = storeId ?? storeID;
  if (isValidNumber(id)) return id;
  return isValidNumber(town) ? divideStoreId(town) : undefined;
}

/**
 * Puts the record into state unchanged. It skips the storeConfiguration step that
 * takeConfiguration goes through.
 */
function* keepAsReceived(store: StoreConfiguration) {
  yield* put(storeConfigResponseAction(store));
  yield* beside(logStoreConfigResponse);
  return store;
}

/** The configuration as it holds now; it is kept unless another site's was answered. */
export function* takeConfiguration(store: StoreConfiguration) {
  // Another site's record gets its event changes and goes straight back to the caller; neither
  // storeConfiguration nor the logging runs for it.
  if (!isForThisSite(store)) return yield* withEventChanges(store);
  const kept = yield* storeConfiguration(store);
  yield* beside(logStoreConfigResponse);
  return kept;
}

/** A crawler that follows a wrong name must not list the page under it. */
function* refuseCrawler(asked: Place, sent: Place, found: StoreConfiguration) {
  // The slug from the answer is put in URL form before it is compared with the asked one. The town
  // takes no part in the comparison.
  const name = seoFriendlyUrl(found.slug_name);
  // The platform is tested first, so the user agent is read on the web alone.
  const isCrawler = isWeb() && googleBotUserAgent.test(browserPage.userAgent());
  if (!isCrawler || name === asked.slug) return;
  yield* logNonUserErrorMsg({
    payload: {
      message: `${ADDITIONAL_LOGS.TA_DETAILS_WITH_WRONG_DATA} - ${asked.slug} ${name}`,
      sendOriginalError: {
        slugNameFromRoute: asked.slug,
        slugNameSentinPayload: sent.slug,
        slugNameFromResponse: name,
      },
    },
  });
  // Thrown before findByName reaches keepAsReceived, so a refused takeaway isn't put into state.
  throw new TakeawayMissing(BAD_REQUEST);
}

function* findByName(params: RouteTakeaway) {
  const ofBasket = yield* select(selectBasketStoreConfig);
  // Each field is filled separately: the route's value, else that of the basket's takeaway, else
  // an empty string. Slug and town can therefore come from different places.
  const field = (name: 'slug_name' | 'town') =>
    [params[name], ofBasket?.[name]].find(isValidString) ?? '';
  const [slug, town] = [field('slug_name'), field('town')];
  // True only when the route alone or the basket's takeaway alone has both fields, so a mixed pair
  // doesn't count as named.
  const isNamed = [params, ofBasket].some(
    (place) => isValidString(place?.slug_name) && isValidString(place?.town),
  );
  const skipPath = Boolean(yield* select(singleTakeawayRedirect)) && isNamed;
  const asked = getSlugAndTownFromPaths(slug, town, skipPath);
  const given = placeSlugs(slug, town);
  // The route's own pair is sent, town included, when its slug agrees with the asked one.
  // Otherwise both values come from asked, so that slug and town stay a pair.
  const sent = given.slug === asked.slug ? given : asked;

  const answer = yield* askForAnyone(appBase.makeStoreDetailsFromSlagAPICall, {
    slug_name: sent.slug,
    town: sent.town,
  });
  // The answer is a list of which the first entry counts. An empty list and a missing answer both
  // mean that there is no such takeaway.
  const found = answer?.data?.[0];
  if (!found) throw new TakeawayMissing(LOCALIZATION_STRINGS.TAKEAWAY_NOT_FOUND);
  yield* refuseCrawler(asked, sent, found);
  return yield* keepAsReceived(found);
}

function* findAnother(params: RouteTakeaway) {
  const id = storeIdOf(params);
  // Read before the resets below, so the menu reset is told the event flow as it was on entry.
  const isEvent = yield* select(selectSelectedEventOrderFlow);
  // What still loads for the takeaway before would come in under this one's name.
  yield* put(cancelTakeawayListClickAction());
  yield* put(resetStoreConfigAction());
  yield* put(resetMenuResponseAction(isEvent));
  // A record carried by the route wins over its id and name, and saves the request.
  if (params.storeConfig) return yield* keepAsReceived(params.storeConfig);
  // Without an id above zero the name is the only thing left to search by.
  if (!isMoreZero(id)) return yield* findByName(params);
  const store = usableRecord(
    yield* askForAnyone(appBase.makeStoreConfigCallWithStoreID, { store: id }),
  );
  return store && (yield* keepAsReceived(store));
}

function* findOwn() {
  // The request carries no id here. Its answer goes through takeConfiguration, not keepAsReceived
  // as in findAnother.
  const store = usableRecord(yield* askForAnyone(appBase.makeStoreConfigCall));
  return store && (yield* takeConfiguration(store));
}

/** The takeaway that a route means: the one that is held, or by its record, its id or its name. */
export function* findTakeaway(params: RouteTakeaway) {
  const held = yield* select(selectStoreConfigResponse);
  const id = storeIdOf(params);
  // Done before anything is looked up, and also when the held takeaway turns out to be the right
  // one. A route without an id leaves the current one alone.
  if (id !== undefined) yield* updateStoreID({ storeID: id });

  // Compared as text, so 5 and '5' are the same takeaway. With nothing held the right side is
  // 'undefined', which differs from any numeric id.
  const isOther = id !== undefined && String(id) !== String(held?.id);
  const isHeld =
    isCustomerApp() || (!isOther && checkIfSameMenuParamsReceivedForStore(held, params));
  // In the customer app isHeld is true even with nothing held, so held has to be tested too;
  // otherwise the first visit would return nothing instead of asking.
  if (held && isHeld) {
    yield* put(updateTakeawayDetailsUIState(UI_STATE_TYPES.SUCCESS));
    return held;
  }
  // The conditional is evaluated before yield*, which then delegates to whichever generator was
  // picked.
  return yield* isCustomerApp() ? findOwn() : findAnother(params);
}
