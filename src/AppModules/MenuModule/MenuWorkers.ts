/*
 * Gathers the workers that `MenuSaga` names by string, so one import brings them all. An export
 * renamed here has to be renamed there too.
 */
import { filterMenu } from './Workers/filterMenu';
import { makeMenuAddons } from './Workers/makeMenuAddons';

export { makeGetMenuAddonApiCall } from './Workers/addOnLoad';
export { getMenuForSubcat } from './Workers/getMenuForSubcat';
export { makeGetMenuApiCall } from './Workers/makeGetMenuApiCall';
export { checkMenuRestrictionSaga, makePostMenuRestrictionCall } from './Workers/menuAccess';
export { updateChangeOrderType, updateMenuOrderType } from './Workers/orderTypeChange';

/** For an action that carries none of the filter's options. */
export const filterMenuAgain = () => filterMenu();

/**
 * Leaves out the action, so that `makeMenuAddons` doesn't receive it as an argument.
 */
export const loadMissingAddons = () => makeMenuAddons();
