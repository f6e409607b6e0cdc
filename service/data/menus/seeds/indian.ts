/*
 * Builds the Indian menu, where most curries are priced by their sauce and the filling is added
 * through a group. Groups set on a section reach all its subcategories, so dishes that should ask
 * less replace them with their own list.
 */
import { dish, type MenuSeed, oneOf, section } from '../menuSeeds.ts';
import { HEAT, LAGER, SOFT_DRINKS } from './common.ts';

/**
 * Vegetables cost nothing extra, so the listed price is the lowest: Jalfrezi is 8.9, or 11.9 with
 * prawns.
 */
const FILLING = oneOf('Made with', { Vegetables: 0, Paneer: 0.5, Chicken: 1, Lamb: 2, Prawns: 3 });

/**
 * The raita, chutney and pickle sit among the curries with an empty group list; without it they
 * would ask for a filling and heat. The biryani asks for a filling only. Order matters to
 * foodHall, which takes the first ten dishes: three starters, six curries and the Mint Raita.
 */
export const INDIAN: MenuSeed = [
  section('Starters', 'side', {}, [
    dish('Vegetable Samosas', 3.9, 'samosas', 'Three, with mint chutney.', ['gluten']),
    dish('Onion Bhajis', 3.9, 'falafel', 'Crisp, in gram flour.', [], { offer: 'BOGOH' }),
    dish('Seekh Kebab', 5.5, 'skewers', 'Minced lamb from the tandoor.'),
  ]),
  section(
    'Curries',
    'main',
    { groups: [FILLING, HEAT] },
    {
      'Mild and creamy': [
        dish('Tikka Masala', 8.9, 'curry', 'Tomato, cream and fenugreek.', ['milk'], { kcal: 640 }),
        dish('Korma', 8.5, 'curry', 'Coconut, almond and cardamom.', ['milk', 'tree_nuts']),
        dish('Saag', 8.5, 'curryAndRice', 'Spinach, garlic and ginger.', ['milk']),
      ],
      'With a kick': [
        dish('Jalfrezi', 8.9, 'curry', 'Peppers, onion and green chillies.'),
        dish('Balti', 9.2, 'paella', 'Cooked fast in a steel bowl.', ['mustard']),
        dish('Madras', 8.5, 'curry', 'Sour with tamarind, red with chilli.', ['mustard']),
      ],
      'On the side': [
        dish('Mint Raita', 1.5, null, 'Yoghurt, cool and fresh.', ['milk'], { groups: [] }),
        dish('Mango Chutney', 0.9, null, 'Sweet, with nigella seeds.', [], { groups: [] }),
        dish('Lime Pickle', 0.9, null, 'Sour and hot.', ['mustard'], { groups: [] }),
      ],
    },
  ),
  section('Biryani and Dal', 'main', {}, [
    dish('Dum Biryani', 10.5, 'rice', 'Saffron rice, sealed and steamed.', ['milk'], {
      groups: [FILLING],
      prepMinutes: 30,
    }),
    dish('Black Dal', 7.5, 'stew', 'Simmered overnight with butter.', ['milk']),
    dish('Vegetable Thali', 12.9, 'bento', 'Three curries, rice and roti.', ['gluten', 'milk']),
  ]),
  section('Rice and Bread', 'side', {}, [
    dish('Pilau Rice', 3.2, 'plainRice', 'Basmati with whole spices.'),
    dish('Garlic Naan', 3.2, 'flatbread', 'Blistered and buttered.', ['gluten', 'milk']),
    dish('Chapati', 1.5, 'flatbread', 'Wholemeal, thin and soft.', ['gluten']),
  ]),
  section('Desserts', 'dessert', {}, [
    dish('Pistachio Kulfi', 3.9, 'sundae', 'Dense and slow to melt.', ['milk', 'tree_nuts']),
  ]),
  section('Drinks', 'drink', {}, [
    dish('Mango Lassi', 3.2, 'mangoShake', 'Yoghurt and ripe mango.', ['milk']),
    ...SOFT_DRINKS,
    LAGER,
  ]),
];
