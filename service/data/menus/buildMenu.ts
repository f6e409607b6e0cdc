import type { MenuVersion, StoreSeed } from '../storeSeeds.ts';
import { localPrices } from './localPrices.ts';
import type {
  DealSeed,
  DishSeed,
  GroupSeed,
  MenuSeed,
  OptionSeed,
  SectionSeed,
} from './menuSeeds.ts';

export interface AddOn extends Omit<OptionSeed, 'opens'> {
  readonly id: number;
  readonly name: string;
  readonly groupId: number;
  /** In version 2 only the first group of the chain that follows. */
  readonly opens: readonly Group[];
}

export interface Group extends Omit<GroupSeed, 'options'> {
  readonly id: number;
  /** The modifier words come last, as add-ons without a price. */
  readonly addOns: readonly AddOn[];
  /** Version 2: the group that follows, unless the chosen add-on opens another. */
  readonly next?: Group;
}

export interface Item extends Omit<DishSeed, 'groups' | 'deal'> {
  readonly id: number;
  /** In version 2 only the first of the chain. */
  readonly groups: readonly Group[];
  readonly soldOut?: boolean;
  readonly deal?: DealSeed & { readonly id: number };
  readonly category: CategoryHead;
  readonly subcategory: Omit<Subcategory, 'items'>;
}

export interface Subcategory {
  readonly id: number;
  readonly name: string;
  readonly items: readonly Item[];
}

type CategoryHead = Omit<SectionSeed, 'parts' | 'groups'> & { readonly id: number };

export interface Category extends CategoryHead {
  readonly subcategories: readonly Subcategory[];
}

/** What one takeaway sells, priced in its currency; the maps are by id. */
export interface Menu {
  readonly store: StoreSeed;
  readonly version: MenuVersion;
  readonly categories: readonly Category[];
  readonly items: ReadonlyMap<number, Item>;
  readonly groups: ReadonlyMap<number, Group>;
  readonly addOns: ReadonlyMap<number, AddOn>;
}

const IDS_PER_STORE = 10_000;

/** Every id of a menu begins with its takeaway's, so no two takeaways share one. */
export const storeIdOf = (idInMenu: number) => Math.floor(idInMenu / IDS_PER_STORE);

function createGroups(
  isChained: boolean,
  nextId: () => number,
  priced: (pounds: number) => number,
) {
  const groups = new Map<number, Group>();
  const addOns = new Map<number, AddOn>();
  // A chained group names its follower, so it exists once for each follower that it has.
  const built = new Map<GroupSeed, Map<Group | undefined, Group>>();

  function build(seed: GroupSeed, next?: Group): Group {
    const { options, ...rules } = seed;
    const id = nextId();
    const words = (seed.modifiers ?? []).map((word) => [word, 0] as const);
    const own = [...Object.entries(options), ...words].map(([name, written]): AddOn => {
      const option: OptionSeed = typeof written === 'number' ? { price: written } : written;
      const opens = option.opens ? link(option.opens, next) : [];
      return { ...option, id: nextId(), name, groupId: id, price: priced(option.price), opens };
    });
    const group = { ...rules, id, addOns: own, next };
    groups.set(id, group);
    for (const addOn of own) addOns.set(addOn.id, addOn);
    return group;
  }

  function groupOf(seed: GroupSeed, next?: Group): Group {
    const byFollower = built.get(seed) ?? new Map<Group | undefined, Group>();
    const group = byFollower.get(next) ?? build(seed, next);
    built.set(seed, byFollower.set(next, group));
    return group;
  }

  /** A chain that branches off at an add-on goes on with `rest` afterwards. */
  function link(seeds: readonly GroupSeed[], rest?: Group): Group[] {
    if (!isChained) return seeds.map((seed) => groupOf(seed));
    const first = seeds.reduceRight((next, seed) => groupOf(seed, next), rest);
    return first ? [first] : [];
  }

  return { groups, addOns, link };
}

export function buildMenu(store: StoreSeed, seed: MenuSeed, version: MenuVersion): Menu {
  let lastId = store.id * IDS_PER_STORE;
  const nextId = () => ++lastId;
  const priced = localPrices(store);
  const { groups, addOns, link } = createGroups(version === '2', nextId, priced);
  const items = new Map<number, Item>();
  const deals = new Map<DealSeed, Item['deal']>();

  const pricedAll = (prices: DishSeed['addOnPrices'] = {}) =>
    Object.fromEntries(Object.entries(prices).map(([name, price]) => [name, priced(price)]));

  function dealOf(deal: DealSeed) {
    if (!deals.has(deal)) deals.set(deal, { ...deal, id: nextId(), price: priced(deal.price) });
    return deals.get(deal);
  }

  function itemOf(dish: DishSeed, place: Pick<Item, 'category' | 'subcategory'>): Item {
    const { happyHour, deal } = dish;
    const item = {
      ...dish,
      ...place,
      id: nextId(),
      price: priced(dish.price),
      addOnPrices: version === '3.5' ? pricedAll(dish.addOnPrices) : undefined,
      happyHour: happyHour && { ...happyHour, price: priced(happyHour.price) },
      deal: deal && dealOf(deal),
      groups: link(dish.groups ?? []),
    };
    items.set(item.id, item);
    return item;
  }

  const categories = seed.map(({ parts, groups: asked, ...head }): Category => {
    const category = { ...head, id: nextId() };
    const subcategories = Object.entries(parts).map(([name, dishes]): Subcategory => {
      const subcategory = { id: nextId(), name };
      const place = { category, subcategory };
      return {
        ...subcategory,
        items: dishes.map((dish) => itemOf({ groups: asked, ...dish }, place)),
      };
    });
    return { ...category, subcategories };
  });

  return { store, version, categories, items, groups, addOns };
}

export const addOnPrice = ({ addOnPrices }: Item, { name, price }: AddOn) =>
  addOnPrices?.[name] ?? price;

/** Ids move when a seed changes; names are what a test or another seed can hold on to. */
export function itemNamed(menu: Menu, name: string): Item {
  const item = [...menu.items.values()].find((candidate) => candidate.name === name);
  if (!item) throw new Error(`${menu.store.name} sells no "${name}".`);
  return item;
}
