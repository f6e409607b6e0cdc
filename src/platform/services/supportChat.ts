import { record } from './recorder';

export interface SupportChatRequest {
  readonly appKey: string;
  readonly accessKey: string;
  readonly visitor: { readonly name: string; readonly phone: string; readonly email: string };
  readonly question: string;
  /** Further facts that the support team sees. */
  readonly info: Readonly<Record<string, string>>;
  readonly asksFormsFirst: boolean;
}

/** Opens the live chat inside the phone app; the service's SDK is attached here. */
export const openSupportChat = async (request: SupportChatRequest) =>
  record('support chat', 'open', { ...request, appKey: undefined, accessKey: undefined });
