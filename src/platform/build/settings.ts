import { buildKeys } from './buildKeys';
import { isRecord, readSettings, type SettingsGroup } from './readSettings';

function kindOf(value: unknown): string {
  if (Array.isArray(value)) return 'list';
  return value === null ? 'null' : typeof value;
}

const given = readSettings(buildKeys.SETTINGS);

/** The built-in values, with those replaced that the deployment names; a wrong name stops the start. */
export function overlay<Value>(builtIn: Value, replacement: unknown, path: string): Value {
  if (replacement === undefined) return builtIn;
  if (isRecord(builtIn) && isRecord(replacement)) {
    const wrong = Object.keys(replacement).find((name) => !Object.hasOwn(builtIn, name));
    if (wrong) {
      const allowed = Object.keys(builtIn).join(', ');
      throw new Error(`Setting ${path}.${wrong} is not known; allowed: ${allowed}`);
    }
    const entries = Object.entries(builtIn).map(([name, value]) => [
      name,
      overlay(value, replacement[name], `${path}.${name}`),
    ]);
    return Object.fromEntries(entries);
  }
  if (kindOf(replacement) !== kindOf(builtIn))
    throw new Error(`Setting ${path} has the wrong kind of value`);
  return replacement as Value;
}

/**
 * Addresses, accounts and keys that belong to the deployment. The built-in ones name hosts under
 * ".test"; the build key SETTINGS replaces any of them, as {"webHosts": {"LIVE": "…"}}.
 */
export const settings = <Values extends object>(group: SettingsGroup, builtIn: Values): Values =>
  overlay(builtIn, given[group], group);
