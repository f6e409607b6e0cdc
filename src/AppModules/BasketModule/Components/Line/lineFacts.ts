import { shallowEqual } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import { selectDealItemsObject } from '#/AppModules/MenuModule/MenuSelectors';
import { isItemCommentEnabled } from '#/AppModules/MenuModule/Utils/storeRules';
import { checkIsItemPrepTimeEnabled } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectGroupOrdering } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import {
  selectDualPricePercentage,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { safeArray, textOrNothing } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import {
  selectGroupOrderData,
  selectGroupOrderStatus,
  selectIsOwnLine,
  selectLineOwner,
} from '../../BasketGroupSelectors';
import type { BasketLine } from '../../BasketModels';
import { isBasketFreeze } from '../../Utils/basketStatus';
import { isSameUser } from '../../Utils/customers';

/** In a group the creator changes every line, the others their own, and nobody once it is locked. */
export function selectIsLineEditable(state: RootState, member: LooseNumber | Missing): boolean {
  if (!selectGroupOrdering(state)) return true;
  if (isBasketFreeze(selectGroupOrderStatus(state))) return false;
  const { userId: creator } = selectGroupOrderData(state) ?? {};
  return isSameUser(creator, selectLineOwner(state)) || selectIsOwnLine(state, member);
}

/** Why an order that was placed again has less of the line than before. */
function selectQuantityWarning(state: RootState, lineId: LooseNumber | Missing) {
  const added = safeArray(state.orderManagementState.reOrderDetails?.added_items);
  const entry = added.find((one) => String(valueAt(one, ['id'])) === String(lineId));
  return textOrNothing(valueAt(entry, ['order_quantity_warning']));
}

/** What a line reads of the store: only values that rarely change, so that it rarely draws again. */
export const useLineFacts = ({ id, customer_id }: BasketLine, viewMode: boolean) =>
  useAppSelector(
    (state) => ({
      isEditable: viewMode || selectIsLineEditable(state, customer_id),
      // The takeaway of an order that was placed may not be the one that is shown.
      showsNotes:
        viewMode ||
        isItemCommentEnabled(selectStoreConfigResponse(state)?.ORDER_ITEM_COMMENT) ||
        Boolean(selectGroupOrdering(state)),
      showsPrepTime: checkIsItemPrepTimeEnabled(state),
      dualPriceFraction: selectDualPricePercentage(state),
      dealItems: selectDealItemsObject(state),
      quantityWarning: selectQuantityWarning(state, id),
    }),
    shallowEqual,
  );
