/*
 * Builds a sushi menu and a ramen menu that differ in their first section and share everything
 * after it. The shared part is an array of sections, spread into both exports, so a change to a
 * side, dessert or drink reaches both. Choice groups hang on the two main sections and apply to
 * neither the small plates nor the drinks.
 */
import { anyOf, dish, type MenuSeed, oneOf, section } from '../menuSeeds.ts';
import { SOFT_DRINKS } from './common.ts';

/**
 * Wasabi and ginger start chosen, which wireAddOns sends as preselected YES with a minimum of 1;
 * spicy mayo goes out as NO with a minimum of 0.
 */
const CONDIMENTS = anyOf(
  'Comes with',
  { Wasabi: { price: 0, preselected: 1 }, Ginger: { price: 0, preselected: 1 }, 'Spicy mayo': 0.5 },
  { modifiers: ['No', 'Less'] },
);
const NOODLES = oneOf('Noodles', { Soft: 0, Regular: { price: 0, preselected: 1 }, Firm: 0 });
/**
 * The limit of 4 is just reached by taking everything: two eggs, one pork and one nori, for 3 +
 * 2.5 + 0.8 = 6.3. Pork and nori set no upTo, which wireAddOns sends as a maximum of 1.
 */
const IN_THE_BOWL = anyOf(
  'Extras',
  { Egg: { price: 1.5, upTo: 2 }, Pork: 2.5, Nori: 0.8 },
  { maximum: 4 },
);

/**
 * The two items on the side pass an empty group list of their own, as a bottle of sauce needs no
 * condiments. Their null picture becomes an empty image text in wireItem.
 */
const ROLLS = section(
  'Sushi',
  'main',
  { groups: [CONDIMENTS] },
  {
    Rolls: [
      dish('Salmon Avocado Roll', 7.9, 'sushi', 'Eight pieces.', ['fish', 'sesame'], { kcal: 340 }),
      dish('Spicy Tuna Roll', 8.5, 'sushi', 'Eight pieces, with chilli mayo.', ['fish', 'egg']),
      dish('Cucumber Maki', 4.5, 'sushi', 'Six pieces.', ['sesame']),
    ],
    'Nigiri and sets': [
      dish('Salmon Nigiri', 4.9, 'nigiri', 'Two pieces.', ['fish']),
      dish("Chef's Box", 17.5, 'bento', "Sixteen pieces of today's best.", ['fish', 'crustaceans']),
      dish('Salmon Poke Bowl', 11.9, 'salad', 'On rice, with mango.', ['fish', 'soya']),
    ],
    'On the side': [
      dish('Soy Sauce', 0.5, null, 'A small bottle.', ['soya', 'gluten'], { groups: [] }),
      dish('Pickled Ginger', 0.8, null, 'Sweet and sharp.', [], { groups: [] }),
    ],
  },
);

const BOWLS = section('Ramen', 'main', { groups: [NOODLES, IN_THE_BOWL] }, [
  dish('Tonkotsu', 12.5, 'noodles', 'Rich pork broth, belly and egg.', ['gluten', 'egg', 'soya']),
  dish('Shoyu Chicken', 11.9, 'noodleSoup', 'Clear broth, soy and bamboo.', ['gluten', 'soya']),
  dish('Spicy Miso', 12.5, 'noodles', 'Minced pork and chilli oil.', ['gluten', 'soya', 'sesame']),
  dish('Mushroom Shio', 11, 'noodleSoup', 'Kelp broth, tofu and greens.', ['gluten', 'soya']),
]);

/**
 * Green Tea stands ahead of the spread soft drinks, and the order counts: suggestionsFor takes the
 * earliest items of a course first.
 */
const THE_REST = [
  section('Small Plates', 'side', {}, [
    dish('Edamame', 3.9, 'peas', 'Warm, with sea salt.', ['soya']),
    dish('Chicken Gyoza', 5.9, 'gyoza', 'Five, crisp underneath.', ['gluten', 'soya', 'sesame']),
    dish('Prawn Tempura', 7.5, 'friedPrawn', 'Four, with dashi.', [
      'gluten',
      'crustaceans',
      'fish',
    ]),
    dish('Miso Soup', 2.9, 'misoSoup', 'Tofu and wakame.', ['soya', 'fish']),
  ]),
  section('Desserts', 'dessert', {}, [dish('Dango', 4.2, 'mochi', 'Sweet rice dumplings.')]),
  section('Drinks', 'drink', {}, [
    dish('Green Tea', 2.2, 'greenTea', 'Sencha, hot or iced.'),
    ...SOFT_DRINKS,
    dish('Sake', 8.5, 'sake', '180 ml, 15%.', [], { alcohol: true }),
  ]),
];

export const SUSHI: MenuSeed = [ROLLS, ...THE_REST];
export const RAMEN: MenuSeed = [BOWLS, ...THE_REST];
