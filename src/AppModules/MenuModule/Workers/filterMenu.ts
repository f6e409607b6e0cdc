import { loadTodaysMenu } from './makeGetMenuApiCall';
import { type FilterOptions, showFilteredMenu } from './showFilteredMenu';

/** Makes of the held menu what the screens show for the order type and the time. */
export function* filterMenu(options: FilterOptions = {}) {
  if ((yield* showFilteredMenu(options)) === 'needsTodaysMenu') yield* loadTodaysMenu();
}
