import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isEmptyObject, isSameId } from '#/K3VBaseModule/Utils/Guards';

/** The suggestions that aren't in the basket. */
export const getRecommendationItemsBasedOnBaskItems = <
  Item extends { readonly id?: LooseNumber | null },
>(
  items: readonly Item[] = [],
  lines: readonly { readonly id?: LooseNumber | null }[] = [],
): readonly Item[] => items.filter(({ id }) => !lines.some((line) => isSameId(line.id, id)));

/** The suggestions that have not been added yet. */
export function getRecommendationItems<Item extends { readonly id?: LooseNumber }>(
  items: readonly Item[] = [],
  added: Readonly<Record<string, unknown>> | null = {},
): readonly Item[] {
  return isEmptyObject(added) ? items : items.filter(({ id }) => !added?.[String(id)]);
}

/** True: no suggestions this time. They show at every `frequency`-th count, `maximum` times in all. */
export const findLimitExceedOrNot = (
  count: number,
  frequency: number | Missing,
  maximum: number,
): boolean => !frequency || count / frequency >= maximum || count % frequency !== 0;
