import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';

/** What a gift card pays, of what was on it before. */
export const giftCardBalanceMessage = (
  amount: LooseNumber | Missing,
  balance: LooseNumber | Missing,
  texts: Texts,
): string | undefined =>
  isValidString(amount) && isValidString(balance)
    ? texts.formatString(
        texts.GIFT_CARD_BALANCE_CONTENT,
        getRoundedAmount(amount),
        getRoundedAmount(balance),
      )
    : undefined;
