import { google } from './google';

/** The phone's Google services: who is there, whom the person would choose, and what goes wrong. */
const mockPhone = {
  account: '',
  choice: 'ann',
  /** By account: how many tokens were made so far. The last is kept, whether it still counts or not. */
  made: new Map<string, number>(),
  failures: {} as Readonly<Record<string, { readonly code: string }>>,
};

jest.mock('@react-native-google-signin/google-signin', () => {
  /** A call that takes its time: it goes to another process, or to the network. */
  async function answer(call: string, ms = 5) {
    await new Promise((resolve) => setTimeout(resolve, ms));
    const failure = mockPhone.failures[call];
    if (failure) throw Object.assign(new Error(call), failure);
  }
  const renew = () =>
    mockPhone.made.set(mockPhone.account, (mockPhone.made.get(mockPhone.account) ?? 0) + 1);
  return {
    statusCodes: { SIGN_IN_CANCELLED: '12501', IN_PROGRESS: 'ASYNC_OP_IN_PROGRESS' },
    isErrorWithCode: (failure: unknown) => failure instanceof Error && 'code' in failure,
    GoogleSignin: {
      configure() {},
      async signIn() {
        await answer('signIn');
        // It asks only while it knows nobody.
        mockPhone.account ||= mockPhone.choice;
        return { type: mockPhone.account ? 'success' : 'cancelled' };
      },
      async getTokens() {
        await answer('getTokens');
        if (!mockPhone.account) throw new Error('nobody is signed in');
        if (!mockPhone.made.has(mockPhone.account)) renew();
        const accessToken = `${mockPhone.account} ${mockPhone.made.get(mockPhone.account)}`;
        return { accessToken };
      },
      clearCachedAccessToken: async () => void renew(),
      revokeAccess: () => answer('revokeAccess', 50),
      async signOut() {
        await answer('signOut');
        mockPhone.account = '';
      },
    },
  };
});

beforeEach(() => {
  Object.assign(mockPhone, { account: '', choice: 'ann', made: new Map(), failures: {} });
});

it('lets the next person choose an account, whatever became of the last sign-in', async () => {
  expect(await google.signIn([])).toMatch('ann');
  mockPhone.choice = 'ben';
  expect(await google.signIn([])).toMatch('ben');

  mockPhone.failures = { revokeAccess: { code: '7' } };
  await expect(google.signOut()).rejects.toThrow('revokeAccess');
  expect(mockPhone.account).toBe('');
});

it('isn’t signed out by the sign-out before it', async () => {
  await google.signIn([]);
  const left = google.signOut();
  // What the phone kept of the same account counts no more.
  expect(await google.signIn([])).toBe('ann 3');
  await left;
  expect(mockPhone.account).toBe('ann');
});

it.each([
  ['signIn', '12501', 'SIGN_IN_CANCELLED'],
  ['getTokens', '12501', 'SIGN_IN_CANCELLED'],
  ['signIn', 'ASYNC_OP_IN_PROGRESS', 'IN_PROGRESS'],
  ['getTokens', '7', '7'],
])('%s that ends with %s is told as %s', async (call, code, told) => {
  mockPhone.failures = { [call]: { code } };
  await expect(google.signIn([])).rejects.toMatchObject({ code: told });
});

it('knows a sheet that was closed', async () => {
  mockPhone.choice = '';
  await expect(google.signIn([])).rejects.toMatchObject({ code: 'SIGN_IN_CANCELLED' });
});
