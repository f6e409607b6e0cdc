import { Fragment } from 'react';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectHelpOption } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectPhoneToDial } from '#/K3VBaseModule/Selectors/PhoneSelectors';
import { selectCustomerStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectGuestUserToken } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { boolValue, isValidString, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import type { OrderRecord } from '../../OrderManagementModels';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { useOrderStatusStyles } from '../../Styles/OrderStatusStyles';
import { dialTakeaway } from '../../Utils/dialTakeaway';
import { usePlannedText } from '../../Utils/usePlannedText';
import { useIsDateOnly } from '../Timer/useIsDateOnly';
import { dueText, progressText } from './orderProgress';

export interface CustomerExperienceProps {
  readonly screenName: string;
  readonly orderDetails: OrderRecord | Missing;
  /** The takeaway as the page was opened with it. */
  readonly storeConfig?: StoreConfiguration | Missing;
  readonly handleHelpClickAction: () => void;
}

/** The takeaway's number, as it is dialled from the app's country. */
function usePhone({ orderDetails, storeConfig }: CustomerExperienceProps): string {
  const ofApp = useAppSelector((state) => selectCustomerStoreConfigResponse(state)?.phone);
  const { phone, country_id } = orderDetails?.store ?? {};
  const number = [phone, ofApp, storeConfig?.phone].find((one) => isValidString(one));
  return safeStringValue(useAppSelector((state) => selectPhoneToDial(state, number, country_id)));
}

/** How the order is doing and when it is due. Where the takeaway gives no times, only a chosen one. */
function useNews(order: OrderRecord): string {
  const texts = useTexts();
  const isDateOnly = useIsDateOnly(order.store);
  const planned = usePlannedText(order);
  // Selectors run with every poll: an order gets late without news of it.
  return useAppSelector(({ appConfiguratorState: { hide_timer_in_order_tracking } }) => {
    const hasNoTimes = hide_timer_in_order_tracking || isDateOnly || boolValue(order.isEventOrder);
    const due = (!hasNoTimes && dueText(order, texts)) || planned;
    return [progressText(order, texts), due].filter((text) => text !== '').join('\n');
  });
}

interface PhoneLinkProps {
  readonly phone: string;
  readonly screenName: string;
}

/** Breaks between its groups; the hyphens keep them apart without being seen. */
function PhoneLink({ phone, screenName }: PhoneLinkProps) {
  const styles = useOrderStatusStyles();
  function call() {
    trackEvent(SEGMENT_EVENTS.TA_CALLED, { source: 'order_status' });
    void dialTakeaway(phone);
  }
  return (
    <K3VText role="link" aria-label={phone} onPress={call}>
      {phone.split(' ').map((group, index) => (
        <K3VText key={index} screenName={screenName} id={VIEW_ID.STORE_NUMBER_TEXT}>
          <K3VText
            screenName={screenName}
            id={VIEW_ID.STORE_NUMBER}
            style={styles.commonLinkTextStyle}
          >
            {group}
          </K3VText>
          <K3VText
            screenName={screenName}
            id={VIEW_ID.STORE_NUMBER_HYPHEN}
            style={{ color: 'transparent' }}
          >
            -
          </K3VText>
        </K3VText>
      ))}
    </K3VText>
  );
}

/** What happens with the order, and whom to ask about it. */
export function CustomerExperience(props: CustomerExperienceProps) {
  const { screenName, orderDetails, handleHelpClickAction } = props;
  const styles = useOrderStatusStyles();
  const texts = useTexts();
  const phone = usePhone(props);
  const news = useNews(orderDetails ?? {});
  const isGuest = useAppSelector((state) => Boolean(selectGuestUserToken(state)));
  const isHelpOn = useAppSelector((state) => Boolean(selectHelpOption(state)));
  const name = orderDetails?.store?.name ?? '';
  return (
    <K3VView
      screenName={screenName}
      id={VIEW_ID.SUPPORT_MESSAGE_VIEW}
      style={styles.supportViewStyle}
    >
      <K3VText screenName={screenName} id={VIEW_ID.SUPPORT_MESSAGE} style={styles.supportTextStyle}>
        {news !== '' && `${news}\n\n`}
        <K3VText screenName={screenName} id={`${VIEW_ID.SUPPORT_MESSAGE_CONTENT}_${name}`}>
          {`${texts.formatString(texts.SUPPORT_MESSAGE, name)} `}
        </K3VText>
        {phone !== '' && <PhoneLink phone={phone} screenName={screenName} />}
        {!isGuest && isHelpOn && (
          <Fragment>
            {phone !== '' && `${texts.ORDER_HELP_OR} `}
            <K3VText
              screenName={screenName}
              id={VIEW_ID.LIVE_CHAT}
              role="link"
              style={styles.commonLinkTextStyle}
              onPress={handleHelpClickAction}
            >
              {texts.HELP}
            </K3VText>
          </Fragment>
        )}
      </K3VText>
    </K3VView>
  );
}
