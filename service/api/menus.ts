/*
 * Serves a takeaway's packed menus and add-ons, its popular dishes and its advanced discounts. The
 * file paths and the fallback calls meet in menuFor, which checks access before it hands over a
 * menu, and then use the same packing, so both give the same content. File paths must also name
 * the folder of the menu's current version.
 */
import * as v from 'valibot';
import type { RecommendationsAnswer, RecommendedItem } from '#/AppModules/HomeModule/HomeModels';
import type { AdvancedDiscountsAnswer, PackedAnswer } from '#/AppModules/MenuModule/MenuModels';
import { CODE, json, notFound, Refusal } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Menu } from '../data/menus/buildMenu.ts';
import { WEEKDAYS } from '../data/menus/menuSeeds.ts';
import { packedAddOns, packedMenu } from '../data/menus/packed.ts';
import { popularItems } from '../data/menus/popular.ts';
import { wireItem } from '../data/menus/wireMenu.ts';
import { siteOf } from '../data/sites.ts';
import type { StoreSeed } from '../data/storeSeeds.ts';
import { storeHost } from '../data/stores.ts';
import type { Api, Call } from '../endpoints.ts';
import { queryOf, text } from '../input.ts';
import { knownStore, requestedStore } from '../requestedStore.ts';

/**
 * The day is checked but does not choose anything, since one menu serves the whole week.
 */
const FallbackQuery = v.object({ sref: text, day: v.picklist(WEEKDAYS) });

/** The files of version 3.5 lie in the folder of version 3. */
const folderOf = ({ version }: Menu) => (version === '3.5' ? 'v3' : `v${version}`);

/** The one that the takeaway's configuration names, too: on a test site, its own. */
function hostFor(call: Call, { store }: Menu): string {
  // The header counts only if it names a site of the very takeaway whose menu is served. Otherwise
  // the takeaway's usual host goes into the menu.
  const named = call.req.header('store');
  return named && siteOf(named)?.storeId === store.id ? named : storeHost(store);
}

/** A takeaway's menu and add-ons: as files, and by the slower calls that the apps fall back on. */
export function addMenuEndpoints(api: Api, { menuAccess, menus, people, settings }: BackEnd) {
  function menuFor(call: Call, store: StoreSeed) {
    // Somebody who is not signed in is asked about as well, so an open menu needs no account.
    if (menuAccess.allows(people.callerOf(call), store.id)) return menus.of(store);
    throw new Refusal(403, CODE.FORBIDDEN, 'This menu is for approved customers only.');
  }

  function filedMenu(call: Call) {
    // Access is settled before the folder is compared, so a closed menu gives 403 even under a
    // wrong version.
    const menu = menuFor(call, knownStore(call.req.param('id')));
    // Once the settings move a takeaway from version 3 to 2, its path under v3 is no longer found.
    if (call.req.param('folder') === folderOf(menu)) return menu;
    throw notFound('This takeaway has no menu of that version.');
  }

  api.get('/consumer/store/:id/menu/yumvia/:folder/:file', (call) => {
    const menu = filedMenu(call);
    // The whole file name has to match, so "monday.json" passes while "monday" and "someday.json"
    // do not.
    const isDay = WEEKDAYS.some((day) => call.req.param('file') === `${day}.json`);
    if (!isDay) throw notFound('There is no menu for that day.');
    return json<PackedAnswer>({ data: packedMenu(menu, hostFor(call, menu)) });
  });

  api.get('/consumer/store/:id/addons/:folder/all.json', (call) =>
    json<PackedAnswer>({ data: packedAddOns(filedMenu(call)) }),
  );

  api.get('/consumer/menu', (call) => {
    // Called only to refuse a bad query; requestedStore finds the takeaway from the call by
    // itself.
    queryOf(call, FallbackQuery);
    const menu = menuFor(call, requestedStore(call));
    return json<PackedAnswer>({ data: packedMenu(menu, hostFor(call, menu)) });
  });

  api.get('/consumer/menu/addons', (call) => {
    // Here the takeaway comes from the checked query itself, unlike in the call above.
    const store = knownStore(queryOf(call, FallbackQuery).sref);
    return json<PackedAnswer>({ data: packedAddOns(menuFor(call, store)) });
  });

  api.get('/consumer/menu/popular', (call) => {
    // Does not go through menuFor, because a closed menu should give an empty list here and not a
    // refusal.
    const menu = menus.of(requestedStore(call));
    // Nobody says who asks.
    const isOpen = menuAccess.allows(null, menu.store.id);
    const host = hostFor(call, menu);
    // A dish stands outside its menu in this list, so it has to bring its host and category along.
    const data = (isOpen ? popularItems(menu) : []).map(
      (item): RecommendedItem => ({
        ...wireItem(menu, item),
        host,
        category_id: item.category.id,
      }),
    );
    return json<RecommendationsAnswer>({ data });
  });

  api.get('/consumer/store/:id/advanced_discounts', (call) => {
    const { advanced_discounts } = settings.takeaway(knownStore(call.req.param('id')));
    return json<AdvancedDiscountsAnswer>({ advanced_discounts });
  });
}
