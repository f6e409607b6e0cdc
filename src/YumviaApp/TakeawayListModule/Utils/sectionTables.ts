/*
 * Builds fresh, empty sections for a town's page and for the offers list, with their titles, ids
 * and limits. The takeaways are chosen elsewhere and put into `data`. `min` and `key` differ
 * between the two tables: for a town they are a floor for discounts and a count of takeaways, for
 * the offers the two ends of a percentage band.
 */
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import type { ColorName } from '#/K3VBaseModule/UI/Theme/Palettes';
import type { ListSection } from '../TakeawayListModels';

/** The sections of a town's page; `key` is the most takeaways that one keeps. */
export function locationFilterData(): ListSection[] {
  const texts = LOCALIZATION_STRINGS;
  const section = (id: number, title: string, subTitle: string): ListSection => ({
    id,
    key: 4,
    min: 0,
    title,
    subTitle,
    icon: FONT_ICON.SPARKLE,
    iconColor: '',
    data: [],
  });
  // The floor of 10 set below is compared strictly when the section is filled, so a best discount
  // of 10 stays out and 11 gets in.
  const offers = section(1, texts.formatString(texts.OFFERS_NEAR, '10'), texts.DISCOVER_DELICIOUS);
  return [
    { ...offers, key: 8, min: 10 },
    section(2, texts.formatString(texts.TOP_RATED_TAKEAWAYS_IN, '30'), texts.DISCOVER_THE_FINEST),
    section(3, texts.formatString(texts.NEW_TAKEAWAYS_IN, '30'), texts.IF_YOUR_FEELING),
    ...[0, 1, 2].map((cuisineId) => ({
      ...section(4 + cuisineId, texts.formatString(texts.TOP_RATED_TAKEAWAYS_IN), ''),
      cuisineId,
    })),
  ];
}

/** The sections of the offers list, each for the best discounts from `min` to `key` percent. */
export function offersBaseData(texts: Texts = LOCALIZATION_STRINGS): ListSection[] {
  // Both ends belong to the band: a discount of 20 goes to the one from 11 to 20, and 21 to the
  // one from 21 to 30.
  const band = (id: number, min: number, key: number, title: string, iconColor: ColorName) => ({
    id,
    min,
    key,
    title,
    subTitle: texts.ON_DELICIOUS,
    icon: FONT_ICON.DISCOUNTS_FILL,
    iconColor,
    data: [],
  });
  return [
    band(1, 31, 100, texts.formatString(texts.OFFER_BASE_ABOVE, '30'), 'orange'),
    band(2, 21, 30, texts.formatString(texts.OFFERS_VALUE, '20', '30'), 'green'),
    band(3, 11, 20, texts.formatString(texts.OFFERS_VALUE, '10', '20'), 'yumviaPrimaryColor'),
    band(4, 0, 10, texts.formatString(texts.OFFERS_UPTO_VALUE, '10'), 'purple'),
  ];
}
