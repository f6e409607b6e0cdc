/*
 * Lists the known streets and works out where a house on one of them stands. The takeaways'
 * addresses come first, then the streets where people live, and a street found twice keeps its
 * first entry. Each street carries one house of known position, and housePosition counts from
 * there along the line that leads from the town's centre through that house. The list is built
 * once, as the module loads, from STORES and TOWNS.
 */
import { moved, type Point, wayBetween } from './geography.ts';
import { STORES } from './stores.ts';
import { TOWNS, type Town, type TownKey } from './towns.ts';

/**
 * Town and name together identify a street; STREETS holds each such pair once.
 */
export interface Street {
  readonly town: TownKey;
  /**
   * Unique only within its town: Alnwick and Buxton each have a High Street.
   */
  readonly name: string;
  /** Empty for one that is too new to have any. */
  readonly postcode: string;
  /** A house of it, and where that stands; the others follow from it. */
  readonly number: number;
  readonly at: Point;
}

/**
 * The coordinates stand last, latitude first, because STREETS gathers whatever follows the
 * postcode into the point.
 */
type Written = readonly [name: string, postcode: string, latitude: number, longitude: number];

/** The streets that every town has. */
const plainStreets = (outcode: string, { at: [latitude, longitude] }: Town): Written[] => [
  ['High Street', `${outcode} 1AA`, latitude + 0.001, longitude + 0.001],
  ['Station Road', `${outcode} 1DB`, latitude - 0.003, longitude + 0.002],
  ['Church Lane', `${outcode} 2EF`, latitude + 0.002, longitude - 0.003],
  ['Mill Road', `${outcode} 2HJ`, latitude - 0.002, longitude - 0.002],
];

/** Where people live; the position is that of number 1. */
const HOME_STREETS: Readonly<Record<TownKey, readonly Written[]>> = {
  york: [
    ['Marygate', 'YO30 7BH', 53.9618, -1.0905],
    ['Museum Street', 'YO1 7DT', 53.9603, -1.0868],
    ['Lendal', 'YO1 8AA', 53.9601, -1.0858],
    ['St Saviourgate', 'YO1 8NQ', 53.9592, -1.0786],
    ['Aldwark', 'YO1 7BX', 53.9606, -1.0781],
    ['Piccadilly', 'YO1 9NX', 53.9566, -1.0787],
    ['Nunnery Lane', 'YO23 1AB', 53.9549, -1.0903],
    ['Southlands Road', 'YO23 1NP', 53.9484, -1.0872],
    ['Heworth Green', 'YO31 7TQ', 53.9666, -1.0712],
    ['Tadcaster Road', 'YO24 1QG', 53.9442, -1.1032],
    ['University Road', 'YO10 5DD', 53.9492, -1.0546],
    ['Usher Lane', 'YO32 3LA', 54.0195, -1.0688],
    ['Cocoa Mews', '', 53.9428, -1.0868],
  ],
  leeds: [
    ['Briggate', 'LS1 6HD', 53.7972, -1.5425],
    ['Park Row', 'LS1 5HD', 53.7979, -1.5471],
    ['Great George Street', 'LS1 3BB', 53.8007, -1.5488],
    ['Cardigan Road', 'LS6 1LJ', 53.8118, -1.5768],
  ],
  ripon: [
    ['Kirkgate', 'HG4 1PB', 54.1355, -1.5226],
    ['Allhallowgate', 'HG4 1LE', 54.1378, -1.5212],
    ['Park Street', 'HG4 2AX', 54.1368, -1.5288],
    ['Bondgate', 'HG4 1QD', 54.1318, -1.5211],
  ],
  whitby: [
    ['Flowergate', 'YO21 3BA', 54.4866, -0.6168],
    ['Skinner Street', 'YO21 3AH', 54.4877, -0.6178],
    ['Church Street', 'YO22 4DE', 54.4874, -0.6118],
  ],
  hawes: [
    ['Market Place', 'DL8 3QX', 54.3041, -2.1978],
    ['Gayle Lane', 'DL8 3RW', 54.3028, -2.2008],
    ['Burtersett Road', 'DL8 3NT', 54.3036, -2.1915],
    ['Brunt Acres Road', 'DL8 3UZ', 54.3062, -2.1938],
    ['The Holme', 'DL8 3QR', 54.3047, -2.1952],
  ],
  marlchester: [
    ['Corn Street', 'MX1 1AA', 52.7503, -0.7496],
    ['Abbey Road', 'MX2 4BD', 52.7592, -0.7418],
    ['Tanners Row', 'MX3 7EF', 52.7431, -0.7365],
    ['Millfield Lane', 'MX4 2GH', 52.7388, -0.7612],
    ['Canal Side', 'MX5 9JL', 52.7561, -0.7688],
  ],
  alnwick: plainStreets('NE66', TOWNS.alnwick),
  buxton: plainStreets('SK17', TOWNS.buxton),
  caersws: plainStreets('SY17', TOWNS.caersws),
  durham: plainStreets('DH1', TOWNS.durham),
  ely: plainStreets('CB7', TOWNS.ely),
  falmouth: plainStreets('TR11', TOWNS.falmouth),
  grantham: plainStreets('NG31', TOWNS.grantham),
  hexham: plainStreets('NE46', TOWNS.hexham),
  keswick: plainStreets('CA12', TOWNS.keswick),
  norwich: plainStreets('NR2', TOWNS.norwich),
  oxford: plainStreets('OX1', TOWNS.oxford),
  penrith: plainStreets('CA11', TOWNS.penrith),
  skipton: plainStreets('BD23', TOWNS.skipton),
  tenby: plainStreets('SA70', TOWNS.tenby),
  cork: [
    ['Grand Parade', 'T12 X967', 51.8972, -8.4752],
    ['South Mall', 'T12 RD43', 51.8965, -8.4722],
    ['MacCurtain Street', 'T23 F104', 51.9014, -8.4688],
    ['Barrack Street', 'T12 E2K8', 51.8938, -8.4775],
  ],
  geelong: [
    ['Malop Street', '3220', -38.1472, 144.3625],
    ['Ryrie Street', '3220', -38.1497, 144.3602],
    ['Yarra Street', '3220', -38.1512, 144.3628],
    ['Aberdeen Street', '3218', -38.1468, 144.3482],
  ],
  nelson: [
    ['Hardy Street', '7010', -41.2742, 173.2848],
    ['Collingwood Street', '7010', -41.2728, 173.2872],
    ['Nile Street', '7010', -41.2768, 173.2862],
    ['Rutherford Street', '7010', -41.2738, 173.2802],
  ],
  asheville: [
    ['Patton Avenue', '28801', 35.5949, -82.5527],
    ['Haywood Street', '28801', 35.5957, -82.5549],
    ['Montford Avenue', '28801', 35.5993, -82.5602],
    ['Charlotte Street', '28801', 35.6012, -82.5461],
    ['Merrimon Avenue', '28804', 35.6078, -82.5538],
  ],
  queretaro: [
    ['Calle Madero', '76000', 20.5921, -100.3938],
    ['Avenida Zaragoza', '76000', 20.5878, -100.3912],
    ['Calle Hidalgo', '76000', 20.5938, -100.3952],
    ['Avenida Universidad', '76010', 20.5992, -100.3921],
  ],
  antigua: [
    ['5a Avenida Sur', '03001', 14.5556, -90.7342],
    ['3a Calle Oriente', '03001', 14.5584, -90.7312],
    ['6a Calle Poniente', '03001', 14.5552, -90.7358],
    ['Calzada Santa Lucía', '03001', 14.5571, -90.7386],
  ],
};

/**
 * Object.keys gives plain strings, hence the cast. It holds because the Record type of
 * HOME_STREETS demands an entry for every TownKey and allows no other.
 */
const townKeys = Object.keys(HOME_STREETS) as TownKey[];

/**
 * The filter keeps an entry only if it is the first with its town and name. As takeaways stand
 * first, their house number, postcode and position win over a home street of the same name, which
 * would start at number 1. parseInt takes the leading digits, so "12B" would count as 12; an
 * address number without leading digits would become NaN and spoil every position reckoned from
 * it.
 */
export const STREETS: readonly Street[] = [
  ...STORES.map(({ town, address: [number, name, postcode], at }) => ({
    town,
    name,
    postcode,
    number: Number.parseInt(number, 10),
    at,
  })),
  ...townKeys.flatMap((town) =>
    HOME_STREETS[town].map(
      ([name, postcode, ...at]): Street => ({ town, name, postcode, number: 1, at }),
    ),
  ),
].filter(
  (street, index, all) =>
    index === all.findIndex(({ town, name }) => town === street.town && name === street.name),
);

export interface Landmark {
  readonly name: string;
  /**
   * A plain string, so the compiler doesn't notice a misspelling; each entry below names a street
   * that HOME_STREETS has in the same town.
   */
  readonly street: string;
  readonly town: TownKey;
}

/** Known by their names; none has a house number. */
export const LANDMARKS: readonly Landmark[] = [
  { name: 'Museum Gardens', street: 'Museum Street', town: 'york' },
  { name: 'University Library', street: 'University Road', town: 'york' },
  { name: 'York Racecourse', street: 'Tadcaster Road', town: 'york' },
  { name: 'The Old Chocolate Factory', street: 'Cocoa Mews', town: 'york' },
  { name: 'Leeds Town Hall', street: 'Great George Street', town: 'leeds' },
  { name: 'Pack Square', street: 'Patton Avenue', town: 'asheville' },
];

/**
 * With 0.003 kilometres a number, the last house stands 0.24 kilometres further out than the known
 * one.
 */
const HOUSES_AFTER_THE_KNOWN_ONE = 80;
const KILOMETRES_A_NUMBER = 0.003;
const KILOMETRES_ACROSS = 0.016;

/**
 * A street known by its number 1 ends at 81, one known by a takeaway at 14 ends at 94.
 * housePosition doesn't check this limit itself.
 */
export const lastNumberOf = (street: Street) => street.number + HOUSES_AFTER_THE_KNOWN_ONE;

/** The numbers rise away from the town's centre, odd and even ones on opposite sides. */
export function housePosition(street: Street, number: number): Point {
  // Measured from the centre to the known house, so the street is taken to run straight outwards,
  // whatever its real course.
  const [north, east] = wayBetween(TOWNS[street.town].at, street.at);
  // East goes first, so the angle is counted from north towards east: 0 is north and a quarter
  // turn is east.
  const outwards = Math.atan2(east, north);
  // Negative for a number below the known one, which moves the house back towards the centre.
  const steps = number - street.number;
  const along = moved(street.at, outwards, steps * KILOMETRES_A_NUMBER);
  // Sides are relative to the known house: an even difference stays on its side, an odd one
  // crosses over at a right angle. From a known 14, number 17 is 3 steps on, so it lies 0.009
  // kilometres outwards and 0.016 across. Comparing with 0 also suits lower numbers, since -3 % 2
  // is -1 and not 1.
  return steps % 2 === 0 ? along : moved(along, outwards + Math.PI / 2, KILOMETRES_ACROSS);
}
