import { FAILED_PRESS_MS, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';

let told = { news: '', until: 0 };

/** Of what has left the order. One change may end two things, and the second banner would cover the first. */
export function tellWhatEnded(news: string) {
  const now = Date.now();
  const isRead = now >= told.until;
  told = { news: isRead ? news : `${told.news}\n${news}`, until: now + FAILED_PRESS_MS };
  showInfoMessage(told.news, null, true, undefined, FAILED_PRESS_MS);
}
