import type { RootState } from '#/App/rootReducer';
import { convertMessageToAppLanguage } from '#/K3VBaseModule/Messages/messageTexts';
import {
  selectIsGuestUser,
  selectIsSpanishLanguage,
  selectLanguageKey,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import type { BasketRecord } from './BasketModels';
import { selectBasketViewResponse, selectDeliveryAddress } from './BasketSelectors';
import { translateWarnErrors } from './Utils/serverMessages';

/** A minimum order means nothing before it is known where the order goes. */
function getValidBasketErrors(state: RootState): readonly string[] {
  const errors = selectBasketViewResponse(state)?.errors ?? [];
  const lacksAddress =
    (state.takeawayListReducer.isNewUserLocation && !selectIsGuestUser(state)) ||
    (isCustomerApp() && !selectDeliveryAddress(state)?.id);
  return lacksAddress ? errors.filter((text) => !text.includes('more to checkout')) : errors;
}

/** The service's texts, a line each. In Spanish those of the codes from `first` to below `end`. */
function inAppLanguage(
  state: RootState,
  messages: readonly string[],
  first: number,
  end: number,
): string | undefined {
  const text = messages.join('\n');
  if (!text || !selectIsSpanishLanguage(state)) return text || undefined;
  const coded = (selectBasketViewResponse(state)?.validation ?? []).filter(
    ({ errorCode }) => Number(errorCode) >= first && Number(errorCode) < end,
  );
  return translateWarnErrors(coded) || convertMessageToAppLanguage(text, selectLanguageKey(state));
}

/** What keeps the order from being placed; nothing when all is well. */
export const selectBasketErrors = (state: RootState): string | undefined =>
  inAppLanguage(state, getValidBasketErrors(state), 4000, 4999);

const textOf = (warning: NonNullable<BasketRecord['warnings']>[number]): string =>
  (typeof warning === 'string' ? warning : warning.message) ?? '';

export const selectBasketWarnings = (state: RootState): string | undefined =>
  inAppLanguage(state, (selectBasketViewResponse(state)?.warnings ?? []).map(textOf), 1000, 1999);
