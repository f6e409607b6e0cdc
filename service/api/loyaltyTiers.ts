/*
 * Turns the fixed tiers into the form that the apps read, and fills in category and dish ids when
 * a menu is given. The seeds name categories by their position in the menu, so the ids follow
 * whichever menu is passed in.
 */
import type { LoyaltyTier, TierBonus } from '#/AppModules/ProfileModule/ProfileModels';
import { TIERS } from '../data/loyalty.ts';
import type { Menu } from '../data/menus/buildMenu.ts';

type BonusSeed = (typeof TIERS)[number]['bonuses'][number];

/** Only a takeaway's own scheme can name dishes; a bonus for whatever is ordered has no lists. */
function bonusOf({ points, days, categories, dishes = 0 }: BonusSeed, menu?: Menu): TierBonus {
  // A position that the menu does not have adds nothing to the list.
  const chosen = categories?.flatMap((at) => menu?.categories[at] ?? []);
  // Only the first subcategory of each chosen category counts, and further down only its first few
  // dishes.
  const parts = chosen?.flatMap(({ subcategories }) => subcategories.slice(0, 1));
  return {
    pointsAwarded: points,
    applicableDays: days,
    ...(menu && {
      categoryIds: chosen?.map(({ id }) => id),
      subCategoryIds: parts?.map(({ id }) => String(id)),
      itemIds: parts?.flatMap(({ items }) => items.slice(0, dishes).map(({ id }) => String(id))),
    }),
  };
}

export const loyaltyTiers = (menu?: Menu): LoyaltyTier[] =>
  TIERS.map(({ name, from, bonuses }, at) => {
    // A tier ends one point below the next: if that starts at 500, this one ends at 499. The last
    // has no end, told as null.
    const next = TIERS[at + 1]?.from;
    return {
      tierName: name,
      rangeStartsFrom: from,
      rangeEndsAt: next === undefined ? null : next - 1,
      tierBonuses: bonuses.map((bonus) => bonusOf(bonus, menu)),
    };
  });
