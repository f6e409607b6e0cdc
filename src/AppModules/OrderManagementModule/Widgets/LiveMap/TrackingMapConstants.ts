import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { Margins } from '#/platform/ui/map/types';

const allAround = (width: number): Margins => ({
  top: width,
  right: width,
  bottom: width,
  left: width,
});

/** Of the driver's map and the takeaway's. */
export const TrackingMapConstants = {
  LATITUDE_DELTA: isWeb() ? 0.0055 : 0.0922,
  LONGITUDE_DELTA: isWeb() ? 0.0055 : 0.0421,
  /** How the driver heads until he has moved. */
  MARKER_ROTATION_ANGLE: 45,
  ANDROID_EDGE_PADDING: allAround(90),
  IOS_EDGE_PADDING: allAround(50),
  /** How far along a leg its first step leads. */
  DEFAULT_TIME_FRACTION: 0.05,
  /** In milliseconds. */
  MARKER_ANIMATION_TIME: 500,
  /** The takeaway's line on a site: a stroke of 8 every 20 pixels. */
  POLYLINE_WEB_STROKE_CONFIG: { color: '#000', width: 4, dashes: [8, 12] },
} as const;
