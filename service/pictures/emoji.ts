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
  cocktail: 'tropical-drink',
  greenTea: 'teacup-without-handle',
  hotDrink: 'hot-beverage',
  juiceBox: 'beverage-box',
  milk: 'glass-of-milk',
  sake: 'sake',
  sparklingWine: 'bottle-with-popping-cork',
  tea: 'teapot',
  whisky: 'tumbler-glass',
  wine: 'wine-glass',

  // Desserts and sweets
  birthdayCake: 'birthday-cake',
  cake: 'shortcake',
  chocolate: 'chocolate-bar',
  cookie: 'cookie',
  croissant: 'croissant',
  cupcake: 'cupcake',
  doughnut: 'doughnut',
  flan: 'custard',
  fortuneCookie: 'fortune-cookie',
  iceCream: 'soft-ice-cream',
  lollipop: 'lollipop',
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
  blueberries: 'blueberries',
  broccoli: 'broccoli',
  carrot: 'carrot',
  cherries: 'cherries',
  chilli: 'hot-pepper',
  coconut: 'coconut',
  cucumber: 'cucumber',
  garlic: 'garlic',
  gherkin: 'pickle',
  ginger: 'ginger-root',
  grapes: 'grapes',
  herbs: 'herb',
  lemon: 'lemon',
  lettuce: 'leafy-green',
  lime: 'lime',
  mango: 'mango',
  mushroom: 'brown-mushroom',
  olives: 'olive',
  onion: 'onion',
  orange: 'tangerine',
  peach: 'peach',
  pear: 'pear',
  peas: 'pea-pod',
  pepper: 'bell-pepper',
  pineapple: 'pineapple',
  potato: 'potato',
  strawberry: 'strawberry',
  sweetPotato: 'roasted-sweet-potato',
  tomato: 'tomato',
  watermelon: 'watermelon',

  // The larder and the house
  bacon: 'bacon',
  baguette: 'baguette-bread',
  battery: 'battery',
  beans: 'beans',
  bread: 'bread',
  butter: 'butter',
  cheese: 'cheese-wedge',
  egg: 'egg',
  ham: 'meat-on-bone',
  handWash: 'lotion-bottle',
  honey: 'honey-pot',
  ice: 'ice',
  newspaper: 'newspaper',
  peanuts: 'peanuts',
  plasters: 'adhesive-bandage',
  popcorn: 'popcorn',
  prawn: 'shrimp',
  pretzel: 'pretzel',
  rawMeat: 'cut-of-meat',
  salt: 'salt',
  soap: 'soap',
  sponge: 'sponge',
  tin: 'canned-food',
  toiletRoll: 'roll-of-paper',
  toothbrush: 'toothbrush',

  // Flowers and gifts
  balloon: 'balloon',
  blossom: 'cherry-blossom',
  bouquet: 'bouquet',
  cactus: 'cactus',
  candle: 'candle',
  card: 'love-letter',
  chocolateBox: 'heart-with-ribbon',
  gift: 'wrapped-gift',
  hamper: 'basket',
  housePlant: 'potted-plant',
  hyacinth: 'hyacinth',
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
