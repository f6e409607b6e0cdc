import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';

/** The takeaway's part of a menu address. */
export const routePlace = (store: Pick<StoreConfiguration, 'town' | 'slug_name'> | Missing) => ({
  town: seoFriendlyUrl(store?.town, true, store?.town),
  slug_name: seoFriendlyUrl(store?.slug_name),
});
