/*
 * Lowercases a cuisine's text and then decodes it; an invalid one gives an empty string.
 */
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { decoded } from '#/K3VBaseModule/Utils/decoded';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';

export const seoFriendlyUrlForCuisines = (text: Text): string =>
  isValidString(text) ? decoded(text.toLowerCase()) : '';
