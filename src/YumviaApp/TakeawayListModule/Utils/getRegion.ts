import { Dimensions } from 'react-native';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidNumber, safeArray } from '#/K3VBaseModule/Utils/Guards';

interface Point {
  readonly lat?: LooseNumber | Missing;
  readonly lng?: LooseNumber | Missing;
}

/** In degrees. */
interface Spans {
  readonly landscape?: number | Missing;
  readonly portrait?: number | Missing;
}

/** Keeps the outermost pins off the map's edge. */
const MARGIN = 1.4;
/** A few streets around a single point. */
const SMALLEST_SPAN = 0.01;

function fit(values: readonly number[], leastSpan: number) {
  const [least, most] = [Math.min(...values), Math.max(...values)];
  return { middle: (least + most) / 2, span: Math.max((most - least) * MARGIN, leastSpan) };
}

/** The smallest region around the points that is as wide as the span; nothing without a point. */
export function getRegion(
  points: readonly Point[] | Missing,
  _centre?: unknown,
  _zoom?: unknown,
  spans?: Spans | Missing,
) {
  const known = safeArray(points).filter(
    ({ lat, lng }) => isValidNumber(lat) && isValidNumber(lng),
  );
  if (known.length === 0) return undefined;
  const { width, height } = Dimensions.get('window');
  const leastSpan = (width >= height ? spans?.landscape : spans?.portrait) ?? SMALLEST_SPAN;
  const along = (axis: keyof Point) =>
    fit(
      known.map((point) => Number(point[axis])),
      leastSpan,
    );
  const [lat, lng] = [along('lat'), along('lng')];
  return {
    latitude: lat.middle,
    longitude: lng.middle,
    latitudeDelta: lat.span,
    longitudeDelta: lng.span,
  };
}
