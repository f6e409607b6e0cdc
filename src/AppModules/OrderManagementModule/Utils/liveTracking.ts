/*
 * Decides whether a delivery can be followed and how often it is asked for again, and reshapes the
 * tracking answer for display. The getters for takeaway, delivery address and driver each take one
 * part of that answer and give null when the part is missing. Their coordinates all pass through
 * one helper, so they come out in the same shape.
 */
import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import { getLive_trackingStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { getDistanceFromLatLonInKm } from '#/K3VBaseModule/Utils/distance';
import {
  isArrayNonEmpty,
  isValidElement,
  safeFloatValueWithoutDecimal,
} from '#/K3VBaseModule/Utils/Guards';
import { getTakeawayName } from '#/K3VBaseModule/Utils/Takeaways';
import { CHECK_ORDER_TYPE, ORDER_STATUS } from '../OrderManagementConstants';
import type { OrderDetails, OrderTrackingDetails } from '../OrderManagementModels';
import {
  MIN_DISTANCE_IN_KM,
  MIN_STATUS_FETCH_TIMEOUT,
  STATUS_FETCH_TIMEOUT,
} from '../OrderScreenConstants';
import type { LatLng } from './trackingGeometry';

type Tracking = OrderTrackingDetails | Missing;
type Tracked = NonNullable<OrderTrackingDetails['data']>;

/** Milliseconds until the order is asked for again: sooner once the driver is near. */
export function fetchIntervalBasedOnDistanceInDelivery(details: Tracking): number {
  const { latitude, longitude } = details?.data?.delivery ?? {};
  const { lat, lng } = details?.data?.driver?.locations?.[0] ?? {};
  // One missing coordinate is enough for the slow interval, as no distance can be worked out. Zero
  // is a real coordinate and must pass, so a plain truthiness test would not do here.
  if (![latitude, longitude, lat, lng].every(isValidElement)) return STATUS_FETCH_TIMEOUT;
  const distance = getDistanceFromLatLonInKm(latitude, longitude, lat, lng);
  // A distance that comes back as null counts as near. With the driver at 0, 0, an address at
  // latitude 0.004 (about 0.44 km) gets the short interval and one at 0.005 (about 0.56 km) the
  // long one.
  return distance === null || distance <= MIN_DISTANCE_IN_KM
    ? MIN_STATUS_FETCH_TIMEOUT
    : STATUS_FETCH_TIMEOUT;
}

/**
 * These are compared with a lower-cased `sending`, so an entry with a capital letter would never
 * match.
 */
const DELIVERED_AS: readonly string[] = [
  CHECK_ORDER_TYPE.ORDER_TYPE_DELIVERY,
  CHECK_ORDER_TYPE.ORDER_TYPE_TO,
];

/** Whether a driver on the way can be followed. */
export const checkToEnableLiveTrackingMode = (
  status: LooseNumber | Missing,
  sending: Text,
  featureGates: FeatureGateSet | Missing,
): boolean =>
  isValidElement(status) &&
  String(status) === ORDER_STATUS.SENT &&
  DELIVERED_AS.includes(sending?.toLowerCase() ?? '') &&
  getLive_trackingStatus(featureGates);

/**
 * Without details the status is undefined, which ends the check before the feature gate is read.
 */
export const checkIfOrderIsApplicableForLiveTrackingCheck = (
  details: OrderDetails | Missing,
  featureGates: FeatureGateSet | Missing,
): boolean =>
  checkToEnableLiveTrackingMode(details?.data?.status, details?.data?.sending, featureGates);

/**
 * Asks only for a non-empty list; the coordinates in it are not looked at here.
 */
export const hasValidLatLong = (details: Tracking): boolean =>
  isArrayNonEmpty(details?.data?.driver?.locations);

/**
 * The takeaway and the driver come with `lat` and `lng`, the address with `latitude` and
 * `longitude`; this gives them one form.
 */
const latLng = (latitude: unknown, longitude: unknown): LatLng => ({
  latitude: safeFloatValueWithoutDecimal(latitude),
  longitude: safeFloatValueWithoutDecimal(longitude),
});

export const getTakeAwayDetails = (takeaway: Tracked['takeaway']) =>
  takeaway
    ? { latLng: latLng(takeaway.lat, takeaway.lng), name: getTakeawayName(takeaway.name) }
    : null;

/**
 * The postcode serves as the name of the place.
 */
export const getDeliveryDetails = (delivery: Tracked['delivery']) =>
  delivery
    ? {
        latLng: latLng(delivery.latitude, delivery.longitude),
        name: delivery.postcode,
        deliverySequence: delivery.delivery_sequence,
      }
    : null;

/**
 * An empty list gives null just like a missing one, so callers have a single case to test.
 */
export const formatLocationLatLng = (
  locations: NonNullable<Tracked['driver']>['locations'],
): readonly LatLng[] | null =>
  locations?.length ? locations.map(({ lat, lng }) => latLng(lat, lng)) : null;

/**
 * A known driver may still have null `locations`, so check both before drawing him.
 */
export const getDriverDetails = (driver: Tracked['driver']) =>
  driver
    ? {
        locations: formatLocationLatLng(driver.locations),
        name: driver.name,
        currentSequence: driver.current_sequence,
        phoneNo: driver.phone,
        photo: driver.image,
        totalOrders: driver.total_orders,
      }
    : null;

export const checkDetailsAreValid = (first: unknown, second: unknown): boolean =>
  isValidElement(first) && isValidElement(second);

export const getCurrentTimeInMS = (): number => Date.now();
