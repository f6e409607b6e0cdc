/*
 * Three legs on a signed-in account, each built with accountLeg: withdrawing the e-mail consent,
 * asking for the data and deleting the account. Each brings its own goOn and isThere, while the
 * sign-in and the two seconds after it come from the shared start. What came of it is read from
 * the test service's records, from the store, or from both.
 */
import { deleteAccountAction, exportDataAction } from '#/AppModules/ProfileModule/ProfileActions';
import { ProfileConstants } from '#/AppModules/ProfileModule/ProfileConstants';
import { policyLookupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { selectPolicyLookupResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { breakEveryRequest } from '#/testing/road';
import type { App } from '#/testing/startApp';
import { consentIdOf } from '../../../service/accountAnswers';
import { DEMO_EMAIL } from '../../../service/data/people';
import { accountLeg, isSignedIn } from './account';

const { DEVICE_INFO, EXPORT, DELETE } = ProfileConstants;

describe('a consent', () => {
  const heldOf = ({ service }: App) =>
    service.backEnd.people.byEmail(DEMO_EMAIL)?.is_subscribed_email;
  breakEveryRequest(
    accountLeg({
      async goOn({ pass, store }) {
        const { changeConsent } = await import('#/AppModules/ProfileModule/Utils/changeConsent');
        // As the start of the app does. Without the policies the press fails, and asks for them.
        if (!selectPolicyLookupResponse(store.getState())) store.dispatch(policyLookupAction());
        // The press below needs the policies in the store, so their answer gets twenty seconds to
        // arrive first.
        await pass(20_000);
        changeConsent(store, 'email');
      },
      // Both sides have to say 'NO', the service's record and the profile in the store. A change
      // that reached only one of them doesn't count.
      isThere: (app) =>
        heldOf(app) === 'NO' &&
        app.store.getState().profileState.profileResponse?.is_subscribed_email === 'NO',
    }),
    {
      requests: ['GET /lookup/product/1/policy', 'POST /user/consent'],
      check() {},
    },
  );
});

describe('the data', () => {
  const mails = ({ service }: App) => service.backEnd.inbox.all();
  breakEveryRequest(
    accountLeg({
      goOn: ({ store }) =>
        void store.dispatch(exportDataAction(DEMO_EMAIL, '', DEVICE_INFO, EXPORT)),
      isThere: (app) => mails(app).length > 0,
    }),
    {
      requests: [
        'GET /lookup/product/1/policy',
        'POST /consumer/lookup/consent',
        'POST /user/request',
      ],
      check: (app) => expect(mails(app)[0]).toMatchObject({ to: DEMO_EMAIL }),
    },
  );
});

describe('the end of the account', () => {
  breakEveryRequest(
    accountLeg({
      goOn({ service, store }) {
        const customer = service.backEnd.people.byEmail(DEMO_EMAIL);
        // When the service no longer knows the customer, 0 takes the place of the id, so the
        // action can still be dispatched.
        const consentId = customer ? consentIdOf(customer) : 0;
        store.dispatch(deleteAccountAction(DEMO_EMAIL, consentId, DEVICE_INFO, DELETE));
      },
      // The app's side only: the profile has left the store. That the service has dropped the
      // person is looked at in check.
      isThere: (app) => !isSignedIn(app),
    }),
    {
      requests: ['POST /user/request', 'POST /oauth/client', 'GET /yumvia/last_week_savings'],
      check: ({ service }) => expect(service.backEnd.people.byEmail(DEMO_EMAIL)).toBeUndefined(),
    },
  );
});
