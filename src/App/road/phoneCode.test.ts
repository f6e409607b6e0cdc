import { onClickMergeButton } from '#/AppModules/ProfileModule/OtpActions';
import { updateProfileAction } from '#/AppModules/ProfileModule/ProfileActions';
import { selectUpdateFailure } from '#/AppModules/ProfileModule/ProfileSelectors';
import {
  initiateReCaptchaToken,
  reCaptchaSuccessToken,
} from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { countryBaseFeatureGateSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { selectTypedProfile } from '#/K3VBaseModule/Selectors/UserSelectors';
import { inTheUK } from '#/testing/links';
import { breakEveryRequest, type Leg } from '#/testing/road';
import { type App, startApp } from '#/testing/startApp';

const EMAIL = 'newcomer@yumvia.test';
const SHARED = '07700900130';
const OTHERS = ['shared-old@yumvia.test', 'shared-new@yumvia.test'];

const held = ({ store }: App) => store.getState().profileState;
const says: Leg['says'] = (state) =>
  state.profileState.verifyOtpErrorMsg || selectUpdateFailure(state) !== undefined;

/** The check that a person asks opens once whatever goes before it is answered. */
async function passCheck(app: App) {
  await app.pass(13_000);
  if (!app.store.getState().reCaptchaState.isReCaptchaOpen) return;
  app.store.dispatch(reCaptchaSuccessToken(''));
  await app.pass(13_000);
}

/** Somebody types a number that two others have, once: from then on he saves what his form shows. */
async function save(app: App) {
  const shown = selectTypedProfile(app.store.getState());
  const isTyped = shown?.phone === SHARED;
  const name = isTyped ? (shown.first_name ?? '') : 'Inez';
  const mayType = !app.service.local.requests('v3/profile').some(({ method }) => method === 'PUT');
  if (!isTyped && !mayType) throw new Error('The form has lost what was typed');
  app.store.dispatch(updateProfileAction(EMAIL, SHARED, name, 'Moor'));
  await passCheck(app);
}

async function askForCode(app: App) {
  if (held(app).unsavedProfile?.state !== 'AWAITING_CODE') return save(app);
  app.store.dispatch(initiateReCaptchaToken('SENTOTP', { phone: SHARED, isResend: true }));
  return passCheck(app);
}

async function typeCode(app: App) {
  if (!held(app).showVerifyOTP) return save(app);
  // A code whose answer was lost is used up.
  if (held(app).verifyOtpErrorMsg) await askForCode(app);
  const messages = app.service.backEnd.inbox.all();
  const otp =
    messages.flatMap((message) => (message.kind === 'sms' ? [message.code] : []))[0] ?? '';
  app.store.dispatch(initiateReCaptchaToken('VERIFYOTP', { phone: SHARED, otp }));
  return passCheck(app);
}

async function start() {
  const app = inTheUK(await startApp());
  await app.signIn(EMAIL);
  const gates = { magic_link: { enable: true }, merge_account: { enable: true } };
  app.store.dispatch(countryBaseFeatureGateSuccessAction(gates));
  await app.pass(2000);
  return app;
}

describe('the number of others', () => {
  breakEveryRequest(
    { start, goOn: askForCode, isThere: (app) => held(app).showVerifyOTP, says },
    {
      requests: [
        'GET /connectivity.test/generate_204',
        'PUT /consumer/v3/profile',
        'POST /consumer/account/otp',
        'GET /consumer/orders',
      ],
      check: (app) =>
        expect(held(app).unsavedProfile).toMatchObject({
          state: 'AWAITING_CODE',
          details: { first_name: 'Inez', phone: SHARED },
        }),
    },
  );
});

describe('its code', () => {
  breakEveryRequest(
    {
      async start() {
        const app = await start();
        await askForCode(app);
        return app;
      },
      goOn: typeCode,
      isThere: (app) => held(app).profileResponse?.phone === SHARED && !held(app).unsavedProfile,
      says,
    },
    {
      requests: [
        'GET /connectivity.test/generate_204',
        'POST /consumer/account/otp/verify',
        'PUT /consumer/v3/profile',
        'GET /consumer/payment',
        'GET /consumer/profile',
      ],
      check(app) {
        expect(held(app).profileResponse?.first_name).toBe('Inez');
        const customer = app.service.backEnd.people.byEmail(EMAIL);
        expect(customer).toMatchObject({ first_name: 'Inez', phone: SHARED });
      },
    },
  );
});

describe('the merge with their accounts', () => {
  breakEveryRequest(
    {
      async start() {
        const app = await start();
        await askForCode(app);
        await typeCode(app);
        return app;
      },
      goOn: ({ store }) => void store.dispatch(onClickMergeButton()),
      isThere: (app) => !held(app).associated_accounts,
    },
    {
      requests: [
        'POST /consumer/profile/merge',
        'GET /lookup/product/1/policy',
        'POST /consumer/lookup/consent',
        'PUT /consumer/v3/profile',
        'GET /consumer/v2/address',
      ],
      check(app) {
        const { people } = app.service.backEnd;
        expect(OTHERS.map((email) => people.byEmail(email))).toEqual([undefined, undefined]);
        expect(app.banners).toContain('Your accounts are now one');
      },
    },
  );
});
