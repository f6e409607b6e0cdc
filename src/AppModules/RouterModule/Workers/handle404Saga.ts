import { put } from 'typed-redux-saga';
import {
  type checkAndHandle404Action,
  LANDING_TYPE,
} from '#/AppModules/LandingModule/LandingActions';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/browserPage';
import { replaceWith } from '../Links/openScreen';

/** Ends on the site's page for addresses that don't exist; loaded anew, it comes with status 404. */
export default function* handle404Saga({ payload }: ReturnType<typeof checkAndHandle404Action>) {
  const { canShow404Image, currentRoute } = payload;
  if (isWeb() && currentRoute?.name === SCREEN_OPTIONS.NOT_FOUND.route_name) {
    if (canShow404Image) replaceWith('NOT_FOUND_404');
    else browserPage.load('/404');
  }
  yield* put({ type: LANDING_TYPE.UPDATE_SHOW_404_IMAGE, payload: true });
}
