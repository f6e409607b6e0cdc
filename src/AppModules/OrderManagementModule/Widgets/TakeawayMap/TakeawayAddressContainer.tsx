/*
 * Draws a row about the takeaway of an order: its name with the distance to the customer, its
 * address, and a button for directions. The order and the coordinates come in as props, while the
 * names in the order list, the held store configuration and the country's unit of distance are
 * read from the app's store. One hook settles the name and another the distance, each falling back
 * or yielding nothing when its data is missing, so the row can be drawn from a partly filled
 * order. What a press on the button does is left to the caller.
 */
import { View } from 'react-native';
import { MAP_PICTURES } from '#/K3VBaseModule/Images/MapPictures';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenRoute } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { distance } from '#/K3VBaseModule/Utils/distance';
import { distanceValue } from '#/K3VBaseModule/Utils/Formatting';
import { isNonEmptyString, isSameId } from '#/K3VBaseModule/Utils/Guards';
import { getTakeawayName } from '#/K3VBaseModule/Utils/Takeaways';
import type { Coordinate } from '#/platform/ui/map/types';
import { Vector } from '#/platform/ui/vector';
import { DISTANCE_TYPE } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import {
  getDistanceType,
  getDistanceTypeValue,
} from '#/YumviaApp/TakeawayListModule/Utils/distances';
import type { OrderRecord } from '../../OrderManagementModels';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { useOrderStatusStyles } from '../../Styles/OrderStatusStyles';
import { getTakeawayNameForOrder } from '../../Utils/orderGetters';

const screenName = SCREEN_NAME.ORDER_STATUS_SCREEN;

export interface TakeawayAddressContainerProps {
  readonly route: ScreenRoute<'order_tracking'>;
  /**
   * Second choice when the name is looked up in the order list; the id in the route's params is
   * tried before it.
   */
  readonly orderId: LooseNumber | Missing;
  readonly orderDetails: OrderRecord;
  /** The takeaway, and the customer where he is known. */
  readonly getMapCoordinates: readonly Coordinate[];
  /**
   * The button is drawn with or without this; when it is absent, the press simply has no handler.
   */
  readonly onDirectionsClick?: () => void;
}

/** Where the order waits to be collected, and the way there. */
export function TakeawayAddressContainer(props: TakeawayAddressContainerProps) {
  const sharedStyles = useOrderStatusStyles();
  const styles = useStyles();
  const { DIRECTIONS } = useTexts();
  const name = useTakeawayName(props);
  // Undefined without a customer, and then the brackets after the name are left out as well.
  const away = useDistance(props.getMapCoordinates);
  // The empty object stands in for an order without a store, so that street and postcode become
  // undefined instead of the destructuring throwing.
  const { street, postcode } = props.orderDetails.store ?? {};
  // A street "1 High St" with the postcode "YO1 7AA" gives "1 High St, YO1 7AA". Without a street
  // the postcode stands alone, and with neither the address is undefined, so its text is not
  // drawn.
  const address = isNonEmptyString(street) ? `${street}, ${postcode ?? ''}` : postcode;
  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        <K3VText screenName={screenName} id={VIEW_ID.TAKEAWAY_NAME_DIRECTION} style={styles.name}>
          {name}
          {away && <K3VText style={styles.distance}>{` (${away})`}</K3VText>}
        </K3VText>
        {isNonEmptyString(address) && (
          <K3VText
            screenName={screenName}
            id={VIEW_ID.TAKEAWAY_NAME_ADDRESS}
            style={styles.address}
          >
            {address}
          </K3VText>
        )}
      </View>
      <K3VTouchableOpacity
        screenName={screenName}
        id={VIEW_ID.DIRECTION_BUTTON}
        style={[sharedStyles.directionViewStyle, styles.button]}
        onPress={props.onDirectionsClick}
      >
        <K3VView screenName={screenName} id={VIEW_ID.DIRECTION_IMAGE}>
          <Vector svg={MAP_PICTURES.DIRECTION} width={24} height={24} />
        </K3VView>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.DIRECTION_TITLE}
          style={sharedStyles.directionTextStyle}
        >
          {DIRECTIONS}
        </K3VText>
      </K3VTouchableOpacity>
    </View>
  );
}

/** By the list, which a guest hasn't; else as the order or the takeaway itself tells it. */
function useTakeawayName({ route, orderId, orderDetails }: TakeawayAddressContainerProps): string {
  const { store } = orderDetails;
  // Both ids are tried in order and the first name that isn't empty wins. The selector ends in a
  // string or undefined, not in the array it builds on the way, so an unrelated change in the
  // store doesn't cause a redraw.
  const listed = useAppSelector(({ orderManagementState: { orderListObject } }) =>
    [route.params?.orderId, orderId]
      .map((id) => getTakeawayNameForOrder(orderListObject, id))
      .find(isNonEmptyString),
  );
  // The configuration held in the store can belong to another takeaway than the order's. Its name
  // counts only when the ids match; otherwise this row would show the wrong takeaway.
  const configured = useAppSelector((state) => {
    const held = selectStoreConfigResponse(state);
    return isSameId(held?.id, store?.id) ? held?.name : undefined;
  });
  // The list gives a name with content or undefined, so ?? is enough there. The order's own store
  // name may be an empty string, and || lets that fall through to the configured name.
  return listed ?? getTakeawayName(store?.name || configured);
}

/**
 * Relies on the order of the coordinates: the takeaway first, then the customer. With one entry,
 * or none, there is no distance.
 */
function useDistance([takeaway, customer]: readonly Coordinate[]): string | undefined {
  const unit = useAppSelector((state) => selectS3Response(state)?.country?.distance_type);
  if (!takeaway || !customer) return undefined;
  const isInMiles = getDistanceTypeValue(unit) === DISTANCE_TYPE.MILES;
  // The letter passed here and the unit appended below both follow from the same setting, so the
  // number and its unit agree. With miles set, the way from 53.95, -1.08 to 53.96, -1.09 comes to
  // about 0.8.
  const away = distance(
    takeaway.latitude,
    takeaway.longitude,
    customer.latitude,
    customer.longitude,
    isInMiles ? 'M' : 'K',
  );
  // Compared with undefined rather than tested for truth, so that a distance of 0 still gets its
  // number and unit.
  return away === undefined ? undefined : distanceValue(away) + getDistanceType(unit);
}

/**
 * The texts take the width that the button leaves over, through flex: 1, so a long name or address
 * wraps beside the button instead of pushing it out of the row.
 */
const useStyles = makeStyles((colors) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginVertical: 12,
  },
  texts: { flex: 1, gap: 4 },
  name: { ...typography('BOLD', 16, 22), color: colors.textMain },
  distance: { ...typography('REGULAR', 14, 22), color: colors.textGrey },
  address: { ...typography('REGULAR', 14, 20), color: colors.textGrey },
  // The picture stands above the word.
  button: { flexDirection: 'column' },
}));
