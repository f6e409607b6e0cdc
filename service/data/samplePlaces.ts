/** Postcodes that are worth trying, by what a search for them shows. */
export const POSTCODE = {
  york: 'YO1 9TA',
  leeds: 'LS6 3AB',
  /** In York and served, but the address search suggests nothing for it. */
  withoutSuggestion: 'YO1 7ZZ',
  oneTakeaway: 'HG4 1PB',
  collectionOnly: 'YO21 3BA',
  noTakeaway: 'DL8 3QX',
  /** The made-up city of 2,000 takeaways. */
  bigCity: 'MX1 1AA',
  /** Well formed, and refused. */
  unknown: 'ZE9 9ZZ',
  /** Testers use it in every country; no real address has it. */
  test: 'AA1 1AA',
} as const;

/** Texts for the address search. */
export const PLACE = {
  house: '12 Marygate',
  withoutNumber: 'Museum Gardens',
  withoutPostcode: 'Cocoa Mews',
  inTheUs: '20 Haywood Street',
  unknownStreet: 'Nowhere Crescent',
} as const;
