/*
 * Turns an order's status into the rows of its tracker. A status code first becomes a stage
 * through `getOrderStatusEnum`, and `getDisplayProps` takes that stage: `placesFor` picks the
 * rows, `progressOf` marks each one against the stage, and the row's key finds its wording and
 * picture in two tables made once per call. Rows are compared with `<` and `>=`, so the numbers of
 * the stages must rise in the order in which an order passes them.
 */
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import type { AnimationDocument } from '#/platform/ui/animation/types';
import { ORDER_STATUS, ORDER_TYPE } from '../OrderManagementConstants';
import {
  ORDER_STATUS_ICON_ANIMATION_JSON_BLACK as ICONS,
  ORDER_STATUS_ENUM as STAGE,
  type ThemedIcon,
} from '../OrderStatusAnimations';

/** One of `ORDER_STATUS_ENUM`, but the one that no order reaches. */
export type Stage = Exclude<(typeof STAGE)[keyof typeof STAGE], 3.5>;
/**
 * One key serves the stage number, the wording and the picture, so a new key needs an entry in
 * each of them.
 */
export type StageKey = 'PLACED' | 'COOKING' | 'READY' | 'DELIVERED';

interface StagePlace {
  readonly stageNo: Stage;
  readonly stageKey: StageKey;
  /**
   * Also true for the delivered row once the order is delivered, so a row can be completed and
   * green at once.
   */
  readonly isCompleted: boolean;
  /** A colour of the palette. */
  readonly textColor: 'green' | 'black' | 'textGrey';
}

export interface StageRow extends StagePlace {
  readonly statusText: string;
  /**
   * Undefined where the chosen set has no picture for this row.
   */
  readonly statusIcon: AnimationDocument | undefined;
}

/**
 * Starts as a stage that lies ahead; `progressOf` overrides the last two fields for each call.
 */
const place = (stageKey: StageKey): StagePlace => ({
  stageNo: STAGE[stageKey],
  stageKey,
  isCompleted: false,
  textColor: 'textGrey',
});

export const DEFAULT_DISPLAY_PROPS_COLLECTION = [
  place('PLACED'),
  place('COOKING'),
  place('READY'),
] as const;

/**
 * Holds the very objects of the collection list, so a change to one of them would show in both.
 */
export const DEFAULT_DISPLAY_PROPS = [
  ...DEFAULT_DISPLAY_PROPS_COLLECTION,
  place('DELIVERED'),
] as const;

/**
 * A Map compares keys without converting them, so '3' and 3 are different keys. Codes that are not
 * listed fall to `STAGE.OTHER` in the lookup.
 */
const STAGE_OF = new Map<unknown, Stage>([
  [ORDER_STATUS.PENDING, STAGE.PLACED],
  [ORDER_STATUS.PLACED, STAGE.PLACED],
  [ORDER_STATUS.ACCEPTED, STAGE.COOKING],
  [ORDER_STATUS.COOKING, STAGE.COOKING],
  [ORDER_STATUS.SENT, STAGE.READY],
  [ORDER_STATUS.DELIVERED, STAGE.DELIVERED],
  [ORDER_STATUS.HIDDEN, STAGE.DELIVERED],
  [ORDER_STATUS.MANAGER_DELETED, STAGE.DELIVERED],
  [ORDER_STATUS.DELETED, STAGE.DELIVERED],
  [ORDER_STATUS.NOT_USED, STAGE.DELIVERED],
]);

/** How far an order is. Codes are texts: a number is none, but the one of a card's payment. */
export const getOrderStatusEnum = (status: unknown): Stage => STAGE_OF.get(status) ?? STAGE.OTHER;

/**
 * Any other type, a missing one included, is treated as a delivery.
 */
const isCollection = (orderType: Text) => orderType === ORDER_TYPE.COLLECTION;

/** A delivery shows that it is on the way only once it is. */
function placesFor(stage: Stage, orderType: Text): readonly StagePlace[] {
  if (isCollection(orderType)) return DEFAULT_DISPLAY_PROPS_COLLECTION;
  // At stage 2 a delivery has three rows; at stage 3 the fourth appears between preparing and
  // delivered.
  return stage >= STAGE.READY
    ? DEFAULT_DISPLAY_PROPS
    : DEFAULT_DISPLAY_PROPS.filter(({ stageKey }) => stageKey !== 'READY');
}

/**
 * At stage 3, rows 1 and 2 are completed and black, row 3 is green and row 4 is grey.
 * `STAGE.OTHER` has no row of its own, and it leaves all rows grey because its number lies below
 * that of the first row.
 */
function progressOf(stageNo: Stage, stage: Stage): Pick<StagePlace, 'isCompleted' | 'textColor'> {
  const isCurrent = stageNo === stage;
  // A delivered order has no later stage that would complete its last row, hence the second
  // condition. It also completes all three rows of a collection, which has no delivered row.
  if (stageNo < stage || stage === STAGE.DELIVERED)
    return { isCompleted: true, textColor: isCurrent ? 'green' : 'black' };
  return { isCompleted: false, textColor: isCurrent ? 'green' : 'textGrey' };
}

function getStatusText(orderType: Text, isShop: boolean, texts: Texts): Record<StageKey, string> {
  return {
    PLACED: texts.PLACED,
    COOKING: isShop ? texts.PACKING : texts.COOKING,
    READY: isCollection(orderType) ? texts.ORDER_READY : texts.ON_THE_WAY,
    DELIVERED: texts.ORDER_DELIVERED,
  };
}

type IconSet = Readonly<Partial<Record<StageKey, AnimationDocument | ThemedIcon>>>;

function getAnimationForCollectionBasedOnCurrentStatus(stage: Stage): IconSet {
  if (stage === STAGE.COOKING) return ICONS.COLLECTION_TYPE_WITH_STAGE_2;
  if (stage === STAGE.READY) return ICONS.COLLECTION_TYPE_WITH_STAGE_3;
  if (stage === STAGE.DELIVERED) return ICONS.COLLECTION_TYPE_WITH_STAGE_4;
  return ICONS.COLLECTION_TYPE_WITH_STAGE_1;
}

function getAnimationForDeliveryBasedOnCurrentStatus(
  stage: Stage,
  isShop: boolean,
  isPacked: boolean,
): IconSet {
  // There is no default, so under strict checking a new stage without a case is a type error.
  switch (stage) {
    case STAGE.OTHER:
      return ICONS.DELIVERY_TYPE_WITH_STAGE_1;
    case STAGE.PLACED:
      // The later spread replaces pictures that have the same key; spreading `false` adds nothing.
      return {
        ...ICONS.DELIVERY_TYPE_WITH_STAGE_1,
        ...(isShop && ICONS.GROCERY_DELIVERY_COOKING_SILVER),
      };
    case STAGE.COOKING:
      return {
        ...ICONS.DELIVERY_TYPE_WITH_STAGE_2,
        ...((isShop || isPacked) && ICONS.GROCERY_DELIVERY_COOKING_GREEN),
      };
    case STAGE.READY:
      return {
        ...ICONS.DELIVERY_TYPE_WITH_STAGE_3,
        ...(isShop && ICONS.GROCERY_DELIVERY_COOKING_BLACK),
      };
    case STAGE.DELIVERED:
      return {
        ...ICONS.DELIVERY_TYPE_WITH_STAGE_4,
        ...(isShop && ICONS.GROCERY_DELIVERY_COOKING_BLACK),
      };
  }
}

const getStatusIcon = (orderType: Text, stage: Stage, isShop: boolean, isPacked: boolean) =>
  isCollection(orderType)
    ? getAnimationForCollectionBasedOnCurrentStatus(stage)
    : getAnimationForDeliveryBasedOnCurrentStatus(stage, isShop, isPacked);

/**
 * Tells a light and dark pair from a plain animation by its key, so an animation document must not
 * have a top-level `dark` of its own.
 */
const isThemed = (icon: AnimationDocument | ThemedIcon): icon is ThemedIcon => 'dark' in icon;

interface StageLook {
  readonly texts?: Texts;
  readonly isDark?: boolean;
}

/**
 * The stages that the tracker shows, in their order. `productFlag` says that this app's orders are
 * packed, not cooked.
 */
export function getDisplayProps(
  stage: Stage,
  orderType: Text,
  notRestaurant = false,
  productFlag = false,
  { texts = LOCALIZATION_STRINGS, isDark = false }: StageLook = {},
): readonly StageRow[] {
  const labels = getStatusText(orderType, notRestaurant, texts);
  const icons = getStatusIcon(orderType, stage, notRestaurant, productFlag);
  return placesFor(stage, orderType).map((row) => {
    const icon = icons[row.stageKey];
    // The progress must be spread after the row, or the defaults of the shared constant would win.
    // The new object leaves that constant unchanged.
    return {
      ...row,
      ...progressOf(row.stageNo, stage),
      statusText: labels[row.stageKey],
      statusIcon: icon && isThemed(icon) ? icon[isDark ? 'dark' : 'light'] : icon,
    };
  });
}
