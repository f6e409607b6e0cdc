import type { ImageRequireSource } from 'react-native';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import applePay from '../Images/apple_pay.png';
import applePayWhite from '../Images/apple_pay_white.png';
import googlePay from '../Images/g_pay.png';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';

/**
 * What stands beside a way to pay: an icon's name or a picture; the empty text for nothing. The
 * page of a payment link shows the chosen way in its summary.
 */
export function getOptionImageLabel(
  mode: Text,
  isDark: boolean,
  isSummary = false,
): IconName | '' | ImageRequireSource {
  switch (mode) {
    case PAYMENT_TYPE.WALLET:
      return FONT_ICON.PAY;
    case PAYMENT_TYPE.CARD:
    case PAYMENT_TYPE.CARD_FROM_LIST:
      return FONT_ICON.CARD;
    case PAYMENT_TYPE.NEW_CARD:
      return isSummary ? FONT_ICON.CARD : FONT_ICON.ADD;
    case PAYMENT_TYPE.APPLE_PAY:
      return isDark ? applePayWhite : applePay;
    case PAYMENT_TYPE.GOOGLE_PAY:
      return googlePay;
    default:
      return '';
  }
}
