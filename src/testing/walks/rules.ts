import dayjs from 'dayjs';
import { selectMove } from '#/AppModules/BasketModule/BasketSelectors';
import { isArrayNonEmpty, isSameId } from '#/K3VBaseModule/Utils/Guards';
import { storeIdOf } from '../../../service/data/menus/buildMenu';
import { checkBasket, loadersIn } from '../checks';
import { asPlace, type Choices } from './choices';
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

/** Texts about something else than what he has chosen: they excuse no change of it. */
const HARMLESS =
  /^(Please choose \d|Address (saved|updated|deleted)|What type of building|You need to spend|The basket is open again|Sign out Are you sure|We can’t connect|(?!Coupon).* applied$|How was your order|Copied|You’ve signed out|Share the link)/;

/** Pages that sell, or lead there. */
const MENU_PLACE = /^(menu_screen|group_ordering_modal|item|basket|checkout)$/;

/** Other pages only put off what the app has to ask about the basket. */
const isQuestionPutOff = (world: World) =>
  selectMove(world.app.store.getState()).at === 'question' &&
  !(MENU_PLACE.test(world.place()) && world.showsOwnTakeaway());

/** What must hold whenever all is quiet; a broken one throws. */
const TABLE = {
  'nothing fails unseen': ({ app }, { isDisturbed }) => {
    const failures = app.takeFailures().map(String);
    if (!isDisturbed) expect(failures).toEqual([]);
  },

  'no loader is left on': (world) => {
    const state = world.app.store.getState();
    // A question may still have to be answered, on a page below too, and what lies below a sheet waits for it.
    if (world.screen.dialog() || selectMove(state).at === 'question') return;
    if (!/_modal$/.test(world.place())) expect(loadersIn(state)).toEqual([]);
  },

  'the menu is that of the takeaway in view': ({ app, place }) => {
    const { appState, menuState } = app.store.getState();
    const [dish] = Object.keys(menuState.menuItemsObject ?? {});
    const shown = appState.storeConfigResponse?.id;
    if (dish && shown && MENU_PLACE.test(place()))
      expect(storeIdOf(Number(dish))).toBe(Number(shown));
  },

  'some press leads on': ({ screen }) =>
    expect(isArrayNonEmpty(screen.spots().filter(({ isOff }) => !isOff))).toBe(true),

  'the tabs are open once': ({ screen }) => {
    const tabs = screen.routes().filter((name) => name === 'takeaway_list_screen');
    expect(tabs.length).toBeLessThan(2);
  },

  'the basket shown is the one that is charged': (world) => {
    const { app, hasFreshBasket, screen } = world;
    if (hasFreshBasket && !screen.dialog() && !isQuestionPutOff(world)) checkBasket(app);
  },

  'app and cart agree': (world, { after }) => {
    const cart = world.cart();
    if (!cart || !world.isCartTold || world.screen.dialog()) return;
    expect(after).toMatchObject({
      takeaway: String(cart.store.id),
      orderType: cart.service,
      // Until one is chosen, the cart has the place of the search.
      ...(after.address && cart.address && { address: asPlace(cart.address) }),
      table: cart.table?.name ?? '',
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
    if (stretch.said.length === 0 && !world.isChangedElsewhere)
      expect({
        orderType: cart?.service,
        time: paid.slot?.slice(0, 16) ?? '',
        notes: cart?.comments,
      }).toEqual(payPress.chosen);
    const amount = /\d+\.\d\d/.exec(payPress.label)?.[0];
    const total = paid.total / 100;
    // The button may not know yet of points that he has just chosen, nor of a coupon in another tab.
    // A wallet's own sheet says what has become less since.
    const mayBeLess =
      cart?.usesPoints || payPress.isChangedElsewhere || /^Buy with/.test(payPress.label);
    const isCheaper = mayBeLess && total < Number(amount);
    if (amount && !isCheaper) expect(total.toFixed(2)).toBe(amount);
    // A bank takes its time, in which much may happen.
    if (payPress.label)
      expect(world.otherBaskets(payPress.cart)).toEqual(expect.arrayContaining(payPress.others));
    if (stretch.isDisturbed || stretch.hasMovedOn) return;
    expect(screen.route()).toMatchObject({ name: 'order_tracking' });
    const page = screen.texts().join(' ').replaceAll(/\s+/g, ' ');
    expect(page).toContain(`Order ID: ${paid.orderId}`);
    // Whoever sits in it knows its name.
    if (cart?.service !== 'restaurant') expect(page).toContain(paid.takeaway);
  },

  'each group that was left is closed': (world) => {
    const { backEnd } = world.app.service;
    const { orderManagementState, profileState } = world.app.store.getState();
    const own = profileState.profileResponse?.id;
    // On a bad line the app tries again, and knows which.
    const isTriedAgain = (id: number) =>
      orderManagementState.leftGroups.some(({ groupId }) => isSameId(groupId, id));
    const open = backEnd.carts
      .all()
      .filter(({ customerId, group }) => group?.status === 'ACTIVE' && isSameId(customerId, own))
      .filter(({ id }) => !world.groupsUnheardOf.has(id) && !isTriedAgain(id));
    if (world.hasFreshBasket) expect(open.filter(({ id }) => !world.holds(id))).toEqual([]);
  },

  'nothing that was chosen changes without a word': (world, stretch) => {
    const { before, after, mayChange, wishes, said } = stretch;
    const isTold = said.some((text) => !HARMLESS.test(text));
    if (isTold) return;
    // What was chosen belongs to one basket, which may have been emptied or given way to another.
    const isSame = before.takeaway === after.takeaway || !mayChange.has('takeaway');
    // A payment may have waited for what he has just filled in: then its order opens.
    const isOrdered = world.place() === 'order_tracking';
    const isEmptied = (mayChange.has('dishes') || isOrdered) && !after.dishes;
    const chosen = before.dishes && isSame && !isEmptied ? Object.entries(before) : [];
    // Who stands at the door has chosen no table yet.
    const isAtDoor = before.orderType === 'restaurant' && !before.table;
    const hasOldCoupon = !before.coupon && after.coupon === world.reopenedCoupon;
    const kept = chosen.filter(
      ([name, value]) =>
        !mayChange.has(name) &&
        !(name === 'time' && hasPassed(value, after.time)) &&
        !(name === 'coupon' && hasOldCoupon) &&
        !(isAtDoor && (name === 'orderType' || name === 'address')),
    );
    // How a group is ordered is its creator's choice, and on a slow line he is let in late.
    const isGuest = world.app.store.getState().basketState.groupParticipant;
    const wished = said.length > 0 || isGuest ? {} : wishes;
    expect(after).toMatchObject({ ...Object.fromEntries(kept), ...wished });
  },
} satisfies Record<string, Rule>;

export type RuleName = keyof typeof TABLE;

export const RULES: Readonly<Record<RuleName, Rule>> = TABLE;
