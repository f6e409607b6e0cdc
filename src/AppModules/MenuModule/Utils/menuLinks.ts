/*
 * Turns names, picture addresses and messages into text that fits an address. Each function is a
 * plain conversion without state, and takes missing input without throwing.
 */
import { whatsAppURL } from '#/K3VBaseModule/Constants/AppConstants';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { cleanSpecialCharForSeo } from '#/K3VBaseModule/Utils/cleanSpecialCharForSeo';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { higherResolutionPath, regexForLowerResolution } from '../MenuConstants';

/** The category's piece of a path on the site. */
export function formatCategoryName(name: string | Missing): string {
  if (!isValidString(name)) return '';
  // The order counts. One closing dash is cut before runs are joined, so "Kids’ Meals" with two
  // blanks behind it becomes "kids-meals--" and then "kids-meals-".
  return cleanSpecialCharForSeo(name.toLowerCase())
    .replace(/[^a-zA-Z0-9\s-]/g, '')
    .replace(/\s/g, '-')
    .replace(/-$/, '')
    .replace(/-+/g, '-')
    .toLowerCase();
}

export const getBannerImageUrl = (address: string | Missing): string =>
  isValidString(address) ? address.replaceAll(' ', '%20') : '';

/**
 * Only the first match is replaced; an address without that size stays as it is.
 */
export const getFullImageUrlForBannerUrl = (address: string | Missing): string | undefined =>
  address?.replace('_692x306', '_1280');

export const replaceResolution = <Address>(address: Address): Address | string =>
  typeof address === 'string'
    ? address.replace(regexForLowerResolution, higherResolutionPath)
    : address;

export function getWhatsAppShareURL(text: string | Missing): string | null {
  if (!isValidString(text)) return null;
  // In a query these would end the text or change it.
  const message = text.replaceAll('&', 'and').replace(/[%#+]/g, encodeURIComponent);
  // The signs were encoded in a single pass, so "100%" becomes "100%25" and is not encoded again.
  return `${whatsAppURL} ${message}`;
}
