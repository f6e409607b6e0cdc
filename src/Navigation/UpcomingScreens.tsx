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
export const ChangePasswordLazyWrapper = upcoming('Change password', 'CHANGE_PASSWORD');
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
export const DineInLazyWrapper = upcoming('Dine in', 'DINE_IN');
export const EventOrderWrapper = upcoming('Event order', 'EVENT_ORDER');
export const ExtraPageLazyWrapper = upcoming('Extra page', 'EXTRA_SCREEN');
export const FavouriteTakeawayScreenLazyWrapper = upcoming(
  'Favourites',
  'FAVOURITE_TAKEAWAY_SCREEN',
);
export const GalleryLazyWrapper = upcoming('Pictures of a takeaway', 'GALLERY');
export const GiftCardComponentLazyWrapper = upcoming(
  'Gift card',
  'GIFT_CARD_PURCHASE_SCREEN',
  'GIFT_CARD_VIEW_BALANCE_SCREEN',
);
export const GiftCardPopupLazyWrapper = upcoming('Gift card in the basket', 'GIFT_CARD_POPUP');
export const GiftCardRedeemLazyWrapper = upcoming('Redeem a gift card', 'GIFT_CARD_REDEEM_POPUP');
export const GiftCardsLandingScreenLazyWrapper = upcoming('Gift cards', 'GIFT_CARDS');
export const GroceryLazyWrapper = upcoming('Grocery', 'GROCERY');
export const GuessScoreTermsConditionsLazyWrapper = upcoming(
  'Terms of the score game',
  'GUESS_SCORE_TERMS_AND_CONDITIONS',
);
export const GuessTheScoreScreenLazyWrapper = upcoming('Guess the score', 'GUESS_THE_SCORE_SCREEN');
export const HomeScreenLazyWrapper = upcoming('Home', 'HOME');
export const LanguageScreenLazyWrapper = upcoming('Language', 'LOCATION_PICKER', 'LANGUAGE');
export const LoyaltyPointDecideScreenLazyWrapper = upcoming('Loyalty points', 'LOYALTY_POINTS');
export const MarketingScreenLazyWrapper = upcoming('Promotion', 'MARKETING_SCREEN');
export const MatchPredictionResultLazyWrapper = upcoming(
  'Result of the score game',
  'MATCH_PREDICTION_RESULT_SCREEN',
);
export const MyTicketsScreenLazyWrapper = upcoming('Submit a ticket', 'MY_TICKETS_SCREEN');
export const NewCuisinesLazyWrapper = upcoming('Top cuisines', 'NEWCUISINES');
export const OffersLazyWrapper = upcoming('Offers', 'OFFERS');
export const PaymentTypeSelectionModal = upcoming('Way to pay', 'PAYMENT_TYPE_SELECTION_MODAL');
export const PBLSuccessScreen = upcoming('Payment done', 'PBL_SUCCESS_SCREEN');
export const PBLWebViewPayment = upcoming('Payment page', 'PBL_WEB_VIEW_SCREEN');
export const PostReviewScreenLazyWrapper = upcoming('Write a review', 'POST_REVIEW');
export const PromotionsDealsScreenLazyWrapper = upcoming('Promotions and deals', 'PROMOTION_DEALS');
export const ReferralScreenLazyWrapper = upcoming('Refer friends', 'REFERRAL_SCREEN');
export const ReviewScreenLazyWrapper = upcoming('Rate your order', 'ORDER_REVIEWS');
export const SlotSelectionWrapper = upcoming('Choose a time', 'SLOT_SELECTION');
export const SupportScreenLazyWrapper = upcoming('Support', 'SUPPORT');
export const TableReservationScreenLazyWrapper = upcoming('Table booking', 'TABLE_BOOKING');
export const TableSelectionWrapper = upcoming('Choose a table', 'TABLE_SELECTION');
export const TakeawayDetailsLazyWrapper = upcoming(
  'About a takeaway',
  'TAKEAWAY_DETAILS',
  'CONTACT_US',
);
export const ThemeScreenLazyWrapper = upcoming('Theme', 'THEME');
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
export const ViewAllReviewsScreenLazyWrapper = upcoming('Customer reviews', 'VIEW_ALL_REVIEWS');
export const ViewReviewsScreenLazyWrapper = upcoming('Your feedback', 'VIEW_REVIEW');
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
