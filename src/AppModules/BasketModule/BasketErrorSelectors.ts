import type { RootState } from '#/App/rootReducer';
import { convertMessageToAppLanguage } from '#/K3VBaseModule/Messages/messageTexts';
import {
  selectIsGuestUser,
  selectIsSpanishLanguage,
  selectLanguageKey,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import type { CodedMessage } from './BasketModels';
import { selectBasketViewResponse, selectDeliveryAddress } from './BasketSelectors';
import { translateWarnErrors } from './Utils/serverMessages';

const isError = ({ errorCode }: CodedMessage) =>
  Number(errorCode) >= 4000 && Number(errorCode) < 4999;

/** A minimum order means nothing before it is known where the order goes. */
function getValidBasketErrors(state: RootState): readonly string[] {
  const errors = selectBasketViewResponse(state)?.errors ?? [];
  const lacksAddress =
    (state.takeawayListReducer.isNewUserLocation && !selectIsGuestUser(state)) ||
    (isCustomerApp() && !selectDeliveryAddress(state)?.id);
  return lacksAddress ? errors.filter((text) => !text.includes('more to checkout')) : errors;
}

/** What keeps the order from being placed, a line each; nothing when all is well. */
export function selectBasketErrors(state: RootState): string | undefined {
  const text = getValidBasketErrors(state).join('\n');
  if (!text || !selectIsSpanishLanguage(state)) return text || undefined;
  const coded = selectBasketViewResponse(state)?.validation?.filter(isError) ?? [];
  return translateWarnErrors(coded) || convertMessageToAppLanguage(text, selectLanguageKey(state));
}
