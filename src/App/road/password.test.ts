/*
 * Changes the password of a signed-in customer; the leg has arrived when he is signed out.
 */
import { changePasswordAction } from '#/AppModules/ProfileModule/ProfileActions';
import { breakEveryRequest } from '#/testing/road';
import { DEMO_PASSWORD } from '../../../service/data/people';
import { accountLeg, isSignedIn } from './account';

const WANTED = 'Supper4Two!';
const ANOTHER = 'Brunch4Two!';

breakEveryRequest(
  accountLeg({
    goOn({ banners, store }) {
      const token = store.getState().profileState.profileResponse?.api_token;
      // Whose password was changed unnoticed is told that the old one isn't right.
      const isChanged = banners.at(-1)?.includes('current password');
      // The first press goes from DEMO_PASSWORD to WANTED. If the last banner then speaks of the
      // current password, WANTED is already in force, and the next press goes from WANTED to
      // ANOTHER.
      const [from, to] = isChanged ? [WANTED, ANOTHER] : [DEMO_PASSWORD, WANTED];
      store.dispatch(changePasswordAction(from, to, to, token));
    },
    isThere: (app) => !isSignedIn(app),
    secret: { text: 'Supper4Two', goesTo: /password\/change/ },
  }),
  {
    requests: [
      'POST /consumer/password/change',
      'POST /consumer/logout',
      'POST /oauth/client',
      'GET /yumvia/last_week_savings',
    ],
    check() {},
  },
);
