import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectWaitingTimeHere } from '#/AppModules/BasketModule/Utils/selectWaitingTimeAt';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  selectCurrencyFromStore,
  selectS3Response,
  selectTimeZone,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { Typography } from '#/K3VBaseModule/UI/CustomUI/Typography/Typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { distanceValue } from '#/K3VBaseModule/Utils/Formatting';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { DeliveryLine } from '#/YumviaApp/TakeawayListModule/Components/Card/DeliveryLine';
import { getDistanceType } from '#/YumviaApp/TakeawayListModule/Utils/distances';
import { isNashTakeaway } from '#/YumviaApp/TakeawayListModule/Utils/takeawayFields';
import {
  isDeliveryOpen,
  takesOrdersFor,
} from '#/YumviaApp/TakeawayListModule/Utils/takeawayStatus';
import {
  getCollectionWaitingTime,
  getDeliveryWaitingTime,
} from '#/YumviaApp/TakeawayListModule/Utils/waitingTimes';
import { SCREEN_NAME, VIEW_ID } from '../../MenuViewIds';
import { useTakeAwayNameInfoComponentStyle } from '../../Styles/TakeAwayNameInfoComponentStyle';

const screenName = SCREEN_NAME.MENU_SEARCH_SCREEN;

interface LineProps {
  readonly icon?: IconName;
  readonly iconId?: string;
  readonly iconColor?: string;
  readonly id: string;
  readonly isGrey?: boolean;
  readonly text: string;
}

function Line({ icon, iconId, iconColor, id, isGrey = false, text }: LineProps) {
  const styles = useTakeAwayNameInfoComponentStyle();
  return (
    <View style={styles.line}>
      {icon && (
        <K3VIcon screenName={screenName} id={iconId} icon={icon} size={20} color={iconColor} />
      )}
      <Typography
        screenName={screenName}
        id={id}
        variant="caption"
        color={isGrey ? 'textGrey' : 'textMain'}
        style={styles.distanceTextStyle}
      >
        {text}
      </Typography>
    </View>
  );
}

/** What the list knew of the takeaway that is open; the record may still be that of another one. */
function selectListedStore({ appState }: RootState) {
  const { storeFromListResponse: listed, storeConfigResponse: shown } = appState;
  return listed && String(listed.id) === String(shown?.id) ? listed : null;
}

/** "0.79 mi", from the place that was searched; empty when that isn't known. */
export function selectDistance(state: RootState): string {
  const distance = selectListedStore(state)?.distanceInMiles;
  if (!isValidElement(distance)) return '';
  return distanceValue(distance) + getDistanceType(selectS3Response(state)?.country?.distance_type);
}

export function RenderDistance() {
  const distance = useAppSelector(selectDistance);
  if (!distance) return null;
  return (
    <Line
      icon={FONT_ICON.MAP}
      iconId={VIEW_ID.MAP_ICON}
      id={VIEW_ID.MILES_VALUE_TEXT}
      text={distance}
    />
  );
}

/** What a delivery costs, and from which order value. */
export function RenderDeliveryCharge() {
  const store = useAppSelector(selectListedStore);
  const currency = useAppSelector(selectCurrencyFromStore);
  const delivery = store?.delivery ?? store?.charge;
  if (!store || !delivery || !isDeliveryOpen(store)) return null;
  // The outside drivers set their own price.
  if (isNashTakeaway(store.assign_driver_through)) return null;
  return (
    <DeliveryLine
      screenName={screenName}
      itemName={store.name ?? ''}
      delivery={delivery}
      currency={currency}
    />
  );
}

const selectWaiting = (state: RootState) => ({
  item: selectStoreConfigResponse(state),
  timeZone: selectTimeZone(state),
  customDate: selectUserSelectedPreorderSlot(state)?.split(' ')[0],
});

const selectCollectionTime = (state: RootState) =>
  getCollectionWaitingTime({
    ...selectWaiting(state),
    orderWaitingTime: selectWaitingTimeHere(state),
  });

const selectDeliveryTime = (state: RootState) => getDeliveryWaitingTime(selectWaiting(state));

export function RenderCollection() {
  // The rule reads the language, which the compiler can't see.
  'use no memo';
  useTexts();
  const { textGrey } = useColors();
  const text = useAppSelector(selectCollectionTime);
  const store = useAppSelector(selectStoreConfigResponse);
  if (!store || !text) return null;
  return (
    <Line
      icon={FONT_ICON.COLLECTION}
      iconId={VIEW_ID.COLLECTION_ICON}
      iconColor={textGrey}
      id={VIEW_ID.COLLECTION_VALUE_TEXT}
      isGrey={!takesOrdersFor(store, 'collection')}
      text={text}
    />
  );
}

export function RenderDelivery() {
  'use no memo';
  useTexts();
  const { textGrey } = useColors();
  const text = useAppSelector(selectDeliveryTime);
  const store = useAppSelector(selectStoreConfigResponse);
  if (!store || !text) return null;
  return (
    <Line
      icon={FONT_ICON.DELIVERY_CAR}
      iconId={VIEW_ID.DELIVERY_ICON}
      iconColor={textGrey}
      id={VIEW_ID.DELIVERY_VALUE_TEXT}
      isGrey={!takesOrdersFor(store, 'delivery')}
      text={text}
    />
  );
}
