import { lowerCaseTable } from '#/K3VBaseModule/Analytics/lowerCaseTable';

/** The element part of the test ids of orders. */
export const VIEW_ID = lowerCaseTable([
  'REORDER_DESC_TXT',
  'REORDER_MIN_QTY_MISSING_LIST',
  'REORDER_MIN_QTY_MISSING_LABEL',
]);
