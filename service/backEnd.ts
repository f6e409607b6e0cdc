/*
 * Builds the state of one running service and wires its parts together. Parts that others depend
 * on are made first and passed in, so that they share one instance: an order placed, for example,
 * is seen by the reviews, the news and the takeaways' desk alike. The clock comes in as a
 * function, so each part given it can read the time when it needs it. Endpoints take the members
 * they want from the returned object.
 */
import { createDesk } from './orders/desk.ts';
import { createOrderNews } from './orders/news.ts';
import { createSettings } from './settings.ts';
import {
  createProviderTokens,
  createResetTokens,
  createVerifiedUserTokens,
} from './state/accountTokens.ts';
import { createAddresses } from './state/addresses.ts';
import { createAttendance } from './state/attendance.ts';
import { createBookings } from './state/bookings.ts';
import { createCaptcha } from './state/captcha.ts';
import { createCarts } from './state/carts.ts';
import { createClosedSlots } from './state/closedSlots.ts';
import { createCodes } from './state/codes.ts';
import { createDevices } from './state/devices.ts';
import { createDishes } from './state/dishes.ts';
import { createEvents } from './state/events.ts';
import { createFavourites } from './state/favourites.ts';
import { createGuests } from './state/guests.ts';
import { createInbox } from './state/inbox.ts';
import { createLedger } from './state/ledger.ts';
import { createLoyalty } from './state/loyalty.ts';
import { createMenuAccess } from './state/menuAccess.ts';
import { createMenus } from './state/menus.ts';
import { createOrders } from './state/orders.ts';
import { createPartnerLogins } from './state/partnerLogins.ts';
import { createPaymentPages } from './state/paymentPages.ts';
import { createPeople } from './state/people.ts';
import { createPredictions } from './state/predictions.ts';
import { createPurses } from './state/purses.ts';
import { createPushes } from './state/pushes.ts';
import { createReviews } from './state/reviews.ts';
import { createSavedCards } from './state/savedCards.ts';
import { createSessions } from './state/sessions.ts';
import { createSignInLinks } from './state/signInLinks.ts';
import { createSupportBox } from './state/supportBox.ts';
import { createVisits } from './state/visits.ts';
import { createWallets } from './state/wallets.ts';
import { createWeather } from './state/weather.ts';

/** All that one running service remembers; the files in `api/` keep nothing of their own. */
export function createBackEnd(now: () => number) {
  // The settings and the menus get the same dishes, so what is changed in one place shows in the
  // other. They are made first because both need them.
  const dishes = createDishes();
  const settings = createSettings(now, dishes);
  const sessions = createSessions(now, settings);
  // The devices and the order news below share this instance, and it is returned as well.
  const pushes = createPushes();
  const menus = createMenus(settings, dishes);
  // The orders work on the same carts that the endpoints fill, so both must get this one instance.
  const carts = createCarts();
  const inbox = createInbox(now);
  const purses = createPurses();
  const wallets = createWallets(now);
  // Reads the orders, which are declared further down. That works because the function is only
  // called later; a call before they exist would throw. With a store, cancelled orders don't
  // count: a customer whose one order at store 7 was cancelled has not ordered there. Without a
  // store, the number of orders decides.
  const hasOrdered = (customerId: number, storeId?: number) =>
    storeId === undefined
      ? orders.countOf(customerId) > 0
      : orders
          .ofCustomer(customerId)
          .some(({ cart, cancelled }) => cart.store.id === storeId && !cancelled);
  // Past orders were no first ones: only what is placed from now on asks.
  const orders = createOrders({ now, menus, settings, purses, hasOrdered: () => true }, carts);

  const devices = createDevices(now, pushes);
  // The ledger gets the wallets and purses that are also returned, so what it moves shows in the
  // balances that the endpoints read.
  const ledger = createLedger(now, wallets, purses);
  // Only the desk uses this, so it isn't among the returned members.
  const attendance = createAttendance(now);
  // This has to follow the orders and the devices, as it is given both when it is made.
  const news = createOrderNews({ now, orders, devices, pushes });

  // What is created within this object is needed by no other part here. A part that another one
  // comes to need has to move up, before its first use.
  return {
    /** Milliseconds since 1970. */
    now,
    /** Switches, gates, countries, sites and takeaways, with what was changed by hand. */
    settings,
    sessions,
    people: createPeople(sessions),
    captcha: createCaptcha(now),
    providers: createProviderTokens(now),
    signInLinks: createSignInLinks(now),
    resets: createResetTokens(now),
    verifiedUsers: createVerifiedUserTokens(now),
    codes: createCodes(now, inbox),
    partnerLogins: createPartnerLogins(),
    savedCards: createSavedCards(now, settings),
    /** What people have got by mail and by phone. */
    inbox,
    /** What people have written to us. */
    supportBox: createSupportBox(now),
    pushes,
    devices,
    addresses: createAddresses(now, settings),
    favourites: createFavourites(),
    menus,
    dishes,
    menuAccess: createMenuAccess(settings),
    carts,
    loyalty: createLoyalty(),
    visits: createVisits(),
    orders,
    reviews: createReviews(now, orders),
    /** Tells customers of their orders. */
    news,
    /** What the takeaways do with their orders by hand. */
    desk: createDesk({ attendance, now, menus, news, orders, ledger, purses, settings }),
    predictions: createPredictions(),
    weather: createWeather(),
    hasOrdered,
    purses,
    wallets,
    ledger,
    guests: createGuests(),
    closedSlots: createClosedSlots(),
    events: createEvents(now),
    bookings: createBookings(now),
    paymentPages: createPaymentPages(),
  };
}

/**
 * Derived from the function, so a new member reaches the endpoints' types by itself. Readonly only
 * keeps the members from being replaced; their own state still changes.
 */
export type BackEnd = Readonly<ReturnType<typeof createBackEnd>>;
