import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { watchDeparture } from '#/K3VBaseModule/Session/userChange';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { AddOnGroupSection, NestedAddonRecord } from '../AddOnModels';

/** All that a customer has chosen in a dish's sheet. */
export interface DishChoice {
  /** The groups as they were before the first tap. */
  readonly built: readonly AddOnGroupSection[];
  readonly sections: readonly AddOnGroupSection[];
  /** Those that a choice has taken off the sheet. */
  readonly left: readonly AddOnGroupSection[];
  readonly nested: readonly NestedAddonRecord[];
  readonly quantity: number;
  readonly note: string;
}

interface Dish {
  readonly id?: LooseNumber;
}

interface Unsent {
  readonly dish: Dish;
  readonly choice: DishChoice;
  readonly hasUserGone: () => boolean;
}

const sent = new WeakMap<Dish, DishChoice>();
let unsent: Unsent | undefined;

/** The sheet closes before the service has answered. */
export const rememberChoice = (dish: Dish, choice: DishChoice) => sent.set(dish, choice);

/** The basket didn't take the dish: its next sheet opens as this one was left. */
export function keepUnsent(dish: Dish) {
  const choice = sent.get(dish);
  if (choice) unsent = { dish, choice, hasUserGone: watchDeparture() };
}

export const unsentChoice = (dish: Dish): DishChoice | undefined =>
  unsent && isSameId(unsent.dish.id, dish.id) && !unsent.hasUserGone() ? unsent.choice : undefined;

export function forgetUnsent() {
  unsent = undefined;
}
