import { findPlace } from './data/placeSearch.ts';
import { postcodePlace } from './data/places.ts';
import { pointIn } from './input.ts';

export interface Destination {
  readonly house_number?: string;
  readonly address_line1?: string;
  readonly address_line2?: string;
  readonly postcode: string;
  readonly latitude?: number;
  readonly longitude?: number;
  /** How to find the door, by the names of the address form. */
  readonly building?: Readonly<Record<string, string>>;
  /** For the driver. */
  readonly instructions?: string;
}

/** Without a position the address is looked up, and failing that its postcode. */
export function whereIs(address: Destination) {
  const { house_number, address_line1, address_line2, postcode } = address;
  const line = [house_number, address_line1, address_line2, postcode].join(' ');
  return pointIn(address) ?? (findPlace(line) ?? postcodePlace(postcode))?.at;
}
