/*
 * Checks that a customer is told, once, when his order becomes too small for its free gift, and is
 * not told when he gave the gift back or emptied the basket himself. withGift builds an order that
 * has earned the gift and adds it; a test then shrinks the order through setCount or a change of
 * order type and compares the banners with the lines left. One test calls lostGift directly with
 * two small baskets.
 */
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { act } from '#/testing/checkout';
import { inTheUK } from '#/testing/links';
import { fillBasket, openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import { viewBasketAction } from './BasketActions';
import { answerItemQuestionAction } from './BasketChangeActions';
import { lookupCouponAction } from './BasketCheckoutActions';
import { addOnItemButtonTappedAction } from './BasketLineActions';

const TOLD = 'Free Cookie has been taken off, as this order is now too small for a free gift';

const linesOf = ({ store }: App) => store.getState().basketState.viewBasketResponse?.item ?? [];
const lineOf = (app: App, name: string) => {
  const line = linesOf(app).find((one) => one.name === name);
  if (!line) throw new Error(`The basket has no ${name}`);
  return line;
};
/**
 * The quantity is the new count and not a difference: 5 turns six Fries into five, and 0 takes the
 * line off. The dish goes by its item_id, as the line has an id of its own.
 */
const setCount = (app: App, name: string, quantity: number) => {
  const line = lineOf(app, name);
  return act(app, addOnItemButtonTappedAction(line.item_id, quantity, 'ADD', line, true, []));
};

/** The gift comes with an order of 20.00. */
async function withGift(fries: number, ...others: string[]) {
  const app = inTheUK(await startApp({ kind: 'site' }));
  await openMenu(app, V3_STORE_ID);
  await fillBasket(app, ['Fries', ...others]);
  // The count is raised before the gift is added, because the order has to reach 20.00 first.
  await setCount(app, 'Fries', fries);
  const [gift] = app.store.getState().menuState.filterredFreeItems ?? [];
  if (!gift) throw new Error('The takeaway gives nothing away');
  await act(app, addOnItemButtonTappedAction(gift.id, 1, 'ADD', gift, false, [], null, true));
  // Throws if the gift did not get in. Without this, tests that end with no free line would pass
  // for nothing.
  lineOf(app, 'Free Cookie');
  return app;
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

describe('a free gift that the order no longer earns is told of', () => {
  // Six Fries with Coleslaw earn the gift. Five with it do not, and neither do six without it.
  it.each<[string, (app: App) => Promise<unknown>]>([
    ['fewer of a dish', (app) => setCount(app, 'Fries', 5)],
    ['a dish less', (app) => setCount(app, 'Coleslaw', 0)],
    [
      'an order type without one of the dishes',
      async (app) => {
        await act(app, updateChangeOrdertypeAction('collection'));
        await act(app, answerItemQuestionAction('orderType', 'yes'));
      },
    ],
  ])('once, after %s', async (_, change) => {
    const app = await withGift(6, 'Coleslaw');
    await change(app);
    // Looks at the basket once more, so that a message repeated with each view would show up as a
    // second banner.
    await act(app, viewBasketAction());
    expect(app.banners).toEqual([TOLD]);
    expect(linesOf(app).filter(({ free }) => free)).toEqual([]);
  });

  it.each<[string, (app: App) => Promise<unknown>, readonly string[]]>([
    ['he has given it back himself', (app) => setCount(app, 'Free Cookie', 0), []],
    ['the whole basket goes', (app) => setCount(app, 'Fries', 0), ['Your basket is empty']],
  ])('but not when %s', async (_, change, banners) => {
    const app = await withGift(7);
    await change(app);
    expect([app.banners, linesOf(app).some(({ free }) => free)]).toEqual([banners, false]);
  });

  it('nor when a dish goes that was free by its coupon', async () => {
    const { lostGift } = await import('./Workers/tellOfLostGift');
    const fries = { id: 1, item_id: 11 };
    const cola = { id: 2, item_id: 12, free: true };
    const cookie = { id: 3, item_id: 13, free: true };
    const free_items = [{ item: { item_id: 12 } }];
    // The Cola is free but listed in free_items, so its coupon gave it and no gift was lost. In
    // the second case the Cookie is free, not listed and gone afterwards, so that very line is
    // returned.
    expect(lostGift({ item: [fries, cola], free_items }, { item: [fries] })).toBeUndefined();
    expect(
      lostGift({ item: [fries, cola, cookie], free_items }, { item: [fries, cola], free_items }),
    ).toBe(cookie);
  });

  it('together with a coupon that ends with it', async () => {
    const app = await withGift(14);
    await act(app, lookupCouponAction('BIGORDER', V3_STORE_ID));
    await setCount(app, 'Fries', 5);
    await app.pass(3000);
    // Both messages share one banner, a line each. They are sorted because their order doesn't
    // matter.
    const lines = app.banners.at(-1)?.split('\n').sort();
    expect(lines).toEqual([TOLD, 'Your coupon BIGORDER has been taken off this order']);
  });

  it('in one tab only', async () => {
    const first = await withGift(6, 'Coleslaw');
    // The second tab is opened while the gift is still there, so it sees the loss as well, but
    // must stay silent about it.
    const second = inTheUK(await first.openTab());
    await setCount(first, 'Coleslaw', 0);
    await act(second, viewBasketAction());
    expect([first.banners, second.banners]).toEqual([[TOLD], []]);
    expect(linesOf(second).map(({ name }) => name)).toEqual(['Fries']);
  });
});
