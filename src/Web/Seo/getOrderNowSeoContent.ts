/*
 * Builds the title and description about ordering from a store, out of templates kept by kind of
 * store. The kind picks a record of templates, and each template is filled from the store's name,
 * cuisines, order types, discounts and postcode. A missing store or template gives empty texts.
 */
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import {
  boolValue,
  isNonEmptyString,
  isValidString,
  safeArray,
  safeIntValue,
} from '#/K3VBaseModule/Utils/Guards';
import { isPetalvex } from '#/K3VBaseModule/Utils/Platform';
import { recordOf } from '#/K3VBaseModule/Utils/records';

const TAKEAWAY_TYPES = { BRAND: 'brand', PETALVEX: 'petalvex' } as const;

/** A sentence after a question that would name the cuisines. */
const ABOUT_CUISINES = /\?\s*[^.?!]*<cuisines>[^.?!]*\.\s*/gi;

/**
 * A brand goes before the platform and the platform before the business type, which is lowercased
 * to fit the keys: "Restaurant" finds "restaurant".
 */
function typeOf({ brand, businessType }: StoreConfiguration): string {
  if (isValidString(brand)) return TAKEAWAY_TYPES.BRAND;
  return isPetalvex() ? TAKEAWAY_TYPES.PETALVEX : (businessType ?? '').toLowerCase();
}

function offerOf({ advanced_discounts, brand }: StoreConfiguration): string {
  const percents = safeArray(advanced_discounts).map(({ value }) => safeIntValue(value));
  // The highest discount wins: "10.00" and 25 give "at 25% off". The 0 keeps Math.max from
  // returning -Infinity for an empty list, and leads to "anytime".
  const most = Math.max(0, ...percents);
  return most > 0 ? `${isValidString(brand) ? 'with' : 'at'} ${most}% off` : 'anytime';
}

/**
 * A store with neither flag set reads "delivery" too.
 */
function orderTypesOf({ show_delivery, show_collection }: StoreConfiguration): string {
  if (!boolValue(show_collection)) return 'delivery';
  return boolValue(show_delivery) ? 'delivery and pickup' : 'pickup';
}

function formatOrderNowSeoContents(template: unknown, store: StoreConfiguration): string {
  if (!isNonEmptyString(template)) return '';
  const { name, town, brand, postcode } = store;
  const cuisines = safeArray(store.cuisines)
    .map((cuisine) => (typeof cuisine === 'string' ? cuisine : cuisine.name))
    .join(', ');
  // This has to come before the filling, as the pattern looks for the placeholder itself: "Hungry?
  // <takeaway name> cooks <cuisines>. Order" becomes "Hungry? Order".
  const text = cuisines ? template : template.replace(ABOUT_CUISINES, '? ');
  const filled = text
    .replaceAll('<takeaway name>', () => name ?? '')
    .replaceAll('<takeaway town>', () => town ?? '')
    .replaceAll('<brand Name>', () => brand ?? '')
    .replaceAll('<cuisines>', () => cuisines)
    .replaceAll('<order types>', () => orderTypesOf(store))
    .replaceAll('<offer>', () => offerOf(store));
  // The template may have its own comma before it.
  return filled.replace(/(?:,\s*)?<postcode>/g, () => (postcode ? `, ${postcode}` : ''));
}

/** What a menu's page says of ordering there; empty for a kind of store without texts. */
export function getOrderNowSeoContent(store: StoreConfiguration | Missing, contents: unknown) {
  const texts = recordOf(store && recordOf(contents)[typeOf(store)]);
  return {
    title: store ? formatOrderNowSeoContents(texts.title, store) : '',
    description: store ? formatOrderNowSeoContents(texts.description, store) : '',
  };
}
