import type { CountryRecord, LanguageRecord } from '#/K3VBaseModule/Config/CountryModels';
import type {
  ListAnswer,
  LooseNumber,
  Outcome,
  ServerRecord,
} from '#/K3VBaseModule/Network/ServerModels';
import type { TakeawayListItem } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import type { LaunchStatus } from './launchStatus';
import type { StoreConfiguration } from './StoreModels';

export interface SideMenuEntry {
  readonly key: string;
  readonly name: string;
  readonly is_more: boolean;
  readonly featureVisible: string;
  readonly icon_name: string;
}

export type RouteParams = Readonly<Record<string, unknown>>;

export interface SavedRoute {
  readonly name?: string;
  readonly params?: RouteParams;
}

export interface UserPosition extends ServerRecord {
  readonly latitude?: LooseNumber;
  readonly longitude?: LooseNumber;
}

export interface AppStoreRating {
  readonly ratingStatus: unknown;
  readonly appVersion: string;
}

/** A gate is on by `status` "ENABLED" or by `enable`, each with settings of its own beside it. */
export interface FeatureGate extends ServerRecord {
  readonly status?: string;
  readonly enable?: boolean;
  readonly options?: ServerRecord | null;
}

export type FeatureGateSet = Readonly<Record<string, FeatureGate | undefined>>;

export interface Policy {
  readonly id: number;
  readonly policy_type_id: number;
  readonly short_description?: string;
  /** HTML. */
  readonly description?: string;
  /** Its answers, or as JSON what else it tells. */
  readonly options?: string | readonly string[];
  readonly updated_at?: string;
}

export type PolicyLookup = ListAnswer<Policy>;

/** One entry for each quality of a takeaway; the app reads only the fifth, the distance. */
export type BestMatchWeightage = readonly ServerRecord[];

export interface UnsubscribeAnswer extends Outcome {
  /** Why it wasn't done. */
  readonly message?: string;
  readonly status?: { readonly type?: string };
}

/** What the web page says about the site that it belongs to. */
export interface WebConfiguration {
  readonly franchise?: {
    readonly name?: string;
    readonly clientType?: string;
    readonly businessType?: string;
    readonly domain?: string;
    readonly legacyStoreId?: LooseNumber;
    readonly webClientId?: string;
    /** How Google's prompt to sign in behaves. */
    readonly gOneTapConfig?: ServerRecord;
    readonly redirect_url?: string;
    readonly singleTakeawayRedirect?: boolean;
  };
  readonly country?: {
    readonly id?: LooseNumber;
    readonly code?: LooseNumber;
    readonly iso?: string;
    readonly customerCareNumber?: string;
  };
  readonly currency?: { readonly symbol?: string; readonly iso?: string } | null;
  readonly appUrl?: { readonly iosStoreUrl?: string; readonly androidStoreUrl?: string };
  /** Structured data for search engines, by its kind; written into the page as it is. */
  readonly schema?: ServerRecord;
  /** The title of a tab that stands in place of the orders. */
  readonly extra_page?: string;
  readonly groceryBrandsList?: readonly string[];
  /** By store id: takeaways whose orders are taken on another site. */
  readonly externalLinks?: Readonly<Record<string, { readonly url?: string } | undefined>>;
  /** The look of its maps; the theme "dark" is the only one that changes it. */
  readonly map?: {
    readonly theme?: string;
    readonly icon?: { readonly url?: string; readonly width?: number; readonly height?: number };
  };
  readonly features?: ServerRecord | null;
  readonly pages?: ServerRecord & {
    readonly becomeAPartnerLink?: string;
    readonly contactUs?: string;
    readonly brand?: string;
    /** The help centre. */
    readonly supportLink?: string;
  };
  readonly seo?: ServerRecord;
  readonly socialMedia?: ServerRecord;
  /** Named at the foot of its pages. */
  readonly top_cuisines?: readonly string[];
  readonly top_locations?: readonly string[];
  readonly images?: ServerRecord & { readonly websiteLogoUrl?: string };
  readonly colors?: ServerRecord;
  readonly trustPilotUrl?: string;
  /** The first page of a takeaway's own site: "/", "order-now" or "contact-us". */
  readonly landing_page?: string;
  /** The sections of its promotion pages. */
  readonly dynamicPromotionComponentConfig?: unknown;
}

type ListedStore = StoreConfiguration &
  Pick<TakeawayListItem, 'distanceInMiles' | 'delivery' | 'charge'>;

export interface AppState {
  /** Where to go when what interrupted the user, such as a sign-in, is over. */
  readonly redirectRoute: string;
  readonly redirectParams: RouteParams | null;
  readonly visibleSideMenuItems: readonly SideMenuEntry[];
  readonly hiddenSideMenuItems: readonly SideMenuEntry[];
  readonly activeMenu: string;

  readonly initAPIStatus: LaunchStatus;
  readonly lauchTime: number | null;
  readonly appVersion: string | null;
  readonly deviceUniqueID: string | null;
  /** Goes with every request as `sid`; only a new installation gets a new one. */
  readonly userSessionId: string;
  readonly deeplinkedUrl: string | null;
  readonly orderStatusListener: unknown;
  readonly appStoreRatingByUser: AppStoreRating | null;
  readonly takeawayFallbackUrl: string | null;

  /** The configuration of the country. */
  readonly s3ConfigResponse: CountryRecord | null;
  readonly manualSwitchedCountry: string | null;
  readonly unsupportedCountryResponse: CountryRecord | null;
  readonly countryBaseFeatureGateResponse: FeatureGateSet | null;
  /** Whose gates these are: another country must not go by them. */
  readonly featureGateCountryId: number | null;
  readonly policyLookupResponse: PolicyLookup | null;
  readonly language: LanguageRecord | null;

  /** The takeaway that was opened last. */
  readonly storeConfigResponse: StoreConfiguration | null;
  /** The takeaway as the list from which it was opened knows it. */
  readonly storeFromListResponse: ListedStore | null;
  /** The takeaway that the basket belongs to, while another one is looked at. */
  readonly prevStoreConfigResponse: StoreConfiguration | null;
  readonly selectedPostcode: string | null;
  readonly googleSessionToken: string | null;
  readonly bestMatchResponse: BestMatchWeightage | null;
  readonly lastKnownUserLocation: UserPosition | null;

  readonly appName: string;
  readonly customerAppTown: string;
  readonly customerAppPostCode: string;
  readonly appThemeConfig: ServerRecord | null;
  /** The configuration of the site. */
  readonly initialConfigWeb: WebConfiguration | null;
  readonly oldCss: ServerRecord | null;
  readonly cssTemplate: ServerRecord | null;
  readonly dynamicHeaderHeight: number;
  readonly preRenderedStoreData: StoreConfiguration | null;
  readonly currentUrlRoute: SavedRoute | null;
  readonly redirectRouteFromScoialLogin: SavedRoute | null;
  readonly isCookiesConsentEnabled: boolean;
  readonly isCookiesAccepted: boolean;
  readonly themeEnabled: boolean;

  readonly showQuickReviewFeedbackPopup: boolean;
  readonly showMarketingBanner: boolean;
  readonly enteredEmail: string | null;
  readonly guestLoginData: string | null;
}
