import { slugOf } from '../../../../service/data/stores';
import type { Move } from '../move';
import type { World } from '../world';
import { selfOf } from './otherDevice';

const LIST = /^(home|home_screen|takeaway_list_screen)$/;

const opensOwnMenu = (world: World) => {
  const name = world.cart()?.store.name;
  return world.tap(name ? new RegExp(`^${name}$`) : /^$/);
};

/** Somebody with a full basket looks at its menu again, perhaps to add a drink. */
export const again = {
  'opens the menu again from his favourites': {
    weight: 4,
    isPossible: (world) =>
      Boolean(world.cart()?.lines.length && selfOf(world)) && world.offers(/^Favourites$/),
    async go(world) {
      const [cart, self] = [world.cart(), selfOf(world)];
      if (cart && self) world.app.service.backEnd.favourites.set(self, cart.store, true);
      await world.tap(/^Favourites$/);
      await world.wait(2000);
      await opensOwnMenu(world);
    },
  },
  'opens the menu again after the last delivery': {
    weight: 3,
    isPossible: (world) =>
      world.cart()?.service === 'delivery' &&
      Boolean(world.cart()?.lines.length) &&
      LIST.test(world.place()),
    async go(world) {
      const group = `takeaways.${slugOf(world.cart()?.store.name ?? '')}`;
      const { setSetting } = world.app.service.local;
      setSetting(`${group}.store_status.delivery`, 'closed');
      setSetting(`${group}.preorder`, 'DISABLED');
      setSetting(`${group}.preorder_hours.delivery.pre_order`, 'NO');
      await opensOwnMenu(world);
    },
  },
} satisfies Record<string, Move>;
