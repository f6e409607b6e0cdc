import type { RootState } from '#/App/rootReducer';
import { redirectURL } from '#/K3VBaseModule/Navigation/RouterConstants';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import { getCategoryMetaTags } from '../MenuSelectors';

/** On a takeaway's own site the page tells search engines of the category that was opened. */
export function showCategoryTags(state: RootState, title: string | undefined): void {
  if (!isWeb() || !isCustomerApp() || browserPage.path().endsWith(redirectURL.ORDER_NOW)) return;
  const { town, name } = selectStoreConfigResponse(state) ?? {};
  import('#/Web/Seo/categoryEntries').then(
    ({ updateMetaTags }) => updateMetaTags(town, name, title, getCategoryMetaTags(state)),
    // The page keeps what it tells.
    () => {},
  );
}
