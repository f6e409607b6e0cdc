/*
 * Names the older points screen and its elements, in tables built from lists of keys that its
 * components look up.
 */
import { lowerCaseTable } from '#/K3VBaseModule/Analytics/lowerCaseTable';

export const SCREEN_NAME = lowerCaseTable(['LOYALTY_SCREEN']);

export const SCREEN_VIEW_ID = lowerCaseTable([
  'LOYALTY_BANNER_VIEW',
  'LOYALTY_POINTS_TEXT',
  'DISABLE_LOYALTY_POINTS_MESSAGE_BANNER_TEXT',
  'ZERO_POINTS_INFO_MESSAGE_TEXT',
  'POINT_LIST',
  'ORDER_DATE_TEXT',
  'ORDER_AMOUNT_TEXT',
  'POINTS_GAINED_TEXT',
]);
