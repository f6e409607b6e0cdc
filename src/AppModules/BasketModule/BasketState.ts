import type { LoyaltyAdditionalData, SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type {
  BasketLine,
  BasketRecord,
  CartDiscount,
  CartEntry,
  ChosenTip,
  CouponAnswer,
  CreatedBasket,
  FailedChange,
  GroupOrderRecord,
  LineReference,
  LoyaltyPoints,
  RepeatAddOnState,
  Unanswered,
  UnavailableItems,
} from './BasketModels';
import type { PaymentAction } from './BasketPaymentModels';
import type { CustomField, FieldErrors } from './CustomFieldModels';
import type { Move } from './Reducers/orderTypeMove';

type Records = readonly ServerRecord[];
type Id = LooseNumber | null;

/** The app's copy of the basket, which itself lives with the service. */
export interface BasketState {
  // The cart
  /** Its `resource_id` is the id of the cart. */
  readonly createBasketResponse: CreatedBasket | null;
  readonly previousBasketId?: Id;
  /** On the way to another cart, and what it leaves out. */
  readonly move: Move;
  /** The basket as the service last told it. */
  readonly viewBasketResponse: BasketRecord | null | undefined;
  readonly storeID: Id | undefined;
  readonly orderType: string | null | undefined;
  /** "YYYY-MM-DD HH:mm:ss" on the device; a day later the cart is dropped. */
  readonly basketCreatedAt: string | null;
  readonly basketSource: string | null;
  /** What was pressed, ahead of the service. */
  readonly cartItems: readonly CartEntry[];
  /** Ties the service's lines to the dishes of the menu. */
  readonly resourceIDs: readonly LineReference[];
  readonly sequence: number;
  /** Of the dish that takes longest. */
  readonly maxPrepTime: number;
  readonly localCartItemQuantityAndPrice: {
    readonly totalPrice?: string;
    readonly totalQuantity?: number;
  } | null;
  readonly totalSavingsAmount: number;
  readonly networkErrorItems: readonly FailedChange[];
  readonly repeatAddOn: RepeatAddOnState;
  readonly preSelectedAddonId: Id;
  readonly selectedDealItemInBasket: CartDiscount | null;
  readonly fromReOrderScreen: boolean;
  readonly freeItemClicked: boolean;
  readonly isOrderWaitingTimeUpdated: boolean;

  // What is under way
  /** The cart is being made. */
  readonly basketIDProgress: boolean;
  /** A line is being changed. */
  readonly isBasketLoading: boolean;
  /** The whole basket is being updated. */
  readonly basketLoader: boolean;
  readonly isCartFetching: boolean;
  readonly isCouponLoading: boolean;
  readonly unanswered: Unanswered;
  readonly orderTypeLoader: boolean;
  readonly isSwitchingOrderTypeLoading: boolean;
  /** The service knows the whole order; else it is told before the payment. */
  readonly updateBasketCallSuccess: boolean;
  /** The checkout opens by itself. */
  readonly autoPresentQC: boolean;

  // Missing items and the order time
  /** The user is asked about some of the lines, or all, as the chosen time leaves them out. */
  readonly timeStatus: string | null;
  /** What the chosen time leaves out. */
  readonly missingItemsOnSchedule: readonly BasketLine[] | null;
  readonly missingItemArray: readonly BasketLine[] | null;
  readonly showMissingItem: boolean;
  /** What the menu no longer has. */
  readonly basketUnAvailableItemsAndStatus: UnavailableItems | null;
  readonly basketPreorderSlot: string | null | undefined;
  /** The time before, for whoever keeps what a new one would leave out. */
  readonly oldPreorderSlot: string | null | undefined;
  readonly logSentForDelayTime: boolean;

  // Coupons and loyalty
  readonly lookupCouponResponse: CouponAnswer | null;
  readonly isLookupCouponErrorResponse: boolean;
  readonly lookupCouponErrorResponse: string | null | undefined;
  readonly lookupCouponErrorResponseCode: LooseNumber | null | undefined;
  /** Goes with every update of the basket. */
  readonly couponApplied: string | null | undefined;
  readonly lastCouponValue: string | null | undefined;
  readonly universalCouponCode: string | null;
  readonly lookupLoyaltyPointsResponse: LoyaltyPoints | null;
  readonly loyaltyTransactions: unknown;
  readonly isRedeemApplied: boolean;
  readonly loyaltyPointDetails: LoyaltyPoints;
  readonly loyaltyPointsAdditionalData: LoyaltyAdditionalData;
  /** False once the loyalty page has all that it asked for. */
  readonly loyaltyMigrationLoaderObj:
    | { readonly state: boolean; readonly loadingText: string }
    | false;

  // Payment
  /** How the basket is going to be paid. */
  readonly payment_mode: string | null;
  /** How the user chose to pay it, if he did. */
  readonly user_payment_mode: string | null;
  readonly user_selected_card_id: Id;
  readonly user_selected_card: SavedCard | null;
  readonly walletOption: boolean;
  readonly icPaymentFromBasketSelected: boolean;
  /** The card gateway of the basket's takeaway. */
  readonly basketStoreProvider: string | null;
  readonly showVerifyCVV: boolean;
  readonly inValidCvvErrorMsg: string | null;
  readonly showCVVError: boolean;
  readonly showOrderProcessingLoader: boolean;
  readonly paymentStatus?: unknown;
  /** When a payment was last given up; payment screens start over when it changes. */
  readonly restart: unknown;
  readonly newCardUrl: string | null;
  readonly isPblPaymentLoading: boolean;
  readonly showWebViewForPBL: string | null;

  // Details of the order
  readonly contactFreeDelivery: boolean;
  readonly orderInstructions: string;
  /** The instructions were written here, and no answer of the service has held them yet. */
  readonly areInstructionsNew: boolean;
  readonly selectedDriverTips: ChosenTip | null;
  readonly driverTipIsMandatoryAnimate: boolean;
  readonly legalAgeConsent: boolean;
  readonly isLegalAgeModalOpen: boolean;
  readonly custom_fields: readonly CustomField[] | null;
  readonly template_fields: readonly CustomField[] | null;
  readonly customFieldsResponse: readonly CustomField[] | null;
  readonly customFieldsPayload: unknown;
  readonly customFieldErrors: FieldErrors;
  readonly customFieldsError: boolean;
  readonly showCustomFieldErrors: boolean;
  readonly calledFromOutsideAdditionInfo: boolean;
  readonly isCustomFieldsUpdated: boolean;
  readonly isFieldsMandatory: boolean;

  // Ordering in a group
  readonly groupOrdering: boolean;
  /** The user has joined somebody else's group. */
  readonly groupParticipant: boolean;
  readonly groupOrderParticipantBasket: boolean;
  readonly groupOrderData: GroupOrderRecord | null;
  readonly groupName: string | null;
  readonly groupParticipantName: string | null;
  readonly groupParticipantID: string | null;
  readonly showGroupOrderLoader: boolean;
  readonly showGroupOrderPrompt: boolean;
  /** The payment that waits for the answer to the prompt. */
  readonly actionParams: PaymentAction | null | undefined;
  readonly isGroupOrderCashPayment: boolean;
  /** The group was locked for a payment. */
  readonly groupOrderPayment: boolean;

  // Stored baskets hold these too; nothing reads them
  readonly recommendation_ref_id: string | null;
  readonly basketRecommendations: Records;
  readonly basketRecommendationLoader: boolean;
  readonly recommendationAddedFromBasket: boolean;
  readonly basketRecommendationType: string | null;
  readonly paymentNavigation: boolean;
  readonly cardTransactionFailed: boolean;
  readonly cardTransactionFailureMessage: string;
  readonly showRetryPaymentLoader: boolean;
  readonly driverTips: unknown;
  readonly paymentType: string;
  readonly checkMissigItemOnCheckout: Records;
}

export const INITIAL_REPEAT_ADD_ON: RepeatAddOnState = {
  visibility: false,
  items: [],
  selectedID: null,
  editFromBasketPopup: false,
  reOrderAddons: [],
  reOrderMenuItem: null,
};

export const initialBasketState: BasketState = {
  createBasketResponse: null,
  move: { at: 'rest' },
  viewBasketResponse: null,
  storeID: null,
  orderType: null,
  basketCreatedAt: null,
  basketSource: null,
  cartItems: [],
  resourceIDs: [],
  sequence: 0,
  maxPrepTime: 0,
  localCartItemQuantityAndPrice: null,
  totalSavingsAmount: 0,
  networkErrorItems: [],
  repeatAddOn: INITIAL_REPEAT_ADD_ON,
  preSelectedAddonId: null,
  selectedDealItemInBasket: null,
  fromReOrderScreen: false,
  freeItemClicked: false,
  isOrderWaitingTimeUpdated: false,

  basketIDProgress: false,
  isBasketLoading: false,
  basketLoader: false,
  isCartFetching: false,
  isCouponLoading: false,
  unanswered: {},
  orderTypeLoader: false,
  isSwitchingOrderTypeLoading: false,
  updateBasketCallSuccess: false,
  autoPresentQC: false,

  timeStatus: null,
  missingItemsOnSchedule: null,
  missingItemArray: null,
  showMissingItem: false,
  basketUnAvailableItemsAndStatus: null,
  basketPreorderSlot: null,
  oldPreorderSlot: null,
  logSentForDelayTime: false,

  lookupCouponResponse: null,
  isLookupCouponErrorResponse: false,
  lookupCouponErrorResponse: null,
  lookupCouponErrorResponseCode: null,
  couponApplied: null,
  lastCouponValue: null,
  universalCouponCode: null,
  lookupLoyaltyPointsResponse: null,
  loyaltyTransactions: null,
  isRedeemApplied: false,
  loyaltyPointDetails: {},
  loyaltyPointsAdditionalData: {},
  loyaltyMigrationLoaderObj: { state: false, loadingText: '' },

  payment_mode: null,
  user_payment_mode: null,
  user_selected_card_id: null,
  user_selected_card: null,
  walletOption: true,
  icPaymentFromBasketSelected: false,
  basketStoreProvider: null,
  showVerifyCVV: false,
  inValidCvvErrorMsg: null,
  showCVVError: false,
  showOrderProcessingLoader: false,
  restart: false,
  newCardUrl: null,
  isPblPaymentLoading: false,
  showWebViewForPBL: null,

  contactFreeDelivery: false,
  orderInstructions: '',
  areInstructionsNew: false,
  selectedDriverTips: null,
  driverTipIsMandatoryAnimate: false,
  legalAgeConsent: false,
  isLegalAgeModalOpen: false,
  custom_fields: null,
  template_fields: null,
  customFieldsResponse: null,
  customFieldsPayload: null,
  customFieldErrors: {},
  customFieldsError: false,
  showCustomFieldErrors: false,
  calledFromOutsideAdditionInfo: false,
  isCustomFieldsUpdated: false,
  isFieldsMandatory: false,

  groupOrdering: false,
  groupParticipant: false,
  groupOrderParticipantBasket: false,
  groupOrderData: null,
  groupName: null,
  groupParticipantName: null,
  groupParticipantID: null,
  showGroupOrderLoader: false,
  showGroupOrderPrompt: false,
  actionParams: null,
  isGroupOrderCashPayment: false,
  groupOrderPayment: false,

  recommendation_ref_id: null,
  basketRecommendations: [],
  basketRecommendationLoader: false,
  recommendationAddedFromBasket: false,
  basketRecommendationType: null,
  paymentNavigation: false,
  cardTransactionFailed: false,
  cardTransactionFailureMessage: '',
  showRetryPaymentLoader: false,
  driverTips: null,
  paymentType: 'WALLET',
  checkMissigItemOnCheckout: [],
};
