import { settings } from '../build/settings';
import { showPage } from '../device/standIn/showPage';

/** What the chat page is told; a field without a value is left out. */
export interface ChatRecord {
  readonly first_name?: string;
  readonly last_name?: string;
  readonly phone?: string;
  readonly email?: string;
  readonly order_id?: string;
  readonly task_id?: string;
  readonly item_details?: string;
}

function base64Of(text: string): string {
  const bytes = new TextEncoder().encode(text);
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

/** Where the chat with that visitor is; the page's address ends where his record belongs. */
export const chatPageOf = (page: string, record: ChatRecord): string =>
  page + encodeURIComponent(base64Of(JSON.stringify(record)));

/** Who that address names; nobody when it can't be read. */
export function chatRecordIn(data: string | null | undefined): ChatRecord {
  try {
    // An address that wasn't encoded has lost its "+" on the way.
    const bytes = Uint8Array.from(atob((data ?? '').replaceAll(' ', '+')), (byte) =>
      byte.charCodeAt(0),
    );
    const record: object = JSON.parse(new TextDecoder().decode(bytes));
    return Object.fromEntries(
      Object.entries(record).filter(([, value]) => typeof value === 'string'),
    );
  } catch {
    return {};
  }
}

/** The page's chat widget adds an element with this id once it is ready. */
export const ZOHO_SALES_ID = 'zsiqcustomcss';

let chat: Promise<void> = Promise.resolve();

/** A local run plays every chat with that page, laid over the app. */
export function showChatStandIn(record: ChatRecord) {
  chat = showPage(chatPageOf(settings.links.chat, record), 'Live chat');
  return chat;
}

/** A chat lies over the app: what must be read waits until it is closed, or couldn't be shown. */
export const untilChatCloses = () => chat.catch(() => {});
