import { selectMove } from '#/AppModules/BasketModule/BasketSelectors';
import { selectComingDishes } from '#/AppModules/BasketModule/Utils/comingDishes';
import { isArrayNonEmpty, isSameId } from '#/K3VBaseModule/Utils/Guards';
import { storeIdOf } from '../../../service/data/menus/buildMenu';
import { checkBasket, loadersIn } from '../checks';
import { choiceRules } from './choiceRules';
import { paymentRules } from './paymentRules';
import type { Rule } from './stretch';
import type { World } from './world';

/** Pages that sell, or lead there. */
const MENU_PLACE = /^(menu_screen|group_ordering_modal|item|basket|checkout)$/;

/** Here the app asks about the basket; other pages, and a group's sheet over the menu, only put it off. */
const ASKING_PLACE = /^(menu_screen|item|basket|checkout)$/;

const isQuestionPutOff = (world: World) =>
  selectMove(world.app.store.getState()).at === 'question' &&
  !(ASKING_PLACE.test(world.place()) && world.showsOwnTakeaway());

/** Words of the code and of the service, and pounds without their pence. */
const NOT_FOR_PEOPLE =
  /\b(undefined|null|NaN)\b|\[object|Invalid date|£\d+\.\d(?!\d)|Order(Archive)? resource cannot|access token/i;

/** What must hold whenever all is quiet; a broken one throws. */
const TABLE = {
  'nothing fails unseen': ({ app }, { isDisturbed }) => {
    const failures = app.takeFailures().map(String);
    if (!isDisturbed) expect(failures).toEqual([]);
  },

  'nothing is said that only code says': ({ screen }, { said }) => {
    const labels = screen.spots().map(({ label }) => label);
    const texts = [...screen.texts(), ...labels, ...said];
    expect(texts.filter((text) => NOT_FOR_PEOPLE.test(text))).toEqual([]);
  },

  'no loader is left on': (world) => {
    const state = world.app.store.getState();
    // A question may still have to be answered, on a page below too, and what lies below a sheet waits for it.
    if (world.screen.dialog() || selectMove(state).at === 'question') return;
    if (!/_modal$/.test(world.place())) expect(loadersIn(state)).toEqual([]);
    if (world.place() === 'basket') expect(selectComingDishes(state)).toEqual([]);
  },

  'the menu is that of the takeaway in view': ({ app, place }) => {
    const { appState, menuState } = app.store.getState();
    const [dish] = Object.keys(menuState.menuItemsObject ?? {});
    const shown = appState.storeConfigResponse?.id;
    if (dish && shown && MENU_PLACE.test(place()))
      expect(storeIdOf(Number(dish))).toBe(Number(shown));
  },

  'some press leads on': ({ screen }) =>
    expect(isArrayNonEmpty(screen.spots().filter(({ isOff }) => !isOff))).toBe(true),

  'the tabs are open once': ({ screen }) => {
    const tabs = screen.routes().filter((name) => name === 'takeaway_list_screen');
    expect(tabs.length).toBeLessThan(2);
  },

  'the basket shown is the one that is charged': (world) => {
    const { app, hasFreshBasket, screen } = world;
    if (hasFreshBasket && !screen.dialog() && !isQuestionPutOff(world)) checkBasket(app);
  },

  'each group that was left is closed': (world) => {
    const { backEnd } = world.app.service;
    const { orderManagementState, profileState } = world.app.store.getState();
    const own = profileState.profileResponse?.id;
    // On a bad line the app tries again, and knows which.
    const isTriedAgain = (id: number) =>
      orderManagementState.leftGroups.some(({ groupId }) => isSameId(groupId, id));
    const open = backEnd.carts
      .all()
      .filter(({ customerId, group }) => group?.status === 'ACTIVE' && isSameId(customerId, own))
      .filter(({ id }) => !world.groupsUnheardOf.has(id) && !isTriedAgain(id));
    if (world.hasFreshBasket) expect(open.filter(({ id }) => !world.holds(id))).toEqual([]);
  },

  ...paymentRules,
  ...choiceRules,
} satisfies Record<string, Rule>;

export type RuleName = keyof typeof TABLE;

export const RULES: Readonly<Record<RuleName, Rule>> = TABLE;
