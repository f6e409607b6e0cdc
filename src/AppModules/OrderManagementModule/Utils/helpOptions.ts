/*
 * Builds the rows of help for an order and the reasons for cancelling it. The full lists are made
 * first; the functions for ongoing and previous orders then filter them by the order's age, status
 * and payment, with the rules from helpRules. Each call returns new objects, so a caller's list
 * shares nothing with another's. The last functions turn a type into a view name and judge a
 * chosen reason together with the typed text.
 */
import { HELP_OPTIONS_TYPE } from '#/AppModules/SupportModule/SupportConstants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isLessThen8Min } from '#/K3VBaseModule/Utils/Dates';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { OrderRecord } from '../OrderManagementModels';
import { isCancelWindowOpen, isCashOrder, isNonCancelledOrder } from './helpRules';

/** One thing that the customer can get help with. */
export interface HelpOption {
  /**
   * Unique within one list only: id 1 is WHERE_IS_MY_ORDER for an ongoing order and
   * ORDER_NOT_DELIVERED for a previous one. Use `type` to tell options apart.
   */
  readonly id: number;
  readonly type: (typeof HELP_OPTIONS_TYPE)[keyof typeof HELP_OPTIONS_TYPE];
  readonly title: string;
  /** A press opens an answer below the row; otherwise it acts at once. */
  readonly isDropDownAvailable: boolean;
  /**
   * Absent on the last option for previous orders, so read undefined like false.
   */
  readonly isChatButtonAvailable?: boolean;
  readonly isTakeawayButtonAvailable?: boolean;
}

export interface CancelReason {
  readonly id: number;
  readonly title: string;
  /** What the takeaway is told, unless the customer types the reason. */
  readonly reason: string;
  /**
   * Decides what isCancelBtnDisabled expects: a reason with a text field needs valid text, and one
   * without it must have none.
   */
  readonly isTextFieldAvailable: boolean;
}

const TYPE = HELP_OPTIONS_TYPE;

/** For an order under way. */
export function OnGoingOrderHelpData(
  hideWhereIsMyOrder = false,
  includeCancel = true,
): readonly HelpOption[] {
  // Texts are read on each call, not once at import, so a list made later picks up texts that have
  // changed since.
  const texts = LOCALIZATION_STRINGS;
  const options: readonly HelpOption[] = [
    {
      id: 1,
      type: TYPE.WHERE_IS_MY_ORDER,
      title: texts.WHERE_IS_MY_ORDER,
      isDropDownAvailable: false,
      isChatButtonAvailable: true,
      isTakeawayButtonAvailable: true,
    },
    {
      id: 2,
      type: TYPE.EDIT_ORDER_INSTRUCTIONS,
      title: texts.EDIT_ORDER_INSTRUCTIONS_TEXT,
      isDropDownAvailable: true,
      isChatButtonAvailable: false,
      isTakeawayButtonAvailable: true,
    },
    {
      id: 3,
      type: TYPE.UNABLE_TO_REACH_TAKEAWAY,
      title: texts.UNABLE_REACH_TA_TEXT,
      isDropDownAvailable: true,
      isChatButtonAvailable: true,
      isTakeawayButtonAvailable: true,
    },
    {
      id: 4,
      type: TYPE.CANCEL_ORDER,
      title: texts.CANCEL_ORDER_TEXT,
      isDropDownAvailable: true,
      isChatButtonAvailable: false,
      isTakeawayButtonAvailable: true,
    },
    {
      id: 5,
      type: TYPE.SOME_THINGS_ELSE,
      title: texts.SOME_THINGS_ELSE_TEXT,
      isDropDownAvailable: false,
      isChatButtonAvailable: true,
      isTakeawayButtonAvailable: true,
    },
  ];
  // Filtering keeps the ids as they are: with the first row hidden and cancelling left out, 2, 3
  // and 5 remain. Don't use an id as a position.
  return options.filter(
    ({ type }) =>
      (includeCancel || type !== TYPE.CANCEL_ORDER) &&
      (!hideWhereIsMyOrder || type !== TYPE.WHERE_IS_MY_ORDER),
  );
}

/** For an order that is over. */
export function PreviousOrderHelpData(): readonly HelpOption[] {
  const texts = LOCALIZATION_STRINGS;
  return [
    {
      id: 1,
      type: TYPE.ORDER_NOT_DELIVERED,
      title: texts.ORDER_NOT_DELIVERED,
      isDropDownAvailable: true,
      isChatButtonAvailable: true,
      isTakeawayButtonAvailable: true,
    },
    {
      id: 2,
      type: TYPE.MISSING_ITEMS,
      title: texts.MISSING_ITEMS,
      isDropDownAvailable: false,
      isChatButtonAvailable: false,
      isTakeawayButtonAvailable: true,
    },
    {
      id: 3,
      type: TYPE.DAMAGED_ITEMS,
      title: texts.DAMAGED_ITEMS,
      isDropDownAvailable: true,
      isChatButtonAvailable: true,
      isTakeawayButtonAvailable: true,
    },
    {
      id: 4,
      type: TYPE.REFUND_DELAYS,
      title: texts.REFUND_DELAYS,
      isDropDownAvailable: true,
      isChatButtonAvailable: true,
      isTakeawayButtonAvailable: false,
    },
    {
      id: 5,
      type: TYPE.SOME_THINGS_ELSE,
      title: texts.SOME_THINGS_ELSE_TEXT,
      isDropDownAvailable: false,
    },
  ];
}

/**
 * The ids are fixed and the tests look reasons up by them; the third is the one that takes typed
 * text.
 */
export function CancelOrderReasonsList(): readonly CancelReason[] {
  const texts = LOCALIZATION_STRINGS;
  return [
    {
      id: 1,
      title: texts.TA_NOT_ACCEPTS_ORDERS,
      reason: texts.TA_NOT_ACCEPTS_ORDERS_CANCEL_REASON,
      isTextFieldAvailable: false,
    },
    {
      id: 2,
      title: texts.PLACED_IN_CORRECT_ORDER,
      reason: texts.PLACED_IN_CORRECT_ORDER_CANCEL_REASON,
      isTextFieldAvailable: false,
    },
    {
      id: 3,
      title: texts.MY_REASONS_NOT_LISTED,
      reason: texts.MY_REASONS_NOT_LISTED_CANCEL_REASON,
      isTextFieldAvailable: true,
    },
  ];
}

/**
 * An order can be cancelled from here between its 8th and its 15th minute, until it is accepted.
 * After the 8th minute the row at least tells how to reach the takeaway.
 */
export function getOngoingOrderOptions(
  order: OrderRecord | Missing,
  defaultTimeZone: Text,
  hideWhereIsMyOrder = false,
  includeCancel = true,
): readonly HelpOption[] | undefined {
  // The order's own zone wins, since its placing time is read in it; the default serves only when
  // the order has no valid one.
  const zone = isValidString(order?.time_zone) ? order.time_zone : defaultTimeZone;
  const placedOn = order?.order_placed_on;
  // Undefined says that the order's age can't be told, which differs from a list with rows taken
  // out.
  if (!placedOn || !zone) return undefined;

  const options = OnGoingOrderHelpData(hideWhereIsMyOrder, includeCancel);
  // This check comes before the window's, because a closed window alone can't tell too early from
  // too late: at 7 minutes the row has to go, at 16 it stays and opens an answer.
  if (isLessThen8Min(placedOn, zone))
    return options.filter(({ type }) => type !== TYPE.CANCEL_ORDER);
  if (!isCancelWindowOpen(order, zone)) return options;
  // Within the window, say at 10 minutes, a press on the row acts at once instead of opening the
  // answer. The option is copied because its fields are readonly. If includeCancel was false, no
  // row matches and the list stays as it was.
  return options.map((option) =>
    option.type === TYPE.CANCEL_ORDER ? { ...option, isDropDownAvailable: false } : option,
  );
}

/** Only a cancelled order that wasn't paid in cash can have a refund to wait for. */
export const getPreviousOrderOptions = (order: OrderRecord | Missing): readonly HelpOption[] =>
  PreviousOrderHelpData().filter(
    ({ type }) =>
      type !== TYPE.REFUND_DELAYS || !(isCashOrder(order) || isNonCancelledOrder(order)),
  );

/** "cancel_order" for 4. */
export const getOrderHelpViewType = (type: LooseNumber | Missing): string =>
  Object.entries(TYPE)
    .find(([, value]) => String(value) === String(type))?.[0]
    .toLowerCase() ?? '';

/** True when the buttons may be pressed, whatever the name says. */
export const isCancelBtnDisabled = (text: Text, reason: CancelReason | Missing): boolean =>
  !!reason && reason.isTextFieldAvailable === isValidString(text);
