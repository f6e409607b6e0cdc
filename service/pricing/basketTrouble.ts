/*
 * Collects what is wrong with a priced cart in two forms at once: sentences for people, and codes
 * for programs in validation. Each check stands alone, so one cart can have several troubles, in
 * the order of the checks.
 */
import type { BasketRecord, CodedMessage } from '#/AppModules/BasketModule/BasketModels';
import { missingForMinimum } from './missingForMinimum.ts';
import { priceText } from './money.ts';
import type { PricedCart } from './priceCart.ts';

const CODE = { ADULTS_ONLY: 1001, NOT_REACHED: 2001, BELOW_MINIMUM: 4001 };

/** What keeps the order from being placed, and what the customer should know. */
export function troubleOf(
  priced: PricedCart,
): Pick<BasketRecord, 'errors' | 'warnings' | 'validation'> {
  const { isReached, lines, takeaway } = priced;
  const errors: string[] = [];
  const warnings: string[] = [];
  const validation: CodedMessage[] = [];

  if (!isReached) {
    errors.push('Sorry, we are unable to deliver to this address');
    validation.push({ errorCode: CODE.NOT_REACHED });
  }
  // An amount of 250 is written as 2.50 behind the currency symbol, the same text in sentence and
  // code.
  const amount = missingForMinimum(priced);
  if (amount > 0) {
    const missing = priceText(amount, takeaway.country_id);
    errors.push(`You need to spend ${missing} more to checkout`);
    validation.push({ errorCode: CODE.BELOW_MINIMUM, message_value: missing });
  }
  // Alcohol only warns, yet its code joins those of the errors in validation.
  if (lines.some(({ line }) => line.item.alcohol)) {
    warnings.push('Please have your ID ready: we sell alcohol to adults only.');
    validation.push({ errorCode: CODE.ADULTS_ONLY });
  }
  return { errors, warnings, validation };
}
