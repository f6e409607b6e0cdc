/*
 * Turns a marketing message into an inbox row, or into nothing when it isn't meant for the inbox
 * or its campaign is held already. The held rows come as a record keyed by campaign id, the shape
 * that convertArrayToObject builds. The row carries the whole message along, because deleting it
 * later takes the message itself.
 */
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getDateStr } from '#/K3VBaseModule/Utils/Formatting';
import { boolValue, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isIOS } from '#/K3VBaseModule/Utils/Platform';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import type { MarketingMessage } from '#/platform/services/marketingInbox';
import { MARKETING_STATUS } from '../NotificationConstants';
import type { InboxNotification } from '../NotificationModels';

/** The marketing service marks the messages that belong in an inbox. */
const isForInbox = ({ payload }: MarketingMessage) =>
  boolValue(valueAt(payload, isIOS() ? ['moengage', 'screenData', 'display'] : ['display']));

/** The inbox row of a marketing message; nothing when it has one already or gets none. */
export function saveCampaignNotificationPayload(
  held: Readonly<Record<string, unknown>> | undefined,
  message: MarketingMessage | Missing,
): InboxNotification | undefined {
  if (!message || !isForInbox(message)) return undefined;
  const { campaignId, text, receivedTime } = message;
  const id = String(campaignId);
  // A missing campaign id would turn into the text 'undefined' and make unrelated messages look
  // like one campaign, so only a valid id is looked up. With a row held under '12', a further
  // message of campaign 12 gives nothing.
  if (isValidString(campaignId) && held?.[id]) return undefined;
  // Without a valid time of receipt the row is dated now, which sorts it among the newest.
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
