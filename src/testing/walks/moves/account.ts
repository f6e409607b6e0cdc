import { DEMO_EMAIL, DEMO_PASSWORD } from '../../../../service/data/people';
import { EVERYTHING, type Move } from '../move';
import type { World } from '../world';

const isSignedIn = ({ app }: World) => app.store.getState().profileState.profileResponse !== null;

async function giveDetails(world: World) {
  await world.type(/^first name/i, 'Ann');
  await world.type(/^last name/i, 'Lee');
  await world.type(/^mobile number/i, '07700900998');
  await world.type(/^email/i, 'ann@lee.test');
  await world.tap(/^continue$/i);
  await world.wait(3000);
}

export const account = {
  'signs in': {
    weight: 3,
    isPossible: (world) =>
      !isSignedIn(world) &&
      (/^(social_login_modal|home_screen)$/.test(world.place()) || world.offers(/^More$/)) &&
      world.place() !== 'menu_screen',
    async go(world) {
      if (world.place() !== 'social_login_modal') {
        await world.tap(/^More$/);
        await world.tap(/^Sign in$/);
      }
      await world.tap(/^Sign in$/);
      await world.tap(/^Sign in with your password$/);
      await world.type(/^Email$/, DEMO_EMAIL);
      await world.type(/^Password$/, DEMO_PASSWORD);
      await world.tap(/^Sign in$/);
      await world.wait(5000);
      await world.tap(/^Home$/);
    },
    // The account brings its own addresses.
    changes: ['address'],
  },
  'goes on as a guest': {
    weight: 25,
    isPossible: (world) => world.offers(/^Continue as guest$/),
    async go(world) {
      await world.tap(/^Continue as guest$/);
      await giveDetails(world);
    },
  },
  'gives his details': {
    weight: 25,
    isPossible: (world) => world.spots(/^first name/i).length > 0 && !isSignedIn(world),
    go: giveDetails,
  },
  'signs out': {
    weight: 1,
    isPossible: (world) => isSignedIn(world) && world.offers(/^More$/) && world.offers(/^Home$/),
    async go(world) {
      await world.tap(/^More$/);
      // The page's own, above the tab of the same name.
      if (!world.offers(/^Sign out$/)) await world.press(world.spots(/^More$/)[0]);
      await world.tap(/^Sign out$/);
      await world.tap(/^Sign out$/);
      await world.wait(3000);
      await world.tap(/^Home$/);
    },
    changes: EVERYTHING,
  },
  'orders again': {
    weight: 3,
    isPossible: (world) => isSignedIn(world) && world.offers(/^Orders$/) && world.offers(/^Home$/),
    async go(world, random) {
      await world.tap(/^Orders$/);
      await world.tapOne(/^Reorder$/, random);
      await world.wait(5000);
    },
    changes: EVERYTHING,
  },
} satisfies Record<string, Move>;
