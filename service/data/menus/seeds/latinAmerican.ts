/*
 * Builds three menus: one in English, and two in Spanish that share their dessert and drink
 * sections. The Spanish pair hold the same section objects, so a price changed there changes in
 * both. The first two menus attach a filling and salsa choice to their main section, while the
 * third sells its main dishes without choices. Lists from common.ts go into the English menu
 * alone.
 */
import { anyOf, dish, type MenuSeed, oneOf, section } from '../menuSeeds.ts';
import { LAGER, SOFT_DRINKS } from './common.ts';

/**
 * Black beans cost nothing extra, so the listed price of a dish holds for them.
 */
const FILLING = oneOf('Filling', { 'Black beans': 0, Chicken: 0.5, 'Slow pork': 1, Steak: 2 });
/**
 * Up to three of the four salsas fit. Guacamole alone has a price, so the group adds 1.5 at most.
 */
const SALSAS = anyOf(
  'Salsas',
  { 'Pico de gallo': 0, Verde: 0, Habanero: 0, Guacamole: 1.5 },
  { maximum: 3 },
);

export const MEXICAN: MenuSeed = [
  section('Tacos and Burritos', 'main', { groups: [FILLING, SALSAS] }, [
    dish('Three Tacos', 8.5, 'tacos', 'Corn tortillas, onion and coriander.'),
    dish('Burrito', 8.9, 'burrito', 'Rice, beans, cheese and soured cream.', ['gluten', 'milk']),
    dish('Burrito Bowl', 8.9, 'salad', 'The same, without the wrap.', ['milk']),
    dish('Quesadilla', 7.5, 'flatbread', 'Toasted until it runs.', ['gluten', 'milk']),
  ]),
  section('Sides', 'side', {}, [
    dish('Chips and Guacamole', 4.5, 'avocado', 'Mashed to order.'),
    dish('Street Corn', 3.9, 'corn', 'Lime, chilli and cheese.', ['milk', 'egg']),
  ]),
  section('Desserts', 'dessert', {}, [
    dish('Flan', 4.2, 'flan', 'With dark caramel.', ['milk', 'egg']),
  ]),
  section('Drinks', 'drink', {}, [
    dish('Lime Agua Fresca', 2.9, 'lemonade', 'Made this morning.'),
    ...SOFT_DRINKS,
    LAGER,
  ]),
];

/**
 * The meatless choice is the free one here too; the smaller steps, up to 0.7, suit dishes that
 * start at 2.2.
 */
const GUISADO = oneOf('Guisado', { Frijoles: 0, 'Tinga de pollo': 0.4, Carnitas: 0.7 });
const SALSA = anyOf('Salsas', { Verde: 0, Roja: 0, Guacamole: 1 });

/**
 * Shared by both Spanish menus, so the wording has to suit either kitchen.
 */
const POSTRES = section('Postres', 'dessert', {}, [
  dish('Flan de la casa', 3.2, 'flan', 'Con caramelo.', ['milk', 'egg']),
  dish('Pastel de tres leches', 3.9, 'cake', 'Una rebanada.', ['gluten', 'milk', 'egg']),
]);

/**
 * Has its own cola with a Spanish description in place of the shared soft drinks, which keeps the
 * section in one language.
 */
const BEBIDAS = section('Bebidas', 'drink', {}, [
  dish('Agua de limón', 2, 'lemonade', 'Medio litro, con chía.'),
  dish('Chocolate caliente', 2.5, 'hotDrink', 'Con canela.', ['milk']),
  dish('Refresco de cola', 1.8, 'colaCan', 'Lata de 355 ml.'),
]);

/**
 * The groups sit on the first section, so guacamole and elote are sold as they are, although
 * guacamole is also a paid salsa there.
 */
export const ANTOJITOS: MenuSeed = [
  section('Antojitos', 'main', { groups: [GUISADO, SALSA] }, [
    dish('Orden de tacos', 6, 'tacos', 'Tres, con cebolla y cilantro.'),
    dish('Gorditas', 5, 'pitta', 'Dos, de maíz quebrado.', ['milk']),
    dish('Enchiladas queretanas', 8.5, 'burrito', 'Con papa, zanahoria y queso.', ['milk']),
    dish('Tamal', 2.2, 'tamale', 'En hoja de maíz.'),
  ]),
  section('Para acompañar', 'side', {}, [
    dish('Guacamole', 4.2, 'avocado', 'Con totopos.'),
    dish('Elote', 2.8, 'corn', 'Con limón, chile y queso.', ['milk']),
  ]),
  POSTRES,
  BEBIDAS,
];

/**
 * The main section passes no groups: each plate is sold as described, with nothing to choose.
 */
export const GUATEMALAN: MenuSeed = [
  section('Platos típicos', 'main', {}, [
    dish('Pepián de pollo', 9, 'stew', 'Con arroz y tortillas.', ['sesame']),
    dish('Jocón', 8.5, 'greenSoup', 'Pollo en salsa de miltomate y cilantro.'),
    dish('Tamal colorado', 3, 'tamale', 'De cerdo, en hoja de plátano.'),
    dish('Desayuno chapín', 6, 'breakfast', 'Huevos, frijoles y plátano.', ['egg', 'milk']),
  ]),
  section('Para acompañar', 'side', {}, [
    dish('Frijoles volteados', 2.5, 'beans', 'Con queso fresco.', ['milk']),
    dish('Plátanos fritos', 2.5, 'banana', 'Con crema.', ['milk']),
  ]),
  POSTRES,
  BEBIDAS,
];
