import { useEffect } from 'react';
import { getPaybyLinkOrderDetails } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { pblOrderResponseAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { connectivity } from '#/platform/network/connectivity';
import { getPBLParams } from '../../Utils/payByLink';

const BACK_AFTER_MS = 700;

/** Asks for the order of the link, once; without a connection the page closes again. */
export function useLinkLoad(url: Text, navigation: ScreenNavigation) {
  const dispatch = useAppDispatch();
  const timer = useTimer();
  useEffect(() => {
    let isGone = false;
    trackEvent(SEGMENT_EVENTS.PBL_SCREEN_MOUNTED);
    const target = getPBLParams(url);
    if (!target.short_code && !target.order_id) {
      dispatch(pblOrderResponseAction({}));
      return;
    }
    // The order is asked for meanwhile: the answer to the other question takes as long.
    dispatch(getPaybyLinkOrderDetails(target));
    connectivity.isConnected().then((isConnected) => {
      if (isConnected || isGone) return;
      showErrorMessage(LOCALIZATION_STRINGS.NO_INTERNET_CONNECTION);
      timer.start(BACK_AFTER_MS, () => void handleSafeGoBack(navigation));
    });
    return () => {
      isGone = true;
    };
  }, [dispatch, navigation, timer, url]);
}
