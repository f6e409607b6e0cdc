import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getDateStr } from '#/K3VBaseModule/Utils/Formatting';
import {
  boolValue,
  isArrayNonEmpty,
  isValidObject,
  isValidString,
} from '#/K3VBaseModule/Utils/Guards';
import { isIOS } from '#/K3VBaseModule/Utils/Platform';
import type { MarketingMessage } from '#/platform/services/marketingInbox';
import { MARKETING_STATUS } from '../NotificationConstants';
import type { InboxNotification } from '../NotificationModels';

type Rows = readonly InboxNotification[];

const fieldOf = (value: unknown, name: string): unknown =>
  isValidObject(value) ? Reflect.get(value, name) : undefined;

/** A record of the elements by one of their fields; of two with the same value the later one. */
export function convertArrayToObject<Element extends object>(
  list: readonly Element[] | Missing,
  field = 'id',
): Readonly<Partial<Record<string, Element>>> | undefined {
  if (!isArrayNonEmpty(list)) return undefined;
  return Object.fromEntries(
    list
      .filter((element) => isValidString(fieldOf(element, field)))
      .map((element) => [String(fieldOf(element, field)), element]),
  );
}

export function extractValueFromArray(
  list: readonly object[] | Missing,
  field = 'id',
): readonly string[] | undefined {
  if (!isArrayNonEmpty(list)) return undefined;
  return list
    .map((element) => fieldOf(element, field))
    .filter(isValidString)
    .map(String);
}

/** Both sources in one list, the newest first; nothing while one of them is unknown. */
export function getAllNotificationList(
  fromService: Rows | Missing,
  fromMarketing: Rows | Missing,
): Rows | undefined {
  if (!fromService || !fromMarketing) return undefined;
  const timeOf = ({ created_at = '' }: InboxNotification) => created_at;
  return [...fromService, ...fromMarketing].sort((one, other) =>
    timeOf(one) === timeOf(other) ? 0 : timeOf(one) < timeOf(other) ? 1 : -1,
  );
}

/** Several messages of one campaign share its id. */
export const rowKey = ({ id, moengageData }: InboxNotification): string =>
  moengageData ? `message ${moengageData.id}` : String(id);

/** A row that has moved to the next page meanwhile comes twice. */
export const withoutRepeats = (rows: Rows): Rows => [
  ...new Map(rows.map((row) => [rowKey(row), row])).values(),
];

/** The marketing service marks the messages that belong in an inbox. */
function isForInbox({ payload }: MarketingMessage): boolean {
  const onIOS = fieldOf(payload, 'moengage');
  return boolValue(fieldOf(isIOS() ? fieldOf(onIOS, 'screenData') : payload, 'display'));
}

/** The inbox row of a marketing message; nothing when it has one already or gets none. */
export function saveCampaignNotificationPayload(
  held: Readonly<Record<string, unknown>> | undefined,
  message: MarketingMessage | Missing,
): InboxNotification | undefined {
  if (!message || !isForInbox(message)) return undefined;
  const { campaignId, text, receivedTime } = message;
  const id: LooseNumber = String(campaignId);
  if (isValidString(campaignId) && held?.[id]) return undefined;
  return {
    id,
    title: text?.title ?? '',
    message: text?.message ?? '',
    host: '',
    app_name: 'YUMVIA',
    created_at: getDateStr(
      isValidString(receivedTime) ? receivedTime : new Date(),
      DATE_FORMAT.YYYY_MM_DD_HH_MM_SS,
    ),
    status: MARKETING_STATUS,
    moengageData: message,
  };
}
