import { cpSync, mkdirSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { EXPO_ENV, ROOT, run, tool } from './command.ts';

/** A build without keys of its own is the marketplace's. */
const PHONE_ENV = {
  ...EXPO_ENV,
  EXPO_PUBLIC_APP_TYPE: process.env.EXPO_PUBLIC_APP_TYPE ?? 'YUMVIA',
};

export const PHONES = ['android', 'ios'] as const;

/** The app as Hermes bytecode, for one kind of phone. */
export function bundleForPhone(
  phone: (typeof PHONES)[number],
  folder: string,
  cores = availableParallelism(),
) {
  const options = ['--platform', phone, '--output-dir', folder, '--max-workers', String(cores)];
  // Nothing waits for them, so the tests go first.
  return run('nice', [tool('expo'), 'export', ...options], PHONE_ENV);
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
    const env = { ...PHONE_ENV, EXPO_NO_GIT_STATUS: '1', CI: '1' };
    return await run(tool('expo'), ['prebuild', folder, '--no-install'], env);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
