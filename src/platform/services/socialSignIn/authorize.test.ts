/*
 * Checks how `authorize` turns the answers of a provider's page into tokens or failures, and with
 * which addresses `byProvider` opens those pages. The auth session is mocked: `mockAnswer` plays
 * the page, `mockAsked` notes the options of each request, and the exchange answers one fixed
 * token.
 */
import { exchangeCodeAsync, ResponseType } from 'expo-auth-session';
import { authorize } from './authorize';
import { byProvider } from './byProvider';

/**
 * Jest lifts `jest.mock` above the imports, and its factories may use outer variables only if
 * their names begin with `mock`.
 */
const mockAnswer = jest.fn();
const mockAsked = jest.fn();

jest.mock('../../device/info', () => ({ device: { bundleId: 'com.Yumvia.my_app' } }));
jest.mock('expo-auth-session', () => ({
  ResponseType: { Token: 'token' },
  exchangeCodeAsync: jest.fn(async () => ({ accessToken: 'of the code' })),
  AuthRequest: class {
    constructor(options: object) {
      mockAsked(options);
    }
    codeVerifier = 'verifier';
    promptAsync = mockAnswer;
  },
}));

const PROVIDER = {
  clientId: 'app',
  redirectUri: 'app://back',
  authorizationEndpoint: 'https://a.test',
  tokenEndpoint: 'https://t.test',
};

it.each([
  [{ type: 'cancel' }, 'SIGN_IN_CANCELLED'],
  [{ type: 'dismiss' }, 'SIGN_IN_CANCELLED'],
  [{ type: 'error', params: { error: 'access_denied' } }, 'SIGN_IN_CANCELLED'],
  [{ type: 'locked' }, 'IN_PROGRESS'],
  [{ type: 'error', params: { error: 'server_error' } }, 'SIGN_IN_FAILED'],
])('ends %j with %s', async (answer, code) => {
  mockAnswer.mockResolvedValue(answer);
  await expect(authorize(PROVIDER, {})).rejects.toMatchObject({ code });
});

it('trades a code for tokens, with the proof that it asked for it', async () => {
  mockAnswer.mockResolvedValue({ type: 'success', params: { code: 'c' }, authentication: null });
  expect(await authorize(PROVIDER, {})).toEqual({ accessToken: 'of the code' });
  const traded = {
    clientId: 'app',
    redirectUri: 'app://back',
    code: 'c',
    extraParams: { code_verifier: 'verifier' },
  };
  expect(exchangeCodeAsync).toHaveBeenCalledWith(
    expect.objectContaining(traded),
    expect.anything(),
  );

  // A page that answers tokens directly has them passed on as the same object, hence `toBe`.
  const authentication = { accessToken: 'at once' };
  mockAnswer.mockResolvedValue({ type: 'success', params: {}, authentication });
  expect(await authorize(PROVIDER, { responseType: ResponseType.Token })).toBe(authentication);
});

it('has each page lead back to the address that its firm allows', async () => {
  const authentication = { accessToken: 'of Facebook', idToken: 'of Microsoft' };
  mockAnswer.mockResolvedValue({ type: 'success', params: {}, authentication });
  // The calls below must match in number too, so the requests of earlier tests mustn't count.
  mockAsked.mockClear();
  expect(await byProvider.facebook.logIn(['email'])).toBe('of Facebook');
  expect(await byProvider.microsoft.signIn(['openid'], 'select_account')).toBe('of Microsoft');
  // The bundle id's capital becomes a small letter and its underscore a hyphen, since a URI scheme
  // can't contain an underscore.
  expect(mockAsked.mock.calls).toMatchObject([
    [{ redirectUri: 'fbfacebook-login://authorize', responseType: 'token', usePKCE: false }],
    [{ redirectUri: 'com.yumvia.my-app://oauth/', usePKCE: true }],
  ]);
});
