import type { RootState } from '#/App/rootReducer';
import { selectDeliveryAddress } from '#/AppModules/BasketModule/BasketSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';

/** Where a basket is to go was chosen: where takeaways are searched says nothing against it. */
export const selectIsOrderAddressed = (state: RootState): boolean =>
  isValidElement(selectBasketID(state)) && isValidElement(selectDeliveryAddress(state)?.id);
