/*
 * Builds the routes that do not depend on the sign-in, which `getRootRoutes` puts after those of
 * the flavour and the account. Build type, flavour and country decide whether some rows exist;
 * elsewhere the platform, the width or the flavour swaps the component behind a fixed name, so
 * that a caller can open `CONTACT_US` without knowing which screen answers. Rows that do not apply
 * are `false` until `present` removes them. A few option objects are shared by many rows, so a
 * change to one reaches all of its users.
 */
import { hasPlacePages } from '#/K3VBaseModule/Navigation/hasPlacePages';
import { LoadingScreen } from '#/K3VBaseModule/Navigation/LoadingScreen';
import { isAutomationBuildType, isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import * as Screens from '../LazyScreens';
import { type RootInputs, type Row, row } from './RouteDefinition';

/** Screens of every flavour, signed in or not. */
export function commonScreens({
  isWide,
  countryId,
  isDineInQuickOrder,
  paymentMessage,
}: RootInputs): readonly Row[] {
  // Sets the header both ways: a narrow layout hides it outright and does not fall back on the
  // navigator's default. A row without this object keeps that default.
  const wideHeader = { headerShown: isWide };
  // Wide layouts switch pages without a transition. In narrow ones the object is empty, so the
  // usual transition stays; writing a value there would override it.
  const still = isWide ? ({ transition: 'none' } as const) : {};
  // One answer serves both place lists, `SERVICABLE_LOCATION_LIST` and `CUISINES_LOCATION_LIST`,
  // so they appear and vanish together when the country changes.
  const listsPlaces = hasPlacePages(countryId);
  // Width alone does not decide: a wide web page shows the whole menu for the item routes, but a
  // native tablet with `isWide` true still gets the item list, as does a narrow web page.
  // `MENU_SCREEN_FOR_ITEM` takes the menu in every case.
  const itemList =
    isWeb() && isWide ? Screens.MenuScreenLazyWrapper : Screens.NewMenuItemListLazyWrapper;

  // A name may stand only once in the lists, so `ORDER_TRACKING` is one choice between two rows
  // and not two conditions side by side. Its header rules differ: a quick dine-in order shows it
  // in narrow layouts only, while otherwise it is missing only on a narrow web page, where
  // `isWide` and `!isWeb()` are both false. `VIEW_ORDER` begins with a null `orderId` until a call
  // passes one. Payment processing goes without header and back gesture, and takes its message as
  // a starting parameter.
  return [
    isAutomationBuildType() && row('AUTOMATION', Screens.AutomationConfiguratorLazyWrapper),
    row('BASKET', Screens.BasketScreenLazyWrapper),
    row('PARTNER_LOGIN_SCREEN', Screens.PartnerLoginScreen),
    row('INTEGRATIONS', Screens.IntegrationsScreen),
    row('RESET_PASSWORD', Screens.ResetPasswordLazyWrapper, { hideElevation: true }),
    row('NOT_FOUND', Screens.NotFoundScreenLazyWrapper),
    row('NOT_FOUND_404', Screens.NotFoundScreenLazyWrapper),
    row('TAKEAWAY_FALL_BACK_SCREEN', Screens.TakeawayFallbackScreenLazyWrapper),
    row('PBL_PAGE_PAYMENT', Screens.YumviaPaybyLinkPaymentScreenLazyWrapper),
    row('UNIVERSAL_PBL_PAGE_PAYMENT', Screens.UniversalPayByLinkPaymentScreen),
    row('PBL_SUCCESS_SCREEN', Screens.PBLSuccessScreen),
    row('PBL_WEB_VIEW_SCREEN', Screens.PBLWebViewPayment),
    isDineInQuickOrder
      ? row('ORDER_TRACKING', Screens.ViewOrderLazyWrapper, { headerShown: !isWide })
      : row('ORDER_TRACKING', Screens.OrderStatusLazyWrapper, {
          headerShown: isWide || !isWeb(),
        }),
    row('VIEW_ORDER', Screens.ViewOrderLazyWrapper, undefined, {
      initialParams: { orderId: null },
    }),
    row('CHECKOUT', Screens.CheckoutScreenLazyWrapper),
    row('DELIVERY_ADDRESS', Screens.DeliveryAddressLazyWrapper),
    row('RECEIPT_VIEW_SCREEN', Screens.ReceiptViewScreenLazyWrapper),
    row('CONFIGURATOR', Screens.ConfiguratorScreenLazyWrapper),
    row(
      'CUISINE_BASED_TA_LIST_SCREEN',
      isWide ? Screens.TakeawaySearchListLazyWrapper : Screens.CuisinesBasedListLazyWrapper,
      wideHeader,
    ),
    row('TAKEAWAY_DETAILS', Screens.TakeawayDetailsLazyWrapper),
    row('PROFILE', Screens.ProfileLazyWrapper, still),
    row('ABOUT_US', Screens.WebViewScreenLazyWrapper, still),
    row('TERMS_OF_USE', Screens.WebViewScreenLazyWrapper, still),
    row('TERMS_AND_CONDITIONS', Screens.WebViewScreenLazyWrapper, still),
    row('COOKIES', Screens.WebViewScreenLazyWrapper, still),
    row('COOKIE_DOCUMENT', Screens.WebViewScreenLazyWrapper, still),
    row(
      'CONTACT_US',
      isCustomerApp() ? Screens.TakeawayDetailsLazyWrapper : Screens.WebViewScreenLazyWrapper,
      still,
    ),
    row('PRIVACY_POLICY', Screens.WebViewScreenLazyWrapper, still),
    row('ALLERGY_INFORMATION', Screens.WebViewScreenLazyWrapper, still),
    row('NOTIFICATIONS', Screens.NotificationsScreenLazyWrapper, still),
    row('SUPPORT', Screens.SupportScreenLazyWrapper, still),
    row('MY_TICKETS_SCREEN', Screens.MyTicketsScreenLazyWrapper),
    row('HELP_WEBVIEW_SCREEN', Screens.WebViewHelpLazyWrapper, { transition: 'none' }),
    row('COUNTRY_PICKER', Screens.CountryPickerScreenLazyWrapper),
    row('SORT_BY_SCREEN', Screens.SortByScreenLazyWrapper),
    row('VIEW_ALL_REVIEWS', Screens.ViewAllReviewsScreenLazyWrapper, { headerShown: true }),
    listsPlaces &&
      row('SERVICABLE_LOCATION_LIST', Screens.CuisinesLocationListLazyWrapper, wideHeader),
    listsPlaces &&
      row('CUISINES_LOCATION_LIST', Screens.CuisinesLocationListLazyWrapper, wideHeader),
    row('NEW_MENU_ITEM_SCREEN', itemList, wideHeader),
    row('NEW_MENU_SUBCAT_ITEMS_SCREEN', itemList, wideHeader),
    row('NEW_MENU_SUBCAT_SCREEN', Screens.NewSubCatListScreenLazyWrapper, wideHeader),
    row('LOCATION_FROM_WEB_SEARCH', Screens.WebSearchLocationLazyWrapper, wideHeader),
    row('ADD_CARD_WEBVIEW_SCREEN', Screens.AddCardWebViewLazyWrapper),
    row('GUESS_SCORE_TERMS_AND_CONDITIONS', Screens.GuessScoreTermsConditionsLazyWrapper),
    row('MENU_SCREEN_FOR_ITEM', Screens.MenuScreenLazyWrapper, wideHeader),
    row('GUESS_THE_SCORE_SCREEN', Screens.GuessTheScoreScreenLazyWrapper, {
      ...wideHeader,
      transition: 'fadeFromCentre',
    }),
    row(
      'PAYMENT_PROCESSING_SCREEN',
      isWeb() ? LoadingScreen : Screens.PaymentProcessingScreenLazyWrapper,
      { headerShown: false, gestureEnabled: false },
      { initialParams: { loaderMsg: paymentMessage } },
    ),
    isYumviaApp() && row('BRAND_HOME_PAGE', Screens.BrandHomeLazyWrapper, wideHeader),
    isYumviaApp() &&
      row('BRANDED_TAKEAWAY_LIST', Screens.BrandedTakeawayListScreenLazyWrapper, wideHeader),
    row('GALLERY', Screens.GalleryLazyWrapper),
    row('ADDITIONAL_INFO_RECEIPT', Screens.AdditionalInfoReceiptLazyWrapper),
    row('LOCATE_US', Screens.TakeawaySearchListLazyWrapper, wideHeader),
    row('APPLICABLE_DEAL_ITEMS_SCREEN', Screens.ApplicableDealItemsListLazyWrapper),
    row('GIFT_CARDS', Screens.GiftCardsLandingScreenLazyWrapper),
    row('GIFT_CARD_PURCHASE_SCREEN', Screens.GiftCardComponentLazyWrapper),
    row('GIFT_CARD_VIEW_BALANCE_SCREEN', Screens.GiftCardComponentLazyWrapper),
  ];
}
