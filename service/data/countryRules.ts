/**
 * Turns a country's few choices into full rules for its address, phone and search fields.
 * `fieldRules` takes one row each from `POSTCODES` and `PHONES` by key, and `text` fills in what
 * the address lines share. Patterns are strings without flags, and `:attribute` stays in the
 * messages for the reader to replace.
 */
const FORMAT = 'The :attribute format is invalid';

const TEXT = String.raw`^[a-zA-Z0-9 -.,&:_\/]+$`;
/**
 * The two lookaheads refuse "0", "000" and "0-0", but let "10" pass. Punctuation may stand just
 * between letters or digits: "12-14" fits, "12-" doesn't.
 */
const HOUSE = String.raw`^(?!0+$)(?!0.0+$)([0-9a-zA-Z ]{1,}$|[0-9a-zA-Z]{1}[0-9a-zA-Z -.,&:_\/]{0,}[0-9a-zA-Z]{1}$)`;

/**
 * Small letters alone, so the case must be dealt with before or while matching. The three forms
 * take "m1 1ae", "w1a 1aa" and "sw1a 1aa", with or without the space.
 */
const UK_POSTCODE =
  '([a-z]{1}[a-y]{0,1}[0-9]{1,2})([ ]{0,})([0-9]{1}[a-z]{2}$)' +
  '|([a-z]{1}[0-9]{1}[a-w]{1})([ ]{0,})([0-9]{1}[a-z]{2}$)' +
  '|([a-z]{1}[a-y][0-9]{1}[a-y])([ ]{0,})([0-9]{1}[a-z]{2}$)';

/**
 * `fieldRules` unpacks these by position: name, pattern, fusion pattern, shortest, longest.
 */
const POSTCODES = {
  uk: ['Postcode', '[a-zA-Z0-9 ]{2,45}$', UK_POSTCODE, 2, 45],
  fourDigits: ['Postcode', '[a-zA-Z0-9]{2,45}$', '[0-9]{4}$', 2, 45],
  zip: ['Zip Code', '[0-9]{5}(-[0-9]{4})?$', '[0-9]{5}(-[0-9]{4})?$', 5, 10],
} as const;

/**
 * Pattern, shortest, longest. The two should agree: for `uk`, a 0, one digit and 8 to 12 more make
 * 10 to 14.
 */
const PHONES = {
  uk: ['^0[1-9]{1}[0-9]{8,12}$', 10, 14],
  au: [String.raw`(^(\+?[6][1][1-9]{1}))(\d{7,10}$)|(^(0([1-9]{1})))(\d{7,10}$)`, 9, 15],
  nz: [String.raw`(^(\+?[6][4][1-9]{1}))(\d{7,11}$)|(^(0([1-9]{1})))(\d{7,11}$)`, 9, 12],
  tenDigits: ['^(0?1[- ]?)?(([0-9]{3})[- ]?([0-9]{3})[- ]?([0-9]{4}))$', 10, 17],
  eightDigits: ['^[2-7][0-9]{7}$', 8, 8],
} as const;

const text = (name: string, { reg_ex = TEXT, min_length = 1, available = true } = {}) => ({
  reg_ex,
  min_length,
  max_length: 100,
  message: FORMAT,
  available,
  name,
});

interface FieldChoices {
  readonly postcode: keyof typeof POSTCODES;
  readonly phone: keyof typeof PHONES;
  readonly labels: readonly [house: string, flat: string, line1: string, line2: string];
  /** The name of the state or province line; empty where addresses have none. */
  readonly area: string;
  readonly search: readonly [type: string, placeholder: string];
}

/** What a country's address, phone and search fields accept. */
export function fieldRules({ postcode, phone, labels, area, search }: FieldChoices) {
  const [name, reg_ex, fusion_reg_ex, min_length, max_length] = POSTCODES[postcode];
  const [phonePattern, phoneMin, phoneMax] = PHONES[phone];
  // Phone and mobile share this rule and differ in their message alone.
  const phoneRule = { reg_ex: phonePattern, min_length: phoneMin, max_length: phoneMax };
  const [house, flat, line1, line2] = labels;
  return {
    post_code: {
      reg_ex,
      fusion_reg_ex,
      min_length,
      max_length,
      message: FORMAT,
      available: true,
      name,
    },
    phone: { ...phoneRule, message: 'Valid phone number required for :attribute' },
    mobile: { ...phoneRule, message: 'Valid mobile number required for :attribute' },
    house_number: text(house, { reg_ex: HOUSE }),
    flat: text(flat, { min_length: 0 }),
    address_line1: text(line1),
    address_line2: text(line2),
    area: text(area || 'State', { available: area !== '' }),
    search: {
      reg_ex: TEXT,
      min_length: 3,
      max_length: 100,
      message: FORMAT,
      name: search[1],
      type: search[0],
    },
  };
}
