/*
 * Keeps what the user adds to an order besides dishes: notes, tip, consent, answers to the
 * takeaway's own questions, and the state of a group order. Most cases just copy values from the
 * action. The questions follow an order: they are loaded and flattened, then updated with answers,
 * then validated from the state, until a reset empties them. Notes set here are marked as new,
 * which the cart's reducer relies on to protect them from an older basket.
 */
import type { AppAction } from '#/App/allActions';
import { BASKET_TYPE as TYPE } from '../BasketActions';
import type { BasketState } from '../BasketState';
import {
  checkRequiredEnabled,
  constructFlattenField,
  validateFields,
  withFlags,
} from '../Utils/customFields';

/** What the user adds to the order, and whom he orders with. */
export function orderDetailsReducer(state: BasketState, action: AppAction): BasketState {
  switch (action.type) {
    case TYPE.SET_CONTACT_FREE:
      return { ...state, contactFreeDelivery: action.isContactFree };
    case TYPE.SET_ORDER_INSTRUCTIONS:
      // The flag is raised even if the text is the same or empty, so deleted notes count as news
      // as well. It drops once a viewed basket turns out to hold them.
      return { ...state, orderInstructions: action.instructions, areInstructionsNew: true };
    case TYPE.SELECTED_DRIVER_TIPS_ITEM:
      return { ...state, selectedDriverTips: action.payload };
    case TYPE.TOGGLE_DRIVER_TIP_ANIMATION:
      return { ...state, driverTipIsMandatoryAnimate: action.value };
    case TYPE.SET_LEGAL_AGE_CONSENT:
      return { ...state, legalAgeConsent: action.value };
    case TYPE.SET_IS_LEGAL_AGE_MODAL_OPEN:
      return { ...state, isLegalAgeModalOpen: action.value };

    // The takeaway's own questions
    case TYPE.GET_CUSTOM_FIELDS_SUCCESS: {
      // Flags go on first, because the flattened list and the check for required fields are both
      // built from the flagged ones. The unflattened list is kept as `customFieldsResponse`.
      const custom_fields = withFlags(action.payload.custom_fields);
      const template_fields = withFlags(action.payload.template_fields);
      return {
        ...state,
        custom_fields: constructFlattenField(custom_fields, template_fields),
        template_fields,
        isFieldsMandatory: checkRequiredEnabled(custom_fields),
        customFieldsResponse: custom_fields,
      };
    }
    case TYPE.UPDATE_CUSTOM_FIELDS:
      // An update without errors stores an empty object, so messages from an earlier validation
      // disappear.
      return {
        ...state,
        custom_fields: action.actualData,
        customFieldsPayload: action.customerResponse,
        isCustomFieldsUpdated: action.isCustomFieldsUpdated,
        customFieldErrors: action.customFieldErrors ?? {},
        calledFromOutsideAdditionInfo: false,
      };
    case TYPE.SET_CUSTOM_FIELDS_ERROR:
      // Validates the fields held in the state, not anything from the action. Answers must
      // therefore have arrived through UPDATE_CUSTOM_FIELDS before this is dispatched.
      return {
        ...state,
        customFieldErrors: validateFields(state.custom_fields),
        showCustomFieldErrors: true,
        calledFromOutsideAdditionInfo: true,
      };
    case TYPE.SHOW_CUSTOM_FIELDS_ERRORS:
      return { ...state, showCustomFieldErrors: true };
    case TYPE.RESET_CUSTOM_FIELDS:
      return {
        ...state,
        custom_fields: null,
        template_fields: null,
        customFieldsPayload: null,
        customFieldsResponse: null,
        isCustomFieldsUpdated: false,
        isFieldsMandatory: false,
        calledFromOutsideAdditionInfo: false,
        customFieldErrors: {},
      };

    // Ordering in a group
    case TYPE.SET_GROUP_ORDER_CREATION:
      // The three values are replaced together: leaving out the name or the data in the action
      // clears what was there.
      return {
        ...state,
        groupOrdering: action.value,
        groupName: action.name,
        groupOrderData: action.data,
      };
    case TYPE.CREATE_GROUP_ORDER:
      // Only raises the loader. SHOW_CREATE_GROUP_LOADER or a reset of the group lowers it again,
      // and so does the start of the app.
      return { ...state, showGroupOrderLoader: true };
    case TYPE.SHOW_CREATE_GROUP_LOADER:
      return { ...state, showGroupOrderLoader: action.value };
    case TYPE.SET_GROUP_ORDER_ID:
      // Joining marks the basket as a participant's whatever the two flags in the action say.
      return {
        ...state,
        groupParticipant: action.groupParticipant,
        groupOrdering: action.groupOrdering,
        groupOrderParticipantBasket: true,
        groupParticipantName: action.participantName,
        groupParticipantID: action.participantID,
      };
    case TYPE.UPDATE_GROUP_ORDER_DATA:
      return { ...state, groupOrderData: action.payload.data };
    case TYPE.SHOW_GROUP_ORDER_PROMPT:
      return {
        ...state,
        showGroupOrderPrompt: action.value,
        isGroupOrderCashPayment: action.isGroupOrderCashPayment,
        actionParams: action.actionParams,
      };
    case TYPE.UPDATE_GROUP_ORDER_PROMPT:
      // Changes the visibility alone, so the parameters and the cash flag given when the prompt
      // was opened are still there for the user's answer.
      return { ...state, showGroupOrderPrompt: action.value };
    case TYPE.GROUP_ORDER_PAYMENT:
      return { ...state, groupOrderPayment: action.payload };
    case TYPE.RESET_GROUP_ORDERING:
      return {
        ...state,
        groupOrdering: false,
        groupParticipant: false,
        groupOrderParticipantBasket: false,
        showGroupOrderLoader: false,
        showGroupOrderPrompt: false,
        isGroupOrderCashPayment: false,
        groupOrderPayment: false,
        groupOrderData: null,
        groupName: null,
      };
    default:
      return state;
  }
}
