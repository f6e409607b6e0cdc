/*
 * Takes up the action that a sign-in interrupted, going by the screen and params stored with the
 * redirection. A favourite is set first, then a basket that holds anything is updated, and a group
 * order is joined or its page opened last. The basket step doesn't depend on the redirection. The
 * steps run one after another in a single saga.
 */
import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import {
  navigateReset,
  navigationRef,
  rootRoutes,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isNonEmptyString, isValidNumber, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isTabStack } from '#/K3VBaseModule/Utils/ScreenModes';
import { postFavouriteTakeawayAction } from '#/YumviaApp/TakeawayListModule/TakeawayFavouriteActions';
import { FAVOURITE_TAKEAWAY } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { constructRouteForGroupOrderAuthFlow } from '../../Utils/signInRoutes';
import { joinGroupOrder } from './joinGroupOrder';
import type { Redirection } from './redirection';

const MENU = SCREEN_OPTIONS.MENU_SCREEN.route_name;
const GROUP_ORDERING = SCREEN_OPTIONS.GROUP_ORDERING.route_name;

type Params = NonNullable<Redirection['redirectParams']>;

const textOf = (value: unknown) => (isNonEmptyString(value) ? value : '');
/**
 * A value that fails either guard becomes undefined, and the callers then skip their step instead
 * of sending a bad id.
 */
const idOf = (value: unknown) =>
  isValidString(value) && isValidNumber(value) ? String(value) : undefined;

/** The heart was tapped. */
function* setFavourite({ storeId, isFavorite }: Params) {
  // `isFavorite` is the state before the tap: true posts NO, false or missing posts YES.
  const id = idOf(storeId);
  const { YES, NO } = FAVOURITE_TAKEAWAY;
  if (id) yield* put(postFavouriteTakeawayAction(id, isFavorite ? NO : YES));
}

/** A group order was to be started. */
function openGroupOrdering({ town, slug_name, ...params }: Params) {
  // Before the navigation is ready `state` is false, which gives no pages below, and the group
  // order page then stands alone at index 0.
  const below = constructRouteForGroupOrderAuthFlow({
    state: navigationRef.isReady() && navigationRef.getRootState(),
    isCustomer: isCustomerApp(),
    isTabStack: isTabStack(rootRoutes()[0]?.state?.type),
    town: textOf(town),
    slug_name: textOf(slug_name),
  });
  const page = {
    name: GROUP_ORDERING,
    params: { ...params, town: textOf(town), slug_name: textOf(slug_name) },
  };
  // The page is appended last, so the count of those below is its index: with the list and the
  // menu below, 2.
  navigateReset(below.length, [...below, page]);
}

/** Does what the user was about to do when he had to sign in. */
export function* finishPending({ redirectScreen, redirectParams }: Redirection) {
  // Without params every flag is undefined, so only the basket step can still run.
  const params = redirectParams ?? {};
  const isForMenu = redirectScreen === MENU;
  if (isForMenu && params.isFromFavourite) yield* setFavourite(params);
  if ((yield* select(selectCartItems)).length > 0)
    yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
  const groupId = idOf(params.groupId);
  if (isForMenu && params.isFromGroupOrderRedirect && groupId) yield* joinGroupOrder(groupId);
  if (redirectScreen === GROUP_ORDERING && params.isGroupOrderRedirect) openGroupOrdering(params);
}
