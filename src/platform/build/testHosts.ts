import { BUILT_IN_SETTINGS } from './builtInSettings.ts';
import { readSettings } from './readSettings.ts';

const NAMES_TEST_HOST = /\.test(?=["/:?#])/;

/** Only what a deployment sets is copied, so the rest is still the very same. */
function namesIn(group: object, builtIn: object): string[] {
  return Object.entries(builtIn).flatMap(([name, value]) => {
    const own: unknown = Reflect.get(group, name);
    if (own === value) return NAMES_TEST_HOST.test(JSON.stringify(value)) ? [name] : [];
    return own instanceof Object ? namesIn(own, value).map((inner) => `${name}.${inner}`) : [];
  });
}

/** Names the settings that a release would take from the built-in ones, whose hosts no network has. */
export function warnOfTestHosts(text: string | undefined) {
  const settings = readSettings(text);
  const groups = Object.entries(BUILT_IN_SETTINGS).flatMap(([group, builtIn]) => {
    const own: object = Reflect.get(settings, group);
    const names = namesIn(own, builtIn);
    if (names.length === 0) return [];
    return own === builtIn ? [`  ${group}`] : [`  ${group}: ${names.join(', ')}`];
  });
  if (groups.length === 0) return;
  const lines = [
    'These settings still name built-in hosts, which end in “.test” and answer only in a local run:',
    ...groups,
    'Put your own into EXPO_PUBLIC_SETTINGS; src/platform/build/builtInSettings.ts tells what each is for.',
    'Those that only your tests would ask, as QA, may stay.',
  ];
  console.warn(lines.join('\n'));
}
