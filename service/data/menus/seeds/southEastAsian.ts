/*
 * Builds a Thai and a Vietnamese menu that share a dessert section, a drink section and the choice
 * of protein. The shared sections are single objects listed in both exports, so an edit to one
 * shows in both menus. Heat is a choice on the Thai main dishes alone. Rice, rolls and starters
 * are sold without choices.
 */
import { dish, type MenuSeed, oneOf, section } from '../menuSeeds.ts';
import { HEAT, SOFT_DRINKS } from './common.ts';

/**
 * Tofu is the free choice, so a listed price is the price with tofu: Green Curry at 10.5 comes to
 * 13 with prawns.
 */
const PROTEIN = oneOf('Made with', { Tofu: 0, Chicken: 0.5, Beef: 1.5, Prawns: 2.5 });

const DESSERTS = section('Desserts', 'dessert', {}, [
  dish('Mango Sticky Rice', 5.5, 'mango', 'With salted coconut cream.'),
  dish('Banana Fritters', 4.5, 'banana', 'With syrup and sesame.', ['gluten', 'sesame']),
]);

/**
 * The two house drinks come before the soft drinks so that suggestionsFor, which takes two of each
 * course in menu order, reaches them first.
 */
const DRINKS = section('Drinks', 'drink', {}, [
  dish('Iced Coffee', 3.6, 'icedCoffee', 'Strong, over condensed milk.', ['milk']),
  dish('Coconut Water', 2.9, 'coconut', '330 ml.'),
  ...SOFT_DRINKS,
]);

/**
 * Curries and wok dishes receive the same two groups, protein before heat. Keep that order, as a
 * version 2 item names just the first.
 */
export const THAI: MenuSeed = [
  section('Starters', 'side', {}, [
    dish('Chicken Satay', 6.2, 'skewers', 'Four sticks, with peanut sauce.', ['peanuts']),
    dish('Spring Rolls', 4.9, 'springRolls', 'With sweet chilli.', ['gluten', 'soya']),
    dish('Tom Yum', 6.5, 'soup', 'Hot and sour, with prawns.', ['crustaceans', 'fish']),
  ]),
  section('Curries', 'main', { groups: [PROTEIN, HEAT] }, [
    dish('Green Curry', 10.5, 'greenCurry', 'Coconut, aubergine and sweet basil.', ['fish']),
    dish('Red Curry', 10.5, 'curry', 'Bamboo shoots and lime leaf.', ['fish']),
    dish('Massaman', 11.5, 'stew', 'Potato, cinnamon and peanuts.', ['peanuts', 'fish']),
  ]),
  section('From the Wok', 'main', { groups: [PROTEIN, HEAT] }, [
    dish('Pad Thai', 10.2, 'friedNoodles', 'Tamarind, egg and lime.', ['egg', 'peanuts', 'fish']),
    dish('Drunken Noodles', 10.2, 'noodleBox', 'Wide noodles, holy basil.', ['soya', 'gluten']),
  ]),
  section('Rice', 'side', {}, [
    dish('Jasmine Rice', 2.9, 'plainRice', 'Steamed.'),
    dish('Coconut Rice', 3.5, 'plainRice', 'Rich and a little sweet.'),
  ]),
  DESSERTS,
  DRINKS,
];

/**
 * The soups name their meat in the dish itself, so their section has no protein group; the one
 * below it does. Adding the group to the soups would let a guest order a Beef Phở made with
 * chicken.
 */
export const VIETNAMESE: MenuSeed = [
  section('Phở', 'main', { about: 'The broth travels apart from the noodles.' }, [
    dish('Beef Phở', 11.5, 'noodleSoup', 'Rare steak, brisket and star anise.', ['fish']),
    dish('Chicken Phở', 10.5, 'noodleSoup', 'Poached chicken and ginger.', ['fish']),
    dish('Mushroom Phở', 9.9, 'noodles', 'With tofu and charred onion.', ['soya']),
  ]),
  section('Bánh Mì and Bowls', 'main', { groups: [PROTEIN] }, [
    dish('Bánh Mì', 7.5, 'baguette', 'Pickles, coriander and chilli.', ['gluten', 'egg']),
    dish('Bún Noodle Salad', 9.9, 'salad', 'Cool noodles and herbs.', ['fish', 'peanuts']),
  ]),
  section('Rolls', 'side', {}, [
    dish('Summer Rolls', 5.5, 'springRolls', 'Prawn and mint.', ['crustaceans', 'peanuts']),
    dish('Crispy Pork Rolls', 5.5, 'springRolls', 'With lettuce to wrap them in.', ['fish']),
  ]),
  DESSERTS,
  DRINKS,
];
