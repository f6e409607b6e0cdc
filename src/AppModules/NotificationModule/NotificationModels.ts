import type { LoadState } from '#/K3VBaseModule/Constants/Constants';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import type { MarketingMessage } from '#/platform/services/marketingInbox';

export interface InboxNotification {
  readonly id: LooseNumber;
  readonly title?: string;
  readonly message?: string;
  readonly host?: string;
  readonly app_name?: string;
  /** "YYYY-MM-DD HH:mm:ss", local time. */
  readonly created_at?: string;
  /** "BRAZE" marks a row of the marketing inbox. */
  readonly status?: string;
  /** The marketing service's own message, needed to delete it there. */
  readonly moengageData?: MarketingMessage;
}

export interface NotificationLogPage {
  readonly data?: readonly InboxNotification[];
  readonly current_page: number;
  readonly last_page: number;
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
}
