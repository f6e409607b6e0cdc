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

export const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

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
