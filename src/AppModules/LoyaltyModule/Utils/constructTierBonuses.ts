/*
 * Turns a tier's bonuses into sentences, one for each bonus. The bonuses are split by today's
 * weekday, then each one's category ids are looked up in the menu and described by name. Ids that
 * the menu lacks drop out silently.
 */
import type { MenuCategory } from '#/AppModules/MenuModule/MenuModels';
import type { TierBonus } from '#/AppModules/ProfileModule/ProfileModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { getTodaysDay } from '#/K3VBaseModule/Utils/Dates';
import { plainFigure } from '#/K3VBaseModule/Utils/Formatting';

/**
 * Compares as text, so "5" finds 5. A missing list contains nothing.
 */
const has = (ids: readonly LooseNumber[] | undefined, id: LooseNumber | undefined) =>
  ids?.some((one) => String(one) === String(id)) ?? false;

/**
 * A dish is named only if both its subcategory and its own id are listed; otherwise the category's
 * name stands alone, as "Pizza" instead of "Pizza (Marinara)".
 */
function describe(category: MenuCategory, { subCategoryIds, itemIds }: TierBonus) {
  const items = (category.subcat ?? [])
    .filter(({ id }) => has(subCategoryIds, id))
    .flatMap(({ item }) => item ?? [])
    .filter(({ id }) => has(itemIds, id));
  const names = items.map(({ name }) => name).join(', ');
  return names ? `${category.name} (${names})` : `${category.name}`;
}

/**
 * A day without a translation stays as it came.
 */
const dayName = (day: string) => LOCALIZATION_STRINGS.findText(day)?.toUpperCase() ?? day;

/** A tier's extra points in words, those of today first; without a menu their dishes have no names. */
export function constructTierBonuses(
  bonuses: readonly TierBonus[] | Missing,
  menu: readonly MenuCategory[] | Missing,
): readonly string[] {
  if (!bonuses || !menu?.length) return [];
  const { YOU_WILL_BE_AWARDED, POINTS, FOR, ON } = LOCALIZATION_STRINGS.LOYALTY_POINTS_NEW;
  const today = getTodaysDay().toUpperCase();
  const isToday = ({ applicableDays }: TierBonus) =>
    applicableDays?.some((day) => day.includes(today)) ?? false;
  // Two filters keep the given order within each half.
  const sorted = [...bonuses.filter(isToday), ...bonuses.filter((bonus) => !isToday(bonus))];
  return sorted.map((bonus) => {
    const dishes = (bonus.categoryIds ?? [])
      .flatMap((id) => menu.find((category) => has([id], category.id)) ?? [])
      .map((category) => describe(category, bonus))
      .join(', ');
    const what = dishes && `${FOR} ${dishes}`;
    const days = (bonus.applicableDays ?? []).map(dayName).join(', ');
    return [YOU_WILL_BE_AWARDED, plainFigure(bonus.pointsAwarded), POINTS, what, ON, days].join(
      ' ',
    );
  });
}
