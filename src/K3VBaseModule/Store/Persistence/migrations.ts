/*
 * Brings slices stored by an earlier version into the shape that the state has now. The steps for
 * the root record get its slices together, so one step can read a slice to change another; the
 * other set gets the fields of a single slice. A step may count on the lower ones having run.
 */
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { generateQuerySessionId } from '#/K3VBaseModule/AppState/querySessionId';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { isNonCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { recordOf, valueAt } from '#/K3VBaseModule/Utils/records';
import type { Fields, Slices } from './PersistedSlices';

export type Migrations<Stored> = Readonly<Record<number, (stored: Stored) => Stored>>;

/** Until version 3, the chosen time and its place in the controls lay apart from its takeaway. */
function withChosenTime(preorderState: Fields = {}): Fields {
  // The two old fields go in any case, also when neither held a time.
  const { userSelectedPreorderSlot: slot, uiPreorderSlot: shown, ...others } = preorderState;
  if (!isNonEmptyString(slot) && !isNonEmptyString(shown)) return others;
  const { storeId = null } = others;
  const chosen = isNonEmptyString(slot) ? slot : null;
  // With no slot but a shown time of '18:30', this gives `slot: null, isShown: true`.
  return { ...others, chosenTime: { storeId, slot: chosen, isShown: isNonEmptyString(shown) } };
}

/**
 * Until version 4, what was asked about the basket's dishes lay in fields of its own, at first without a
 * `move`. The service is asked once more for the order type that was pressed.
 */
function withMove(basket: Fields, pressed: unknown): Fields {
  const { prevCartID, changeOrderResponse, missingItemStatus, ...others } = basket;
  // Without a status nothing was asked, so the old fields just go.
  if (others.move || !missingItemStatus) return others;
  const { createBasketResponse: cart, missingItemsOnSchedule, orderType: noted } = others;
  const newCart = valueAt(changeOrderResponse, ['resource_id']);
  // Unless the basket at hand is the one that the change of order type made, the status can only
  // concern the time.
  if (!prevCartID || !newCart || newCart !== valueAt(cart, ['resource_id']))
    return { ...others, timeStatus: missingItemsOnSchedule ? missingItemStatus : null };
  const { COLLECTION, DELIVERY } = ORDER_TYPE;
  const to = pressed === COLLECTION ? COLLECTION : DELIVERY;
  // The order type to go back to must differ from `to`. If DELIVERY was pressed and DELIVERY is
  // noted too, it becomes COLLECTION.
  const orderType = noted && noted !== to ? noted : to === COLLECTION ? DELIVERY : COLLECTION;
  // The basket gets its earlier id back: with 'A' before and 'B' after the change, both the cart
  // and `move.from` name 'A'.
  return {
    ...others,
    createBasketResponse: { ...recordOf(cart), resource_id: prevCartID },
    move: { at: 'asked', from: { id: prevCartID, orderType }, to },
  };
}

const withOpenQuestion = <Held extends Fields>(held: Held) => ({
  ...held,
  basketState: withMove(
    recordOf(held.basketState),
    valueAt(held, ['addressState', 'selectedOrderType']),
  ),
});

export const migrations: Migrations<Slices> = {
  1: (stored) => {
    const held = getConfiguration({
      envConfigState: { envConfigData: null, ...stored.envConfigState },
    });
    const envConfigData = {
      ...held,
      basket_store_id: held.config_store_id,
      config_store_id: isNonCustomerApp() ? null : held.config_store_id,
    };
    return { ...stored, envConfigState: { envConfigData } };
  },
  2: (stored) => ({
    ...stored,
    appState: { ...stored.appState, userSessionId: generateQuerySessionId() },
  }),
  3: (stored) => ({ ...stored, preorderState: withChosenTime(stored.preorderState) }),
  // The lists of orders are set apart first, since the basket laid aside in them needs the same
  // change as the current one.
  4: ({ orderManagementState: { earlierBasket, ...orders } = {}, ...stored }) => ({
    ...withOpenQuestion(stored),
    // A basket lies aside there while its customer orders again.
    orderManagementState: earlierBasket
      ? { ...orders, earlierBasket: withOpenQuestion(recordOf(earlierBasket)) }
      : orders,
  }),
};

export const takeawayListReducerMigrations: Migrations<Fields> = {
  1: (stored) => ({ ...stored, initialLocationFetch: true }),
};

/** Runs every migration above the stored version, in ascending order. */
export function migrate<Stored>(
  stored: Stored,
  version: number,
  steps: Migrations<Stored>,
): Stored {
  // From version 2, steps 3 and 4 run. If one throws, `readRecords` goes on with what was stored,
  // without the steps before it.
  return Object.keys(steps)
    .map(Number)
    .filter((step) => step > version)
    .sort((one, other) => one - other)
    .reduce((record, step) => steps[step]?.(record) ?? record, stored);
}
