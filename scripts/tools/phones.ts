import { cpSync, globSync, mkdirSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { platform, tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { EXPO_ENV, ROOT, run, tool } from './command.ts';

/** A build without keys of its own is the marketplace's. */
const PHONE_ENV = {
  ...EXPO_ENV,
  EXPO_PUBLIC_APP_TYPE: process.env.EXPO_PUBLIC_APP_TYPE ?? 'YUMVIA',
};

export const PHONES = ['android', 'ios'] as const;

const HERMES_FOLDERS: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin',
  win32: 'win64-bin',
};
const HERMES = join(
  ROOT,
  'node_modules/hermes-compiler/hermesc',
  HERMES_FOLDERS[platform()] ?? 'linux64-bin',
  'hermesc',
);

type Phone = (typeof PHONES)[number];

/** The app as Hermes bytecode, for one kind of phone. Nothing waits for it, so tests go first. */
export const bundleForPhone = (phone: Phone, folder: string, ...options: readonly string[]) =>
  run(
    'nice',
    [tool('expo'), 'export', '--platform', phone, '--output-dir', folder, ...options],
    PHONE_ENV,
  );

/** Whether there is a bundle for that phone, and Hermes takes it. To optimise it would take a minute. */
export async function tryPhoneBundle(phone: Phone, folder: string, cores: number) {
  const options = ['--no-minify', '--no-bytecode', '--max-workers', String(cores)];
  const bundle = await bundleForPhone(phone, folder, ...options);
  if (bundle.code !== 0) return bundle;
  const [code = ''] = globSync(join(folder, '_expo/static/js/*/*.js'), { cwd: ROOT });
  return run(HERMES, ['-O0', '-emit-binary', '-out', `${code}.hbc`, code]);
}

const CONFIGURATION = ['package.json', 'app.config.ts', 'src', 'assets'];

/** Makes the native projects in a folder that is thrown away: they need no place in the sources. */
export async function tryNativeProjects() {
  const folder = mkdtempSync(join(tmpdir(), 'native-'));
  try {
    for (const path of CONFIGURATION) {
      mkdirSync(dirname(join(folder, path)), { recursive: true });
      cpSync(join(ROOT, path), join(folder, path), { recursive: true });
    }
    symlinkSync(join(ROOT, 'node_modules'), join(folder, 'node_modules'));
    // With it, Google's sign-in writes into the projects too.
    const EXPO_PUBLIC_IOS_CLIENT_ID = '1234-abcd.apps.googleusercontent.com';
    const env = { ...PHONE_ENV, EXPO_PUBLIC_IOS_CLIENT_ID, EXPO_NO_GIT_STATUS: '1', CI: '1' };
    return await run(tool('expo'), ['prebuild', folder, '--no-install'], env);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
