import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';

/** What a gift card pays, and what is left on it. */
export const giftCardBalanceMessage = (
  amount: LooseNumber | Missing,
  balance: LooseNumber | Missing,
): string | undefined =>
  isValidString(amount) && isValidString(balance)
    ? LOCALIZATION_STRINGS.formatString(
        LOCALIZATION_STRINGS.GIFT_CARD_BALANCE_CONTENT,
        amount,
        balance,
      )
    : undefined;
