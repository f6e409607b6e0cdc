import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isArrayNonEmpty, isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { OrderChangeAnswer } from '../BasketModels';
import { getMissingItemStatus } from '../Utils/basketStatus';

type Id = LooseNumber | Missing;

interface Cart {
  /** None while the cart is being made. */
  readonly id: Id;
  readonly orderType: string;
}

/** The service has moved the lines to another cart, as far as they can be had. */
interface Offer {
  /** Another order type was chosen, or a payment has found dishes sold out. */
  readonly cause: 'orderType' | 'payment';
  readonly from: Cart;
  readonly to: Cart;
  readonly answer: OrderChangeAnswer;
}

interface Asked {
  /** The service has yet to answer. */
  readonly at: 'asked';
  readonly from: Cart;
  readonly to: string;
  /** `from` was itself still being filled. */
  readonly before?: Filling;
}

export interface Question extends Offer {
  /** The user decides about the lines that stay behind. */
  readonly at: 'question';
}

interface Filling extends Offer {
  /** The new cart gets tip, coupon and address. */
  readonly at: 'filling';
}

/** The way of the basket from one cart to another. */
export type Move = { readonly at: 'rest' } | Asked | Question | Filling;

export type MoveEvent =
  /** `remembered` is the order type that was last noted for the cart. */
  | { type: 'pressed'; cartID: Id; remembered: string | Missing; to: string }
  /** The basket has this cart now. */
  | { type: 'held'; cartID: Id; orderType?: string | Missing }
  | { type: 'answered'; cartID: Id; answer: OrderChangeAnswer }
  | { type: 'soldOut'; cartID: Id; held: Cart; answer: OrderChangeAnswer }
  /** The other cart couldn't be had, or not be filled. */
  | { type: 'failed'; cartID: Id }
  | { type: 'refused' }
  | { type: 'filled' };

const AT_REST: Move = { at: 'rest' };

const { DELIVERY, COLLECTION } = ORDER_TYPE;

/** What is remembered may be the pressed type already: then the cart has the other one. */
const typeBefore = (to: string, remembered: string | Missing) =>
  remembered && remembered !== to ? remembered : to === COLLECTION ? DELIVERY : COLLECTION;

/** An answer that doesn't tell what is left is taken for some of it. */
const statusOf = (answer: OrderChangeAnswer) =>
  getMissingItemStatus(answer) ??
  (isArrayNonEmpty(answer.missing_items) ? 'some_items_missing' : null);

const offered = (offer: Offer): Move => ({
  ...offer,
  at: statusOf(offer.answer) ? 'question' : 'filling',
});

function ask(move: Move, { cartID, remembered, to }: MoveEvent & { type: 'pressed' }): Move {
  switch (move.at) {
    case 'rest':
      return { at: 'asked', from: { id: cartID, orderType: typeBefore(to, remembered) }, to };
    case 'asked':
      return { ...move, to };
    case 'filling':
      return { at: 'asked', from: move.to, to, before: move };
    case 'question':
      return move;
  }
}

function hold(move: Move, { cartID, orderType }: MoveEvent & { type: 'held' }): Move {
  if (move.at === 'rest') return move;
  if (move.at !== 'asked')
    return isSameId(cartID, move.to.id) ? { ...move, at: 'filling' } : AT_REST;
  const { id, orderType: before } = move.from;
  if (isSameId(cartID, id)) return move;
  // The first dish was still on its way.
  return id ? AT_REST : { ...move, from: { id: cartID, orderType: orderType ?? before } };
}

function fail(move: Move, { cartID }: MoveEvent & { type: 'failed' }): Move {
  if (move.at === 'asked') {
    const isOwn = cartID ? isSameId(cartID, move.from.id) : !move.from.id;
    return isOwn ? (move.before ?? AT_REST) : move;
  }
  if (move.at !== 'filling' || !isSameId(cartID, move.to.id)) return move;
  // Whoever was asked can try again, or go back.
  return statusOf(move.answer) ? { ...move, at: 'question' } : AT_REST;
}

function end(move: Move): Move {
  if (move.at !== 'asked') return AT_REST;
  const { before, ...asked } = move;
  return before ? asked : move;
}

/** What comes late, such as the answer for a cart that was dropped, changes nothing. */
export function next(move: Move, event: MoveEvent): Move {
  switch (event.type) {
    case 'pressed':
      return ask(move, event);
    case 'held':
      return hold(move, event);
    case 'answered': {
      if (move.at !== 'asked' || !isSameId(event.cartID, move.from.id)) return move;
      const { from, to: orderType } = move;
      const to = { id: event.answer.resource_id, orderType };
      return offered({ cause: 'orderType', from, to, answer: event.answer });
    }
    case 'soldOut': {
      const { held: from, answer } = event;
      if (move.at !== 'rest' || !isSameId(event.cartID, from.id)) return move;
      const to = { ...from, id: answer.resource_id };
      return offered({ cause: 'payment', from, to, answer });
    }
    case 'failed':
      return fail(move, event);
    case 'refused':
      return move.at === 'question' ? AT_REST : move;
    case 'filled':
      return end(move);
  }
}

/** What the service last answered, as long as it isn't done with. */
export function answerIn(move: Move): OrderChangeAnswer | undefined {
  if (move.at === 'rest') return undefined;
  return (move.at === 'asked' ? move.before : move)?.answer;
}

/** Whether the user is asked about some of the lines, or all. */
export const statusIn = (move: Move) => (move.at === 'question' ? statusOf(move.answer) : null);
