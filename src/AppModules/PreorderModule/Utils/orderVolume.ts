import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isArrayNonEmpty, safeArray, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import type { DisabledInterval } from '../PreorderModels';
import { IntervalLookup } from './IntervalLookup';

interface DueOrders {
  /** "YYYY-MM-DD HH:mm:ss" */
  readonly delivery_time: string;
  readonly order_count?: LooseNumber;
}

/** So many orders at one time take the kitchen so many minutes. */
interface VolumeRange {
  readonly min: number;
  readonly max: number;
  readonly prep_time: number;
}

interface ByService<Value> {
  readonly collection?: Value;
  /** Everything but collection. */
  readonly to?: Value;
}

type DueByDate = Readonly<Record<string, ByService<readonly DueOrders[]> | undefined>>;

/** What is due at a takeaway, and how much it can take. */
export interface OrderVolume {
  readonly min_collection?: number;
  readonly min_to?: number;
  readonly collection_wait?: number;
  readonly delivery_wait?: number;
  readonly orders?: { readonly pre_order?: DueByDate; readonly asap?: DueByDate };
  readonly order_volume_range?: ByService<readonly VolumeRange[]>;
}

interface Group {
  readonly delivery_time: string;
  readonly count: number;
}

/** A day's last minute: nothing is busy past midnight. */
const END_OF_DAY = 86_340;

const timeOf = (moment: string) => moment.split(' ')[1] ?? '';

function mergeByTime(entries: readonly DueOrders[]): readonly Group[] {
  const counts = new Map<string, number>();
  for (const { delivery_time, order_count } of entries)
    counts.set(delivery_time, (counts.get(delivery_time) ?? 0) + safeFloatValue(order_count));
  return [...counts].map(([delivery_time, count]) => ({ delivery_time, count }));
}

/** Each due time counts what falls into the stretch before it, and itself once more. */
export function groupOrdersByIntervalUsingLookup(
  merged: readonly Group[],
  waitInMinutes: number,
): readonly Group[] {
  const stretches = new IntervalLookup(
    merged.map(({ delivery_time }) => {
      const to = timeOf(delivery_time);
      const start = IntervalLookup.timeToSeconds(to) - waitInMinutes * 60;
      return { from: IntervalLookup.secondsToTime(Math.max(start, 0)), to, delivery_time };
    }),
  );
  const counts = new Map(stretches.intervals.map((stretch) => [stretch, 1]));
  for (const { delivery_time, count } of merged) {
    const stretch = stretches.lookup(timeOf(delivery_time), 'HH:mm:ss');
    if (stretch) counts.set(stretch, (counts.get(stretch) ?? 1) + count);
  }
  return [...counts].map(([{ delivery_time }, count]) => ({ delivery_time, count }));
}

/** The range that holds the count, else the one below it. */
function rangeFor(count: number, ranges: readonly VolumeRange[]): VolumeRange | undefined {
  const at = ranges.findIndex(({ min, max }, index) => count <= max && (min <= count || index > 0));
  const last = ranges.at(-1);
  if (at < 0) return last && last.max < count ? last : undefined;
  const range = ranges[at];
  return range && (range.min <= count ? range : ranges[at - 1]);
}

export function buildDisabledInterval(moment: string, prepTime: number): DisabledInterval {
  const startTime = timeOf(moment);
  const end = IntervalLookup.timeToSeconds(startTime) + prepTime * 60;
  return {
    startTime: IntervalLookup.secondsToTime(IntervalLookup.timeToSeconds(startTime)),
    endTime: IntervalLookup.secondsToTime(Math.min(end, END_OF_DAY)),
  };
}

interface VolumeQuestion {
  readonly volume: OrderVolume | Missing;
  /** "YYYY-MM-DD" */
  readonly date: string;
  readonly isCollection: boolean;
  /** Delivery and collection have a kitchen each. */
  readonly isSplit: boolean;
}

/** When the takeaway is busy on a day; null when it sets no limit or nothing is due. */
export function busyTimes({ volume, date, isCollection, isSplit }: VolumeQuestion) {
  const service = isCollection ? 'collection' : 'to';
  const threshold = isCollection ? volume?.min_collection : volume?.min_to;
  const wait = isCollection ? volume?.collection_wait : volume?.delivery_wait;
  if (!volume || !threshold) return null;

  const services = isSplit ? ([service] as const) : (['collection', 'to'] as const);
  const days = [volume.orders?.pre_order?.[date], volume.orders?.asap?.[date]];
  const entries = days.flatMap((day) => services.flatMap((name) => safeArray(day?.[name])));
  const merged = mergeByTime(entries);
  if (!isArrayNonEmpty(merged)) return null;

  const ranges = safeArray(volume.order_volume_range?.[service]);
  return groupOrdersByIntervalUsingLookup(merged, safeFloatValue(wait))
    .filter(({ count }) => count >= threshold)
    .flatMap(({ delivery_time, count }) => {
      const range = rangeFor(count, ranges);
      return range ? [buildDisabledInterval(delivery_time, range.prep_time)] : [];
    });
}
