import { deepLinkToPage } from '#/K3VBaseModule/AppState/StartupActions';
import { SAVER_ID } from '../../../../service/data/people';
import { STORES } from '../../../../service/data/stores';
import { EVERYTHING, type Move } from '../move';
import type { World } from '../world';

const isInGroup = ({ app }: World) => app.store.getState().basketState.groupOrdering;

/** Somebody has invited him, to a takeaway of his own choice. */
async function invitation({ app }: World): Promise<string> {
  const { carts } = app.service.backEnd;
  const store = STORES.find(({ name }) => name === 'Night Owl Pizza');
  if (!store) throw new Error('The friend’s takeaway is gone');
  const cart = carts.open({
    store,
    service: 'delivery',
    isFromSite: false,
    customerId: SAVER_ID,
    group: {
      name: 'Petra’s lunch',
      status: 'ACTIVE',
      longUrl: 'https://yumvia.test/york/night-owl-pizza/ordernow',
      shortUrl: '',
    },
  });
  const link = new Request(`http://service.local/go.yumvia.test/join/${cart.id}`);
  const answer = await app.service.fetch(link);
  return answer.headers.get('location') ?? '';
}

export const groups = {
  'is invited to a group': {
    weight: 0.5,
    // The friend's own line is a good one.
    isPossible: (world) => !isInGroup(world) && !world.hasBadLine,
    async go(world) {
      world.app.store.dispatch(deepLinkToPage(await invitation(world), false));
      await world.wait(3000);
    },
  },
  'joins the group': {
    weight: 20,
    isPossible: (world) => world.offers(/^JOIN GROUP ORDER$/i),
    async go(world) {
      await world.tap(/^JOIN GROUP ORDER$/i);
      await world.type(/name/i, 'Sam');
      await world.tap(/^JOIN GROUP ORDER$/i);
      await world.wait(3000);
    },
    changes: EVERYTHING,
  },
  'leaves the group': {
    weight: 2,
    isPossible: (world) => world.place() === 'basket' && world.offers(/^LEAVE/i),
    async go(world) {
      await world.tap(/^LEAVE/i);
      await world.tap(/^LEAVE/i);
    },
    changes: EVERYTHING,
  },
  'begins a group': {
    weight: 2,
    isPossible: (world) =>
      !isInGroup(world) && world.place() === 'menu_screen' && world.offers(/^Group order$/),
    async go(world) {
      await world.tap(/^Group order$/);
      await world.tap(/^INVITE FRIENDS$/i);
      await world.wait(2000);
      await world.tap(/^GO TO MENU$/i);
    },
    changes: EVERYTHING,
  },
  'gives up the group': {
    weight: 1,
    isPossible: (world) => isInGroup(world) && world.offers(/^Group order$/),
    async go(world) {
      await world.tap(/^Group order$/);
      await world.tap(/^CANCEL GROUP ORDER$/i);
      await world.tap(/^CANCEL GROUP ORDER$/i);
      await world.wait(2000);
    },
    changes: EVERYTHING,
  },
} satisfies Record<string, Move>;
