import type { AddOn, Group, Item, Menu } from '../data/menus/buildMenu.ts';

export interface ChosenAddOn {
  readonly addOn: AddOn;
  readonly quantity: number;
  /** "NONE", or a word such as "NO" or "LESS". */
  readonly modifier: string;
  /** "LEFT", "RIGHT" or "WHOLE", in a group of halves. */
  readonly position: string | null;
  /** "12#34-56#" for add-on 56 of group 34 under add-on 12; null for one of the item's own. */
  readonly path: string | null;
}

export const isLeftOut = ({ modifier }: ChosenAddOn) => modifier === 'NO';

export const pathOf = ({ path, addOn }: ChosenAddOn) => path ?? `${addOn.id}#`;

const fits = ({ minimum, maximum }: Group, chosen: readonly ChosenAddOn[]) => {
  const count = chosen.reduce((total, { quantity }) => total + quantity, 0);
  return count >= minimum && (maximum === 0 || count <= maximum);
};

/** Version 2 asks one group after the other; all that is chosen lies side by side. */
function chainFits(first: Group | undefined, chosen: readonly ChosenAddOn[]) {
  const asked = new Set<ChosenAddOn>();
  for (let group = first; group; ) {
    const { id, next }: Group = group;
    const own = chosen.filter(({ addOn }) => addOn.groupId === id);
    if (!fits(group, own)) return false;
    for (const one of own) asked.add(one);
    group = own.find(({ addOn }) => addOn.opens.length > 0)?.addOn.opens[0] ?? next;
  }
  return asked.size === chosen.length;
}

/** Later versions ask under a chosen add-on for what it opens, at any depth. */
function treeFits(groups: readonly Group[], chosen: readonly ChosenAddOn[]) {
  const asked = new Set<ChosenAddOn>();
  const isAnswered = (group: Group, parent: string): boolean => {
    const own = chosen.filter(({ addOn, path }) =>
      addOn.groupId !== group.id
        ? false
        : parent
          ? path === `${parent}${group.id}-${addOn.id}#`
          : path === null,
    );
    for (const one of own) asked.add(one);
    return (
      fits(group, own) &&
      own.every(
        (one) =>
          isLeftOut(one) || one.addOn.opens.every((opened) => isAnswered(opened, pathOf(one))),
      )
    );
  };
  return groups.every((group) => isAnswered(group, '')) && asked.size === chosen.length;
}

/** Whether every group has as many as it allows, and nothing is chosen twice or without being asked for. */
export const areAllowed = (menu: Menu, item: Item, chosen: readonly ChosenAddOn[]) =>
  new Set(chosen.map(pathOf)).size === chosen.length &&
  (menu.version === '2' ? chainFits(item.groups[0], chosen) : treeFits(item.groups, chosen));
