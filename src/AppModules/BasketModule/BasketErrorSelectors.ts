/*
 * Turns the basket's complaints into one text for the screen and tells whether a minimum order is
 * unmet. Complaints are read both as texts and as codes. For errors the two lists first pass the
 * same address check, and inAppLanguage then settles which list is shown. Warnings take that last
 * step without the address check.
 */
import type { RootState } from '#/App/rootReducer';
import { convertMessageToAppLanguage } from '#/K3VBaseModule/Messages/messageTexts';
import {
  selectIsEnglishLanguage,
  selectIsGuestUser,
  selectLanguageKey,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import type { BasketRecord, CodedMessage } from './BasketModels';
import { selectBasketViewResponse, selectDeliveryAddress } from './BasketSelectors';
import { translateWarnErrors } from './Utils/serverMessages';

/**
 * The first code counts and the end does not: with 4000 and 4999, 4000 passes and 4999 fails. A
 * missing code becomes NaN and fails too.
 */
const isBetween = (first: number, end: number) => (message: CodedMessage) =>
  Number(message.errorCode) >= first && Number(message.errorCode) < end;

const isOfMinimum = (text: string) => text.includes('more to checkout');
const isCodeOfMinimum = ({ errorCode }: CodedMessage) => Number(errorCode) === 4001;

/** A minimum order means nothing before it is known where the order goes. */
function getValidBasketErrors(state: RootState) {
  const basket = selectBasketViewResponse(state);
  const errors = basket?.errors ?? [];
  const codes = (basket?.validation ?? []).filter(isBetween(4000, 4999));
  const lacksAddress =
    (state.takeawayListReducer.isNewUserLocation && !selectIsGuestUser(state)) ||
    (isCustomerApp() && !selectDeliveryAddress(state)?.id);
  // Texts and codes lose the minimum together, because inAppLanguage compares their counts;
  // dropping it from one list alone could switch which list is shown.
  if (!lacksAddress) return { errors, codes };
  return {
    errors: errors.filter((text) => !isOfMinimum(text)),
    codes: codes.filter((code) => !isCodeOfMinimum(code)),
  };
}

export function selectIsBelowMinimum(state: RootState): boolean {
  const { errors, codes } = getValidBasketErrors(state);
  return errors.some(isOfMinimum) || codes.some(isCodeOfMinimum);
}

/** A line each, in the app's language: by their codes if every text has one. */
function inAppLanguage(
  state: RootState,
  texts: readonly string[],
  codes: readonly CodedMessage[],
): string | undefined {
  const language = selectLanguageKey(state);
  // In English the coded list stays empty, so the texts are used. Otherwise the counts decide: two
  // texts with two translated codes show the codes, two texts with one show the texts.
  const coded = selectIsEnglishLanguage(state) ? [] : translateWarnErrors(codes);
  const lines =
    coded.length === texts.length
      ? coded
      : texts.map((text) => convertMessageToAppLanguage(text, language));
  return lines.join('\n') || undefined;
}

/** What keeps the order from being placed; nothing when all is well. */
export function selectBasketErrors(state: RootState): string | undefined {
  const { errors, codes } = getValidBasketErrors(state);
  return inAppLanguage(state, errors, codes);
}

/**
 * A warning without a message becomes an empty text instead of being dropped, so it still counts
 * against the codes.
 */
const textOf = (warning: NonNullable<BasketRecord['warnings']>[number]): string =>
  (typeof warning === 'string' ? warning : warning.message) ?? '';

export function selectBasketWarnings(state: RootState): string | undefined {
  const basket = selectBasketViewResponse(state);
  const codes = (basket?.validation ?? []).filter(isBetween(1000, 1999));
  return inAppLanguage(state, (basket?.warnings ?? []).map(textOf), codes);
}
