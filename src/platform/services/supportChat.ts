import { showChatStandIn } from './chatPage';
import { record, UNAVAILABLE } from './recorder';
import { reportFailure } from './reportFailure';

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
export async function openSupportChat(request: SupportChatRequest) {
  const { visitor, question, info } = request;
  const told = { ...request, appKey: undefined, accessKey: undefined };
  if (record('support chat', 'open', told) === UNAVAILABLE) return UNAVAILABLE;
  const { name: first_name, phone, email } = visitor;
  const order = { order_id: info['Order ID'], task_id: info.task_id };
  showChatStandIn({ first_name, phone, email, ...order, item_details: question }).catch(
    reportFailure,
  );
  return undefined;
}
