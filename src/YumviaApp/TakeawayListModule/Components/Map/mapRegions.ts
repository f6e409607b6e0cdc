/*
 * Works out two regions from the takeaways, the searched address and the configured zoom. The
 * takeaways decide where the map opens, and the address steps in only when there are none.
 */
import type { AppConfiguratorState } from '#/K3VBaseModule/AppState/AppConfiguratorReducer';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { getRegion } from '../../Utils/getRegion';

interface Place {
  readonly latitude?: LooseNumber | Missing;
  readonly longitude?: LooseNumber | Missing;
}

/** Where the map of takeaways opens, and where it goes while it follows the searched address. */
export function mapRegions(
  locations: readonly TakeawayListItem[],
  address: Place | Missing,
  zoom: AppConfiguratorState['home_page_map_zoom'] | Missing,
  isLandscape: boolean,
) {
  const { initialLandscapeZoom = 1, initialPortraitZoom = 2 } = zoom ?? {};
  const { landscapeZoom = 0.5, portraitZoom = 0.5 } = zoom ?? {};
  const searched = [{ lat: address?.latitude, lng: address?.longitude }];
  const spans = { landscape: initialLandscapeZoom, portrait: initialPortraitZoom };
  const initial = getRegion(locations.length > 0 ? locations : searched, null, null, spans);

  const centre = getRegion(searched);
  const span = isLandscape ? landscapeZoom : portraitZoom;
  // An address at 51.5, 0 with a span of 0.1 gives that centre with both deltas 0.1. Without a
  // usable address the opening region is followed instead.
  const followed = centre ? { ...centre, latitudeDelta: span, longitudeDelta: span } : initial;
  return { initial, followed };
}
