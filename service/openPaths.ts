/** The endpoints that answer without a session, as `api/` writes them; "*" stands for any rest. */
const OPEN_PATHS = [
  // How a session begins and ends.
  'POST /oauth/client',
  'POST /oauth/token/refresh',
  'POST /consumer/logout',

  // Asked for before there is one.
  'GET /location/initial',
  'GET /yumvia/country/list',

  // For whoever has the link.
  'POST /order/detail',
  'GET /guest/consumer/order',
  'GET /guest/consumer/ordertracking',
  'GET /consumer/kiosk/receipt',
  'GET /consumer/dine-in/:id/receipt',
  'GET /checkout/consumer/custom-checkout',
  'GET /join/:group',
  'GET /paybylink/*',
  'POST /paybylink/*',
  'GET /orders/:order/success',
  'GET /payment/cancelled',
  'GET /:code*',
  'POST /:code*',

  'POST /consumer/checkout/order/:order/upi/payment',

  // The pages of banks, and what a payment SDK asks.
  'GET /card-page/:page',
  'POST /card-page/:page',
  'GET /bank-check/:page',
  'POST /bank-check/:page',
  'GET /add-card/:page',
  'POST /add-card/:page',
  'GET /wallet-sheet',
  'GET /ended/*',
  'POST /payment-intents/confirm',
  'GET /misc/ip',

  // Asked for without one.
  'GET /consumer/menu/popular',

  // Files that are the same for everybody.
  'GET /lang/*',
  'GET /static/*',
  'GET /init/config/*',
  'GET /lookup/slots/*',
  'GET /live/*',
  'GET /viewCuisines.json',
  'GET /location.json',
  'GET /domain_redirections/*',
  'GET /homepage_redirections/*',
  'GET /animations/*',
  'GET /compressed_images/*',
  'GET /images/placeholder/*',
  'GET /deliverypin.png',
  'GET /assets/promotions/*',
  'GET /app_stadium_new.jpg',
  'GET /yumvia/banner/*',
  'GET /:kind/*',

  // Pages of other firms on which people sign in, and their scripts.
  'GET /social/*',
  'GET /guest/consumer/microsoft',
  'GET /one-tap/*',
  'GET /counters/*',
  'GET /recaptcha/*',

  // The page of help for an order looks at the credentials in its address.
  'GET /order-tracking/*',
  'GET /chat',
  'GET /chat/closed',
  'GET /portal/*',
  'POST /portal/*',

  // The shop for gift cards.
  'GET /:seller{store|franchise}/:name/:id',
  'POST /:seller{store|franchise}/:name/:id',
  'POST /balance',

  // Services of other firms.
  'GET /',
  'GET /generate_204',
  'GET /tiles/*',
  'POST /',
  'POST /yv',
];

export const isOpen = (endpoint: string) =>
  OPEN_PATHS.some((open) =>
    open.endsWith('*') ? endpoint.startsWith(open.slice(0, -1)) : endpoint === open,
  );
