import type { Region } from '#/platform/ui/map/types';
import type { LatLng } from '../../Utils/trackingGeometry';
import type { TrackingMapConstants } from './TrackingMapConstants';

/** Where the driver's marker begins: on the newest place that he has told. */
export function AnimatedRegionCoordinates(
  driver: { readonly locations: readonly [LatLng, ...LatLng[]] },
  constants: Pick<typeof TrackingMapConstants, 'LATITUDE_DELTA' | 'LONGITUDE_DELTA'>,
): Region {
  return {
    ...driver.locations[0],
    latitudeDelta: constants.LATITUDE_DELTA,
    longitudeDelta: constants.LONGITUDE_DELTA,
  };
}
