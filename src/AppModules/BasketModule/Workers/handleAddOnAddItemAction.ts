import { getQuantity } from '#/AppModules/MenuModule/Utils/menuAndCart';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { ADD_BUTTON_CONSTANT } from '../BasketConstants';
import { selectLineOwner } from '../BasketGroupSelectors';
import type { addOnItemButtonTappedAction } from '../BasketLineActions';
import { addItemToCartAction, countLocallyAction } from '../BasketResultActions';
import { selectBasketState } from '../BasketSelectors';
import type { LineChange } from '../Utils/chooseLineRequest';
import { isBOGOItem } from '../Utils/offerCodes';
import { changeLine } from './changeLine';
import { requestInTurn } from './lineChanges';
import { deleteLine } from './makeDeleteItemCall';
import { updateBasketMaxPrepTime } from './updateBasketMaxPrepTime';

type Press = ReturnType<typeof addOnItemButtonTappedAction>;

const { ADD, MINUS } = ADD_BUTTON_CONSTANT;

/** How many the cart holds: of the pressed item or line, and of the menu item in all lines. */
function* countHeld({ item, fromBasket }: Press) {
  const { cartItems, groupOrdering } = yield* select(selectBasketState);
  const own = yield* select(selectLineOwner);
  const count = (byItemId: boolean) =>
    getQuantity(item, cartItems, fromBasket, byItemId, own, groupOrdering);
  return { held: count(false), inCart: count(fromBasket) };
}

/** Shows the new count and total before the service has answered. */
function* showAhead(press: Press, quantity: number, quantityType: Press['quantityType']) {
  yield* put(
    countLocallyAction({
      itemDetails: press.item,
      addOns: press.addOns,
      fromBasket: press.fromBasket,
      quantity: press.quantity,
      timeZone: yield* select(selectTimeZone),
      userSelectedPreorderSlot: yield* select(selectUserSelectedPreorderSlot),
    }),
  );
  // A note changes no count.
  if (press.isFromItemCommentsSubmit) return;
  const { id, item, fromBasket, addOns, fromFreeItems } = press;
  const change = { id, item, fromBasket, addOns, fromFreeItems, quantity, quantityType };
  yield* put(addItemToCartAction(change));
}

/** Each unit of an offer is a line of its own: more of them are further lines, with the same add-ons. */
function* changeOffer(press: Press, change: LineChange) {
  const { item, quantity, fromBasket } = press;
  if (change.quantityType === MINUS) {
    yield* changeLine(change);
    return;
  }
  const units = fromBasket ? quantity - 1 : quantity;
  const { resourceIDs } = yield* select(selectBasketState);
  const line = fromBasket && resourceIDs.find(({ resourceID }) => resourceID === item.id);
  const addOns = (line ? line.addOns : undefined) ?? press.addOns;
  yield* changeLine({ ...change, addOns, quantity: units }, units);
}

/**
 * More or less of an item, from its sheet or from the basket's line. From the menu the press tells
 * how many are added, from the basket how many the line is to have.
 */
export function* handleAddOnAddItemAction(press: Press) {
  const { item, quantity, fromBasket } = press;
  const { groupOrdering, groupParticipantID } = yield* select(selectBasketState);
  const { held, inCart } = yield* countHeld(press);
  const isOffer = isBOGOItem(item.offer);
  const isOfLine = quantity === 0 || (fromBasket && press.isFromItemCommentsSubmit);
  const quantityType = isOffer && held > 0 ? (isOfLine ? MINUS : ADD) : press.quantityType;
  const change: LineChange = {
    ...press,
    quantityType,
    groupParticipantID: groupOrdering ? groupParticipantID : null,
  };

  try {
    yield* showAhead(press, inCart + quantity - (fromBasket ? held : 0), quantityType);
    if (press.fromFreeItems && quantityType === MINUS) {
      yield* requestInTurn(deleteLine, item);
    } else if (isOffer) {
      yield* changeOffer(press, change);
    } else {
      const addOns = fromBasket ? undefined : press.addOns;
      yield* changeLine({ ...change, addOns, isMore: !fromBasket });
    }
  } finally {
    yield* updateBasketMaxPrepTime();
  }
}
