import { deepLinkToPage } from '#/K3VBaseModule/AppState/StartupActions';
import { SAVER_ID } from '../../../../service/data/people';
import { STORES } from '../../../../service/data/stores';
import type { Cart } from '../../../../service/state/carts';
import { EVERYTHING, type Move } from '../move';
import type { World } from '../world';

/** A site's load a page by its address, which walks do without. */
export const opensLinks = ({ visit }: World) => visit.kind === 'phone';

const isInGroup = ({ app }: World) => app.store.getState().basketState.groupOrdering;

/** Somebody opens a group on a device of his own. */
export function groupElsewhere({ app, visit }: World, name: string, customerId: number) {
  const { carts } = app.service.backEnd;
  const store = STORES.find((one) => one.name === visit.friendsTakeaway);
  if (!store) throw new Error('The friend’s takeaway is gone');
  return carts.open({
    store,
    service: 'delivery',
    isFromSite: false,
    customerId,
    group: {
      name,
      status: 'ACTIVE',
      longUrl: visit.groupPage,
      shortUrl: '',
    },
  });
}

/** The link by which a group is joined, or gone on with. */
export async function followGroup(world: World, { id }: Cart) {
  const { service, store } = world.app;
  const link = new Request(`http://service.local/go.yumvia.test/join/${id}`);
  const answer = await service.fetch(link);
  store.dispatch(deepLinkToPage(answer.headers.get('location') ?? '', false));
  await world.wait(3000);
}

export const groups = {
  'is invited to a group': {
    weight: 0.5,
    // The friend's own line is a good one.
    isPossible: (world) => opensLinks(world) && !isInGroup(world) && !world.hasBadLine,
    async go(world) {
      await followGroup(world, groupElsewhere(world, 'Petra’s lunch', SAVER_ID));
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
