/*
 * Checks the store status rules and the choice of banner under different app flavours. rulesOf
 * loads the build for a flavour first and imports the modules afterwards, so that they see that
 * flavour.
 */
import { type Flavour, loadBuild } from '#/testing/loadBuild';

async function rulesOf(flavour: Flavour) {
  loadBuild({ flavour });
  return { ...(await import('./storeStatus')), ...(await import('./getHomeBannerImage')) };
}

it('reads the back end’s word for closed letter by letter, of the order type that is asked for', async () => {
  const { isStoreStatusClosed } = await rulesOf('customer');
  // The capital letter in 'Closed' is deliberate: it doesn't match, so delivery doesn't count as
  // closed.
  const status = { collection: 'closed', delivery: 'Closed' };
  const types = ['collection', 'delivery', 'waiting', undefined];
  expect(types.map((type) => isStoreStatusClosed(status, type))).toEqual([
    true,
    false,
    false,
    false,
  ]);
  expect(isStoreStatusClosed(undefined, 'collection')).toBe(false);
});

it.each([
  ['customer', true, 'own%20%20banner.png'],
  ['franchise', false, 'general.png'],
] as const)(
  '%s: what counts before the takeaway is known, and its banner',
  async (flavour, isServed, banner) => {
    const { isStoreAvailableForDelivery: isServing, getHomeBannerImage } = await rulesOf(flavour);
    // Without an id the customer app serves despite the 0 and 'closed', while the franchise build
    // goes by them.
    expect(isServing(null, 0, 'closed')).toBe(isServed);
    expect([isServing(5, 1, 'Open'), isServing(5, 0, 'open'), isServing(5, 1, undefined)]).toEqual([
      true,
      false,
      false,
    ]);
    // Both banners are usable, so the result shows which one is preferred.
    const store = { banner_url: 'general.png', setting: { banner_url: 'own  banner.png' } };
    expect(getHomeBannerImage(store)).toBe(banner);
  },
);
