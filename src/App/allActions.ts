/*
 * Builds, from types alone, the union of the actions that the app may dispatch. ActionsOf turns
 * each file of creators into its actions, which together form Created, while the hand-written
 * basket and order unions fill in those without a creator. AppAction joins the two, and ActionOf
 * picks out of it what belongs to one type string. Each import is import type, so nothing here is
 * loaded at run time and no import cycle can arise from it. A file of creators without a line in
 * Created leaves its actions unknown to AppAction, unless the hand-written unions describe them.
 */
import type * as Address from '#/AppModules/AddressModule/AddressActions';
import type * as AddressResult from '#/AppModules/AddressModule/AddressResultActions';
import type * as Place from '#/AppModules/AddressModule/PlaceActions';
import type * as AppFeedback from '#/AppModules/AppFeedbackModule/AppFeedbackActions';
import type * as Auth from '#/AppModules/AuthModule/AuthActions';
import type * as AuthRequest from '#/AppModules/AuthModule/AuthRequestActions';
import type * as Consent from '#/AppModules/AuthModule/ConsentActions';
import type * as Basket from '#/AppModules/BasketModule/BasketActions';
import type * as BasketChange from '#/AppModules/BasketModule/BasketChangeActions';
import type * as BasketCheckout from '#/AppModules/BasketModule/BasketCheckoutActions';
import type * as BasketGroup from '#/AppModules/BasketModule/BasketGroupActions';
import type * as BasketLine from '#/AppModules/BasketModule/BasketLineActions';
import type * as BasketResult from '#/AppModules/BasketModule/BasketResultActions';
import type { BasketStateAction } from '#/AppModules/BasketModule/BasketStateActions';
import type * as WaitingBasket from '#/AppModules/BasketModule/Waiting/WaitingBasketActions';
import type * as Brand from '#/AppModules/BrandModule/BrandActions';
import type * as DineIn from '#/AppModules/DineInModule/DineInActions';
import type * as EventOrder from '#/AppModules/EventOrderModule/EventOrderActions';
import type * as GiftCard from '#/AppModules/GiftCardModule/GiftCardActions';
import type * as Home from '#/AppModules/HomeModule/HomeActions';
import type * as Menu from '#/AppModules/MenuModule/MenuActions';
import type * as Notification from '#/AppModules/NotificationModule/NotificationActions';
import type * as OfflineNotice from '#/AppModules/OfflineNoticeModule/OfflineNoticeActions';
import type * as AroundOrder from '#/AppModules/OrderManagementModule/AroundOrderActions';
import type * as OrderHelp from '#/AppModules/OrderManagementModule/OrderHelpActions';
import type * as OrderManagement from '#/AppModules/OrderManagementModule/OrderManagementActions';
import type * as OrderResult from '#/AppModules/OrderManagementModule/OrderResultActions';
import type { OrderStateAction } from '#/AppModules/OrderManagementModule/OrderStateActions';
import type * as ReOrder from '#/AppModules/OrderManagementModule/ReOrderActions';
import type * as PartnerLogin from '#/AppModules/PartnerLoginModule/PartnerLoginActions';
import type * as Preorder from '#/AppModules/PreorderModule/PreorderActions';
import type * as Otp from '#/AppModules/ProfileModule/OtpActions';
import type * as Profile from '#/AppModules/ProfileModule/ProfileActions';
import type * as PushNotification from '#/AppModules/PushNotificationModule/PushNotificationActions';
import type * as QuickCheckout from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import type * as ReCaptcha from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import type * as Review from '#/AppModules/ReviewModule/ReviewActions';
import type * as SavedCards from '#/AppModules/SavedCardsModule/SavedCardsActions';
import type * as TableReservation from '#/AppModules/TableReservationModule/TableReservationActions';
import type * as TakeawayDetails from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import type * as Top10 from '#/AppModules/Top10Module/Top10Actions';
import type * as TotalSavings from '#/AppModules/TotalSavingsModule/TotalSavingsActions';
import type * as Update from '#/AppModules/UpdateModule/UpdateActions';
import type * as Upselling from '#/AppModules/UpsellingModule/UpsellingActions';
import type * as VerifiedUser from '#/AppModules/VerifiedUserModule/VerifiedUserActions';
import type * as Wallet from '#/AppModules/WalletModule/WalletActions';
import type * as Startup from '#/K3VBaseModule/AppState/StartupActions';
import type * as StartupResult from '#/K3VBaseModule/AppState/StartupResultActions';
import type * as Log from '#/K3VBaseModule/Logs/LogActions';
import type * as Message from '#/K3VBaseModule/Messages/MessageActions';
import type * as Session from '#/K3VBaseModule/Session/SessionActions';
import type { ActionsOf } from '#/K3VBaseModule/Store/actionTypes';
import type * as Store from '#/K3VBaseModule/Store/StoreActions';
import type * as UIState from '#/K3VBaseModule/UIState/UIStateActions';
import type * as YumviaHome from '#/YumviaApp/HomeModule/YumviaHomeActions';
import type * as Landing from '#/YumviaApp/LandingPage/LandingActions';
import type * as TakeawayFavourite from '#/YumviaApp/TakeawayListModule/TakeawayFavouriteActions';
import type * as TakeawayFilter from '#/YumviaApp/TakeawayListModule/TakeawayFilterActions';
import type * as TakeawayList from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import type * as TakeawaySearch from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';

/** Each new file of creators adds its line. */
type Created =
  | ActionsOf<typeof Address>
  | ActionsOf<typeof AddressResult>
  | ActionsOf<typeof Place>
  | ActionsOf<typeof AppFeedback>
  | ActionsOf<typeof Auth>
  | ActionsOf<typeof AuthRequest>
  | ActionsOf<typeof Consent>
  | ActionsOf<typeof Basket>
  | ActionsOf<typeof BasketChange>
  | ActionsOf<typeof BasketCheckout>
  | ActionsOf<typeof BasketGroup>
  | ActionsOf<typeof BasketLine>
  | ActionsOf<typeof BasketResult>
  | ActionsOf<typeof WaitingBasket>
  | ActionsOf<typeof Brand>
  | ActionsOf<typeof DineIn>
  | ActionsOf<typeof EventOrder>
  | ActionsOf<typeof GiftCard>
  | ActionsOf<typeof Home>
  | ActionsOf<typeof Menu>
  | ActionsOf<typeof Notification>
  | ActionsOf<typeof OfflineNotice>
  | ActionsOf<typeof OrderManagement>
  | ActionsOf<typeof OrderHelp>
  | ActionsOf<typeof ReOrder>
  | ActionsOf<typeof AroundOrder>
  | ActionsOf<typeof OrderResult>
  | ActionsOf<typeof Otp>
  | ActionsOf<typeof PartnerLogin>
  | ActionsOf<typeof Preorder>
  | ActionsOf<typeof Profile>
  | ActionsOf<typeof PushNotification>
  | ActionsOf<typeof QuickCheckout>
  | ActionsOf<typeof ReCaptcha>
  | ActionsOf<typeof Review>
  | ActionsOf<typeof SavedCards>
  | ActionsOf<typeof TableReservation>
  | ActionsOf<typeof TakeawayDetails>
  | ActionsOf<typeof Top10>
  | ActionsOf<typeof TotalSavings>
  | ActionsOf<typeof Update>
  | ActionsOf<typeof Upselling>
  | ActionsOf<typeof VerifiedUser>
  | ActionsOf<typeof Wallet>
  | ActionsOf<typeof Startup>
  | ActionsOf<typeof StartupResult>
  | ActionsOf<typeof Log>
  | ActionsOf<typeof Message>
  | ActionsOf<typeof Session>
  | ActionsOf<typeof Store>
  | ActionsOf<typeof UIState>
  | ActionsOf<typeof YumviaHome>
  | ActionsOf<typeof Landing>
  | ActionsOf<typeof TakeawayFavourite>
  | ActionsOf<typeof TakeawayFilter>
  | ActionsOf<typeof TakeawayList>
  | ActionsOf<typeof TakeawaySearch>;

/** Reducers take them, though nothing sends them; a creator takes the place of its type here. */
type Described = Exclude<BasketStateAction | OrderStateAction, { readonly type: Created['type'] }>;

/** All that can be dispatched, and so all that a reducer or a worker may count on. */
export type AppAction = Created | Described;

/** The action of one type, as every one of its creators makes it. */
export type ActionOf<Type extends AppAction['type'], Action = AppAction> = Action extends {
  /**
   * Action is a bare type parameter, so the condition is tried on each member of the union by
   * itself. Types becomes that member's whole type field, which may be a union of strings. Asking
   * whether Type extends Types, and not the reverse, keeps such a member: for { type: 'a' | 'b' },
   * ActionOf<'a'> keeps it, because 'a' fits 'a' | 'b', whereas Extract with { type: 'a' } would
   * lose it. A member of type 'c' gives never, which vanishes from the result. Type is split up as
   * well, so ActionOf<'a' | 'c'> gives the actions of both.
   */
  readonly type: infer Types;
}
  ? Type extends Types
    ? Action
    : never
  : never;
