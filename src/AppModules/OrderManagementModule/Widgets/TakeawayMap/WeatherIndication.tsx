/*
 * Requests a weather report for the takeaway's coordinates and shows a warning when that report
 * says there is something to warn of. The request and the report both go through the app's store:
 * an effect dispatches the fetch, the answer lands in weatherCondition, and a selector here reads
 * it back. The kind of order decides the wording and also whether the effect does anything.
 * Leaving the component, or a change in what the request depends on, resets the report.
 */
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { isValidCoordinates } from '#/AppModules/AddressModule/Utils/distances';
import { isDelivery } from '#/AppModules/BasketModule/Utils/isDelivery';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { showWeatherAnimation } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { fetchWeatherDetailsAction, resetWeatherDetailsAction } from '../../AroundOrderActions';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { useOrderStatusStyles } from '../../Styles/OrderStatusStyles';
import { isCollectionOrderType } from '../../Utils/orderTypeWords';

export interface WeatherIndicationProps {
  readonly screenName: string;
  readonly storeLat: LooseNumber | Missing;
  readonly storeLng: LooseNumber | Missing;
  readonly orderType: Text;
  readonly customStyle?: StyleProp<ViewStyle>;
}

/** Asks for the weather at the takeaway, and warns where it may hold an order up. */
export function WeatherIndication({
  screenName,
  storeLat,
  storeLng,
  orderType,
  customStyle,
}: WeatherIndicationProps) {
  const styles = useOrderStatusStyles();
  const { orange } = useColors();
  const text = useWeatherText(orderType);
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector(showWeatherAnimation);
  const isBad = useAppSelector(
    ({ orderManagementState }) => orderManagementState.weatherCondition?.show_weather_report,
  );

  // An empty text marks an order that is neither a delivery nor a collection. Such an order
  // neither requests a report nor resets one.
  const isConcerned = text !== '';
  // When the coordinates, the setting or the concern change, React runs the previous cleanup
  // first, so the old report is reset before a new one is requested.
  useEffect(() => {
    if (!isConcerned) return;
    // The plain checks rule out null, undefined and empty coordinates before their validity is
    // tested.
    if (isWanted && storeLat && storeLng && isValidCoordinates(storeLat, storeLng)) {
      dispatch(fetchWeatherDetailsAction({ latitude: storeLat, longitude: storeLng }));
    }
    // Returned even if no request went out, so a report already in the store is reset as well.
    return () => void dispatch(resetWeatherDetailsAction());
  }, [dispatch, isConcerned, isWanted, storeLat, storeLng]);

  // Only a strict true shows the warning; no report yet, or one without the flag, draws nothing.
  // The hooks stand above this return because React needs them to run in the same order on each
  // render.
  if (isBad !== true) return null;
  return (
    <K3VView
      screenName={screenName}
      id={VIEW_ID.WEATHER_ALERT_VIEW}
      style={[styles.weatherAlertView, customStyle]}
    >
      <K3VIcon
        screenName={screenName}
        id={VIEW_ID.WEATHER_ALERT_ICON}
        icon={FONT_ICON.ALERT}
        size={24}
        color={orange}
      />
      <K3VText
        screenName={screenName}
        id={VIEW_ID.WEATHER_ALERT_TEXT}
        style={styles.weatherAlertText}
      >
        {text}
      </K3VText>
    </K3VView>
  );
}

/** Nothing for an order that nobody travels for. */
function useWeatherText(orderType: Text): string {
  const texts = useTexts();
  if (isDelivery(orderType)) return texts.DELIVERY_WEATHER_DELAY_INTIMATION;
  return isCollectionOrderType(orderType) ? texts.COLLECTION_WEATHER_DELAY_INTIMATION : '';
}
