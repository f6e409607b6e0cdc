import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidElement, isValidStringType } from '#/K3VBaseModule/Utils/Guards';
import { isRecord } from '#/K3VBaseModule/Utils/records';
import { MARKETING_STATUS } from '../NotificationConstants';
import type { InboxNotification, NotificationLogPage } from '../NotificationModels';

type Rows = readonly InboxNotification[];

const isPrintable = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/** A row that can be drawn and deleted. */
export const isInboxRow = (row: unknown): row is InboxNotification =>
  isRecord(row) &&
  isPrintable(row.id) &&
  [row.title, row.message].filter(isValidElement).every(isPrintable) &&
  isValidStringType(row.created_at ?? '');

/** The page in an answer, without its damaged rows; nothing when the answer holds no page. */
export function readPage(answer: unknown): NotificationLogPage | undefined {
  if (!isRecord(answer)) return undefined;
  const rows = answer.data ?? [];
  const current_page = Number(answer.current_page);
  if (!Array.isArray(rows) || !(current_page >= 1)) return undefined;
  return { data: rows.filter(isInboxRow), current_page, last_page: Number(answer.last_page) || 0 };
}

export const isFromMarketing = ({ status }: InboxNotification) => status === MARKETING_STATUS;

/** Both sources in one list, the newest first; nothing while one of them is unknown. */
export function getAllNotificationList(
  fromService: Rows | Missing,
  fromMarketing: Rows | Missing,
): Rows | undefined {
  if (!fromService || !fromMarketing) return undefined;
  const timeOf = ({ created_at }: InboxNotification) => created_at ?? '';
  return [...fromService, ...fromMarketing].sort((one, other) =>
    timeOf(other).localeCompare(timeOf(one)),
  );
}

/** Several messages of one campaign share its id. */
export const rowKey = ({ id, moengageData }: InboxNotification): string =>
  moengageData ? `message ${moengageData.id}` : String(id);

/** A row that has moved to the next page meanwhile comes twice. */
export const withoutRepeats = (rows: Rows): Rows => [
  ...new Map(rows.map((row) => [rowKey(row), row])).values(),
];
