import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isOpenFor } from '#/K3VBaseModule/Utils/openStatus';

interface Question {
  readonly storeConfig: StoreConfiguration | Missing;
  readonly orderType: Text;
}

/** Whether the takeaway takes an order of this type for right now. */
export const checkIsASAPPossible = ({ storeConfig, orderType }: Question): boolean =>
  isOpenFor(storeConfig, orderType);
