import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { MAP_URL_CONSTANTS } from '../TakeawayDetailsConstants';

/** The page of the map service that looks for the takeaway: "12 High Street, York, YO1 7HH". */
export function mapSearchAddress(store: StoreConfiguration | Missing): string {
  const { number, street, town, city, postcode } = store ?? {};
  const place = [[number, street], [town, city], [postcode]]
    .map((words) => words.filter(isValidString).join(' '))
    .filter(Boolean)
    .join(', ');
  return MAP_URL_CONSTANTS.WEB_SCHEME + encodeURIComponent(place);
}
