import type { RootState } from '#/App/rootReducer';
import type { MenuItemRecord } from '#/AppModules/MenuModule/MenuModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { ADD_BUTTON_CONSTANT } from '../BasketConstants';
import type { BasketAddOn, BasketLine, QuantityDirection } from '../BasketModels';
import {
  selectBOGOFResourceID,
  selectLastRepeatAddOnResourceID,
  selectResourceID,
  selectResourceIdFromResponse,
} from '../BasketSelectors';
import { isBOGOItem, isNoOfferItem } from './offerCodes';

/** What a press asks of one line. */
export interface LineChange {
  /** The menu item. */
  readonly id?: LooseNumber;
  readonly item: MenuItemRecord | BasketLine;
  readonly quantity: number;
  readonly quantityType: QuantityDirection;
  /** `item` is the line itself. */
  readonly fromBasket?: boolean;
  /** `quantity` comes on top of what the line has. */
  readonly isMore?: boolean;
  readonly addOns?: readonly BasketAddOn[] | null;
  /** "repeat" for the item's last line. */
  readonly repeatAddOnType?: string | null;
  readonly fromFreeItems?: boolean;
  readonly fromBasketRecommendation?: boolean;
  readonly comments?: string | null;
  /** Only the line's note is to change. */
  readonly isFromItemCommentsSubmit?: boolean;
  readonly isFromUpsell?: boolean;
  readonly isFromReorder?: boolean;
  /** Of a guest in a group order. */
  readonly groupParticipantID?: LooseNumber | null;
  /** On whose menu it was pressed. */
  readonly store?: StoreConfiguration | null;
}

/** One more line, or how many an existing line is to have; 0 removes it. */
export type LineRequest =
  | { readonly lineId?: undefined; readonly quantity: number }
  | { readonly lineId: LooseNumber; readonly quantity: number };

/** An item whose offer the app doesn't know can't be priced, so it isn't sold. */
export const isKnownOffer = ({ item, fromFreeItems }: LineChange): boolean =>
  !item.offer || isNoOfferItem(item.offer) || isBOGOItem(item.offer) || Boolean(fromFreeItems);

/** A selector: what the service is asked for; nothing when there is no such line to take off. */
export function chooseLineRequest(state: RootState, change: LineChange): LineRequest | undefined {
  const { id, item, quantity, fromBasket } = change;

  // Each unit of an offer is a line of its own.
  if (isBOGOItem(item.offer) || change.fromFreeItems) {
    if (change.quantityType === ADD_BUTTON_CONSTANT.ADD) return { quantity };
    const lineId = fromBasket ? item.id : selectBOGOFResourceID(state, item);
    if (!lineId) return undefined;
    return { lineId, quantity: change.isFromItemCommentsSubmit ? quantity : 0 };
  }

  if (change.addOns) return { quantity };
  const selectLine = change.repeatAddOnType ? selectLastRepeatAddOnResourceID : selectResourceID;
  const lineId = fromBasket ? item.id : selectLine(state, id);
  if (!lineId) return quantity > 0 ? { quantity } : undefined;
  const held = change.isMore ? selectResourceIdFromResponse(state, lineId)?.quantity : 0;
  return { lineId, quantity: safeIntValue(held) + quantity };
}
