import type { AppAction } from '#/App/allActions';
import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { GIFT_CARD_TYPE } from './GiftCardActions';
import type { GiftCardState } from './GiftCardModels';

const initialState: GiftCardState = {
  giftCardEnabled: '',
  giftCardCode: '',
  total: '',
  giftCardResp: '',
  giftCard: '',
  giftCardBalance: '',
  giftCardServiceProvider: '',
  cardRefId: '',
  loaderStatus: false,
  cardCode: false,
};

export function giftCardReducer(state = initialState, action: AppAction): GiftCardState {
  switch (action.type) {
    case GIFT_CARD_TYPE.GIFT_CARD_ENABLED:
      return { ...state, giftCardEnabled: action.payload };
    case GIFT_CARD_TYPE.APPLY_GIFT_CARD_CODE:
      return { ...state, giftCardCode: action.payload, loaderStatus: false };
    case GIFT_CARD_TYPE.GET_GIFT_CARD_CODE_ACTION: {
      const { setGiftCardCode, total } = action.payload;
      return { ...state, giftCard: setGiftCardCode, total };
    }
    case GIFT_CARD_TYPE.GIFT_CARD_SUCCESS:
      return { ...state, giftCardResp: action.payload };
    case GIFT_CARD_TYPE.GIFT_CARD_BALANCE: {
      const { giftCardBalance, cardRefId, cardCode } = action.payload || {};
      return { ...state, giftCardBalance, cardRefId, cardCode };
    }
    case GIFT_CARD_TYPE.GIFT_CARD_CART_DATA: {
      const { cardRefId, amount, cardCode, giftCardServiceProvider } = action.data;
      return {
        ...state,
        cardRefId: cardRefId || state.cardRefId,
        amount: amount || state.amount,
        cardCode,
        giftCardServiceProvider,
      };
    }
    case GIFT_CARD_TYPE.UPDATE_LOADER_STATE:
      return { ...state, loaderStatus: action.payload };
    case GIFT_CARD_TYPE.RESET_GIFT_CARD_RESP:
    case BASKET_TYPE.RESET_BASKET:
    // Else it would pay for the next basket.
    case TYPES_CONFIG.RESET_EXPIRED_BASKET:
    case BASKET_TYPE.ORDER_PLACED_SUCCESSFULLY:
    case ORDER_MANAGEMENT_TYPE.RE_ORDER_SUCCESS:
      return initialState;
    case ORDER_MANAGEMENT_TYPE.BRING_BACK_BASKET:
      return action.payload.giftCardstate;
    default:
      return state;
  }
}
