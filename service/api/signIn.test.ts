/*
 * Drives the account endpoints through a started service and checks who gets signed in, what is
 * refused and in which words. Each test begins with `startDevice`, which registers a device and
 * adds helpers to sign in and to read the inbox. Requests go through `post` and `call`, while
 * `backEnd` issues tokens and prepares data directly. `wait` lets time pass, and another
 * `register` stands for another device. The steps of a test share one state, so their order
 * matters: a token used up in one line decides what the next one expects.
 */
import { ON_FILE, PARTNER_ACCOUNT } from '../data/partners.ts';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../data/people.ts';
import { md5 } from '../data/sites.ts';
import { NOTHING } from '../state/ledger.ts';
import { startService } from '../testDevice.ts';
import type { PartnerAnswer } from './partnerLogins.ts';

const MINUTE = 60_000;
/**
 * Somebody without an account at the start of a test. Tests rely on this address being free until
 * they sign it up.
 */
const PERSON = {
  email: 'new@yumvia.test',
  first_name: 'Nell',
  last_name: 'Dale',
  phone: '07400654321',
};

async function startDevice() {
  const device = startService();
  await device.register();
  const { backEnd } = device.service;
  const post = (path: string, fields: object) => device.call('POST', path, fields);

  return {
    ...device,
    backEnd,
    post,
    // Registers afresh first, so nothing of an earlier sign-in is carried over. The password goes
    // out as its md5, since the login endpoint compares it with the stored digest as it comes.
    // Handing the access token to `carry` makes the later calls those of this person.
    signInAs: async (name: string) => {
      await device.register();
      const person = { email: `${name}@yumvia.test`, password: md5(DEMO_PASSWORD) };
      const { body } = await post('/consumer/login', person);
      device.carry(body.access_token);
      return body;
    },
    // Reads the first message of the inbox as the latest. When that one has no code the result is
    // an empty text, so a test fails on the service's answer and not on a missing property.
    lastCode: () => {
      const [message] = backEnd.inbox.all();
      return message && 'code' in message ? message.code : '';
    },
    // Takes the token from the end of the mailed path, such as `/email-auth?token=` and its 32
    // hexadecimal digits. Without such a path the token is an empty text.
    lastMail: () => {
      const [message] = backEnd.inbox.all();
      return {
        to: message?.to,
        token:
          /[0-9a-f]{32}$/.exec(message && 'path' in message ? (message.path ?? '') : '')?.[0] ?? '',
      };
    },
  };
}

interface Answer {
  readonly errors?: Readonly<Record<string, readonly string[]>>;
  readonly error?: { readonly message?: string };
}

/**
 * Puts an answer into one line to compare: the status, then the first field error, else the
 * general error, else 'done'. A refused field gives '422 The email has already been taken.', and a
 * success '200 done'.
 */
const said = ({ status, body }: { status: number; body: Answer }) =>
  `${status} ${Object.values(body.errors ?? {}).flat()[0] ?? body.error?.message ?? 'done'}`;

test('a password signs in only its own account, and only a free address signs up', async () => {
  const { post } = await startDevice();
  const password = md5(DEMO_PASSWORD);
  const demo = await post('/consumer/login', { email: DEMO_EMAIL, password });
  expect(demo.body.account_verified).toMatchObject({ verify: false, type: 'SMS' });

  const wrong = '400 The email or the password is not right.';
  // An existing address with a wrong password gets the same words as an account without a password
  // below, so the answer doesn't tell the two apart.
  expect(said(await post('/consumer/login', { email: DEMO_EMAIL, password: md5('x') }))).toBe(
    wrong,
  );
  // The address in capitals still counts as taken, so letter case can't make a second account for
  // it.
  expect(
    said(
      await post('/consumer/register', { ...PERSON, email: DEMO_EMAIL.toUpperCase(), password }),
    ),
  ).toBe('422 The email has already been taken.');

  // Without a password nobody gets in by one.
  expect((await post('/consumer/v4/register', PERSON)).body.account_verified.verify).toBe(true);
  // The account made just before has no digest at all. The login must refuse that case outright,
  // and not treat the digest of an empty password as a match.
  expect(said(await post('/consumer/login', { email: PERSON.email, password: md5('') }))).toBe(
    wrong,
  );
});

test('a captcha token is for one call, within two minutes', async () => {
  const { backEnd, post, wait } = await startDevice();
  const ask = (token: string) =>
    post('/consumer/v2/lookup/email', { email: DEMO_EMAIL, 'g-recaptcha-response': token });
  const refused = '422 The captcha could not be verified. Please try again.';

  const token = backEnd.captcha.issue();
  expect((await ask(token)).body.existing).toBe(true);
  const late = backEnd.captcha.issue();
  // Exactly two minutes are enough: a token is already refused at the limit, not first after it.
  wait(2 * MINUTE);
  // One token was used up by the lookup above, one is too old, and one was never issued. All three
  // get the same words.
  for (const bad of [token, late, 'made-up']) expect(said(await ask(bad))).toBe(refused);
  // An empty token counts as a missing field, so it is refused before the captcha is looked at.
  expect(said(await ask(''))).toBe('422 The g-recaptcha-response field is required.');
});

test('a sign-in link signs in who opens it and the device that waits, each once', async () => {
  const { call, lastMail, post, register, wait } = await startDevice();
  const open = (token: string) => post('/consumer/onelink/authenticate', { token });
  const poll = (token: string) => call('GET', `/consumer/onelink/info?token=${token}`);

  // The endpoint returns the same token that it mails. The waiting device polls with it while the
  // customer opens the mail, perhaps elsewhere.
  const { token } = (await post('/consumer/onelink/link', { email: DEMO_EMAIL })).body;
  expect(lastMail()).toEqual({ to: DEMO_EMAIL, token });
  expect((await poll(token)).body).toEqual({
    error: { message: 'The link has not been opened yet.' },
  });

  // Another device opens it, and may ask again when the answer was lost.
  const waiting = (await register()).access_token;
  // Both calls come from the same session, so the second repeats the answer and isn't refused as a
  // second use.
  expect([(await open(token)).body.email, (await open(token)).body.email]).toEqual([
    DEMO_EMAIL,
    DEMO_EMAIL,
  ]);
  // A third device now tries the link. Opening fails, as the second device has done that, but
  // polling is counted apart and still signs this one in. The next `register` makes a fourth
  // device, for which polling is used up too.
  await register();
  expect(waiting).toBeTruthy();
  expect((await open(token)).body.error.message).toBe('This link has been used already.');
  expect((await poll(token)).body).toMatchObject({ email: DEMO_EMAIL, first_name: 'Robin' });
  await register();
  expect((await poll(token)).body.error.message).toBe('This link has been used already.');

  // Without an account the address alone is told.
  const fresh = (await post('/consumer/onelink/link', { email: PERSON.email })).body.token;
  // Compares the whole body, so an access token in the answer would fail the test.
  expect((await open(fresh)).body).toEqual({ email: PERSON.email });
  const old = (await post('/consumer/onelink/link', { email: DEMO_EMAIL })).body.token;
  // Fifteen minutes is also what `lifetime` falls back to when the settings give no duration. The
  // link is refused at that very moment.
  wait(15 * MINUTE);
  expect((await open(old)).body.error.message).toMatch('has expired');
  expect((await open('made-up')).body.error.message).toBe('This link is not valid.');
});

test('a reset link changes the password once, when both texts are the same', async () => {
  const { lastMail, post, register, wait } = await startDevice();
  // Leaving out the third argument repeats the password, so a test names it just where the two
  // should differ.
  const reset = (reset_token: string, password: string, confirm_password = password) =>
    post('/consumer/recoverpassword', { reset_token, password, confirm_password });

  expect(said(await post('/consumer/forgotpassword', { email: PERSON.email }))).toBe(
    '422 The selected email is invalid.',
  );
  await post('/consumer/forgotpassword', { email: DEMO_EMAIL });
  const { token } = lastMail();
  // This refusal and the next must leave the token usable, since the same one succeeds two steps
  // later.
  expect(said(await reset(token, 'Lunch4Three', 'Lunch4Four'))).toBe(
    '422 The passwords are not the same.',
  );
  expect(said(await reset(token, 'Lunch'))).toMatch('must have 8 to 20 characters');
  expect(said(await reset(token, 'Lunch4Three'))).toBe('200 done');
  expect(said(await reset(token, 'Lunch4Five'))).toBe('400 The reset link has expired.');
  // The reset took the password as plain text, while the login wants its md5. A 200 here shows
  // that the reset stored the digest in the form which the login compares.
  const signIn = (password: string) =>
    post('/consumer/login', { email: DEMO_EMAIL, password: md5(password) });
  expect([(await signIn('Lunch4Three')).status, (await signIn(DEMO_PASSWORD)).status]).toEqual([
    200, 400,
  ]);

  await post('/consumer/forgotpassword', { email: DEMO_EMAIL });
  // An hour ends the link even though it was not used. The device registers again so that the
  // reset is called with a fresh session after the long wait.
  wait(60 * MINUTE);
  await register();
  expect(said(await reset(lastMail().token, 'Lunch4Three'))).toBe(
    '400 The reset link has expired.',
  );
  // A token that was never issued gets other words than one that is used up or too old.
  expect(said(await reset('made-up', 'Lunch4Three'))).toBe('400 The reset link is not valid.');
});

test('a password is changed by its owner, who knows the old one', async () => {
  const { post, signIn } = await startDevice();
  const { api_token } = await signIn();
  // The path ends in `/consumer/password/change`, so `checkApiToken` lets any token through. The
  // 422 for a wrong one therefore comes from the endpoint itself; the general check would have
  // answered 400.
  const change = async (password: string, token: string) => {
    const passwords = { password, new_password: 'Lunch4Three', confirm_password: 'Lunch4Three' };
    return said(await post(`/consumer/password/change?api_token=${token}`, passwords));
  };
  expect(await change(DEMO_PASSWORD, 'customer-1')).toBe('422 The selected api token is invalid.');
  expect(await change('x', api_token)).toBe('400 The current password is not right.');
  expect(await change(DEMO_PASSWORD, api_token)).toBe('200 done');
  // Repeats the call that has just succeeded. It fails because the demo password is no longer the
  // current one.
  expect(await change(DEMO_PASSWORD, api_token)).toBe('400 The current password is not right.');
});

test("a provider's token signs in once, as that provider's customer", async () => {
  const { backEnd, post } = await startDevice();
  const account = {
    provider: 'GOOGLE',
    email: 'google@yumvia.test',
    first_name: 'Gus',
    last_name: 'Fairway',
  } as const;
  const signIn = (type: string, token: string | false) =>
    post('/consumer/social/login', { type, token });

  const token = backEnd.providers.issue(account);
  expect((await signIn('GOOGLE', token)).body.email).toBe(account.email);
  // Taking a token uses it up, so the same one can't sign in again.
  expect(said(await signIn('GOOGLE', token))).toMatch('no longer valid');
  // The token is new and valid but was issued for Google. Naming Apple must refuse it, or one
  // provider's token would pass for another's.
  expect(said(await signIn('APPLE', backEnd.providers.issue(account)))).toBe(
    '422 The selected token is invalid.',
  );
  // The app may send false where it has no token. The schema wants a text, so this is refused as a
  // wrong field.
  expect((await signIn('GOOGLE', false)).status).toBe(422);

  // One-tap sign-in accepts a token of the Google provider. The address has no account yet, so one
  // is added with the name from the token, and an empty phone because the provider gives none.
  const oneTap = backEnd.providers.issue({ ...account, email: PERSON.email });
  const added = await post('/consumer/v3/social/login', { type: 'GOOGLE_ONE_TAP', token: oneTap });
  expect(added.body).toMatchObject({ email: PERSON.email, first_name: 'Gus', phone: '' });
});

test('a code proves a number; the fifth wrong one locks it for a while', async () => {
  const { lastCode, post, signInAs, wait } = await startDevice();
  const { phone, account_verified } = await signInAs('landline');
  expect(account_verified).toMatchObject({ verify: true, type: 'CALL' });
  const prove = (otp: string) => post('/consumer/account/otp/verify', { phone, otp });
  const send = () => post('/consumer/account/otp', { phone, type: 'CALL' });

  expect((await send()).body).toEqual({ message: 'success', length: 6 });
  const answers = [];
  // Four wrong codes are answered with 400; the fifth already brings the lock's code, 60003.
  for (let at = 0; at < 5; at += 1) answers.push((await prove('wrong')).body.error.code);
  expect(answers).toEqual([400, 400, 400, 400, 60003]);
  // Neither the right code nor a new one helps.
  expect([(await prove(lastCode())).body.error.code, (await send()).body.error.code]).toEqual([
    60003, 60003,
  ]);

  // The wait ends the lock and outlives the code as well, so the right code now fails for its age.
  // A new one has to be sent before the number can be proved.
  wait(15 * MINUTE);
  expect((await prove(lastCode())).body.error.message).toMatch('has expired');
  await send();
  expect((await prove(lastCode())).body).toMatchObject({
    outcome: 'success',
    associated_accounts: '',
  });
  // The proof is kept with the account: a new sign-in no longer asks for it.
  expect((await signInAs('landline')).account_verified.verify).toBe(false);
});

test('a number of another account is free once it is proved, and so is merging', async () => {
  const { backEnd, call, lastCode, post, signInAs } = await startDevice();
  const { ledger, purses, wallets } = backEnd;
  const old = backEnd.people.byEmail('shared-old@yumvia.test');
  const customerId = old?.id ?? 0;
  // The old account gets a card, 40 points and a paid order of 500, so that the end of the test
  // can check that each of them moves with the merge.
  backEnd.savedCards.add(customerId, { card_type: 'VISA' });
  purses.addPoints(customerId, 40);
  const order = { orderId: 1, customerId, takeaway: 'Tavola', total: 500, slot: null };
  const taken = { ...NOTHING, card: 500 };
  ledger.attempt({ ...order, way: 'CARD', taken, outcome: 'paid' });
  await signInAs('mobile');
  const phone = '+44 7700 900130';
  const save = () =>
    call('PUT', '/consumer/v3/profile', { ...PERSON, email: 'mobile@yumvia.test', phone });
  const merge = (associated_accounts: string) =>
    post('/consumer/profile/merge', { phone, associated_accounts, consent: 'YES' });

  // Before the proof, both saving the number and merging are refused because of the phone. After
  // it, saving works, and a made-up account text is refused for itself. The changed message shows
  // that the phone check has been passed.
  expect(said(await save())).toBe('422 This phone number belongs to another account.');
  expect(said(await merge('any'))).toBe('422 The selected phone is invalid.');
  await post('/consumer/account/otp', { phone });
  const { associated_accounts } = (
    await post('/consumer/account/otp/verify', { phone, otp: lastCode() })
  ).body;
  expect((await save()).body).toMatchObject({ outcome: 'success', verify: false });

  expect(said(await merge('any'))).toBe('422 The selected associated accounts is invalid.');
  const { body } = await merge(associated_accounts);
  // The account that is signed in survives with its own id, and the old one is gone from the list.
  expect(body.customer_id).toBe(backEnd.people.byEmail('mobile@yumvia.test')?.id);
  expect(backEnd.people.all()).not.toContain(old);
  expect((await call('GET', '/consumer/payment')).body.data).toMatchObject([{ card_type: 'VISA' }]);
  // The order was paid by the old account and is refunded after the merge. The 500 must land in
  // the wallet of the remaining account, which shows that past orders have moved too.
  ledger.refund({ orderId: 1, amount: 500, to: 'WALLET', reason: 'late' });
  expect(wallets.balance(body.customer_id)).toBe(500);
  expect(purses.points(body.customer_id)).toBe(40);
});

test("nobody gets at another customer's data", async () => {
  const { call, post, signIn, signInAs } = await startDevice();
  await signInAs('mobile');
  expect((await call('GET', '/consumer/payment')).body.data).toEqual([]);
  // Somebody else's card is answered as not found. The owner deletes the same id further down with
  // a 200, so the 404 here is about whose card it is and not about a missing one.
  expect((await call('DELETE', '/consumer/payment/7001')).status).toBe(404);
  const own = { ...PERSON, email: DEMO_EMAIL };
  expect(said(await call('PUT', '/consumer/profile', own))).toBe(
    '422 The email has already been taken.',
  );
  // The id in the body is not that of the signed-in customer. The service must compare it with the
  // session and not take the body's word.
  const consent = { action: 'OPT-IN', policy_id: 101, customer_id: 700001 };
  expect(said(await post('/user/consent', consent))).toBe(
    '422 The selected customer id is invalid.',
  );
  const request = { email: DEMO_EMAIL, user_consent_id: 1_200_001, type: 'DELETE' };
  expect(said(await post('/user/request', request))).toBe('422 The selected email is invalid.');

  await signIn();
  expect((await call('DELETE', '/consumer/payment/7001')).status).toBe(200);
  const { data } = (await call('GET', '/consumer/payment')).body;
  expect(data).not.toContainEqual(expect.objectContaining({ id: 7001 }));
});

test('a banned customer and a banned guest are told so', async () => {
  const { post, register, signInAs } = await startDevice();
  await signInAs('banned');
  expect((await post('/consumer/lookup/consent', { policy_id: 101 })).body.error.code).toBe(4016);
  expect(said(await post('/consumer/wallet/balance', {}))).toContain(
    'You have been suspended from placing any orders',
  );
  await register();
  // Asks as a guest, with no account. The address and the number are each enough for a ban: the
  // calls below match first one, then the other, then neither.
  const status = async (email: string, mobileNo: string) =>
    (await post('/guest/consumer/profile_status', { storeId: 817431, email, mobileNo })).body
      .customerStatus;
  expect(await status('banned-guest@yumvia.test', '07')).toBe('BANNED');
  expect(await status('a@yumvia.test', '+447700900140')).toBe('BANNED');
  expect(await status('a@yumvia.test', '07700900199')).toBe('ACTIVE');
});

test('the partner tells what is on file, and takes only its own account', async () => {
  const { call, signInAs } = await startDevice();
  await signInAs('mobile');
  const credentials = '/customer-tpintegration/credentials';
  // Folds two flags into the three words that `ON_FILE` uses. Valid is tested first; 'refused'
  // means that credentials exist but don't hold.
  const short = ({ data }: { data: PartnerAnswer['data'] }) =>
    data.isCredentialsValid ? 'valid' : data.isCredentialsExist ? 'refused' : 'nothing';
  const state = async (id: number) => short((await call('GET', `${credentials}/${id}`)).body);

  for (const [storeId, onFile] of ON_FILE) {
    expect(await state(storeId)).toBe(onFile);
    // A failed login must not touch what is on file. Its own answer says 'refused' even for a
    // store whose stored credentials are valid, but the state read afterwards is the same as
    // before.
    const wrong = { ...PARTNER_ACCOUNT, password: 'x', storeId };
    const refused = (await call('POST', credentials, wrong)).body;
    expect([short(refused), refused.message]).toEqual([
      onFile === 'nothing' ? 'nothing' : 'refused',
      'The partner does not know this email and password.',
    ]);
    expect(await state(storeId)).toBe(onFile);

    // An update needs something to change; else it is a first login.
    const [method, path] =
      onFile === 'nothing' ? ['POST', credentials] : ['PATCH', `${credentials}/${storeId}`];
    await call(method, path, { ...PARTNER_ACCOUNT, storeId });
    expect(await state(storeId)).toBe('valid');
  }
});
