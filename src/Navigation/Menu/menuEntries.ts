/*
 * Builds the ordered list of header sections from plain inputs and texts, without hooks or store
 * access. menuEntries picks the customer or the marketplace builder by flavour, drops the sections
 * that came back as false, appends the account entry and then slips the gift cards into second
 * place. The order of the arrays is the order on screen.
 */
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { PlainKey, PlainName } from '#/K3VBaseModule/Navigation/RouteTypes';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/** One section link of the wide header. */
export interface NavigationMenuEntry {
  readonly title: string;
  readonly icon: IconName;
  readonly selectedIcon: IconName;
  readonly routeName: PlainName;
  readonly badgeText?: string;
  /**
   * Set only on the last entry, whose visible title is the general "more" text; this carries the
   * account wording for screen readers.
   */
  readonly screenReaderOnly?: string;
}

export interface MenuInputs {
  readonly currentRoute: string;
  readonly isSignedIn: boolean;
  /** Continues as a guest, with a profile of that name. */
  readonly hasGuestProfile: boolean;
  readonly isGroupParticipant: boolean;
  readonly skipLocation: boolean;
  readonly showsGrocery: boolean;
  readonly showsTop10: boolean;
  readonly showsOffers: boolean;
  readonly showsGiftCard: boolean;
  readonly isNewDineInFlow: boolean;
  readonly event: 'none' | 'noTable' | 'tableChosen' | 'over';
  readonly hasTableBooking: boolean;
  readonly hasReviews: boolean;
  readonly extraPage: string | undefined;
}

/**
 * False marks a section that is not shown. Only false is filtered out later, so a condition must
 * not leave undefined or an empty string here; that is why extraPage is tested with a ternary and
 * not with &&.
 */
type Sections = readonly (NavigationMenuEntry | false)[];
/**
 * The second name is for the selected state. Top 10 gives the same icon twice, so its icon doesn't
 * change shape when selected.
 */
type Icons = [icon: keyof typeof FONT_ICON, selectedIcon: keyof typeof FONT_ICON];

const entry = (
  title: string,
  [icon, selectedIcon]: Icons,
  route: PlainKey,
  rest?: Pick<NavigationMenuEntry, 'badgeText' | 'screenReaderOnly'>,
): NavigationMenuEntry => ({
  title,
  icon: FONT_ICON[icon],
  selectedIcon: FONT_ICON[selectedIcon],
  routeName: SCREEN_OPTIONS[route].route_name,
  ...rest,
});

/**
 * The offers link appears only while one of these screens is open. From the order history, for
 * example, it is hidden even with showsOffers on.
 */
const LIST_SCREENS: readonly string[] = [
  SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name,
  SCREEN_OPTIONS.CUISINE_BASED_TA_LIST_SCREEN.route_name,
  SCREEN_OPTIONS.GROCERY.route_name,
  SCREEN_OPTIONS.OFFERS.route_name,
];

const ORDER_ICONS: Icons = ['Order', 'ORDER_TAB_FILL'];

function marketplaceEntries(inputs: MenuInputs, texts: Texts): Sections {
  const { isGroupParticipant, skipLocation, currentRoute } = inputs;
  // Someone taking part in a group order keeps only Top 10, the gift cards and the account entry,
  // as far as those are enabled.
  const isFree = !isGroupParticipant;
  const home: PlainKey = skipLocation ? 'HOME_SCREEN' : 'TAKEAWAY_LIST_SCREEN';
  const showsOffers = inputs.showsOffers && LIST_SCREENS.includes(currentRoute);
  return [
    isFree && entry(texts.HOME, ['HOME', 'HOME_FILL'], home),
    isFree && inputs.showsGrocery && entry(texts.GROCERY, ['GROCERY', 'GROCERY_FILL'], 'GROCERY'),
    isYumviaApp() &&
      inputs.showsTop10 &&
      entry(texts.TOP_10, ['SPARKLE', 'SPARKLE'], 'TOP_10_LIST', { badgeText: texts.NEW }),
    isFree && showsOffers && entry(texts.OFFER_TEXT, ['DISCOUNTS', 'DISCOUNTS_FILL'], 'OFFERS'),
    isFree && entry(texts.ORDERS, ORDER_ICONS, 'ORDER_HISTORY'),
  ];
}

/**
 * Where "order now" leads for each state of an event. The Record type makes the compiler demand a
 * target when a new state is added to MenuInputs.
 */
const ORDER_NOW: Record<MenuInputs['event'], PlainKey> = {
  none: 'MENU_SCREEN',
  tableChosen: 'MENU_SCREEN',
  over: 'EVENT_ORDER',
  noTable: 'TABLE_SELECTION',
};

function customerEntries(inputs: MenuInputs, texts: Texts): Sections {
  const { event, extraPage } = inputs;
  // An empty list here leaves just the account entry, since menuEntries also withholds the gift
  // cards in this flow.
  if (inputs.isNewDineInFlow) return [];
  // Any event, whatever its state, hides table booking and points the "about" entry at the event's
  // page.
  const hasEvent = event !== 'none';
  // A tablet's app has no start page beside the menu.
  const about: PlainKey = isWeb() ? 'HOME_SCREEN' : 'TAKEAWAY_DETAILS';
  return [
    entry(texts.ORDER_NOW, ['CUISINES', 'CUISINES_FILL'], ORDER_NOW[event]),
    entry(
      texts.ABOUT_TEXT,
      ['INFO_ICON_UNFILLED', 'INFO_ICON_FILLED'],
      hasEvent ? 'EVENT_ORDER' : about,
    ),
    entry(texts.ORDERS, ORDER_ICONS, 'ORDER_HISTORY'),
    inputs.hasTableBooking &&
      !hasEvent &&
      entry(texts.TABLE_BOOKING, ['TABLE', 'TABLE_FILL'], 'TABLE_BOOKING'),
    inputs.hasReviews && entry(texts.REVIEWS, ['STAR_STROKE', 'STAR_FILL'], 'VIEW_ALL_REVIEWS'),
    extraPage ? entry(extraPage, ['EXTRA_PAGE', 'EXTRA_PAGE_FILL'], 'EXTRA_SCREEN') : false,
  ];
}

/** The sections that this user sees now, in their order. */
export function menuEntries(inputs: MenuInputs, texts: Texts): readonly NavigationMenuEntry[] {
  const sections = isCustomerApp()
    ? customerEntries(inputs, texts)
    : marketplaceEntries(inputs, texts);
  const hasAccount = inputs.isSignedIn || inputs.hasGuestProfile;
  // The account entry closes the list, so it becomes the first when no section is left. A group
  // participant without Top 10 thus sees the account, then the gift cards.
  const [first, ...others] = [
    ...sections.filter((section) => section !== false),
    entry(
      texts.MORE_TXT,
      ['DASHBOARD', 'DASHBOARD_FILL'],
      hasAccount ? 'ACCOUNT' : 'SOCIAL_LOGIN',
      {
        screenReaderOnly: texts.MY_ACCOUNT,
      },
    ),
  ];
  const giftCard =
    inputs.showsGiftCard && !inputs.isNewDineInFlow
      ? [entry(texts.GIFT_CARD, ['GIFT', 'GIFT_FILL'], 'GIFT_CARDS')]
      : [];
  return first ? [first, ...giftCard, ...others] : giftCard;
}
