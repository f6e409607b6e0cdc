import { CHATBOT_KEY } from '#/K3VBaseModule/Config/AppConfig';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isDebugBuildType } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { settings } from '#/platform/build/settings';
import { browserPage } from '#/platform/page/browserPage';
import { pageHead } from '#/platform/page/pageHead';
import { webChat } from '#/platform/services/webChat';
import { startPixel, startTagManager, tellAdvertiser } from './loaders';
import { isPrivateLoad, keepPrivateFromNowOn } from './privateLoad';
import { PLAIN_GTM } from './thirdPartyData';

/** The scripts' elements. The advertiser's looks for its own. */
const ID = {
  GOOGLE_ANALYTICS: 'google_analytics',
  FACEBOOK_PIXEL: 'facebook_pixel',
  CG_ADVERTISING: 'vpr-capture',
  QUERY_PARAM_PARSER: 'query_param_parser',
} as const;

const started = new Set<string>();

/** A page runs each script once. One that a server drew ahead may hold their elements, and runs them anew. */
function startOnce(id: string, start: (id: string) => void) {
  if (started.has(id)) return;
  started.add(id);
  start(id);
}

const chatApplicableRoutes = [
  '/account',
  '/support',
  '/orderHistory',
  '/order-tracking',
  '/view-order',
  '/chat',
];

const DEFERRED = { defer: '' };

/** Adds the scripts that the site's owner has chosen, and those that the page itself needs. */
export function handleSeo(
  gtm: Text,
  webmasterTools: Text,
  facebookPixel: Text,
  showNewChatbot: boolean | Missing,
): void {
  if (!isWeb()) return;
  const isMeasured = !isDebugBuildType() && !isPrivateLoad();
  if (isMeasured) {
    keepPrivateFromNowOn();
    tellUntoldOrder();
  }
  if (isValidString(gtm) && isMeasured && !browserPage.query().includes('prerendering'))
    startOnce(ID.GOOGLE_ANALYTICS, (id) =>
      gtm.includes(PLAIN_GTM) ? pageHead.addScript(id, DEFERRED, gtm) : startTagManager(id, gtm),
    );
  if (chatApplicableRoutes.some((route) => browserPage.path().includes(route)))
    webChat.load(showNewChatbot ? CHATBOT_KEY.NEW_KEY : CHATBOT_KEY.OLD_KEY);
  if (isValidString(webmasterTools) && !pageHead.hasMeta('google-site-verification'))
    pageHead.addMetaElements(webmasterTools);
  if (isValidString(facebookPixel) && isMeasured)
    startOnce(ID.FACEBOOK_PIXEL, (id) => startPixel(id, facebookPixel));
}

/** Some campaigns bring a script that reads what their links carry. */
export function handleQueryParamParser(): void {
  const parser = settings.links.queryParameterParser;
  if (isWeb() && parser && browserPage.query().includes('rwg'))
    pageHead.addScript(ID.QUERY_PARAM_PARSER, {}, parser);
}

const UNTOLD_ORDER = 'untoldOrder';

/**
 * Tells the advertiser of an order; only of the first one in each load of the page. Who paid as a guest
 * comes back from his bank with the order's key: then the next load tells it.
 */
export function handlecgadvertising(
  total: LooseNumber | Missing,
  currency: string | undefined,
  advertiserId: unknown,
): void {
  if (!isWeb()) return;
  if (isPrivateLoad()) {
    browserPage.writeLocal(UNTOLD_ORDER, JSON.stringify([total, currency, advertiserId]));
    return;
  }
  keepPrivateFromNowOn();
  const advertiser = isValidString(advertiserId)
    ? String(advertiserId)
    : settings.accounts.advertiser;
  startOnce(ID.CG_ADVERTISING, (id) => tellAdvertiser(id, total, currency, advertiser));
}

function tellUntoldOrder() {
  const text = browserPage.readLocal(UNTOLD_ORDER);
  if (!text) return;
  browserPage.writeLocal(UNTOLD_ORDER, '');
  const order: Parameters<typeof handlecgadvertising> = JSON.parse(text);
  handlecgadvertising(...order);
}
