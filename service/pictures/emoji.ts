import { group, oval } from './shapes.ts';

/** Our names for pictures of Noto Emoji; one more is one line. */
export const EMOJI = {
  // Meals and sides
  bagel: 'bagel',
  bakedPie: 'pie',
  bento: 'bento-box',
  burrito: 'burrito',
  cheeseburger: 'hamburger',
  corn: 'ear-of-corn',
  curryAndRice: 'curry-rice',
  drumstick: 'poultry-leg',
  falafel: 'falafel',
  flatbread: 'flatbread',
  friedEgg: 'cooking',
  friedPrawn: 'fried-shrimp',
  fries: 'french-fries',
  gyoza: 'dumpling',
  hotDog: 'hot-dog',
  nigiri: 'sushi',
  noodleBox: 'takeout-box',
  noodleSoup: 'steaming-bowl',
  paella: 'shallow-pan-of-food',
  pitta: 'stuffed-flatbread',
  pizzaSlice: 'pizza',
  plainRice: 'cooked-rice',
  riceBall: 'rice-ball',
  sandwich: 'sandwich',
  sideSalad: 'green-salad',
  spaghetti: 'spaghetti',
  stew: 'pot-of-food',
  taco: 'taco',
  tamale: 'tamale',

  // Drinks
  beer: 'beer-mug',
  bubbleTea: 'bubble-tea',
  greenTea: 'teacup-without-handle',
  hotDrink: 'hot-beverage',
  milk: 'glass-of-milk',
  sake: 'sake',
  tea: 'teapot',
  wine: 'wine-glass',

  // Desserts and sweets
  cake: 'shortcake',
  chocolate: 'chocolate-bar',
  cookie: 'cookie',
  croissant: 'croissant',
  doughnut: 'doughnut',
  flan: 'custard',
  fortuneCookie: 'fortune-cookie',
  iceCream: 'soft-ice-cream',
  mochi: 'dango',
  moonCake: 'moon-cake',
  pancakes: 'pancakes',
  sundae: 'ice-cream',
  sweets: 'candy',
  waffle: 'waffle',

  // Fruit and vegetables
  apple: 'red-apple',
  aubergine: 'eggplant',
  avocado: 'avocado',
  banana: 'banana',
  broccoli: 'broccoli',
  carrot: 'carrot',
  chilli: 'hot-pepper',
  coconut: 'coconut',
  herbs: 'herb',
  lemon: 'lemon',
  lime: 'lime',
  mango: 'mango',
  olives: 'olive',
  orange: 'tangerine',
  peas: 'pea-pod',
  potato: 'potato',
  strawberry: 'strawberry',
  sweetPotato: 'roasted-sweet-potato',
  tomato: 'tomato',

  // The larder and the house
  bacon: 'bacon',
  baguette: 'baguette-bread',
  battery: 'battery',
  beans: 'beans',
  bread: 'bread',
  butter: 'butter',
  cheese: 'cheese-wedge',
  egg: 'egg',
  handWash: 'lotion-bottle',
  honey: 'honey-pot',
  peanuts: 'peanuts',
  plasters: 'adhesive-bandage',
  popcorn: 'popcorn',
  soap: 'soap',
  tin: 'canned-food',
  toiletRoll: 'roll-of-paper',

  // Flowers and gifts
  balloon: 'balloon',
  cactus: 'cactus',
  candle: 'candle',
  card: 'love-letter',
  chocolateBox: 'heart-with-ribbon',
  gift: 'wrapped-gift',
  hamper: 'basket',
  housePlant: 'potted-plant',
  partyPopper: 'party-popper',
  rose: 'rose',
  sunflower: 'sunflower',
  teddyBear: 'teddy-bear',
  tulip: 'tulip',

  // Who brings the food or makes it, and what he is tipped
  coin: 'coin',
  cook: 'cook',
  courier: 'person-biking',
  scooter: 'motor-scooter',

  // Around an order
  bell: 'bell',
  clipboard: 'clipboard',
  football: 'soccer-ball',
  home: 'house-with-garden',
  mapPin: 'round-pushpin',
  phone: 'mobile-phone',
  trophy: 'trophy',
} as const;

export type EmojiName = keyof typeof EMOJI;

/** Around 0, 0 and as large as a drawn dish, with nothing below it. */
export async function floatingEmoji(name: EmojiName) {
  // The whole set weighs 25 MB, and most runs never ask for one of it.
  const { icons } = await import('@iconify-json/noto');
  const icon = icons.icons[EMOJI[name]];
  if (!icon) throw new Error(`Noto Emoji has no "${EMOJI[name]}"`);
  return group(icon.body, -86.4, -88, 1.35);
}

/** The same, standing on a table. */
export const drawEmoji = async (name: EmojiName) =>
  oval(0, 82, 62, 9, 'rgba(43,26,16,.13)') + (await floatingEmoji(name));
