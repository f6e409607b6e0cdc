import { record } from './recorder';

const SERVICE = 'marketing';

/** A message that the marketing service keeps on the device until it is deleted. */
export interface MarketingMessage {
  readonly id: string;
  readonly campaignId: string;
  readonly text?: { readonly title?: string; readonly message?: string };
  /** "YYYY-MM-DD HH:mm:ss" or an ISO 8601 text. */
  readonly receivedTime?: string;
  readonly payload?: Readonly<Record<string, unknown>>;
}

interface MarketingPush {
  readonly notification?: { readonly title?: string; readonly body?: string };
  readonly data?: Readonly<Record<string, string>>;
}

let messages: readonly MarketingMessage[] = [];

/** The marketing service's inbox; its SDK is attached here. The newest message comes first. */
export const marketingInbox = {
  fetch: async () => record(SERVICE, 'fetchInbox') ?? { messages },
  delete({ id }: MarketingMessage) {
    messages = messages.filter((message) => message.id !== id);
    return record(SERVICE, 'deleteInboxMessage', id);
  },

  /** What the SDK does with a push of its own service. */
  receive({ notification = {}, data = {} }: MarketingPush) {
    const receivedTime = new Date().toISOString();
    const id = `${receivedTime}-${messages.length}`;
    const message: MarketingMessage = {
      id,
      campaignId: data.campaign_id ?? id,
      text: { title: notification.title, message: notification.body },
      receivedTime,
      // The two phone systems hand the same values over in different places.
      payload: { ...data, moengage: { screenData: data } },
    };
    messages = [message, ...messages];
  },
};
