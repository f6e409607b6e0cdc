import { SWITCHES } from '../src/K3VBaseModule/AppState/AppConfiguratorDefaults.ts';
import { gateSet, type Portal } from './data/gates.ts';
import { HABITS } from './data/habits.ts';
import { POLICY_SETTINGS } from './data/policies.ts';
import { SITE_PAGES, SITES, type Site, siteConfiguration, siteStyle } from './data/sites.ts';
import type { StoreSeed } from './data/storeSeeds.ts';
import { ownName, STORES, slugOf, storeRecord } from './data/stores.ts';
import { DEFAULT_SWITCHES, defaultSwitches, OWN_SWITCHES } from './data/switches.ts';

/** Every field of a group's data is a setting, named by its path: "gates.saved_cards.status". */
export interface SettingGroup {
  readonly name: string;
  readonly title: string;
  /** Of several groups with one title, the panel shows one at a time. */
  readonly choice?: string;
  /** The unchanged data, as the app and the site of one brand get it. */
  data(site: Site, now: number): object;
}

/** The first site of each kind stands for its flavour. */
export const SAMPLE_SITES = SITES.filter(
  (site) => site === SITES.find(({ kind }) => kind === site.kind),
);

/** The service may send any switch that the app goes by. */
export const ALL_SWITCHES = { ...SWITCHES, ...DEFAULT_SWITCHES };

export const takeawayGroupName = (store: StoreSeed) => `takeaways.${slugOf(ownName(store))}`;

const portalOf = ({ kind }: Site): Portal => (kind === 'marketplace' ? 'yumvia' : kind);

export const SETTING_GROUPS: readonly SettingGroup[] = [
  {
    name: 'switches',
    title: 'Switches',
    data: (site) => ({
      ...ALL_SWITCHES,
      ...defaultSwitches(portalOf(site)),
      ...OWN_SWITCHES[site.storeId],
    }),
  },
  {
    name: 'gates',
    title: 'Gates',
    data: (site) => gateSet(portalOf(site), site.country.country.id),
  },
  { name: 'country', title: 'Country', data: (site) => site.country },
  { name: 'site', title: 'Site', data: siteConfiguration },
  { name: 'pages', title: 'Pages of a site', data: () => SITE_PAGES },
  { name: 'style', title: 'Style sheet', data: siteStyle },
  { name: 'policies', title: 'Policies', data: () => POLICY_SETTINGS },
  { name: 'habits', title: 'Habits of the service', data: () => HABITS },
  ...STORES.map((store) => ({
    name: takeawayGroupName(store),
    title: 'Takeaway',
    choice: ownName(store),
    data: (_site: Site, now: number) => storeRecord(store, now),
  })),
];
