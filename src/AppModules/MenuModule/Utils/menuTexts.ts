import { getConvertMinutesToTime } from '#/AppModules/QuickCheckoutModule/Utils/readyTime';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  isAUSApp,
  isIrelandApp,
  isNZApp,
  isUKApp,
  isUSApp,
} from '#/K3VBaseModule/Utils/CountryFields';
import { isCustomerApp, isFranchiseApp } from '#/K3VBaseModule/Utils/Flavour';
import { isMoreZero, isValidElement, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isGiftStore, isGroceryType, isRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { settings } from '#/platform/build/settings';

type CountryId = LooseNumber | Missing;

interface MenuCard {
  readonly name?: Text;
  readonly town?: Text;
  readonly cuisines?: Text;
  /** The brand of a franchise. */
  readonly clientType?: Text;
  readonly isGrocery?: boolean;
}

function marketplaceHeadline(country: CountryId, isGrocery?: boolean) {
  if (!isUKApp(country)) return texts.ORDER_NOW_PAGE_HEADLINE;
  return isGrocery ? texts.ORDER_NOW_PAGE_GROCERY_HEADLINE_UK : texts.ORDER_NOW_PAGE_HEADLINE_UK;
}

function marketplaceContent(country: CountryId, isGrocery?: boolean) {
  if (isAUSApp(country) || isNZApp(country)) return texts.ORDER_NOW_PAGE_CONTENT_AUS_AND_NZ;
  if (isUSApp(country) || isIrelandApp(country)) return texts.ORDER_NOW_PAGE_CONTENT_USA_IRE;
  return isGrocery ? texts.ORDER_NOW_PAGE_CONTENT_GROCERY : texts.ORDER_NOW_PAGE_CONTENT;
}

/** What a menu's page says about its takeaway. */
export function getTitleAndDescriptionForMenuCard(country: CountryId, card: MenuCard) {
  const { name, town, cuisines, clientType, isGrocery } = card;
  const isComplete = [name, town, cuisines].every(isValidElement);
  const filled = (content: string) => texts.formatString(content, name, town, cuisines, clientType);
  const nothing = { title: '', description: '' };

  if (isCustomerApp()) {
    const description = filled(texts.ORDER_NOW_PAGE_CONTENT_NATIVE);
    return isComplete ? { title: texts.ORDER_NOW_PAGE_HEADLINE_NATIVE, description } : nothing;
  }
  if (isFranchiseApp()) {
    if (!isComplete || !isValidElement(clientType)) return nothing;
    const description = filled(texts.ORDER_NOW_PAGE_CONTENT_FRANCHISE);
    return { title: texts.ORDER_NOW_PAGE_HEADLINE, description };
  }
  return {
    title: marketplaceHeadline(country, isGrocery),
    description: isComplete ? filled(marketplaceContent(country, isGrocery)) : '',
  };
}

const placeholder = (name: string) =>
  `${settings.links.staticHost}/images/placeholder/${name}_noimage.png`;

/** The picture for a subcategory that has none. */
export function getCategoryBannerURL(businessType: Text): string | null {
  if (isGroceryType(businessType)) return placeholder('groceries');
  if (isGiftStore(businessType)) return placeholder('gifts');
  return isRestaurant(businessType) ? placeholder('subcat') : null;
}

export const getItemPrepTimeText = (
  minutes?: LooseNumber | null,
  own: Texts = texts,
): string | null =>
  isMoreZero(minutes)
    ? own.formatString(own.ITEM_PREP_TIME, getConvertMinutesToTime(minutes, own))
    : null;

/** Day 1 is Sunday. */
const DAYS = [
  'SUNDAYS',
  'MONDAYS',
  'TUESDAYS',
  'WEDNESDAYS',
  'THURSDAYS',
  'FRIDAYS',
  'SATURDAYS',
] as const;

/** "13:05:00" is "01:05 PM"; what is no time gives nothing. */
function twelveHour(time: Text): string | undefined {
  const [, hour, minute] = /^\s*(\d{1,2}):(\d{1,2})/.exec(time ?? '') ?? [];
  if (!hour || !minute) return undefined;
  const shownHour = String(Number(hour) % 12 || 12).padStart(2, '0');
  return `${shownHour}:${minute.padStart(2, '0')} ${Number(hour) >= 12 ? 'PM' : 'AM'}`;
}

/** When an offer holds, from its days ("2, 3") and hours. */
export function getApplicableDays(days: Text, startTime?: Text, endTime?: Text): string {
  if (!isValidString(days)) return '';
  const named = days.split(',').flatMap((day) => DAYS[Number(day) - 1] ?? []);
  const [start, end] = [twelveHour(startTime), twelveHour(endTime)];
  if (DAYS.every((day) => named.includes(day)))
    return start && end
      ? texts.formatString(texts.AVAILABLE_DAILY_FROM, start, end)
      : texts.AVAILABLE_ON_ALL_DAYS;
  const list = named.map((day) => texts[day]).join(', ');
  const template = start && end ? texts.AVAILABLE_ON_FROM : texts.AVAILABLE_ON;
  return texts.formatString(template, list, start, end);
}
