/*
 * Turns a geocoded place into an address by rules that a country can supply. extractAddress drops
 * repeated components, indexes the others by type, and lets addressObjectMapping fill the fields
 * from that index or from the place itself. The result is copied to linked keys before the
 * locality, the error flags and the position are laid over it, so later steps can replace what
 * earlier ones set. The building type is worked out separately, from the place's types.
 */
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { isAutoCompletePickerArea } from '#/K3VBaseModule/Utils/CountryFields';
import { firstLetterCapital } from '#/K3VBaseModule/Utils/Formatting';
import { isEmpty, isValidNumber } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { ADDRESS_MAPPING_DEFAULT, appaddmap } from '../AddressConfigConstants';
import type { AddressMapping } from '../AddressConfigModels';
import { MAP_CONTAINER_CONSTANTS } from '../AddressConstants';
import type { AddressRecord, GeocodedPlace } from '../AddressModels';
import { calculateRadiusForViewPort } from './placeLocation';

type Components = NonNullable<GeocodedPlace['address_components']>;
/**
 * When several components share a type, the index keeps the name of the last one.
 */
type Texts = Readonly<Record<string, string | undefined>>;

/** A town that is its own postal town would else be named twice. */
function withoutRepeats(components: Components): Components {
  // Remembers the last short name seen for each long name. York/York followed by York/York loses
  // the second component together with its types, while York/YK stays because the short names
  // differ.
  const lastShortName = new Map<string, string>();
  return components.filter(({ long_name, short_name }) => {
    if (lastShortName.has(long_name) && lastShortName.get(long_name) === short_name) return false;
    lastShortName.set(long_name, short_name);
    return true;
  });
}

/** The components' names by their types. */
export const filterTranslatedAddressObj = (components: Components, useLongNames = false): Texts =>
  Object.fromEntries(
    components.flatMap(({ types, long_name, short_name }) =>
      (types ?? []).map((type) => [type, useLongNames ? long_name : short_name]),
    ),
  );

/** Each field takes the first of its alternatives that gives a text. */
export function addressObjectMapping(
  rules: AddressMapping,
  names: Texts,
  place: GeocodedPlace,
): Texts {
  const read = (path: string) => {
    const steps = path.split('.');
    // Only the last step of the path is looked up among the component names. If that gives
    // nothing, or an empty text, the whole path is followed through the place.
    return names[steps.at(-1) ?? ''] || valueAt(place, steps);
  };
  // Parts without a value are skipped before joining, so no stray commas appear: 'Oak Court' and
  // '12' give 'Oak Court, 12', and '12' alone stays '12'.
  const join = (paths: readonly string[]) =>
    paths
      .map(read)
      .filter((value) => !isEmpty(value))
      .join(', ');
  return Object.fromEntries(
    Object.entries(rules).flatMap(([field, rule]) => {
      // Each inner list is joined to one text, and the first text that isn't empty wins. A null
      // rule, or one that finds nothing, leaves the field out instead of setting it empty.
      const text = rule?.map?.map(join).find(Boolean);
      return text ? [[field, text]] : [];
    }),
  );
}

/** The record with its values also under the keys that they are linked to. */
export function linkMappingData(record: Texts, links: Readonly<Record<string, string>>): Texts {
  // Only filled values are copied, and they replace what the target key held. An empty source
  // leaves the target as it was.
  const linked = Object.entries(links).filter(([from]) => record[from]);
  return { ...record, ...Object.fromEntries(linked.map(([from, to]) => [to, record[from]])) };
}

function mappingRulesOf(country: CountryRecord | Missing): AddressMapping {
  // The 2.0 rules come first. The older ones count only if they have a postcode key, even one set
  // to null; otherwise the defaults apply as a whole.
  const older = country?.address_components_mapping;
  return (
    country?.address_components_mapping_2_0 ??
    (older && 'postcode' in older ? older : ADDRESS_MAPPING_DEFAULT)
  );
}

/** A locality that the area doesn't name follows the town; without an area it becomes the area. */
function placeOfLocality({ area, address_line2, addtionalLocality }: Texts): Texts {
  // With the town York, the area Yorks and the locality fulford, the result is 'York, Fulford'. If
  // the area already contains the locality, in whatever case, nothing changes.
  if (!addtionalLocality) return {};
  const locality = firstLetterCapital(addtionalLocality);
  if (!area) return { area: locality };
  if (area.toLowerCase().includes(locality.toLowerCase())) return {};
  return { address_line2: address_line2 ? `${address_line2}, ${locality}` : locality };
}

/**
 * The keys are those of validateStates, set to false, so the address carries the news that these
 * fields need no error.
 */
const TOWN_IS_KNOWN = { showEmptyCityError: false, showInvalidCityError: false };
const ALL_IS_KNOWN = {
  ...TOWN_IS_KNOWN,
  showEmptyAreaError: false,
  showInvalidAreaError: false,
  showInvalidPostCodeError: false,
  showEmptyAddressError: false,
  showEmptyDoorNumberError: false,
  showInvalidDoorNumberError: false,
};

function positionOf({ geometry }: GeocodedPlace): AddressRecord {
  // Without a location the radius is left out too, even if there is a viewport.
  if (!geometry?.location) return {};
  const { lat, lng } = geometry.location;
  const radius = calculateRadiusForViewPort(geometry.viewport);
  return {
    ...(isValidNumber(lat) && { latitude: lat }),
    ...(isValidNumber(lng) && { longitude: lng }),
    ...(radius !== null && { radius }),
  };
}

/** The address of a place, by the country's rules; under the keys of saved addresses and of forms. */
export function extractAddress(
  place: GeocodedPlace | Missing,
  country?: CountryRecord | null,
  searchedText?: string | null,
  useLongNames = false,
): AddressRecord | undefined {
  if (!place?.address_components) return undefined;
  const components = withoutRepeats(place.address_components);
  const names = filterTranslatedAddressObj(components, useLongNames);
  const mapped = addressObjectMapping(mappingRulesOf(country), names, place);

  const picksArea = isAutoCompletePickerArea(country);
  const postcodes = components.filter(({ types }) =>
    types?.includes(MAP_CONTAINER_CONSTANTS.POSTAL_CODE),
  );
  // One postcode that differs from the searched text is enough. Without a searched text, any
  // postcode makes it another area.
  const isOtherArea = picksArea && postcodes.some(({ short_name }) => short_name !== searchedText);
  // The blank street has to be set before linking: a mapped street is then copied over it, and ''
  // remains only if none was found.
  const fields = linkMappingData(
    isOtherArea ? { ...mapped, address_line1: '' } : mapped,
    appaddmap,
  );
  // The locality comes after the fields because it may replace area or address_line2. The flags
  // are added only if the place has a postcode.
  return {
    ...fields,
    ...placeOfLocality(fields),
    ...(postcodes.length > 0 && (picksArea ? ALL_IS_KNOWN : TOWN_IS_KNOWN)),
    ...positionOf(place),
    ...(place.place_id && { place_id: place.place_id }),
    ...(place.types && { types: place.types }),
  };
}

/**
 * Any falsy value, such as 0 or false, comes back as an empty text, just like a missing record.
 */
export const getExtractedAddressResp = <Fields extends ServerRecord, Key extends keyof Fields>(
  record: Fields | Missing,
  key: Key,
): NonNullable<Fields[Key]> | '' => record?.[key] || '';

/** The building type that a place's types imply. */
export function getKeyFromResponseType(
  types: string | readonly string[] | Missing,
  rules: Readonly<Record<string, readonly string[] | undefined>> | Missing,
): string | null {
  const buildings = Object.entries(rules ?? {});
  // A single type is treated as a list of one. If two buildings list the same type, the one that
  // stands first in the rules is taken.
  const implied = [types ?? []]
    .flat()
    .map((type) => buildings.find(([, implying]) => implying?.includes(type))?.[0]);
  return implied.find(Boolean) ?? null;
}
