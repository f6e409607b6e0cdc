import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/** Where the site sends the customers of a takeaway that takes its orders elsewhere. */
export const getExternalLink = (
  links: WebConfiguration['externalLinks'],
  storeId: LooseNumber | Missing,
): string | undefined => (isWeb() && links?.[String(storeId)]?.url) || undefined;
