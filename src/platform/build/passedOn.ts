/**
 * What is asked of a site's own host, which passes it on to the back end: whole folders, files, and a
 * page. The local back end refuses all else there, as a real host would answer with the site's page.
 * Whoever runs a host copies this list from docs/hosting.md.
 */
export const PASSED_ON = [
  '/api/',
  '/vantorapi/',
  '/lang/',
  '/static/',
  '/assets/promotions/',
  '/viewCuisines.json',
  '/location.json',
  '/order-tracking/{store}/{order}/orderHelp',
] as const;

export type PassedOn = (typeof PASSED_ON)[number];

const patterns = PASSED_ON.map((path) => {
  const pattern = path.replace('.', '\\.').replace(/\{\w+\}/g, '[^/]+');
  return new RegExp(`^${pattern}${path.endsWith('/') ? '' : '$'}`);
});

export const isPassedOn = (path: string) => patterns.some((pattern) => pattern.test(path));
