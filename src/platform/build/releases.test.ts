import { execFile } from 'node:child_process';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const out = join(tmpdir(), 'refused');

/** What Expo says of the build keys of a test, among which is the local back end. */
const expo = (...args: readonly string[]) =>
  new Promise<string>((resolve) => {
    const command = [require.resolve('expo/bin/cli'), ...args];
    // The last one is Expo's own: its bundler sets it, and then reads the configuration again.
    const own = { EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', EXPO_PUBLIC_PROJECT_ROOT: '.' };
    const env = { ...process.env, ...own };
    // A release that isn't refused would take minutes.
    const options = { env, timeout: 60_000, maxBuffer: Number.POSITIVE_INFINITY };
    execFile(process.execPath, command, options, (_, said, complaint) => resolve(said + complaint));
  });

const EMBED = ['export:embed', '--dev', 'false', '--entry-file', 'index.ts', '--bundle-output'];

it.each([
  ['the app for Android’s store', [...EMBED, out, '--platform', 'android']],
  ['the app for Apple’s store', [...EMBED, out, '--platform', 'ios']],
  ['an update', ['export', '--platform', 'all', '--output-dir', out]],
])('%s is not made for a local back end', async (_, command) => {
  expect(await expo(...command)).toContain('LOCAL_SERVICE is for local runs');
});

it('a phone app under development may use one', async () => {
  expect(await expo('config', '--json')).toContain('"slug":"yumvia"');
});
