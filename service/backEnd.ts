import { createSettings } from './settings.ts';
import { createAddresses } from './state/addresses.ts';
import { createDevices } from './state/devices.ts';
import { createFavourites } from './state/favourites.ts';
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
  const settings = createSettings(now);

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
    menus: createMenus(settings),
    menuAccess: createMenuAccess(settings),
    visits: createVisits(),
    orders: createOrders(now),
  };
}

export type BackEnd = Readonly<ReturnType<typeof createBackEnd>>;
