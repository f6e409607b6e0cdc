import type { AppConfiguratorState } from '#/K3VBaseModule/AppState/AppConfiguratorReducer';
import { badRequest } from './answers.ts';
import type { CountryRecord } from './data/countries.ts';
import { gateFile, type Portal } from './data/gates.ts';
import { HABITS } from './data/habits.ts';
import { POLICY_SETTINGS } from './data/policies.ts';
import { SITE_PAGES, type Site, siteConfiguration, siteStyle } from './data/sites.ts';
import type { StoreSeed } from './data/storeSeeds.ts';
import { storeRecord } from './data/stores.ts';
import { ALL_SWITCHES, SAMPLE_SITES, SETTING_GROUPS, takeawayGroupName } from './settingGroups.ts';
import type { Dishes } from './state/dishes.ts';

/** Values by the names of their settings: `{ 'switches.show_top10': false }`. */
export type SettingValues = Readonly<Record<string, unknown>>;

const isRecord = (value: unknown): value is SettingValues =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A record is as many settings as it has fields; a list is one. */
function settingsIn(name: string, value: unknown): [name: string, value: unknown][] {
  const fields = isRecord(value) ? Object.entries(value) : [];
  if (fields.length === 0) return [[name, value]];
  return fields.flatMap(([field, inner]) => settingsIn(`${name}.${field}`, inner));
}

function withValueAt(data: unknown, [field, ...rest]: readonly string[], value: unknown): unknown {
  if (field === undefined) return value;
  const record = isRecord(data) ? data : {};
  return { ...record, [field]: withValueAt(record[field], rest, value) };
}

/** What was changed by hand in the sample data; endpoints take that data from here. */
export function createSettings(now: () => number, dishes: Dishes) {
  const changes = new Map<string, unknown>();

  const changesIn = (group: string) =>
    [...changes]
      .filter(([name]) => name.startsWith(`${group}.`))
      .map(([name, value]) => ({ path: name.slice(group.length + 1).split('.'), value }));

  // Whoever changes a value may break its type on purpose.
  const changed = <Data>(group: string, data: Data) =>
    changesIn(group).reduce<unknown>(
      (whole, { path, value }) => withValueAt(whole, path, value),
      data,
    ) as Data;

  function knownNames(wanted: string) {
    const groups = SETTING_GROUPS.filter(({ name }) => `${wanted}.`.startsWith(`${name}.`));
    const settings = groups.flatMap(({ name, data }) =>
      SAMPLE_SITES.flatMap((site) => settingsIn(name, data(site, now()))),
    );
    return new Set(settings.map(([name]) => name));
  }

  return {
    /** Holds for every flavour and country. A record sets the fields that it names. */
    set(name: string, value: unknown) {
      const known = knownNames(name);
      const wanted = known.has(name) ? [[name, value] as const] : settingsIn(name, value);
      const [unknown] = wanted.find(([one]) => !known.has(one)) ?? [];
      if (unknown !== undefined) {
        const message = `There is no setting "${unknown}"; the start page's drawer lists them.`;
        throw badRequest(message);
      }
      for (const [one, itsValue] of wanted) changes.set(one, itsValue);
    },

    /** Takes one change back, or all. */
    reset(name?: string) {
      if (name === undefined) changes.clear();
      else changes.delete(name);
    },

    changes: (): SettingValues => Object.fromEntries(changes),

    /** Every setting, with the value that it has for one brand while it is unchanged. */
    groups: (site: Site) =>
      SETTING_GROUPS.map(({ data, ...group }) => ({
        ...group,
        samples: Object.fromEntries(settingsIn(group.name, data(site, now()))),
      })),

    /** The app takes a switch whole, so one that is a record goes out with all its fields. */
    switches(file: AppConfiguratorState): AppConfiguratorState {
      const touched = changesIn('switches').map(({ path }) => path[0]);
      const whole = Object.entries(ALL_SWITCHES).filter(([name]) => touched.includes(name));
      return changed('switches', { ...Object.fromEntries(whole), ...file });
    },
    gates: (portal: Portal) => ({
      data: Object.fromEntries(
        Object.entries(gateFile(portal).data).map(([id, gates]) => [id, changed('gates', gates)]),
      ),
    }),
    country: (country: CountryRecord) => changed('country', country),
    site: (site: Site) => changed('site', siteConfiguration(site)),
    pages: () => changed('pages', SITE_PAGES),
    style: (site: Site) => changed('style', siteStyle(site)),
    policies: () => changed('policies', POLICY_SETTINGS),
    habits: () => changed('habits', HABITS),
    takeaway: (store: StoreSeed) =>
      changed(takeawayGroupName(store), {
        ...storeRecord(store, now()),
        syncMenu: dishes.revision(store.id),
      }),
  };
}

export type Settings = ReturnType<typeof createSettings>;
