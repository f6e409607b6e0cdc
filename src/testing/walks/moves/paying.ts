import { deepLinkToPage } from '#/K3VBaseModule/AppState/StartupActions';
import { CUSTOMER_STORE_ID } from '../../../../service/data/stores';
import { pressInSheet } from '../../walletSheet';
import { EVERYTHING, type Move } from '../move';

const WAYS = /^(Google Pay|Cash|(VISA|MASTERCARD) .*)$/;
const PAY = /^(PAY .*\d|Buy with Google Pay|COMPLETE ORDER)/i;

/** The first one anybody may pay; the second one is the demo customer's. */
const LINKED = [900_001, 900_005] as const;

export const paying = {
  'follows a payment link': {
    weight: 1,
    isPossible: ({ visit }) => visit.hasPaymentLinks,
    async go(world, random) {
      const link = `/paybylink/${random.pick(LINKED)}?host=tavola.test&storeId=${CUSTOMER_STORE_ID}`;
      world.app.store.dispatch(deepLinkToPage(link, false));
      await world.wait(3000);
    },
  },
  'goes to the checkout': {
    weight: 20,
    isPossible: (world) => world.place() === 'basket' && world.offers(/^(CHECKOUT|ADD ADDRESS)$/i),
    async go(world) {
      await world.tap(/^(CHECKOUT|ADD ADDRESS)$/i);
    },
  },
  'chooses how to pay': {
    weight: 8,
    isPossible: (world) => world.offers(/^Payment options: Change$/),
    async go(world, random) {
      await world.tap(/^Payment options: Change$/);
      await world.tapOne(WAYS, random);
    },
    // Cash takes no tip.
    changes: ['tip'],
  },
  pays: {
    weight: 20,
    isPossible: (world) => world.place() !== 'basket' && world.offers(PAY),
    async go(world, random) {
      pressInSheet(world.app, random.happens(0.8) ? 'Pay' : 'Cancel');
      await world.type(/cvv/i, '123');
      const button = world.spots(PAY).at(-1);
      world.notePayment(button?.label ?? '');
      const isLinked = world.place() === 'pbl_page_payment';
      await world.press(button);
      await world.wait(10_000);
      // A linked order earns points, and the basket may be one that is paid with them.
      if (isLinked) {
        world.takeNews();
        world.hasFreshBasket = false;
      }
      // A link may open the sheet for another order.
      pressInSheet(world.app, 'Cancel');
    },
    changes: EVERYTHING,
  },
} satisfies Record<string, Move>;
