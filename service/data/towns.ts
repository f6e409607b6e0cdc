/** A place that is served; distances are measured from its centre unless a postcode is known. */
export interface Town {
  readonly name: string;
  readonly countryId: number;
  readonly timeZone: string;
  readonly at: readonly [latitude: number, longitude: number];
  /** The town's postcodes, in capitals and without blanks. */
  readonly postcode: RegExp;
  /** Numbers that are kept free for examples; three digits follow. */
  readonly phone: string;
}

export const TOWNS = {
  york: {
    name: 'York',
    countryId: 1,
    timeZone: 'Europe/London',
    at: [53.959, -1.0815],
    postcode: /^YO\d/,
    phone: '01904960',
  },
  leeds: {
    name: 'Leeds',
    countryId: 1,
    timeZone: 'Europe/London',
    at: [53.7997, -1.5492],
    postcode: /^LS\d/,
    phone: '01134960',
  },
  cork: {
    name: 'Cork',
    countryId: 2,
    timeZone: 'Europe/Dublin',
    at: [51.8985, -8.4756],
    postcode: /^T(12|23)/,
    phone: '0209120',
  },
  geelong: {
    name: 'Geelong',
    countryId: 3,
    timeZone: 'Australia/Melbourne',
    at: [-38.1499, 144.3617],
    postcode: /^32\d\d$/,
    phone: '0355501',
  },
  nelson: {
    name: 'Nelson',
    countryId: 4,
    timeZone: 'Pacific/Auckland',
    at: [-41.2706, 173.284],
    postcode: /^70\d\d$/,
    phone: '0355501',
  },
  asheville: {
    name: 'Asheville',
    countryId: 7,
    timeZone: 'America/New_York',
    at: [35.5951, -82.5515],
    postcode: /^288\d\d$/,
    phone: '8285550',
  },
  queretaro: {
    name: 'Querétaro',
    countryId: 8,
    timeZone: 'America/Mexico_City',
    at: [20.5888, -100.3899],
    postcode: /^76\d{3}$/,
    phone: '4425550',
  },
  antigua: {
    name: 'Antigua Guatemala',
    countryId: 9,
    timeZone: 'America/Guatemala',
    at: [14.5586, -90.7295],
    postcode: /^0300\d$/,
    phone: '78320',
  },
} as const satisfies Record<string, Town>;

export type TownKey = keyof typeof TOWNS;
