import { useEffect, useEffectEvent, useRef } from 'react';
import { getPaybyLinkOrderDetails } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { pblOrderResponseAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { selectPBLReceiptResponse } from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { connectivity } from '#/platform/network/connectivity';
import { getPBLParams } from '../../Utils/payByLink';

const BACK_AFTER_MS = 700;

/**
 * Asks for the order of the link; without a connection the page closes again. Gives what asks once
 * more, where there is a link.
 */
export function useLinkLoad(url: Text, navigation: ScreenNavigation) {
  const dispatch = useAppDispatch();
  const timer = useTimer();
  const target = getPBLParams(url);
  const isLink = Boolean(target.short_code || target.order_id);
  const load = useEffectEvent(() => {
    if (isLink) dispatch(getPaybyLinkOrderDetails(target));
    else dispatch(pblOrderResponseAction({}));
  });
  useEffect(() => {
    trackEvent(SEGMENT_EVENTS.PBL_SCREEN_MOUNTED);
    // The order is asked for meanwhile: the answer to the other question takes as long.
    load();
    if (!isLink) return;
    let isGone = false;
    connectivity.isConnected().then((isConnected) => {
      if (isConnected || isGone) return;
      showErrorMessage(LOCALIZATION_STRINGS.NO_INTERNET_CONNECTION);
      timer.start(BACK_AFTER_MS, () => void handleSafeGoBack(navigation));
    });
    return () => {
      isGone = true;
    };
  }, [navigation, timer, url, isLink]);

  // The order goes with the session of whoever has opened the link, and yet anybody may pay it.
  const isMissing = useAppSelector((state) => selectPBLReceiptResponse(state) === null);
  const hasBegun = useRef(false);
  useEffect(() => {
    if (isMissing && hasBegun.current) load();
    hasBegun.current = true;
  }, [isMissing]);
  return isLink ? () => void dispatch(pblOrderResponseAction(null)) : undefined;
}
