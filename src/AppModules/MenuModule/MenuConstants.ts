import { settings } from '#/platform/build/settings';

// Add-ons

export const ADD_ON_TYPE = { MULTI: 'multi', RADIO: 'radio', TICK: 'tick' } as const;

export const DEFAULT_MODIFIER = 'NONE';

/** An add-on of such a name is no dish: it changes the add-on that is chosen next. */
export const MODIFIER_ADD_ON = {
  NO: 'No',
  LESS: 'Less',
  ON_CHIPS: 'On Chips',
  ON_HYPHEN_CHIPS: 'On-Chips',
  ON_BURGER: 'On Burger',
  ON_HYPHEN_BURGER: 'On-Burger',
  FREE: 'Free',
  ON_HALF: 'On Half',
  ON_HYPHEN_HALF: 'On-Half',
} as const;

export const MODIFIER_ADD_ON_ARRAY = [
  MODIFIER_ADD_ON.NO,
  MODIFIER_ADD_ON.FREE,
  MODIFIER_ADD_ON.ON_CHIPS,
  MODIFIER_ADD_ON.ON_HYPHEN_CHIPS,
  MODIFIER_ADD_ON.ON_BURGER,
  MODIFIER_ADD_ON.ON_HYPHEN_BURGER,
  MODIFIER_ADD_ON.ON_HALF,
  MODIFIER_ADD_ON.ON_HYPHEN_HALF,
  MODIFIER_ADD_ON.LESS,
] as const;

export const MODIFIER_STYLE = { ITALIC: 'italic', CROSS: 'cross' } as const;

/** Never listed, in any letter case. */
export const IGNORE_ADD_ON_NAME = { FREE: 'free' } as const;

export const PRESELECTED_ADDON = { YES: 'YES', NO: 'NO' } as const;

export const REPEAT_ADD_ON = { REPEAT: 'repeat' } as const;

export const ADDON_POSITION = { LEFT: 'LEFT', RIGHT: 'RIGHT', WHOLE: 'WHOLE' } as const;

export const HALF_AND_HALF = 'HALF AND HALF';

export const HALF_AND_HALF_ARRAY = [
  { position: ADDON_POSITION.LEFT, title: 'Left Half' },
  { position: ADDON_POSITION.WHOLE, title: 'Whole' },
  { position: ADDON_POSITION.RIGHT, title: 'Right Half' },
] as const;

/** The maximum of a group or an add-on that names none. */
export const MAX_QUANTITY_MODIFIER = 255;

export const DEFAULT_CATEGORY_INDEX = 0;

export const ROWS_TO_ANIMATE_IN_PARALLEL = 4;

/** A total of zero: the item is priced by its add-ons. */
export const DEFAULT_ITEM_COUPON_ADDON_PRICE = '0.00';

/** The level of an allergen that is really in the dish. */
export const CONTAINS = 'CONTAINS';

// Menu and items

/** The category of this name holds the free items, and is not shown. */
export const FREE = 'free';

export const DEFAULT_ITEM_MINUMUM_QTY = 0;
export const DEFAULT_ITEM_MAXIMUM_QTY = 1000;

/** The values of a takeaway's `default_order_type`. */
export const DEFAULT_ORDER_TYPE = { DELIVERY: 'to', COLLECTION: 'collection' } as const;

/** What another order type or time means for the basket. */
export const ORDER_TYPE_MODAL = {
  SOME_ITEMS_MISSING: 'some_items_missing',
  ALL_ITEMS_MISSING: 'all_items_missing',
} as const;

/** The `approval_list` of a takeaway that shows its menu only to those it has approved. */
export const ENABLED = 'ENABLED';

/** The `keyboardFocus` of a menu that opens without the focus in its search. */
export const NO = 'No';

export const WEB = 'web';

export const MENU_TYPES = { SUBCATEGORY: 'subcategory' } as const;

/** The kinds of rows in the menu's list. */
export const MenuType = {
  CATEGORY: 'category',
  SUBCATEGORY: 'subcategory',
  SUBCATEGORY_DESCRIPTION: 'subcategoryDescription',
  ITEM: 'item',
  ITEM_ROW: 'itemRow',
  EMPTY_ROW: 'emptyRow',
  ROW: 'row',
} as const;

/** The search field's hints when the menu offers none. */
export const MENU_SEARCH_PLACEHOLDER = ['Pizza', 'Burger', 'Pasta', 'Drinks'] as const;

export const SHOW_FULL_ANIMATIONS = { YES: 'yes', NO: 'no' } as const;

/** A rating shows only above this. */
export const MINIMUM_REVIEW_COUNT = 0;

// Layout and input

export const ITEMS_TO_RENDER_BEFORE_FIRST_LOAD = 50;
export const ITEMS_TO_RENDER_POST_FIRST_LOAD = 1000;
export const CATEGORY_TEXT_HEIGHT = 45;
export const LIST_ITEM_HEIGHT = 55;
/** Until the header has been measured. */
export const HAEDER_DEFAULT_HEIGHT = 64;
export const CATEGORY_CARDS_GAP = 15;
export const MAX_ITEM_COUNT_TO_SHOW_AS_GRID_COLUMN = 4;
export const GORUP_ORDER_CRAETOR_POPUP_HEIGHT = 445;
export const defaultCategoryHeight = 223;

/** For watching which section is in view: the margin, and a report at every 5 %. */
export const rootMargin = '-80px';
export const intersectionThreshold = Array.from({ length: 21 }, (_, step) => step / 20);

export const PREP_TIME_GRADIENT = { start: { x: 1.2, y: 0 }, end: { x: 0.2, y: 0 } } as const;

export const ASK_FOR_POSTCODE_MODAL_CONFIG = {
  animationInTiming_default_value: 300,
  animationInTiming_value: 500,
  anitmationIn_fadeInUp: 'fadeInUp',
  default_backDropColor: 'defaultBackdropColor',
  transparant_backDropColor: 'transparent',
} as const;

export const ENTER_KEY_CODE = 13;
export const TAB_KEY_CODE = 9;

// Pictures and sites

/** The size marks in a picture's address, and the one of its large variant. */
export const regexForLowerResolution = /_[456]00./g;
export const higherResolutionPath = '_1280.';

export const IMAGES = settings.links.appDownloadImages;

/** Sites whose menus open with their subcategories, or their categories, folded. */
export const subCatCollapsedTakeaway = settings.links.foldedSubcategoryHosts;
export const collapsedTakeaway = [
  ...subCatCollapsedTakeaway,
  ...settings.links.foldedCategoryHosts,
];
