import { memo, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, View, type ViewStyle } from 'react-native';
import { removeCoupon, updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import {
  SCREEN_NAME as BASKET_SCREENS,
  BASKET_UPDATE_TYPE,
} from '#/AppModules/BasketModule/BasketConstants';
import { setOrderTypeUpdate } from '#/AppModules/MenuModule/MenuActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isDineInOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { isValidString, shouldShow } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { SCREEN_NAME } from '../../TakeawayListConstants';
import type { ServedOrderType } from '../../Utils/takeawayStatus';
import { DineInSide, ToggleSide } from './ToggleSide';
import { selectIsMenuRowFull } from './toggleSelectors';

export interface OrderTypeToggleProps {
  readonly screenName: string;
  /** The screen owns it: a press only asks for the other one. */
  readonly orderType: string | Missing;
  readonly onPressToggle: (orderType: ServedOrderType) => void;
  readonly isDeliveryAvailbale?: boolean;
  readonly isCollectionAvailable?: boolean;
  /** In a list the takeaway that was opened last has no say: no waiting times, no locks. */
  readonly isFromTAList?: boolean;
  /** The basket's coupon, which a change takes off. */
  readonly couponText?: string | null;
  readonly isLandscapeTabletWebDevice?: boolean;
  readonly customToggleStyle?: StyleProp<ViewStyle>;
  readonly webID?: string;
}

const INSET = 5;

const placeOf = (orderType: string | Missing) => (orderType === ORDER_TYPE.DELIVERY ? 0 : 1);

const slide = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: prefersReducedMotion() ? 0 : 200,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: nativeDriver,
  });

/** The slider sets out at the press, and returns if the screen has kept its order type. */
function useSlider(orderType: string | Missing) {
  const [value] = useState(() => new Animated.Value(placeOf(orderType)));
  const [pressed, setPressed] = useState<string>();
  const place = placeOf(pressed ?? orderType);
  useEffect(() => {
    const move = slide(value, place);
    move.start(({ finished }) => finished && setPressed(undefined));
    return () => move.stop();
  }, [value, place, pressed]);
  return { value, slideTo: setPressed };
}

function OrderTypeToggle({
  screenName,
  orderType,
  onPressToggle,
  isDeliveryAvailbale = true,
  isCollectionAvailable = true,
  isFromTAList = false,
  couponText,
  isLandscapeTabletWebDevice,
  customToggleStyle,
  webID,
}: OrderTypeToggleProps) {
  const styles = useStyles();
  const texts = useTexts();
  const store = useAppStore();
  const { isSmallScreenMode } = useScreenModes();
  const isShown = useAppSelector((state) =>
    shouldShow(state.appConfiguratorState.show_order_type_toggle),
  );
  const isNarrowMenu = screenName === SCREEN_NAME.MENU_SCREEN && isSmallScreenMode;
  const hidesTexts = useAppSelector((state) => isNarrowMenu && selectIsMenuRowFull(state));
  const [width, setWidth] = useState(0);
  const { value, slideTo } = useSlider(orderType);
  if (!isShown) return null;

  function press(side: ServedOrderType) {
    if (side === orderType) return;
    onPressToggle(side);
    if (screenName !== SCREEN_NAME.TAKEAWAY_LIST_SCREEN) {
      const storeId = selectStoreConfigResponse(store.getState())?.id;
      store.dispatch(setOrderTypeUpdate({ isOrderTypeUpdated: true, storeId }));
      trackEvent(SEGMENT_EVENTS.ORDER_TYPE, { order_type: side, source: screenName });
    }
    slideTo(side);
    if (screenName === BASKET_SCREENS.BASKET_SCREEN && isValidString(couponText)) {
      store.dispatch(removeCoupon());
      store.dispatch(updateBasketAction(BASKET_UPDATE_TYPE.COUPON, null, ''));
    }
  }

  // Until the track is measured, the slider's own width is the only one there is.
  const byOwnWidth = width === 0 || (isWeb() && isLandscapeTabletWebDevice);
  const sides = { inputRange: [0, 1], extrapolate: 'clamp' } as const;
  const translateX = byOwnWidth
    ? value.interpolate({ ...sides, outputRange: ['0%', '100%'] })
    : value.interpolate({ ...sides, outputRange: [0, width / 2 - INSET] });
  const side = { screenName, orderType, isFromTAList, hidesTexts, onPress: press };
  return (
    <K3VView
      screenName={screenName}
      id={webID}
      webID={webID}
      role="radiogroup"
      aria-label={texts.ORDER_TYPE}
      style={[styles.smoothToggleWrapper, customToggleStyle]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {isDineInOrderType(orderType) ? (
        <DineInSide screenName={screenName} />
      ) : (
        <>
          <View style={styles.rail}>
            <Animated.View
              {...(webID && setTestId(screenName, `${webID}_bar`))}
              style={[styles.toggleSlider, { transform: [{ translateX }] }]}
            />
          </View>
          <ToggleSide {...side} side={ORDER_TYPE.DELIVERY} isAvailable={isDeliveryAvailbale} />
          <ToggleSide {...side} side={ORDER_TYPE.COLLECTION} isAvailable={isCollectionAvailable} />
        </>
      )}
    </K3VView>
  );
}

export default memo(OrderTypeToggle);

const useStyles = makeStyles((colors) => ({
  smoothToggleWrapper: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: INSET,
    borderRadius: 30,
    backgroundColor: colors.smoothDark,
  },
  rail: { position: 'absolute', top: 4, bottom: 4, left: INSET, right: INSET },
  toggleSlider: {
    width: '50%',
    height: '100%',
    borderRadius: 30,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.18)',
  },
}));
