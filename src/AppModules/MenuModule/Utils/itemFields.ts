/*
 * Reads the fields of a menu item that arrive as JSON texts, and turns allergy codes into words.
 * All the parsing goes through `parse`, so one broken field costs only itself. The age check and
 * the display fields each parse the allergen text on their own.
 */
import { LEGAL_AGE_CUISINES } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { makeFirstLetterUpperCase } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { CONTAINS } from '../MenuConstants';
import type { Allergen, ItemMisc, MenuItemRecord, Nutrition } from '../MenuModels';

const AGE_RESTRICTED: readonly string[] = [LEGAL_AGE_CUISINES.ALCOHOL, LEGAL_AGE_CUISINES.TOBACCO];

/** A field that can't be read is null, and its item is sold all the same. */
function parse<Content>(text: Text, warning: string): Content | null {
  // A missing text is null without a warning; only a broken one is logged.
  if (!isValidString(text)) return null;
  try {
    return JSON.parse(text);
  } catch (failure) {
    console.warn(warning, failure);
    return null;
  }
}

/**
 * The level must match exactly, while the type is compared in lower case: `Alcohol` is caught, but
 * a level of `contains` isn't.
 */
const isAgeRestricted = (allergen: Allergen | Missing) =>
  allergen?.levelOfContainment === CONTAINS &&
  AGE_RESTRICTED.includes(String(allergen.allergenType).toLowerCase());

/** `shouldSkip`: the item contains alcohol or tobacco. */
export function parseAndCheckAllergens(text: Text) {
  const parsed = parse<readonly Allergen[]>(text, 'Error parsing allergen string:');
  // A text that can't be read leaves no entries to check, so its item isn't skipped. `parsed` is
  // handed back only when the item stays.
  return safeArray(parsed).some(isAgeRestricted)
    ? { shouldSkip: true }
    : { shouldSkip: false, parsed };
}

export function parseItemJsonFields(item: MenuItemRecord | Missing) {
  const { allergen, nutrition, misc } = item ?? {};
  // Nutrition may come as a text or as a ready object; only the text is parsed.
  const parsedNutrition =
    typeof nutrition === 'string'
      ? parse<Nutrition>(nutrition, 'Error parsing nutrition JSON:')
      : (nutrition ?? null);
  return {
    parsedAllergen: parse<readonly Allergen[]>(allergen, 'Error parsing allergen JSON:'),
    parsedNutrition,
    parsedMisc: parse<ItemMisc>(misc, 'Error parsing misc JSON:'),
    calories: parsedNutrition?.calories || null,
  };
}

const wordsOf = (code: string) => code.split('_').map(makeFirstLetterUpperCase).join(' ');

/** GLUTEN_FREE and nuts give "Gluten Free, Nuts". */
export const getAllergyContent = (codes: unknown): string =>
  safeArray(codes)
    .map((code) => (typeof code === 'string' ? wordsOf(code) : ''))
    .join(', ');
