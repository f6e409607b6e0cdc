import { OUTSIDE_LINKS } from '#/K3VBaseModule/Constants/AppConstants';

/** How often a pending order is asked for, in milliseconds; more often once the driver is near. */
export const STATUS_FETCH_TIMEOUT = 30_000;
export const MIN_STATUS_FETCH_TIMEOUT = 10_000;
export const MIN_DISTANCE_IN_KM = 0.5;

/** One step of the driver's marker on the map, in milliseconds. */
export const MARKER_ANIMATION_TIMEOUT = 2000;

/** What the countdown shows once the time is over. */
export const DEFAULT_TIME = '00:00';

/** For how many minutes after an order its experience is asked for, unless the takeaway says. */
export const DEFAULT_ORDER_EXPERIENCE_EXPIRY_TIME = 10;
export const EXPIRY_TIME = 'expiry_time';
export const ORDER_EXPERIENCE_ICONS = {
  THUMBS_UP: 'thumbs_up',
  THUMBS_DOWN: 'thumbs_down',
} as const;

/** Where a receipt was opened. */
export const VIEW_ORDER_SOURCE = {
  ORDER_HISTORY: 'order_history',
  ORDER_STATUS: 'order_status',
  WALLET: 'wallet',
} as const;

/** Where an order is placed again. */
export const RE_ORDER_TRIGGER_SCREEN = {
  HOME_SCREEN: 'home_screen',
  MENU_SCREEN: 'menu_screen',
  VIEW_ORDER_SCREEN: 'view_order_screen',
} as const;

export const ORDER_HISTORY_BUTTONS = {
  FEEDBACK: 'feedback',
  VIEW_ORDER: 'view_order',
  TRACK_ORDER: 'track_order',
  REORDER: 'reorder',
  REASON: 'reason',
} as const;

/** Where a refund goes. */
export const REFUND_OPTION = { WALLET: 'WALLET', CARD: 'CARD' } as const;

/** What is claimed about a line of a receipt. */
export const MISSING_ITEM = 'MISSING';

/** How a takeaway can be ordered from. */
export const AVAILABLE_ORDER_TYPES = {
  COLLECTION_ONLY: 'COLLECTION_ONLY',
  DELIVERY_ONLY: 'DELIVERY_ONLY',
  COLLECTION_DELIVERY: 'COLLECTION_DELIVERY',
  ASK_POST_CODE_DELIVERY: 'ASK_POST_CODE_DELIVERY',
  ASK_POST_CODE_COLLECTION_DELIVERY: 'ASK_POST_CODE_COLLECTION_DELIVERY',
  CLOSED: 'CLOSED',
} as const;

/** The server's names for what stands on the page of an order under way. */
export const DYNAMIC_COMPONENT_NAMES = {
  LIVETRACKING_MAP: 'LiveTrackingMap',
  JOINBETAVIEW: 'JoinBetaView',
  VIEWCOMPONENT: 'ViewComponent',
  IMAGECOMPONENT: 'ImageComponent',
  CUSTOMER_EXPERIENCE: 'CustomerExperience',
  ORDER_EXPERIENCE: 'OrderExperience',
  BOTTOM_BUTTON_VIEW: 'BottomButtonView',
  ORDERTRACKING_WIDGET: 'OrderTrackingWidget',
  ORDERSTATUS_ANIMATION: 'OrderStatusAnimation',
  MAPTRACKER: 'MapTracker',
  RECEIVE_OFFERS: 'ReceiveOffers',
  FOOTBALL_BANNER: 'FootballBanner',
  ITEM_SUBSTITUTED_INFO_WIDGET: 'ItemSubstitutedInfoWidget',
  DRIVER_PIN_COMPONENT: 'DriverPinComponent',
} as const;

const { staticHost, appPictures, scoreGame } = OUTSIDE_LINKS;

export const GUESS_SCORE_CONSTANTS = {
  TEAM_A: 'teamA',
  TEAM_B: 'teamB',
  TERMS_AND_CONDITIONS_URL: scoreGame.terms,
  LUCKY_DRAW_WINNERS_URL: scoreGame.winners,
} as const;

const gamePicture = (name: string) => `${staticHost}/static/gamification/${name}.png`;

export const GAMIFICATION_IMAGES = {
  STADIUM: `${appPictures}/app_stadium_new.jpg`,
  STADIUM_WEB: gamePicture('stadium_web'),
  SUCCESS_IMAGE: gamePicture('Success'),
  FAILURE_IMAGE: gamePicture('Failure'),
  MATCH_PREDICTION_GOALPOST_IMAGE: gamePicture('Match_Prediction'),
  LINE_IMAGE: gamePicture('line'),
  TROPHY_IMAGE: gamePicture('trophy'),
  BALL_IMAGE: gamePicture('ball'),
} as const;

/** Holds the pictures of an order's five stages. */
export const orderTrackingImageURL = `${staticHost}/static/order_tracking/`;

export const DEFAULT_DELIVERY_PIN_IMAGE = `${appPictures}/deliverypin.png`;

/** Parts the labels and values above a kiosk's receipt. */
export const KIOSK_COLON = ':';
