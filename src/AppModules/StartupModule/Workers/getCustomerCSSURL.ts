/*
 * Fetches the style sheet of the site's host, reads the CSS variables out of it and dispatches the
 * resulting colours in one action. selectStyledHost picks the host by app and platform, and
 * styleAction fills gaps from the older style and the built-in colours. After a failed fetch
 * nothing is dispatched, so the colours held stay.
 */
import type { RootState } from '#/App/rootReducer';
import { getCSSTemplate } from '#/K3VBaseModule/AppState/StartupActions';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { isApiError } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { selectCustomerStoreHost } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectInitialConfigWebHost, selectOldCSS } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { Colors, getTextColorBasedOnBackground } from '#/K3VBaseModule/UI/Theme/Colors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { getCSSTemplateUrl, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { extractCSSVariables, getTheme } from '#/K3VBaseModule/Utils/WebPage';
import {
  getHeaderBackgroundColor,
  getNavTextColor,
  type SiteStyle,
} from '#/K3VBaseModule/Utils/WebSeo';
import { appBase } from '../AppNetwork';

type OldStyle = SiteStyle & { readonly bgEle?: { readonly backgroundImage?: string } | null };

/**
 * A page with a theme is treated like a customer app: both take the store's host.
 */
function selectStyledHost(state: RootState): string | null | undefined {
  if (isCustomerApp() || getTheme()) return selectCustomerStoreHost(state);
  return isWeb() ? selectInitialConfigWebHost(state) : AppConfig.FRANCHISE_HOST;
}

/** The site's colours, from its style sheet or else from its older style. */
function styleAction(variables: Readonly<Record<string, string>>, oldCss: ServerRecord | null) {
  const old: OldStyle = oldCss ?? {};
  const { navColor, bgImage, primaryColor } = variables;
  // A navColor settles both header and menu text, the latter chosen to go with it. If it is
  // missing or empty, both come from the older style, and the text depends on the header found
  // here.
  const header = isNonEmptyString(navColor) ? navColor : getHeaderBackgroundColor(old);
  const menuText = isNonEmptyString(navColor)
    ? getTextColorBasedOnBackground(navColor)
    : getNavTextColor(header, old);
  // Only a customer app takes its primary and menu text colours from the site. Elsewhere a
  // primaryColor still travels in `variables`, but the third argument is Colors.primaryColor.
  return getCSSTemplate(
    variables,
    header,
    (isCustomerApp() && primaryColor) || Colors.primaryColor,
    isNonEmptyString(bgImage) ? bgImage : old.bgEle?.backgroundImage,
    isCustomerApp() ? menuText : Colors.textMain,
  );
}

export function* getCustomerCSSURL() {
  try {
    const address = getCSSTemplateUrl(yield* select(selectStyledHost));
    const sheet = yield* apiCall(appBase.makeCustomerStoreHost, address);
    yield* put(styleAction(extractCSSVariables(String(sheet)), yield* select(selectOldCSS)));
  } catch (failure) {
    // An API error is only logged to the console; anything else is reported as unexpected.
    if (isApiError(failure)) console.error('get customer CSS error msg ====>', failure.message);
    else reportUnexpected(failure);
  }
}
