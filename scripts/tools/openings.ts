/** A way by which many visits begin, and what it fetches late before its page is there. */
interface Opening {
  /**
   * Matches what the page knows before the app runs, as "CUSTOMER android narrow blank /order-now": the
   * flavour, the platform word, the layout, whether a first screen of its own shows ("early") or none
   * ("blank"), and the path.
   */
  readonly at: RegExp;
  /** The files that are imported, without their folders; what those import comes with them. */
  readonly imports: readonly string[];
  /** Counts as so many openings: a first screen has a limit, and should carry no code of other pages. */
  readonly weight?: number;
}

export const OPENINGS: readonly Opening[] = [
  { at: / web .* \/$/, imports: ['WebAppComponent'], weight: 3 },
  { at: / web .* \/./, imports: ['friendlyPath'] },
  {
    at: / (android|ios) /,
    imports: [
      'PushNotificationManager',
      'AppUpdateManager',
      'getAppVersionCall',
      'watchOrderStatusNativeEvent',
    ],
    weight: 3,
  },
  { at: / (android|ios) .* early \/$/, imports: ['LocationRequestScreen'], weight: 3 },
  { at: / (android|ios) .* \/./, imports: ['deepLinkToPage'] },
  {
    at: /^CUSTOMER (android|ios) narrow .* \/$/,
    imports: [
      'TabNavigation',
      'HomeScreen',
      'HomeWorkers',
      'ReOrderWorkers',
      'OrderManagementWorkers',
    ],
  },
  {
    at: /\/order-?now$/,
    imports: [
      'MenuScreen',
      'MenuWorkers',
      'TakeawayDetailsWorkers',
      'TakeawayListWorkers',
      'handleTakeawayClickAction',
      'AppWorkers',
      'PreorderWorkers',
      'UpsellingWorkers',
    ],
  },
  {
    at: / \/location\//,
    imports: ['TakeawaySearchList', 'TakeawayListWorkers', 'HomeWorkers', 'TakeawayDetailsWorkers'],
  },
  { at: / narrow .* (\/location\/|\/order-now$)/, imports: ['TabNavigation'] },
];
