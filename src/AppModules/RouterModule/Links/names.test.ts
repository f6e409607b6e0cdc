import { type Flavour, loadBuild } from '#/testing/loadBuild';

const NAMES = [
  'town',
  'slug_name',
  'categoryName',
  'subCategoryName',
  'itemName',
  'brandName',
  'selectedCuisines',
  'listType',
  'locationinfo',
  'policyname',
];
const NAME = new RegExp(`:(?:${NAMES.join('|')})\\b\\??`, 'g');

interface Screens {
  readonly [route: string]:
    | string
    | { readonly path?: string; readonly screens?: Screens }
    | undefined;
}

/** How the addresses look that carry names, those of the tabs included. */
const patternsIn = (screens: Screens = {}): string[] =>
  Object.values(screens).flatMap((screen) => {
    const { path = '', screens: tabs } = typeof screen === 'object' ? screen : { path: screen };
    // No town is called like a kind of list; "/offers/york/info" means the offers in York.
    const pattern = path.replace(/^:town/, 'york');
    return [...(pattern.match(NAME) ? [pattern] : []), ...patternsIn(tabs)];
  });

/** A takeaway, a brand, a cuisine or a dish may be called like a page of the app. */
it.each<Flavour>(['market', 'franchise', 'customer'])(
  'no name in an address changes what the %s app does with it',
  async (flavour) => {
    loadBuild({ flavour });
    const { mobileLinking } = await import('#/K3VBaseModule/Navigation/LinkingConfig');
    const { ROUTER_LIST_IDENTIFIER } = await import('#/K3VBaseModule/Navigation/RouterConstants');
    const { linkTable } = await import('./linkTable');
    const { parseLink } = await import('./parseLink');
    const visit = { isWide: false, isSignedIn: false, countryId: 1, isOwnPage: true };
    function rowOf(path: string) {
      const link = parseLink(path);
      return link && linkTable.findIndex(([takes]) => takes(link, visit));
    }
    const pages = ['dine-in', 'eventorder', 'table_selection', 'become-a-partner', 'menu'];
    const words = [...Object.values(ROUTER_LIST_IDENTIFIER), ...pages];

    const patterns = patternsIn(mobileLinking(false).config.screens);
    expect(patterns.length).toBeGreaterThan(5);
    const misled = patterns.flatMap((pattern) => {
      const named = (word: string) => `/${pattern.replace(NAME, word).replace(/:\w+\??/g, '7')}`;
      return words
        .flatMap((word) => [named(word), named(`york-${word}`)])
        .filter((path) => rowOf(path) !== rowOf(named('york')));
    });
    expect(misled).toEqual([]);
  },
);
