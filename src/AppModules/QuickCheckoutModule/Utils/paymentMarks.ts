import type { ImageRequireSource } from 'react-native';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import applePayWhite from '../Images/apple_pay_white.png';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import { lookOf } from './waysToPay';

/**
 * What stands beside a way to pay: an icon's name or a picture; the empty text for nothing. The
 * page of a payment link shows the chosen way in its summary.
 */
export function getOptionImageLabel(
  mode: Text,
  isDark: boolean,
  isSummary = false,
): IconName | '' | ImageRequireSource {
  if (isDark && mode === PAYMENT_TYPE.APPLE_PAY) return applePayWhite;
  if (isSummary && mode === PAYMENT_TYPE.NEW_CARD) return FONT_ICON.CARD;
  return lookOf(mode).mark ?? '';
}
