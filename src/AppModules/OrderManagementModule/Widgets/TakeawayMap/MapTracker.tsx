/*
 * Puts together the weather notice, the still map and the takeaway's address for an order.
 * MapTracker is the gate: without a place for the takeaway, or with a status that is unusable or
 * still PLACED, nothing is drawn. Tracker then decides on each part separately, by status, order
 * type and weather. Thanks to the split, Tracker's hooks run only for orders that pass, and its
 * takeaway is never missing.
 */
import type { ScreenRoute } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isNonEmptyString, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getOrderTrackingOrdertype } from '#/K3VBaseModule/Utils/Orders';
import { ORDER_STATUS, ORDER_TYPE } from '../../OrderManagementConstants';
import type { OrderRecord } from '../../OrderManagementModels';
import { isCollectionOrderType, wayOf } from '../../Utils/orderTypeWords';
import { openDirections } from './openDirections';
import { placeOf } from './places';
import { StillMap } from './StillMap';
import { TakeawayAddressContainer } from './TakeawayAddressContainer';
import { useWeatherAnimation } from './useWeatherAnimation';
import { WeatherIndication } from './WeatherIndication';

export interface MapTrackerProps {
  readonly screenName: string;
  readonly orderDetails: OrderRecord;
  /** Where the order is awaited, or the customer is. */
  readonly customer_lat: LooseNumber | Missing;
  readonly customer_long: LooseNumber | Missing;
  readonly route: ScreenRoute<'order_tracking'>;
  readonly orderId: LooseNumber | Missing;
}

const SIDE = { marginHorizontal: 16 };

/** Where the takeaway is, for an order whose driver can't be followed. */
export function MapTracker(props: MapTrackerProps) {
  const { status, store } = props.orderDetails;
  const takeaway = placeOf(store?.lat, store?.lng);
  // String() lets a status that arrives as a number match the constant as well.
  if (!takeaway || !isValidString(status) || String(status) === ORDER_STATUS.PLACED) return null;
  return <Tracker {...props} takeaway={takeaway} />;
}

function Tracker({
  screenName,
  orderDetails,
  customer_lat,
  customer_long,
  route,
  orderId,
  takeaway,
}: MapTrackerProps & { readonly takeaway: NonNullable<ReturnType<typeof placeOf>> }) {
  const { status, sending } = orderDetails;
  const weather = useWeatherAnimation();
  // Only an explicit true counts; a missing weather condition is taken as no bad weather.
  const isWeatherBad = useAppSelector(
    (state) => state.orderManagementState.weatherCondition?.show_weather_report === true,
  );
  // The upper end is excluded, so a delivered order gets neither the weather notice nor the
  // animation. Strings compare character by character, where "10" comes before "9", so the order
  // holds only among codes of equal length.
  const isInProgress =
    isNonEmptyString(status) && status >= ORDER_STATUS.PLACED && status < ORDER_STATUS.DELIVERED;
  const orderType = getOrderTrackingOrdertype(sending);
  // May be missing; the map and the address then work with the takeaway alone.
  const customer = placeOf(customer_lat, customer_long);
  const showDirections = () => openDirections(orderDetails, customer_lat, customer_long);
  // Collection orders get the map in any weather, other types only while it is bad.
  return (
    <>
      {isInProgress && (
        <WeatherIndication
          screenName={screenName}
          storeLat={takeaway.latitude}
          storeLng={takeaway.longitude}
          // Nobody travels to a table.
          orderType={wayOf(sending)}
          customStyle={[SIDE, { marginVertical: 10 }]}
        />
      )}
      {(orderType === ORDER_TYPE.COLLECTION || isWeatherBad) && (
        <StillMap
          takeaway={takeaway}
          customer={customer}
          weather={isInProgress ? weather : null}
          style={SIDE}
          onPress={showDirections}
        />
      )}
      {isCollectionOrderType(sending) && (
        <TakeawayAddressContainer
          route={route}
          orderId={orderId}
          orderDetails={orderDetails}
          getMapCoordinates={customer ? [takeaway, customer] : [takeaway]}
          onDirectionsClick={showDirections}
        />
      )}
    </>
  );
}
