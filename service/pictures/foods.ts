import { DRINKS } from './drinks.ts';
import { drawEmoji, EMOJI, type EmojiName } from './emoji.ts';
import { MAINS } from './mains.ts';
import { OTHERS } from './others.ts';
import { SIDES } from './sides.ts';

const DRAWN = { ...MAINS, ...OTHERS, ...SIDES, ...DRINKS };

/** Everything that a sample menu can show, soap and roses included. */
export type FoodName = keyof typeof DRAWN | EmojiName;

const isEmoji = (name: string): name is EmojiName => Object.hasOwn(EMOJI, name);
export const isFood = (name: string): name is FoodName =>
  isEmoji(name) || Object.hasOwn(DRAWN, name);

export const FOOD_NAMES = Object.keys({ ...DRAWN, ...EMOJI }).filter(isFood);

/** Around 0, 0, within a circle of about 100. */
export const drawFood = async (name: FoodName, random: () => number) =>
  isEmoji(name) ? drawEmoji(name) : DRAWN[name](random);
