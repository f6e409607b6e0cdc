import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { isValidRouteString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { schemaRoutes } from '#/K3VBaseModule/Utils/WebSeo';
import { browserPage } from '#/platform/page/browserPage';

export interface Place {
  readonly slug: string;
  readonly town: string;
}

const PAGES: readonly string[] = Object.values(schemaRoutes);

export const placeSlugs = (slug: Text, town: Text): Place => ({
  slug: seoFriendlyUrl(slug),
  town: seoFriendlyUrl(town, true, true),
});

/** The takeaway that the page's address names, "/york/smash-yard/ordernow"; else the one given. */
export function getSlugAndTownFromPaths(slug: string, town: string, skipPath: boolean): Place {
  const parts = isWeb() && !skipPath ? browserPage.path().split('/') : [];
  const [, townPart, slugPart] = parts;
  const isOfTakeaway = parts.length > 3 && PAGES.includes(parts.at(-1) ?? '');
  return isOfTakeaway && isValidRouteString(townPart) && isValidRouteString(slugPart)
    ? placeSlugs(slugPart, townPart)
    : { slug, town };
}
