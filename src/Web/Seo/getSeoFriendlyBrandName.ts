import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';

/** The brand's name; while only its address is known, the words of that. */
export function getSeoFriendlyBrandName(name: Text, slug: Text): string {
  if (isValidString(name)) return name;
  return isValidString(slug) ? slug.replaceAll('-', ' ') : '';
}
