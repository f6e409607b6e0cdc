/*
 * Builds the Chinese menu, with names in two scripts: a section or dish may lead with either and
 * give the other as secondName. Soft drinks are spread in beside the bubble tea, so they form one
 * list under Drinks.
 */
import { dish, type MenuSeed, oneOf, section } from '../menuSeeds.ts';
import { SOFT_DRINKS } from './common.ts';

/**
 * Every option adds to the dish's price: Kung Po with king prawns and egg fried rice is 8.6 + 2 +
 * 0.5 = 11.1.
 */
const MEAT = oneOf('Made with', { Tofu: 0, Chicken: 0.5, Beef: 1, 'King prawns': 2 });
const SIDE = oneOf('Served with', { 'Boiled rice': 0, 'Egg fried rice': 0.5, Chips: 0.5 });

/**
 * Two sections are called "Chef's Specials". Only the first asks for meat and a side, so a section
 * must not be looked up or merged by name alone. Dish names can mislead too: '1664' is text made
 * of digits, with a price of 16.6 beside it.
 */
export const CHINESE: MenuSeed = [
  section('点心', 'side', { secondName: 'Dim Sum' }, [
    dish('Spring Rolls', 4.2, 'springRolls', 'Four, with plum sauce.', ['gluten', 'soya'], {
      secondName: '春卷',
    }),
    dish('Pork Dumplings', 5.8, 'dumplings', 'Six, steamed.', ['gluten', 'soya', 'sesame'], {
      secondName: '猪肉饺子',
    }),
    dish('Braised Pork Bao', 4.5, 'dumplings', 'With crushed peanuts.', ['gluten', 'peanuts']),
    dish('Prawn Crackers', 2.2, 'crisps', 'A big warm bag.', ['crustaceans']),
  ]),
  section("Chef's Specials", 'main', { about: 'From the wok.', groups: [MEAT, SIDE] }, [
    dish('Sweet and Sour', 8.2, 'curryAndRice', 'With pineapple and peppers.', ['gluten'], {
      secondName: '咕噜',
    }),
    dish('Kung Po', 8.6, 'curry', 'Dried chillies and peanuts.', ['peanuts', 'soya'], {
      secondName: '宫保',
    }),
    dish('Black Bean', 8.2, 'paella', 'With green peppers and garlic.', ['soya', 'gluten']),
  ]),
  section("Chef's Specials", 'main', { about: 'To share.' }, [
    dish('Crispy Duck', 17.5, 'chicken', 'A half, with pancakes and hoisin.', ['gluten', 'soya']),
    dish('Salt and Pepper Box', 13.5, 'wings', 'Wings, ribs and chips.', ['gluten']),
    dish('1664', 16.6, 'bento', 'The set meal that regulars order by number.', ['gluten', 'soya']),
  ]),
  section('面饭', 'main', { secondName: 'Noodles and Rice', groups: [MEAT] }, [
    dish('Chow Mein', 7.2, 'friedNoodles', 'Egg noodles and bean sprouts.', ['gluten', 'egg'], {
      secondName: '炒面',
    }),
    dish('Singapore Noodles', 7.9, 'noodleBox', 'Fine rice noodles with curry.', ['egg']),
    dish('Fried Rice', 6.9, 'rice', 'With egg, peas and spring onion.', ['egg', 'soya']),
  ]),
  section('Desserts', 'dessert', {}, [
    dish('Moon Cake', 3.5, 'moonCake', 'Filled with lotus paste.', ['gluten', 'egg']),
    dish('Fortune Cookies', 1.5, 'fortuneCookie', 'Three chances.', ['gluten']),
  ]),
  section('Drinks', 'drink', {}, [
    dish('Bubble Tea', 4.2, 'bubbleTea', 'Milk tea with brown sugar pearls.', ['milk']),
    ...SOFT_DRINKS,
  ]),
];
