import { browserPage } from '#/platform/page/browserPage';
import { keyInFront, navigationRef } from './NavigationService';

let firstKey: string | undefined;

/** Notes the screen from which a page's visitor first moves on; the app's own moves don't count. */
export const watchFirstScreen = () =>
  navigationRef.addListener('__unsafe_action__', () => {
    if (browserPage.isBeingUsed()) firstKey ??= keyInFront();
  });

/** Never on a phone, where a link shows nothing before it is followed. */
export const hasLeftFirstScreen = () => firstKey !== undefined && firstKey !== keyInFront();
