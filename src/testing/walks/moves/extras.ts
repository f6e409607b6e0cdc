import { isMandatoryFieldsFilled } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { COUPONS } from '../../../../service/data/coupons';
import { GIFT_CARDS } from '../../../../service/data/giftCards';
import type { Move } from '../move';

/** What helps to pay, or adds to it. */
export const extras = {
  'enters a coupon': {
    weight: 4,
    isPossible: (world) => world.place() === 'basket' && world.offers(/^Coupon code$/),
    async go(world, random) {
      await world.tap(/^Coupon code$/);
      await world.type(/coupon code/i, random.pick(COUPONS)?.code ?? '');
      await world.tap(/^APPLY$/i);
      await world.wait(2000);
      if (world.screen.dialog()) await world.tap(/^Close$/i);
    },
    changes: ['coupon', 'points'],
  },
  'enters a gift card': {
    weight: 2,
    isPossible: (world) => world.place() === 'basket' && world.offers(/^Add gift card$/),
    async go(world, random) {
      await world.tap(/^Add gift card$/);
      await world.type(/code/i, random.pick(GIFT_CARDS)?.code ?? '');
      await world.tap(/^ADD$/i);
      await world.wait(3000);
      if (world.place() === 'giftcard_popup_modal') await world.tap(/^Close$/);
    },
    changes: ['giftCard'],
  },
  'gives a tip': {
    weight: 4,
    isPossible: (world) => world.offers(/^(No tip|\d+%)$/),
    async go(world, random) {
      await world.tapOne(/^(No tip|\d+%)$/, random);
    },
    changes: ['tip'],
  },
  'answers what the takeaway asks': {
    weight: 40,
    isPossible: (world) =>
      world.offers(/^I do$/) && !isMandatoryFieldsFilled(world.app.store.getState()),
    async go(world) {
      await world.type(/^Name on the table card/, 'Ada');
      await world.tap(/^I do$/);
    },
  },
  'uses his points': {
    weight: 8,
    isPossible: (world) => world.offers(/^Use my points$/),
    async go(world) {
      await world.tap(/^Use my points$/);
    },
    changes: ['points'],
  },
} satisfies Record<string, Move>;
