import { delay } from 'typed-redux-saga';
import { tellOfLeftBasket } from '#/AppModules/BasketModule/Utils/leftBasket';
import { getLegalAgeItems } from '#/AppModules/BasketModule/Utils/legalAge';
import { goBack, handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { select } from '#/K3VBaseModule/Store/effects';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { forgetEarlierBasketAction } from '../../OrderResultActions';
import type { handleLegalItems as handleLegalItemsAction } from '../../ReOrderActions';

const PAUSE_MS = 10;

/** The order that is placed again is the basket for good; the one from before is gone. */
function keepNewBasket() {
  const { dispatch, getState } = getStore();
  const state = getState();
  const { earlierBasket } = state.orderManagementState;
  if (earlierBasket) tellOfLeftBasket(state, earlierBasket);
  dispatch(forgetEarlierBasketAction());
}

function accept() {
  goBack();
  keepNewBasket();
}

/** Asks for the customer's age when a line needs it; whoever refuses has those lines taken out. */
export function* handleLegalItems({
  cartID,
  storeID,
  addedItems,
}: Omit<ReturnType<typeof handleLegalItemsAction>, 'type'>) {
  const legalItems = getLegalAgeItems(addedItems);
  const { legalAgeConsent } = yield* select((state) => state.basketState);
  const isAsked = isArrayNonEmpty(legalItems) && !legalAgeConsent;
  // A refusal may leave nothing of an order that is placed again.
  const mayEndEmpty = isAsked && legalItems.length === addedItems?.length;
  if (!mayEndEmpty) keepNewBasket();
  if (!isAsked) return;
  yield* delay(PAUSE_MS);
  handleNavigation('confirm_modal_modal', {
    legalItems,
    cartID,
    storeID,
    isFromReOrder: true,
    onAccept: accept,
  });
}
