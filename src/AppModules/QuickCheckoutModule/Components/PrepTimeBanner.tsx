/*
 * Shows a banner with a clock and a message when the order will take longer than usual, and
 * reports that message to the error log. useDelay compares the expected time with the store's
 * usual time and returns either the message or null, which decides both the drawing and the
 * logging. The flag logSentForDelayTime lives in basketState, so all banners on a page share it
 * and a new mount doesn't log again while it is set.
 */
import { memo, useEffect } from 'react';
import { View } from 'react-native';
import { setLogSentForDelayTime } from '#/AppModules/BasketModule/BasketChangeActions';
import { SCREEN_NAME } from '#/AppModules/BasketModule/BasketConstants';
import { selectOrderWaitingTime } from '#/AppModules/BasketModule/BasketSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { sendYvErrorLog } from '#/K3VBaseModule/Messages/MessageActions';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  selectCollectionTime,
  selectDeliveryTime,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isGreaterThanFloatZero } from '#/K3VBaseModule/Utils/Guards';
import { getMaxReadyTime, getMaxReadyTimeMessage } from '../Utils/readyTime';

/** Why the order takes longer than the takeaway's usual time; null when it doesn't. */
function useDelay(): string | null {
  const texts = useTexts();
  const orderType = useAppSelector(selectOrderType);
  // The order type picks the selector, so usual is the delivery time for a delivery and the
  // collection time for all other types.
  const usual = useAppSelector(
    orderType === ORDER_TYPE.DELIVERY ? selectDeliveryTime : selectCollectionTime,
  );
  const orderWaitingTime = useAppSelector(selectOrderWaitingTime);
  const userSelectedPreorderSlot = useAppSelector(selectUserSelectedPreorderSlot);
  // The same usual time is passed under both names, so it doesn't matter which of them
  // getMaxReadyTime reads for this order type.
  const readyIn = getMaxReadyTime({
    orderType,
    collectionTime: usual,
    deliveryTime: usual,
    orderWaitingTime,
  });
  // Both sides go through Number because the times may come as text: "45" and 45 count as the
  // same, and no banner appears. A time that isn't above zero gives no message either.
  if (!isGreaterThanFloatZero(readyIn) || Number(readyIn) === Number(usual)) return null;
  return getMaxReadyTimeMessage({ orderType, orderWaitingTime, userSelectedPreorderSlot }, texts);
}

/** Tells of a longer wait, and the error log once a basket. */
export const PrepTimeBanner = memo(function PrepTimeBanner() {
  const styles = useStyles();
  const { defaultBlack } = useColors();
  const { isLargeScreenMode } = useScreenModes();
  const { dispatch, getState } = useAppStore();
  const delay = useDelay();
  // The flag is read with getState when the effect runs, not when the banner is drawn. With two
  // banners mounted, the first effect sets the flag and the second then finds it set and stops. A
  // value from the render would still be unset for both, and the message would be logged twice.
  useEffect(() => {
    if (!delay || getState().basketState.logSentForDelayTime) return;
    dispatch(sendYvErrorLog(delay));
    dispatch(setLogSentForDelayTime(true));
  }, [delay, dispatch, getState]);
  // This return has to stay below the hooks, since React needs them to run in the same order on
  // every render.
  if (!delay) return null;
  return (
    <View style={[styles.banner, isLargeScreenMode && styles.wide]}>
      <K3VIcon icon={FONT_ICON.CLOCK} size={22} color={defaultBlack} />
      <K3VText
        screenName={SCREEN_NAME.BASKET_SCREEN}
        id="prep_time_banner"
        role="heading"
        aria-level={2}
        style={styles.text}
      >
        {delay}
      </K3VText>
    </View>
  );
});

const useStyles = makeStyles((colors) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 20,
    marginBottom: 10,
    backgroundColor: colors.hazelwoodYellow,
  },
  wide: { justifyContent: 'flex-start', paddingHorizontal: 13 },
  text: { ...typography('SEMI_BOLD', 12), flexShrink: 1, color: colors.defaultBlack },
}));
