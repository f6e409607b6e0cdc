import type { LoadState } from '#/K3VBaseModule/Constants/Constants';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import type { MarketingMessage } from '#/platform/services/marketingInbox';

export interface InboxNotification {
  readonly id: LooseNumber;
  readonly title?: LooseNumber | Missing;
  readonly message?: LooseNumber | Missing;
  readonly host?: string;
  readonly app_name?: string;
  /** "YYYY-MM-DD HH:mm:ss", local time. */
  readonly created_at?: Text;
  /** "BRAZE" marks a row of the marketing inbox. */
  readonly status?: string;
  /** The marketing service's own message, needed to delete it there. */
  readonly moengageData?: MarketingMessage;
}

export interface NotificationLogPage {
  readonly data: readonly InboxNotification[];
  readonly current_page: number;
  readonly last_page: number;
}

/** What the service calls the device whose notifications it keeps. */
export interface InboxOwner {
  readonly host: Text;
  readonly token: Text;
}

export interface NotificationState {
  /** Null until the first page has arrived. */
  readonly notificationsList: readonly InboxNotification[] | null;
  readonly currentPage: number;
  readonly totalPage: number;
  /** The newest marketing campaign that the inbox already holds. */
  readonly moeNotificationId: string;
  /** How the last request for a page went. */
  readonly loadState: LoadState;
  /** Rows that are hidden while the service is asked to delete them. */
  readonly deletingIds: readonly LooseNumber[];
}
