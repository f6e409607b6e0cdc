import type { Act } from '#/K3VBaseModule/Store/actionTypes';
import type { ORDER_MANAGEMENT_TYPE } from './OrderManagementActions';

/** The order slice's action that nothing sends. */
export type OrderStateAction = Act<(typeof ORDER_MANAGEMENT_TYPE)['RESET_PENDING_PREVIOUS_ORDER']>;
