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
  'GET /join/:group',

  // Asked for without one.
  'GET /consumer/menu/popular',

  // Files that are the same for everybody.
  'GET /lang/*',
  'GET /static/*',
  'GET /init/config/*',
  'GET /live/*',
  'GET /viewCuisines.json',
  'GET /location.json',
  'GET /domain_redirections/*',
  'GET /homepage_redirections/*',
  'GET /animations/*',
  'GET /compressed_images/*',
  'GET /images/placeholder/*',
  'GET /:kind/*',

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
