import {
  cpSync,
  globSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  symlinkSync,
} from 'node:fs';
import { platform, tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { type Environment, EXPO_ENV, ROOT, run, tool } from './command.ts';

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
export const bundleForPhone = (
  phone: Phone,
  folder: string,
  options: readonly string[] = [],
  env: Environment = {},
) =>
  run('nice', [tool('expo'), 'export', '--platform', phone, '--output-dir', folder, ...options], {
    ...PHONE_ENV,
    ...env,
  });

/** Whether there is a bundle for that phone, and Hermes takes it. To optimise it would take a minute. */
export async function tryPhoneBundle(phone: Phone, folder: string, cores: number) {
  const options = ['--no-minify', '--no-bytecode', '--max-workers', String(cores)];
  const bundle = await bundleForPhone(phone, folder, options, { IS_TRIAL: '1' });
  if (bundle.code !== 0) return bundle;
  const [code = ''] = globSync(join(folder, '_expo/static/js/*/*.js'), { cwd: ROOT });
  return run(HERMES, ['-O0', '-emit-binary', '-out', `${code}.hbc`, code]);
}

const CONFIGURATION = ['package.json', 'app.config.ts', 'src', 'assets'];

/** With these keys, every plugin writes into the projects. */
const NATIVE_KEYS = {
  EXPO_PUBLIC_IOS_CLIENT_ID: '1234-abcd.apps.googleusercontent.com',
  EXPO_PUBLIC_BUILD_NUMBER: '42',
  EXPO_PUBLIC_PRIMARY_APP_COLOR: '#123456',
  NATIVE_APP_ID: 'com.tavola.app',
};

/** What a store or a customer would miss first, if a new version of Expo no longer wrote it. */
const WRITTEN = [
  ['android/app/build.gradle', 'versionCode 42'],
  ['android/app/build.gradle', 'signing.gradle'],
  ['android/app/src/main/AndroidManifest.xml', 'android:scheme="com.tavola.app"'],
  ['android/app/src/main/res/values/colors.xml', 'iconBackground">#123456'],
  ['android/app/src/main/res/values/colors.xml', 'notification_icon_color">#123456'],
  ['ios/*/Info.plist', '<string>42</string>'],
  ['ios/*/Supporting/fr.lproj/InfoPlist.strings', 'NSLocationWhenInUseUsageDescription'],
] as const;

function missingIn(folder: string) {
  const missing = WRITTEN.filter(([pattern, text]) => {
    const [file] = globSync(pattern, { cwd: folder });
    return !file || !readFileSync(join(folder, file), 'utf8').includes(text);
  });
  return missing.map(([file, text]) => `${file} lacks ${text}`);
}

/** Makes the native projects in a folder that is thrown away: they need no place in the sources. */
export async function tryNativeProjects() {
  const folder = mkdtempSync(join(tmpdir(), 'native-'));
  try {
    for (const path of CONFIGURATION) {
      mkdirSync(dirname(join(folder, path)), { recursive: true });
      cpSync(join(ROOT, path), join(folder, path), { recursive: true });
    }
    symlinkSync(join(ROOT, 'node_modules'), join(folder, 'node_modules'));
    const env = { ...PHONE_ENV, ...NATIVE_KEYS, EXPO_NO_GIT_STATUS: '1', CI: '1' };
    const made = await run(tool('expo'), ['prebuild', folder, '--no-install'], env);
    const missing = made.code === 0 ? missingIn(folder) : [];
    return missing.length > 0 ? { code: 1, output: missing.join('\n') } : made;
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
