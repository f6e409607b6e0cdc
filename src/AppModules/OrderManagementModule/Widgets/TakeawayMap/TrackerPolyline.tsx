import { MapLine } from '#/platform/ui/map';
import type { Coordinate } from '#/platform/ui/map/types';

export interface TrackerPolylineProps {
  readonly coordinates: readonly Coordinate[];
  readonly strokeColor: string;
  readonly strokeWidth: number;
  /** Lengths of dash and gap, repeated. */
  readonly lineDashPattern?: readonly number[];
}

/** A way on the takeaway's map. */
export const TrackerPolyline = ({
  coordinates,
  strokeColor,
  strokeWidth,
  lineDashPattern,
}: TrackerPolylineProps) => (
  <MapLine points={coordinates} color={strokeColor} width={strokeWidth} dashes={lineDashPattern} />
);
