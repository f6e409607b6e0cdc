import { useEffect } from 'react';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { openChatBot } from '#/K3VBaseModule/Utils/SupportChat';
import { mutationObserverCallback } from '#/K3VBaseModule/Utils/WebPage';
import { pageDocument } from '#/platform/page/pageDocument';
import { chatRecordIn, ZOHO_SALES_ID } from '#/platform/services/chatPage';

/** The site's chat page, which the phone apps open: empty but for the chat that lies over it. */
export default function Chat({ route }: ScreenProps<'chat'>) {
  const data = route.params?.data;
  useEffect(() => {
    if (!isWeb()) return;
    const open = () => openChatBot(chatRecordIn(data));
    // The widget may have been ready before this screen.
    if (pageDocument.hasElement(ZOHO_SALES_ID)) {
      open();
      return;
    }
    return pageDocument.watchBody((changes, watch) =>
      mutationObserverCallback(changes, watch, ZOHO_SALES_ID, open),
    );
  }, [data]);
  return null;
}
