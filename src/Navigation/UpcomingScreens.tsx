import type { RouteKey } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { UpcomingScreen } from './UpcomingScreen';

const upcoming = (title: string, ..._routes: RouteKey[]) =>
  function Upcoming(props: ScreenProps) {
    return <UpcomingScreen title={title} {...props} />;
  };

// Screens still to be built, each with what stands there and its routes. Whoever builds one takes
// its line away here and loads the screen in `LazyScreens.ts`.

export const AddressFormModalLazyWrapper = upcoming('Address form', 'ADDRESS_MODAL');
export const BrandHomeLazyWrapper = upcoming('Brand page', 'BRAND_HOME_PAGE');
export const Chat = upcoming('Chat', 'CHAT');
export const ConfirmTransactionPopupLazyWrapper = upcoming(
  'Confirm a payment',
  'CONFIRM_TRANSACTION_MODAL',
);
export const CuisinesBasedListLazyWrapper = upcoming(
  'Takeaways of a cuisine',
  'CUISINE_BASED_TA_LIST_SCREEN',
);
export const CuisinesLocationListLazyWrapper = upcoming(
  'Cuisines and places',
  'SERVICABLE_LOCATION_LIST',
  'CUISINES_LOCATION_LIST',
);
export const ExtraPageLazyWrapper = upcoming('Extra page', 'EXTRA_SCREEN');
export const FavouriteTakeawayScreenLazyWrapper = upcoming(
  'Favourites',
  'FAVOURITE_TAKEAWAY_SCREEN',
);
export const GiftCardComponentLazyWrapper = upcoming(
  'Gift card',
  'GIFT_CARD_PURCHASE_SCREEN',
  'GIFT_CARD_VIEW_BALANCE_SCREEN',
);
export const GiftCardPopupLazyWrapper = upcoming('Gift card in the basket', 'GIFT_CARD_POPUP');
export const GiftCardRedeemLazyWrapper = upcoming('Redeem a gift card', 'GIFT_CARD_REDEEM_POPUP');
export const GiftCardsLandingScreenLazyWrapper = upcoming('Gift cards', 'GIFT_CARDS');
export const GroceryLazyWrapper = upcoming('Grocery', 'GROCERY');
export const LoyaltyPointDecideScreenLazyWrapper = upcoming('Loyalty points', 'LOYALTY_POINTS');
export const MyTicketsScreenLazyWrapper = upcoming('Submit a ticket', 'MY_TICKETS_SCREEN');
export const NewCuisinesLazyWrapper = upcoming('Top cuisines', 'NEWCUISINES');
export const PaymentTypeSelectionModal = upcoming('Way to pay', 'PAYMENT_TYPE_SELECTION_MODAL');
export const PBLSuccessScreen = upcoming('Payment done', 'PBL_SUCCESS_SCREEN');
export const PBLWebViewPayment = upcoming('Payment page', 'PBL_WEB_VIEW_SCREEN');
export const SupportScreenLazyWrapper = upcoming('Support', 'SUPPORT');
export const Top10ListLazyWrapper = upcoming('Top 10', 'TOP_10_LIST');
export const Top10TakeawayListScreenLazyWrapper = upcoming(
  'Takeaways of a top 10',
  'TOP_10_TA_LIST_SCREEN',
);
export const TransactionDetailScreenLazyWrapper = upcoming(
  'Wallet transaction',
  'TRANSACTION_DETAILS_SCREEN',
);
export const UniversalPayByLinkPaymentScreen = upcoming(
  'Payment link',
  'UNIVERSAL_PBL_PAGE_PAYMENT',
);
export const WalletInfoScreenLazyWrapper = upcoming('Wallet', 'WALLET');
export const WebViewScreenLazyWrapper = upcoming(
  'Page of the web site',
  'ABOUT_US',
  'TERMS_OF_USE',
  'TERMS_AND_CONDITIONS',
  'COOKIES',
  'COOKIE_DOCUMENT',
  'PRIVACY_POLICY',
  'ALLERGY_INFORMATION',
  'CONTACT_US',
);
export const YumviaPaybyLinkPaymentScreenLazyWrapper = upcoming('Payment link', 'PBL_PAGE_PAYMENT');
