import type { OrUnavailable } from '../recorder';

export interface ChatVisitor {
  readonly name: string;
  readonly contactNumber?: string;
  readonly email?: string;
  readonly question: string;
  /** Further facts that the support team sees. */
  readonly info: Readonly<Record<string, string | undefined>>;
}

/** The live-chat widget of a web page. */
export interface WebChat {
  /** Fetches the widget, once; its floating button stays hidden until the chat is opened. */
  load(widgetCode: string): OrUnavailable;
  /** Shows the floating button, and for a known visitor the chat itself. */
  open(visitor?: ChatVisitor): OrUnavailable;
  /** Shows or hides the floating button; false where there is none. */
  setButton(state: 'show' | 'hide'): boolean;
}
