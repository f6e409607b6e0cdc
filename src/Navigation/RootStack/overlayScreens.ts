/*
 * Lists the screens that open over others, in two groups, with the options that each group shares.
 * Both lists are built anew from the root inputs, so a change of layout adds or removes rows. A
 * row behind a condition leaves `false` in its place, and whoever reads the list has to pass over
 * it. PROFILE_MODAL must stay bound to `isWide`: keepPages tells the two layouts apart by whether
 * that route exists, and would adapt pages wrongly if it were in both.
 */
import { isAndroid, isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { StackScreenOptions } from '#/platform/ui/stackNavigator/types';
import * as Screens from '../LazyScreens';
import { type RootInputs, type Row, row } from './RouteDefinition';

/**
 * Black with an alpha of 0, for rows whose backdrop must not darken the screen below.
 */
const CLEAR = 'rgba(0,0,0,0)';
const noHeader = { headerShown: false };
/**
 * `as const` keeps the type at the literal 'slideUp'; without it the property would widen to any
 * string.
 */
const slideUp = { transition: 'slideUp' } as const;

/**
 * Spreading `false` adds nothing, so in narrow layouts the `transition` key is absent rather than
 * undefined. In wide ones the group asks for no transition, though rows with `slideUp` still name
 * their own, as they don't look at `isWide`.
 */
export const modalGroupOptions = (isWide: boolean): StackScreenOptions => ({
  isOverlay: true,
  backdrop: isAndroid() ? 'rgba(0,0,0,0.4)' : 'rgba(0,0,0,0.6)',
  headerShown: false,
  ...(isWide && { transition: 'none' }),
});

/** Drawn over the screen below in every layout. */
export const modalScreens = ({ isWide }: RootInputs): readonly Row[] => [
  row('OTP_SCREEN', Screens.OTPScreenLazyWrapper),
  row('MERGE_ACCOUNT_SCREEN', Screens.MergeAccountLazyWrapper, { headerShown: !isWide }),
  row('CONFIRM_MODAL', Screens.ConfirmModalLazyWrapper),
  isWide && row('PROFILE_MODAL', Screens.ProfileModalLazyWrapper),
  row('ALERT', Screens.InformationModalLazyWrapper, { backdrop: CLEAR }),
  row('NEW_MENU_ITEM_DETAIL_SCREEN', Screens.NewMenuItemDetailLazyWrapper, {
    backdrop: CLEAR,
    ...(isWeb() && { gestureEnabled: false }),
  }),
  row('GROUP_ORDERING', Screens.GroupOrdering, { backdrop: CLEAR }),
  row('SCHEDULE_ORDER', Screens.ScheduleOrderModalLazyWrapper, slideUp),
  row('PAYMENT_OPTIONS_MODAL', Screens.PaymentOptionsModalLazyWrapper, slideUp),
  row('SORTING_OPTIONS_MODAL', Screens.SortByOptionsModalLazyWrapper, slideUp),
  row('PAYMENT_TYPE_SELECTION_MODAL', Screens.PaymentTypeSelectionModal, slideUp),
  row('MINIMUM_ORDER_POPUP', Screens.MinimumOrderPopupLazyWrapper, slideUp),
  row('CONFIRM_TRANSACTION_MODAL', Screens.ConfirmTransactionPopupLazyWrapper, slideUp),
  row('BASKET_LOCATION_REQUEST_MODAL', Screens.AddressRequestPopupLazyWrapper, slideUp),
  row('ORDER_TYPE_SELECTION', Screens.OrderTypeSelectionModalLazyWrapper),
  row('MARKETING_SCREEN', Screens.MarketingScreenLazyWrapper, {
    ...slideUp,
    gestureDirection: 'vertical',
  }),
  row('MENU_HEADER_MORE_OPTION', Screens.MoreOptionModalLazyWrapper),
  row('GIFT_CARD_POPUP', Screens.GiftCardPopupLazyWrapper, slideUp),
  row('GIFT_CARD_REDEEM_POPUP', Screens.GiftCardRedeemLazyWrapper, slideUp),
  row('NEW_CARD_PAYMENT_MODAL', Screens.NewCardPaymentModalLazyWrapper, slideUp),
  row('UPSELLING_MODAL', Screens.UpSellingModalLazyWrapper, slideUp),
];

/**
 * Narrow layouts get an empty object, which leaves the header and the overlay to each row.
 * VIEW_REVIEW therefore sets `isOverlay` itself and is an overlay in both layouts, while
 * ADD_ADDRESS_FORM_SCREEN shows its header in narrow ones only.
 */
export const hybridGroupOptions = (isWide: boolean): StackScreenOptions =>
  isWide ? { isOverlay: true, headerShown: false } : {};

/**
 * Initial params for the address screens. React Navigation lays the params of a call over these,
 * so a caller that passes its own `viewType` wins, and one that passes none gets 'add'. Rows that
 * need more spread this object into a new one, which leaves the shared one unchanged.
 */
const adding = { viewType: 'add' };

/** Overlays in wide layouts, full screens in narrow ones. */
export const hybridScreens = ({ isWide }: RootInputs): readonly Row[] => [
  row('DRIVER_TIP', Screens.DriverTipScreenLazyWrapper),
  row('LANGUAGE', Screens.LanguageScreenLazyWrapper),
  row('ADDRESS_SELECTION_SCREEN', Screens.AddressSelectionScreenLazyWrapper, noHeader),
  row('POST_REVIEW', Screens.PostReviewScreenLazyWrapper),
  row('CUISINES_SCREEN', Screens.CuisinesScreenLazyWrapper),
  row('FREE_GIFT_ITEMS', Screens.FreeItemsListLazyWrapper, undefined, {
    initialParams: { freeItems: [] },
  }),
  row('VIEW_REVIEW', Screens.ViewReviewsScreenLazyWrapper, { isOverlay: true, ...noHeader }),
  isWeb() && row('UNSUBSCRIBE', Screens.WebAppComponentLazyWrapper, noHeader),
  row('LOCATION_SEARCH_SCREEN', Screens.LocationSearchScreenLazyWrapper, noHeader, {
    initialParams: { ...adding, formLocationFetch: false, searchType: 'autocomplete' },
  }),
  row('GET_ADDRESS_MAP', Screens.LocationLocatorMapScreenLazyWrapper, undefined, {
    initialParams: adding,
  }),
  row('NEWCUISINES', Screens.NewCuisinesLazyWrapper),
  row(
    'ADD_ADDRESS_FORM_SCREEN',
    Screens.NewAddressFormViewLazyWrapper,
    { headerShown: !isWide },
    { initialParams: adding },
  ),
  isWide &&
    row('ADDRESS_MODAL', Screens.NewAddressFormViewLazyWrapper, noHeader, {
      initialParams: adding,
    }),
  row('MENU_SEARCH_SCREEN', Screens.SearchMenuViewLazyWrapper, noHeader),
  row('ADD_LOCATION_SEARCH_SCREEN', Screens.LocationSearchScreenLazyWrapper, noHeader, {
    initialParams: { ...adding, searchType: 'autocomplete' },
  }),
  row('FILTER_SCREEN_MODAL', Screens.FilterTakeawayTabBarLazyWrapper),
  row('MATCH_PREDICTION_RESULT_SCREEN', Screens.MatchPredictionResultLazyWrapper, {
    ...noHeader,
    transition: 'fadeFromCentre',
  }),
  row('THEME', Screens.ThemeScreenLazyWrapper),
  row('ORDER_REVIEWS', Screens.ReviewScreenLazyWrapper, slideUp),
  row('BASKET_RECOMMENDATION_MODAL', Screens.BasketRecommendationLazyWrapper, slideUp),
];
