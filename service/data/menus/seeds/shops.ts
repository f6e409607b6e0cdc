/*
 * Builds two menus for shops that sell goods instead of cooked meals: a grocer and a florist. The
 * course given to each section still matters, because suggestionsFor draws on sides, drinks and
 * desserts and skips mains. Goods that should never be offered as an extra, such as the household
 * ones, are therefore mains. Groceries have no choices of their own, while bouquets take a size
 * and finishing touches.
 */
import { anyOf, dish, type MenuSeed, oneOf, section } from '../menuSeeds.ts';
import { HOUSE_RED, LAGER, MIXERS, SOFT_DRINKS } from './common.ts';

/**
 * Pack sizes live in the descriptions, so a price is for the pack as described: lemons are priced
 * singly, bananas by the bunch. The two herbs have no picture, which wireItem turns into an empty
 * image text. Toilet rolls are capped at 3 packs, while goods without a cap go out with a maximum
 * of 0.
 */
export const GROCERIES: MenuSeed = [
  section(
    'Fruit and Vegetables',
    'main',
    { picture: 'apple' },
    {
      Fruit: [
        dish('Bananas', 1.2, 'banana', 'A bunch of five.'),
        dish('Red Apples', 2.1, 'apple', 'Six.'),
        dish('Strawberries', 2.9, 'strawberry', '400 g.', [], { offer: 'BOGOH' }),
        dish('Lemons', 0.4, 'lemon', 'Each, unwaxed.'),
      ],
      Vegetables: [
        dish('Potatoes', 1.9, 'potato', '2 kg.'),
        dish('Carrots', 0.8, 'carrot', '1 kg.'),
        dish('Vine Tomatoes', 1.8, 'tomato', '450 g.'),
        dish('Broccoli', 0.9, 'broccoli', 'One head.'),
      ],
      Herbs: [
        dish('Basil', 0.9, null, 'A pot for the windowsill.'),
        dish('Coriander', 0.7, null, '30 g, cut.'),
      ],
    },
  ),
  section('Fridge', 'main', { picture: 'milk' }, [
    dish('Semi-skimmed Milk', 1.5, 'milk', '2 pints.', ['milk']),
    dish('Free-range Eggs', 2.2, 'egg', 'Six, large.', ['egg']),
    dish('Mature Cheddar', 3.6, 'cheese', '350 g.', ['milk']),
    dish('Salted Butter', 2.5, 'butter', '250 g.', ['milk']),
    dish('Smoked Bacon', 3.2, 'bacon', 'Eight rashers.'),
  ]),
  section('Bakery and Cupboard', 'main', { picture: 'bread' }, [
    dish('Sourdough Loaf', 3.4, 'bread', '800 g, baked today.', ['gluten']),
    dish('Baguette', 1.3, 'baguette', 'Baked today.', ['gluten']),
    dish('Chopped Tomatoes', 0.8, 'tin', '400 g tin.'),
    dish('Runny Honey', 3.9, 'honey', '340 g.'),
  ]),
  section('Snacks', 'side', { picture: 'crisps' }, [
    dish('Salted Crisps', 1.9, 'crisps', '150 g.', [], { offer: 'BOGOF' }),
    dish('Popcorn', 1.6, 'popcorn', 'Sweet and salty, 90 g.'),
  ]),
  section('Sweets', 'dessert', { picture: 'chocolate' }, [
    dish('Milk Chocolate', 1.7, 'chocolate', '110 g.', ['milk', 'soya']),
    dish('Fruit Chews', 1.3, 'sweets', '160 g.'),
  ]),
  section(
    'Drinks',
    'drink',
    { picture: 'orangeJuice' },
    { 'Soft drinks': SOFT_DRINKS, 'Beer and wine': [LAGER, HOUSE_RED], Mixers: MIXERS },
  ),
  section('Household', 'main', { picture: 'soap' }, [
    dish('Toilet Rolls', 2.9, 'toiletRoll', 'Four.', [], { maximum: 3 }),
    dish('Hand Wash', 1.5, 'handWash', '250 ml.'),
    dish('Plasters', 1.8, 'plasters', 'Twenty, in mixed sizes.'),
    dish('AA Batteries', 3.9, 'battery', 'Four.'),
  ]),
];

/**
 * The listed price is that of a posy. Red Roses at 30 come to 52 as a Grand, so a new bouquet
 * should be priced at its smallest size.
 */
const BUNCH = oneOf('Size', { Posy: 0, Classic: 10, Grand: 22 });
/**
 * Neither touch is preselected, so a bouquet comes without them unless asked for; both together
 * add 10.
 */
const FINISH = anyOf('Finishing touches', { 'Gift wrap': 2, 'Glass vase': 8 });

/**
 * There is no drink section, and suggestionsFor copes with that because an absent item adds
 * nothing to its result. With nothing chosen, and items kept in this order, it gives the Greetings
 * Card, the Truffle Box and then the Balloon: the second turn finds no other dessert.
 */
export const GIFTS: MenuSeed = [
  section('Bouquets', 'main', { groups: [BUNCH, FINISH] }, [
    dish("Florist's Choice", 25, 'flowers', "The best of this morning's market."),
    dish('Red Roses', 30, 'rose', 'Long stems, with eucalyptus.'),
    dish('Sunflowers', 22, 'sunflower', 'Tied with twine.'),
    dish('Tulips', 20, 'tulip', 'In mixed colours.'),
  ]),
  section('Plants and Hampers', 'main', {}, [
    dish('House Plant', 18, 'housePlant', 'In a clay pot, and hard to kill.'),
    dish('Little Cactus', 9, 'cactus', 'Water once a month.'),
    dish('Teatime Hamper', 35, 'hamper', 'Tea, jam and shortbread.', ['gluten', 'milk']),
  ]),
  section('Little Extras', 'side', {}, [
    dish('Greetings Card', 3, 'card', 'We write your note in by hand.'),
    dish('Balloon', 4.5, 'balloon', 'On a ribbon.'),
    dish('Teddy Bear', 12, 'teddyBear', '25 cm, and very soft.'),
    dish('Scented Candle', 14, 'candle', 'Fig and cedar.'),
  ]),
  section('Chocolates', 'dessert', {}, [
    dish('Truffle Box', 9.5, 'chocolateBox', 'Twelve.', ['milk', 'soya', 'tree_nuts']),
  ]),
];
