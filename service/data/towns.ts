/** A place that is served; distances are measured from its centre unless a postcode is known. */
export interface Town {
  /**
   * The spelling for people, accents included; the key in TOWNS is plain, as with Caersŵs and
   * caersws.
   */
  readonly name: string;
  /**
   * Shared by the towns of one country: every town here with 1 is on London time.
   */
  readonly countryId: number;
  /** Where addresses name one. */
  readonly state?: readonly [name: string, short: string];
  /**
   * A zone name rather than an offset from UTC, so that summer time is accounted for.
   */
  readonly timeZone: string;
  /**
   * Latitude first; south and west are negative. plainStreets sets its streets around this point,
   * so Alnwick's High Street lies at 55.4138, -1.7054, and housePosition takes its direction from
   * here. Moving a centre therefore moves houses too.
   */
  readonly at: readonly [latitude: number, longitude: number];
  /** The town's postcodes, in capitals and without blanks. */
  readonly postcode: RegExp;
  /** Numbers that are kept free for examples, where a country has such; three digits follow. */
  readonly phone: string;
}

/**
 * The outcode goes into the pattern as it is, and the backslash is doubled because the pattern
 * starts as a string. For NE66 the result takes "NE661AA" but not "NE66 1AA", so blanks must be
 * gone before the test. plainStreets is given the same outcode separately, and the two have to
 * agree.
 */
const british = (name: string, outcode: string, at: Town['at']): Town => ({
  name,
  countryId: 1,
  timeZone: 'Europe/London',
  at,
  postcode: new RegExp(`^${outcode}\\d[A-Z]{2}$`),
  phone: '01632960',
});

/**
 * The const assertion keeps the keys and values literal, while satisfies still checks each entry
 * against Town. Patterns of neighbouring towns must not overlap: York takes YO23, YO24 and YO26,
 * Whitby YO21 and YO22. In York's, "YO104PS" first tries YO1, fails at the 4 and then fits as
 * YO10.
 */
export const TOWNS = {
  york: {
    name: 'York',
    countryId: 1,
    timeZone: 'Europe/London',
    at: [53.959, -1.0815],
    postcode: /^YO(1|10|19|2[346]|3[012])\d[A-Z]{2}$/,
    phone: '01632960',
  },
  leeds: {
    name: 'Leeds',
    countryId: 1,
    timeZone: 'Europe/London',
    at: [53.7997, -1.5492],
    postcode: /^LS\d{2,3}[A-Z]{2}$/,
    phone: '01134960',
  },
  ripon: {
    name: 'Ripon',
    countryId: 1,
    timeZone: 'Europe/London',
    at: [54.1361, -1.5237],
    postcode: /^HG4\d[A-Z]{2}$/,
    phone: '01632960',
  },
  whitby: {
    name: 'Whitby',
    countryId: 1,
    timeZone: 'Europe/London',
    at: [54.4863, -0.6133],
    postcode: /^YO2[12]\d[A-Z]{2}$/,
    phone: '01632960',
  },
  hawes: {
    name: 'Hawes',
    countryId: 1,
    timeZone: 'Europe/London',
    at: [54.304, -2.1965],
    postcode: /^DL8\d[A-Z]{2}$/,
    phone: '01632960',
  },
  /** Made up. */
  marlchester: {
    name: 'Marlchester',
    countryId: 1,
    timeZone: 'Europe/London',
    at: [52.75, -0.75],
    postcode: /^MX\d{2}[A-Z]{2}$/,
    phone: '01632960',
  },
  alnwick: british('Alnwick', 'NE66', [55.4128, -1.7064]),
  buxton: british('Buxton', 'SK17', [53.259, -1.9148]),
  caersws: british('Caersŵs', 'SY17', [52.5166, -3.4318]),
  durham: british('Durham', 'DH1', [54.7761, -1.5733]),
  ely: british('Ely', 'CB7', [52.3995, 0.2624]),
  falmouth: british('Falmouth', 'TR11', [50.1546, -5.0711]),
  grantham: british('Grantham', 'NG31', [52.9118, -0.6384]),
  hexham: british('Hexham', 'NE46', [54.9721, -2.1012]),
  keswick: british('Keswick', 'CA12', [54.6009, -3.1345]),
  norwich: british('Norwich', 'NR2', [52.6278, 1.2933]),
  oxford: british('Oxford', 'OX1', [51.752, -1.2577]),
  penrith: british('Penrith', 'CA11', [54.6641, -2.7527]),
  skipton: british('Skipton', 'BD23', [53.9617, -2.0178]),
  tenby: british('Tenby', 'SA70', [51.6729, -4.7037]),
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
    state: ['Victoria', 'VIC'],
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
    phone: '035550',
  },
  asheville: {
    name: 'Asheville',
    countryId: 7,
    state: ['North Carolina', 'NC'],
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

/**
 * Grows with TOWNS; a new town then fails the type check in HOME_STREETS until it has an entry
 * there.
 */
export type TownKey = keyof typeof TOWNS;
