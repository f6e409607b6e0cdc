import { navigationRef } from '#/K3VBaseModule/Navigation/NavigationService';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { takePagePicture } from '#/platform/page/pagePicture';
import { reportFailure } from '#/platform/services/reportFailure';
import { sendAppFeedback } from '../AppFeedbackActions';
import { APP_FEEDBACK_CONFIG as MS } from '../AppFeedbackConstants';
import { navigationTrail } from '../Utils/navigationTrail';

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

async function pictureOfPage(afterMs: number): Promise<string> {
  try {
    await wait(afterMs);
    const picture = await takePagePicture('app-root');
    // The server files feedback by this word; the bytes are a PNG's all the same.
    return picture.replace('image/png', 'image/jpeg');
  } catch (failure) {
    reportFailure(failure);
    return '';
  }
}

/** Sends the comment with a picture of the page and the way that led there. */
export function useSendFeedback() {
  const dispatch = useAppDispatch();
  const { isSmallScreenMode } = useScreenModes();
  return async (comments: string) => {
    const afterMs = isSmallScreenMode
      ? MS.SCREEN_CAPTURE_TIMEOUT_MOBILE
      : MS.SCREEN_CAPTURE_TIMEOUT_DESKTOP;
    const blob = await pictureOfPage(afterMs);
    const navigation = navigationTrail(navigationRef.getRootState()?.routes ?? []);
    dispatch(sendAppFeedback({ navigation, comments, blob }));
  };
}
