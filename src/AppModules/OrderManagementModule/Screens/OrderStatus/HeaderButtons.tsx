import { View } from 'react-native';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectHelpOption } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectPhoneRegex } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectPhoneToDial } from '#/K3VBaseModule/Selectors/PhoneSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectGuestUserToken,
  selectHasUserLoggedIn,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { OrderRecord } from '../../OrderManagementModels';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { dialTakeaway } from '../../Utils/dialTakeaway';
import { HeaderTimer } from './HeaderTimer';

const screenName = SCREEN_NAME.ORDER_STATUS_SCREEN;

interface HeaderButtonsProps {
  readonly order: OrderRecord | null;
  /** The takeaway's number as the page was opened with it. */
  readonly routePhone?: string;
  readonly onHelp: () => void;
}

/** Calls the takeaway of the order; the site leaves that to the page itself. */
function CallButton({ order, routePhone }: Omit<HeaderButtonsProps, 'onHelp'>) {
  const { getState } = useAppStore();
  const { black } = useColors();
  const { CALL_TAKEAWAY } = useTexts();
  const ownPhone = useAppSelector((state) => selectStoreConfigResponse(state)?.phone);
  const pattern = useAppSelector(selectPhoneRegex);
  const ofOrder = order?.store ? order.store.phone : (routePhone ?? ownPhone);
  const phone = !isCustomerApp() && routePhone ? routePhone : ofOrder;
  if (isWeb() || !isNonEmptyString(phone) || !new RegExp(pattern).test(phone)) return null;

  function call() {
    trackEvent(SEGMENT_EVENTS.TA_CALLED, { source: 'order_status' });
    void dialTakeaway(selectPhoneToDial(getState(), phone, order?.store?.country_id));
  }
  return (
    <K3VIcon
      screenName={screenName}
      id={VIEW_ID.CALL_SUPPORT}
      name={FONT_ICON.CALL_FILLED}
      size={22}
      color={black}
      aria-label={CALL_TAKEAWAY}
      onPress={call}
    />
  );
}

/** At the right end of the page's bar. */
export function HeaderButtons({ order, routePhone, onHelp }: HeaderButtonsProps) {
  const { HELP } = useTexts();
  const { black } = useColors();
  const hasHelp = useAppSelector(
    (state) =>
      selectHelpOption(state) && selectHasUserLoggedIn(state) && !selectGuestUserToken(state),
  );
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 12 }}>
      <CallButton order={order} routePhone={routePhone} />
      {order && hasHelp && (
        <K3VIcon
          screenName={screenName}
          id={VIEW_ID.LIVE_CHAT_HEADER_BUTTON}
          name={FONT_ICON.CHAT}
          size={30}
          color={black}
          aria-label={HELP}
          onPress={onHelp}
        />
      )}
      {order && <HeaderTimer order={order} />}
    </View>
  );
}
