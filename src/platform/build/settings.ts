import { buildKeys } from './buildKeys';

/** Each group is declared, with its built-in values, by the module that reads it. */
const GROUPS = [
  'accounts',
  'apiAddresses',
  'countryHosts',
  'fileStore',
  'links',
  'paymentGateways',
  'serviceHosts',
  'staticFiles',
  'webHosts',
] as const;
export type SettingsGroup = (typeof GROUPS)[number];

type Values = Record<string, unknown>;

const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function kindOf(value: unknown): string {
  if (Array.isArray(value)) return 'list';
  return value === null ? 'null' : typeof value;
}

export function readSettings(text: string | undefined): Values {
  if (!text) return {};
  let groups: unknown;
  try {
    groups = JSON.parse(text);
  } catch {
    throw new Error('Build key SETTINGS is not valid JSON');
  }
  if (!isRecord(groups)) throw new Error('Build key SETTINGS is not a JSON record');
  const unknown = Object.keys(groups).find((name) => !GROUPS.some((group) => group === name));
  if (unknown)
    throw new Error(`Build key SETTINGS has "${unknown}"; allowed: ${GROUPS.join(', ')}`);
  return groups;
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
