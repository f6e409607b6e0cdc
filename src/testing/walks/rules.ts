import dayjs from 'dayjs';
import { isArrayNonEmpty, isSameId } from '#/K3VBaseModule/Utils/Guards';
import { checkBasket, loadersIn } from '../checks';
import type { Choices } from './choices';
import type { Wishes, World } from './world';

/** What has happened since the rules were last checked. */
export interface Stretch {
  readonly before: Choices;
  readonly after: Choices;
  readonly mayChange: ReadonlySet<string>;
  readonly wishes: Wishes;
  /** A request came to grief. */
  readonly isDisturbed: boolean;
  /** He didn't wait for what he had begun. */
  readonly hasMovedOn: boolean;
  /** Banners and dialogs. */
  readonly said: readonly string[];
}

type Rule = (world: World, stretch: Stretch) => void;

/** Then the next one of that day takes its place. */
const hasPassed = (time: string, next: string) =>
  Boolean(time) && dayjs(time).isBefore(dayjs()) && (!next || dayjs(next).isSame(time, 'day'));

/** What must hold whenever all is quiet; a broken one throws. */
const TABLE = {
  'nothing fails unseen': ({ app }, { isDisturbed }) => {
    const failures = app.takeFailures().map(String);
    if (!isDisturbed) expect(failures).toEqual([]);
  },

  'no loader is left on': ({ app, screen }) =>
    // A question may still have to be answered.
    screen.dialog() || expect(loadersIn(app.store.getState())).toEqual([]),

  'some press leads on': ({ screen }) =>
    expect(isArrayNonEmpty(screen.spots().filter(({ isOff }) => !isOff))).toBe(true),

  'the basket shown is the one that is charged': ({ app, hasFreshBasket, screen }) => {
    if (hasFreshBasket && !screen.dialog()) checkBasket(app);
  },

  'app and cart agree': (world, { after }) => {
    const cart = world.cart();
    if (!cart || !world.isCartTold || world.screen.dialog()) return;
    expect(after).toMatchObject({
      takeaway: String(cart.store.id),
      orderType: cart.service,
      time: cart.slot?.slice(0, 16) ?? '',
      notes: cart.comments,
    });
  },

  'each order is paid once': ({ app }) => {
    const paid = app.service.backEnd.ledger.all().filter(({ outcome }) => outcome === 'paid');
    const orders = paid.map(({ orderId }) => orderId);
    expect(orders).toEqual([...new Set(orders)]);
  },

  'what is paid is what the button said, and its own order opens': (world, stretch) => {
    const { app, payPress, screen } = world;
    const attempts = app.service.backEnd.ledger.all();
    const paid = attempts.find(
      ({ orderId, outcome }) => outcome === 'paid' && String(orderId) === payPress?.cart,
    );
    if (!paid || !payPress) return;
    world.payPress = undefined;
    const cart = app.service.backEnd.orders.placed(paid.orderId)?.cart;
    // What changed on the way to the payment has been said.
    if (stretch.said.length === 0)
      expect({
        orderType: cart?.service,
        time: paid.slot?.slice(0, 16) ?? '',
        notes: cart?.comments,
      }).toEqual(payPress.chosen);
    const amount = /\d+\.\d\d/.exec(payPress.label)?.[0];
    if (amount) expect((paid.total / 100).toFixed(2)).toBe(amount);
    if (stretch.isDisturbed || stretch.hasMovedOn) return;
    expect(screen.route()).toMatchObject({ name: 'order_tracking' });
    expect(screen.texts().join(' ')).toContain(`Order ID: ${paid.orderId}`);
    expect(screen.texts().join(' ')).toContain(paid.takeaway);
  },

  'each group that was left is closed': (world) => {
    const { backEnd } = world.app.service;
    const own = world.app.store.getState().profileState.profileResponse?.id;
    const open = backEnd.carts
      .all()
      .filter(({ customerId, group }) => group?.status === 'ACTIVE' && isSameId(customerId, own));
    if (world.hasFreshBasket) expect(open.filter(({ id }) => id !== world.cart()?.id)).toEqual([]);
  },

  'nothing that was chosen changes without a word': (_, stretch) => {
    const { before, after, mayChange, wishes, said } = stretch;
    if (said.length > 0) return;
    // What was chosen belongs to one basket, which may have been emptied or given way to another.
    const isSame = before.takeaway === after.takeaway || !mayChange.has('takeaway');
    const isEmptied = mayChange.has('dishes') && !after.dishes;
    const chosen = before.dishes && isSame && !isEmptied ? Object.entries(before) : [];
    const kept = chosen.filter(
      ([name, value]) => !mayChange.has(name) && !(name === 'time' && hasPassed(value, after.time)),
    );
    expect(after).toMatchObject({ ...Object.fromEntries(kept), ...wishes });
  },
} satisfies Record<string, Rule>;

export type RuleName = keyof typeof TABLE;

export const RULES: Readonly<Record<RuleName, Rule>> = TABLE;
