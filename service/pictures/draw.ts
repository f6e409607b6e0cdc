import type { PictureKind } from '../data/pictureUrls.ts';
import { SITES } from '../data/sites.ts';
import { STORES, slugOf } from '../data/stores.ts';
import { type Dish, MAINS } from './mains.ts';
import { OTHERS } from './others.ts';
import { circle, group, line, seeded, shape } from './shapes.ts';

const DISHES: Readonly<Record<string, Dish>> = { ...MAINS, ...OTHERS };

/** The first match decides, so the special words stand before the general ones. */
const WORDS: readonly (readonly [words: RegExp, dish: keyof typeof MAINS | keyof typeof OTHERS])[] =
  [
    [/pizza|margherita|pepperoni|calzone/, 'pizza'],
    [/flower|gift|bouquet/, 'flowers'],
    [/grocer|larder|corner-stores|snack/, 'groceries'],
    [/burger|smash|american|munchara/, 'burger'],
    [/fish|chip|haddock|cod|british/, 'fishAndChips'],
    [/sushi|maki|nigiri|roll-bar/, 'sushi'],
    [/ramen|noodle|pho|vietnam|thai|wok/, 'noodles'],
    [/biryani|rice/, 'rice'],
    [/bao|dumpling|dim-sum|street-food|chinese/, 'dumplings'],
    [/taco|burrito|mexic|guatemal/, 'tacos'],
    [/kebab|turk|leban|greek|souvlaki|wrap|falafel/, 'kebab'],
    [/chicken|peri|wings/, 'chicken'],
    [/salad|vegan|vegetarian|healthy|green/, 'salad'],
    [/dessert|waffle|ice-cream|cake|shake|sweet/, 'dessert'],
    [/breakfast|egg|sandwich/, 'breakfast'],
    [/coffee|tea|latte|drink/, 'coffee'],
    [/barbecue|brisket|ribs|smoke/, 'barbecue'],
    [/pie/, 'pie'],
    [/pasta|spaghetti|italian|lasagne/, 'pasta'],
    [/curry|indian|balti|masala|dal/, 'curry'],
  ];

const BACKGROUNDS = [
  ['#FFE3CC', '#FFC9A3'],
  ['#FFF0C7', '#FFDD8F'],
  ['#DDF1DC', '#B4DDB8'],
  ['#FBDDE2', '#F4B6C1'],
  ['#DCEBF7', '#B2D0EA'],
  ['#EADFF5', '#CFBCE6'],
] as const;

const dishFor = (text: string): Dish | undefined => {
  const kind = WORDS.find(([words]) => words.test(text))?.[1];
  return kind && DISHES[kind];
};

const anyDish = (random: () => number): Dish => {
  const dishes = Object.values(MAINS);
  return dishes[Math.floor(random() * dishes.length)] ?? MAINS.pizza;
};

const storeNamed = (name: string) => STORES.find((store) => slugOf(store.name) === name);

/** What a takeaway is known for, its best first. */
function dishesOf(name: string, random: () => number): readonly Dish[] {
  const cuisines = storeNamed(name)?.cuisines ?? [name];
  const dishes = cuisines
    .map((cuisine) => dishFor(slugOf(cuisine)))
    .filter((dish) => dish !== undefined);
  return dishes.length ? [...new Set(dishes)] : [anyDish(random)];
}

function picture(width: number, height: number, name: string, content: string) {
  const random = seeded(`${name} background`);
  const [light, deep] = BACKGROUNDS[Math.floor(random() * BACKGROUNDS.length)] ?? BACKGROUNDS[0];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs><linearGradient id="back" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#back)"/>${content}</svg>`;
}

function food(name: string) {
  const random = seeded(name);
  const dish = dishFor(name) ?? anyDish(random);
  return picture(400, 400, name, group(dish(random), 200, 200, 1.65, -8 + random() * 16));
}

/** A laid table: the best dish in the middle, the others running off the edges. */
function banner(name: string) {
  const random = seeded(name);
  const isShop = storeNamed(name)?.kind !== undefined;
  const sides = isShop ? [] : [OTHERS.salad, OTHERS.dessert];
  const dishes = [...new Set([...dishesOf(name, random), ...sides])];
  const at = (index: number) => dishes[index % dishes.length] ?? MAINS.pizza;
  const ring = (x: number, y: number, radius: number) =>
    circle(x, y, radius, 'none', 'stroke="#FFFFFF" stroke-width="26" opacity=".22"');
  const content =
    ring(120, 60, 190) +
    ring(690, 400, 230) +
    group(at(1)(random), 110, 330, 1.45, -16) +
    group(at(2)(random), 706, 104, 1.5, 14) +
    group(at(0)(random), 410, 226, 1.95, -6);
  return picture(800, 450, name, content);
}

function logo(name: string) {
  const random = seeded(name);
  const [dish = MAINS.pizza] = dishesOf(name, random);
  const content = circle(120, 120, 98, '#FFFFFF') + group(dish(random), 120, 120, 0.8);
  return picture(240, 240, name, content);
}

const LETTERS = 'font-family="Lato, Roboto, Helvetica, Arial, sans-serif" font-weight="800"';
const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

const PIN =
  shape('M0 78 C-64 6 -62 -74 0 -74 C62 -74 64 6 0 78Z', '#FFFFFF') +
  circle(0, -16, 34, '#D6294B') +
  line('M-12 -32 L-12 -20 Q-12 -12 -6 -12 L-6 4 M-6 -32 L-6 -20 M12 -32 L12 4', '#FFFFFF', 5);

/** The name on the brand's own colour, so that it can stand on any header. */
function brand(slug: string) {
  const site = SITES.find(({ name }) => slugOf(name) === slug);
  const { name = slug, colour = '#3A1D12', kind = 'customer' } = site ?? {};
  const [dish = MAINS.pizza] = dishesOf(slug, seeded(slug));
  const emblem =
    kind === 'marketplace'
      ? group(PIN, 44, 42, 0.36)
      : circle(44, 42, 28, '#FFFFFF') + group(dish(seeded(slug)), 44, 42, 0.24);
  const letters = Math.min(name.length * 19, 300);
  const width = 96 + letters;
  const text = `<text x="82" y="54" textLength="${letters}" lengthAdjust="spacingAndGlyphs" ${LETTERS} font-size="34" fill="#FFFFFF">${escaped(name)}</text>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="84" viewBox="0 0 ${width} 84"><rect width="${width}" height="84" rx="20" fill="${colour}"/>${emblem}${text}</svg>`;
}

const PROMOTION_WORDS: Readonly<Record<string, string>> = {
  'two-for-one': 'Two for one, every Friday',
  'guess-the-score': 'Guess the score, win your dinner',
  'what-are-you-in-the-mood-for': 'What are you in the mood for?',
};

function promotion(name: string) {
  const random = seeded(name);
  const plain = name.replace(/-wide$/, '');
  const words = PROMOTION_WORDS[plain] ?? plain.replaceAll('-', ' ');
  const text = words.charAt(0).toUpperCase() + words.slice(1);
  const plates = [MAINS.pizza, MAINS.sushi, MAINS.burger, MAINS.curry];
  const content =
    plates.map((dish, index) => group(dish(random), 110 + index * 195, 268, 0.95)).join('') +
    `<text x="400" y="98" text-anchor="middle" ${LETTERS} font-size="40" fill="#3A1D12">${escaped(text)}</text>`;
  return picture(800, 400, name, content);
}

const DRAWINGS: Readonly<Record<PictureKind, (name: string) => string>> = {
  food,
  cuisine: food,
  banner,
  logo,
  brand,
  promotion,
};

/** The picture of this name, always the same; nothing for an unknown kind. */
export function draw(kind: string, name: string): string | undefined {
  const drawing = Object.entries(DRAWINGS).find(([known]) => known === kind)?.[1];
  return drawing?.(slugOf(name));
}
