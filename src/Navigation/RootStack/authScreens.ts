/*
 * Chooses between two lists of account routes by `isSignedIn`; they are never joined. `ACCOUNT`
 * and `WEBVIEW_PAYMENT` stand in both lists, so these names survive a sign-in or sign-out, while
 * others, such as `LOGIN` or `SAVED_CARD_DETAILS`, come and go. Width, guest status and mobile
 * browser only change the component or the options of a row, not whether it exists.
 */
import { isIOS, isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { StackScreenOptions } from '#/platform/ui/stackNavigator/types';
import * as Screens from '../LazyScreens';
import { type RootInputs, type Row, row } from './RouteDefinition';

const flat = { hideElevation: true };

const signedInScreens = ({ isWide }: RootInputs): readonly Row[] => [
  row('ACCOUNT', isWide ? Screens.ProfileLazyWrapper : Screens.AccountLazyWrapper),
  row('ORDER_HELP_VIEW', Screens.OrderHelpViewLazyWrapper),
  row('ORDER_HELP_WEB_VIEW', Screens.OrderHelpWebViewLazyWrapper, {
    gestureEnabled: false,
    headerShown: isWide,
  }),
  row('WHERE_IS_MY_ORDER_SCREEN', Screens.WhereIsMyOrderScreenLazyWrapper),
  row('CANCEL_ORDER_SCREEN', Screens.CancelOrderScreenLazyWrapper),
  row(
    'SAVED_CARD_DETAILS',
    Screens.SavedCardDetailsLazyWrapper,
    isWide ? { transition: 'none' } : {},
  ),
  row('REPORT_MISSING_ITEM_SCREEN', Screens.ReportMissingItemsScreenLazyWrapper),
  row('FAVOURITE_TAKEAWAY_SCREEN', Screens.FavouriteTakeawayScreenLazyWrapper, {
    headerShown: isWide,
  }),
  row('WEBVIEW_PAYMENT', Screens.WebViewComponentLazyWrapper),
  row('CHANGE_PASSWORD', Screens.ChangePasswordLazyWrapper),
  row('LOYALTY_POINTS', Screens.LoyaltyPointDecideScreenLazyWrapper),
];

/**
 * Gives three forms of the login: a plain page in a mobile browser, a modal overlay on other web
 * pages, and on native the same overlay with the sheet transition. All go without a header.
 */
function socialLoginOptions(isMobileBrowser: boolean): StackScreenOptions {
  const options = { headerShown: false, gestureEnabled: isIOS() };
  if (isMobileBrowser) return options;
  // `as const` keeps 'modal' a literal type; widened to a string it would not fit the stack's
  // options.
  const sheet = { ...options, presentation: 'modal', isOverlay: true } as const;
  return isWeb() ? sheet : { ...sheet, transition: 'sheet' };
}

/**
 * Guest status matters in wide layouts only. A wide visitor who is no guest gets the login in
 * place of an account page, while a narrow one gets the account screen either way.
 */
function signedOutAccount({ isWide, isGuest }: RootInputs) {
  if (!isWide) return Screens.AccountLazyWrapper;
  return isGuest ? Screens.ProfileLazyWrapper : Screens.SocialLoginLazyWrapper;
}

/**
 * The header of `ACCOUNT` follows `isGuest`, so the login that a wide non-guest finds there has
 * none, just as under `SOCIAL_LOGIN`.
 */
const signedOutScreens = (inputs: RootInputs): readonly Row[] => [
  row('AGREEMENT', Screens.AgreementLazyWrapper),
  row('SOCIAL_LOGIN', Screens.SocialLoginLazyWrapper, socialLoginOptions(inputs.isMobileBrowser)),
  row('LOGIN', Screens.LoginLazyWrapper, flat),
  row('SIGN_UP', Screens.SignUpLazyWrapper, flat),
  row('FORGOT_PASSWORD', Screens.ForgotPasswordLazyWrapper, flat),
  row('EMAIL_VERIFICATION', Screens.EmailVerificationLazyWrapper, flat),
  row('SOCIAL_LOGIN_AUTHENTICATION', Screens.SocialAuthenticationLazyWrapper, flat),
  row('SOCIAL_LOGIN_AUTHENTICATION_V1', Screens.SocialAuthenticationLazyWrapper, flat),
  row('EMAIL_CONFIRMATION', Screens.LoginWithEmailLazyWrapper, flat),
  row('EMAIL_AUTH', Screens.EmailAuthLazyWrapper, { ...flat, headerShown: false }),
  row('MAGIC_LOGIN', Screens.MergeLogintLazyWrapper, flat),
  row('WEBVIEW_PAYMENT', Screens.WebViewComponentLazyWrapper),
  row('ACCOUNT', signedOutAccount(inputs), { headerShown: inputs.isGuest }),
];

export const authScreens = (inputs: RootInputs) =>
  inputs.isSignedIn ? signedInScreens(inputs) : signedOutScreens(inputs);
