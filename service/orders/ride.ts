import { moved, type Point, wayBetween } from '../data/geography.ts';
import { whereIs } from '../destination.ts';
import type { PlacedOrder } from '../state/orders.ts';
import { departureOf, RIDE_MS, stepAt } from './life.ts';

const REPORT_MS = 15_000;
const LAST_REPORT = RIDE_MS / REPORT_MS;
const SHOWN = 10;

/** He makes two drops on his way, and this order is the second. */
const DROPS = 2;

const EAST = Math.PI / 2;

interface Corner {
  readonly at: Point;
  /** In kilometres from the takeaway. */
  readonly after: number;
}

/** The corners of his way, and how far the other customer's door is. */
function routeOf(takeaway: Point, door: Point) {
  const [north, east] = wayBetween(takeaway, door);
  const block = Math.max(0.4, Math.hypot(north, east) / 3);
  const ahead = north < 0 ? Math.PI : 0;
  const first = moved(takeaway, ahead, block / 2);
  const second = moved(first, EAST, block);
  const otherDoor = moved(second, ahead, block / 2);
  const points = [first, second, otherDoor, [door[0], otherDoor[1]] as const, door];
  const corners: Corner[] = [{ at: takeaway, after: 0 }];
  for (const at of points) {
    const last = corners.at(-1) ?? { at, after: 0 };
    corners.push({ at, after: last.after + Math.hypot(...wayBetween(last.at, at)) });
  }
  return { corners, otherDoorAfter: corners[points.indexOf(otherDoor) + 1]?.after ?? 0 };
}

function pointAfter(corners: readonly Corner[], distance: number): Point {
  const next = corners.findIndex(({ after }) => after >= distance);
  const [from, to] = [corners[next - 1], corners.at(next)];
  if (!to) return [0, 0];
  if (!from) return to.at;
  const share = (distance - from.after) / (to.after - from.after);
  const between = (one: number, other: number) => Number((one + (other - one) * share).toFixed(6));
  return [between(from.at[0], to.at[0]), between(from.at[1], to.at[1])];
}

/**
 * Where an order's driver is, by the clock alone: he reports every 15 seconds, and what he has
 * reported stays as it is. Nothing before he sets out, and of a driver who isn't one of ours.
 */
export function rideOf(order: PlacedOrder, now: number) {
  const { cart, hasOutsideDriver } = order;
  const door = cart.address && whereIs(cart.address);
  const sentAt = departureOf(order, now);
  if (!door || sentAt === null || hasOutsideDriver) {
    return { locations: [], currentDrop: 1, drops: DROPS };
  }
  const { corners, otherDoorAfter } = routeOf(cart.store.at, door);
  const length = corners.at(-1)?.after ?? 0;
  const distanceAt = (report: number) => (length * report) / LAST_REPORT;
  const hasArrived = stepAt(order, now) > '3';
  const newest = hasArrived
    ? LAST_REPORT
    : Math.min(LAST_REPORT, Math.floor((now - sentAt) / REPORT_MS));
  const reports = Array.from({ length: Math.min(SHOWN, newest + 1) }, (_, ago) => newest - ago);
  return {
    /** The newest first. */
    locations: reports.map((report) => {
      const [lat, lng] = pointAfter(corners, distanceAt(report));
      return { lat, lng };
    }),
    currentDrop: distanceAt(newest) < otherDoorAfter ? 1 : DROPS,
    drops: DROPS,
  };
}
