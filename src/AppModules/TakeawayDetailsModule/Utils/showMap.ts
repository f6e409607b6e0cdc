import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isIOS } from '#/K3VBaseModule/Utils/Platform';
import { canOpenAddress, openAddress } from '#/platform/device/openAddress';
import { MAP_URL_CONSTANTS as MAP } from '../TakeawayDetailsConstants';

type Coordinate = LooseNumber | Missing;

/** Shows the way to a place: from the given one, else from where the device is. */
export async function showMap(
  latitude: LooseNumber,
  longitude: LooseNumber,
  fromLatitude?: Coordinate,
  fromLongitude?: Coordinate,
): Promise<void> {
  const hasOrigin = isValidElement(fromLatitude) && isValidElement(fromLongitude);
  const way = (originKey: string, destinationKey: string) =>
    (hasOrigin ? `${originKey}${fromLatitude},${fromLongitude}` : '') +
    `${destinationKey}${latitude},${longitude}`;

  if (!isIOS()) {
    const path = way(MAP.ANDROID_SCHEME_ORIGIN, MAP.ANDROID_SCHEME_DESTINATION);
    await openAddress(MAP.ANDROID_SCHEME_1 + path + MAP.ANDROID_SCHEME_2);
    return;
  }
  const path = way(MAP.IOS_SCHEME_ORIGIN, MAP.IOS_SCHEME_DESTINATION);
  if (await canOpenAddress(MAP.CHECK_GOOGLE_MAPS_SCHEME))
    await openAddress(MAP.IOS_SCHEME_1 + path + MAP.IOS_SCHEME_2);
  else if (hasOrigin && (await canOpenAddress(MAP.CHECK_APPLE_MAPS_SCHEME)))
    await openAddress(MAP.APPLE_MAPS_SCHEME + path);
  else await openAddress(`${MAP.DEFAULT_APPLE_MAPS_SCHEME}${latitude},${longitude}`);
}
