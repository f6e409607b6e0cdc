import { createSettings } from './settings.ts';
import { createAddresses } from './state/addresses.ts';
import { createCarts } from './state/carts.ts';
import { createDevices } from './state/devices.ts';
import { createDishes } from './state/dishes.ts';
import { createFavourites } from './state/favourites.ts';
import { createLoyalty } from './state/loyalty.ts';
import { createMenuAccess } from './state/menuAccess.ts';
import { createMenus } from './state/menus.ts';
import { createOrders } from './state/orders.ts';
import { createPeople } from './state/people.ts';
import { createPushes } from './state/pushes.ts';
import { createSessions } from './state/sessions.ts';
import { createVisits } from './state/visits.ts';

/** All that one running service remembers; the files in `api/` keep nothing of their own. */
export function createBackEnd(now: () => number) {
  const sessions = createSessions(now);
  const pushes = createPushes();
  const dishes = createDishes();
  const settings = createSettings(now, dishes);
  const menus = createMenus(settings, dishes);
  const carts = createCarts();

  return {
    /** Milliseconds since 1970. */
    now,
    /** Switches, gates, countries, sites and takeaways, with what was changed by hand. */
    settings,
    sessions,
    people: createPeople(sessions),
    pushes,
    devices: createDevices(now, pushes),
    addresses: createAddresses(now),
    favourites: createFavourites(),
    menus,
    dishes,
    menuAccess: createMenuAccess(settings),
    carts,
    loyalty: createLoyalty(),
    visits: createVisits(),
    orders: createOrders(now, carts, menus),
  };
}

export type BackEnd = Readonly<ReturnType<typeof createBackEnd>>;
