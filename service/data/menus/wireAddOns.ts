/*
 * Turns a menu's choice groups into the add-on data the apps read, in one of two shapes picked by
 * the menu's version. Version 2 gets an object keyed by group id, in which each entry points to
 * the next as text. Later versions get two flat lists, groups and add-ons, joined by ids. Both
 * shapes start from the same field builders and the same filter for sold-out add-ons, then add
 * their own links.
 */
import type {
  AddOnGroup,
  AddOnLists,
  CatalogueAddOn,
  GroupedCatalogue,
} from '#/AppModules/MenuModule/AddOnModels';
import { type AddOn, type Group, itemNamed, type Menu } from './buildMenu.ts';

const idsOf = (rows: readonly { readonly id: number }[]) => rows.map(({ id }) => id);

/** Version 2 writes a link as a text, empty where the chain ends. */
const linkTo = (group?: Group) => String(group?.id ?? '');

/** Only version 3.5 can send an add-on and hide it. */
const sentAddOns = ({ version }: Menu, { addOns }: Group) =>
  addOns.filter(({ soldOut }) => !soldOut || version === '3.5');

/**
 * Radio needs both limits to be 1. An optional single choice, with a minimum of 0, is multi,
 * because a guest must be able to leave it empty.
 */
const kindOf = ({ minimum, maximum }: Group) =>
  minimum === 1 && maximum === 1 ? 'radio' : 'multi';

const groupFields = (group: Group): AddOnGroup => ({
  id: group.id,
  name: group.ownName ?? group.name,
  description: group.name,
  minimum: group.minimum,
  maximum: group.maximum,
  type: group.halves ? 'HALF AND HALF' : kindOf(group),
});

/**
 * The type is the group's, repeated on each add-on. A preselected count doubles as the minimum, so
 * 2 portions go out as YES with a minimum of 2. A missing or zero kcal leaves nutrition undefined.
 */
const addOnFields = (menu: Menu, group: Group, addOn: AddOn): CatalogueAddOn => ({
  id: addOn.id,
  name: addOn.name,
  price: addOn.price.toFixed(2),
  type: kindOf(group),
  preselected: addOn.preselected ? 'YES' : 'NO',
  minimum: addOn.preselected ?? 0,
  maximum: addOn.upTo ?? 1,
  actualItemId: addOn.dish && itemNamed(menu, addOn.dish).id,
  nutrition: addOn.kcal
    ? JSON.stringify({ calories: { value: addOn.kcal, unit: 'kcal' } })
    : undefined,
});

/**
 * Follows the first group an add-on opens and no other; an add-on that opens none gets an empty
 * text.
 */
function chainedCatalogue(menu: Menu): GroupedCatalogue {
  const entryOf = (group: Group) => ({
    category: { ...groupFields(group), next_move: linkTo(group.next) } satisfies AddOnGroup,
    addon: sentAddOns(menu, group).map(
      (addOn): CatalogueAddOn => ({
        ...addOnFields(menu, group, addOn),
        next_move: linkTo(addOn.opens[0]),
      }),
    ),
  });
  // Whole-number keys are listed in ascending order whatever order they were added in, so the
  // sequence of groups has to come from next_move.
  return Object.fromEntries([...menu.groups].map(([id, group]) => [id, entryOf(group)]));
}

/**
 * Links run both ways between the lists: a group names its add-ons, and an add-on names the groups
 * it opens. Both lists use the same filter, so no group points to an add-on that was left out.
 */
function nestedCatalogue(menu: Menu): AddOnLists {
  const groups = [...menu.groups.values()];
  return {
    categories: groups.map(
      (group): AddOnGroup => ({
        ...groupFields(group),
        next_moves: idsOf(sentAddOns(menu, group)),
      }),
    ),
    addons: groups.flatMap((group) =>
      sentAddOns(menu, group).map(
        (addOn): CatalogueAddOn => ({
          ...addOnFields(menu, group, addOn),
          item_addon_cat_id: group.id,
          show_online: Number(!addOn.soldOut),
          next_moves: idsOf(addOn.opens),
        }),
      ),
    ),
  };
}

export const wireAddOns = (menu: Menu) =>
  menu.version === '2' ? chainedCatalogue(menu) : nestedCatalogue(menu);
