/*
 * Reads the words and query of a list link into one `ListSearch`, without touching the store or
 * the screen. The screen decides which reader runs: `readNamedList` for brands and the top 10,
 * `readPlace` for the rest. Each gives a record for the list screen and a raw postcode, from which
 * `readListLink` derives the fields that choose the kind of search. The place searched last comes
 * in through the link argument and fills gaps in named lists.
 */
import type { AddressRecord } from '#/AppModules/AddressModule/AddressModels';
import { ROUTER_LIST_IDENTIFIER as WORD } from '#/K3VBaseModule/Navigation/RouterConstants';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { PlainName } from '#/K3VBaseModule/Navigation/RouteTypes';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { decoded } from '#/K3VBaseModule/Utils/decoded';
import { postcodeValidationFormatter } from '#/K3VBaseModule/Utils/InputText';
import { formatPostcodeFormatUK, isValidPostCode } from '#/K3VBaseModule/Utils/Postcodes';
import { NATIONAL_BRAND } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';

export interface Position {
  readonly lat: LooseNumber;
  readonly lng: LooseNumber;
}

/** What the list screen and the search take from the link. */
interface ListRecord extends Partial<Position> {
  readonly town?: string;
  readonly postcode?: string;
  readonly brandName?: string;
  readonly listType?: string;
  readonly redirectTAList?: boolean;
}

/** The route of a list other than the usual one, which is the empty text. */
export type ListScreen = PlainName | '';

export interface ListSearch {
  readonly record: ListRecord;
  readonly screen: ListScreen;
  /** Without, the link means the place that was searched last. */
  readonly namesPlace: boolean;
  readonly townWord: string | undefined;
  /** As the country writes it. */
  readonly postcode: string | undefined;
  /** What a search for places can look for. */
  readonly place: string | undefined;
  readonly position: Position | undefined;
  /**
   * True for a town without a postcode. It is weighed after `position`, so a link with coordinates
   * is searched by those even when this is set.
   */
  readonly isByTown: boolean;
  /** Groceries and brands have lists of their own. */
  readonly isListOfItsOwn: boolean;
  readonly listFields: Pick<ListRecord, 'brandName' | 'listType'>;
}

interface ListLink {
  readonly countryId: number;
  readonly words: readonly string[];
  readonly screen: ListScreen;
  readonly query?: ReadonlyMap<string, string>;
  readonly selectedAddress: AddressRecord | null;
  readonly selectedPostcode: string | null;
  readonly selectedTown: string | null;
}

const NO_TOWN = '-';
const GROCERY = SCREEN_OPTIONS.GROCERY.route_name;
const BRANDS = SCREEN_OPTIONS.BRANDED_TAKEAWAY_LIST.route_name;
const TOP_10 = SCREEN_OPTIONS.TOP_10_TA_LIST_SCREEN.route_name;

/**
 * Both coordinates are needed; one alone counts as no position. They stay text, so "0" is kept,
 * while an empty value is dropped.
 */
function positionOf(query: ListLink['query']): Position | undefined {
  const lat = query?.get('lat');
  const lng = query?.get('lng');
  return lat && lng ? { lat, lng } : undefined;
}

const formatted = (postcode: string | null) =>
  postcode
    ? String(formatPostcodeFormatUK(postcodeValidationFormatter(postcode))).toUpperCase()
    : undefined;

/**
 * An empty word, as a trailing slash leaves behind, is treated like a missing one.
 */
const decodedOr = <Other>(word: string | undefined, other: Other) => (word ? decoded(word) : other);

/** "/brands/NAME/TOWN/POSTCODE" and "/top10/LIST/TOWN/POSTCODE". */
function readNamedList(link: ListLink) {
  const { words, screen, countryId, selectedAddress, selectedPostcode, selectedTown } = link;
  const [, , name, town, postcode] = words;
  // "/brands" alone has no third word, so the national brand is meant.
  const listFields = screen === BRANDS ? { brandName: name ?? NATIONAL_BRAND } : { listType: name };
  if (isUKApp(countryId)) {
    // The held postcode belongs to the last search, so it may stand in only when the link names no
    // town. Otherwise "/top10/LIST/leeds" would pair Leeds with the postcode of some other place.
    const held = town ? null : selectedPostcode;
    const own = decodedOr(postcode, held);
    // Without a postcode the key is left out altogether, since spreading null or an empty text
    // adds nothing.
    const record = {
      town: decodedOr(town, selectedTown ?? NO_TOWN),
      ...(own && { postcode: own }),
    };
    return { listFields, postcode: own, record };
  }
  const { latitude: lat, longitude: lng } = selectedAddress ?? {};
  // The link's own position goes before that of the address chosen last. With neither, both
  // coordinates are undefined.
  const position = positionOf(link.query) ?? { lat, lng };
  return { listFields, postcode: null, record: position };
}

/** "/list/TOWN/POSTCODE", "/list/POSTCODE" and "/location/TOWN". */
function readPlace({ words, countryId, query }: ListLink) {
  const [, kind = '', first, second] = words;
  const isUK = isUKApp(countryId);
  const isList = kind === WORD.UK_TAKEAWAY_LIST_PAGE;
  const only = decodedOr(first, '');
  // Two words are town and postcode in the UK: "/list/leeds/LS14AP" gives the town "leeds" and the
  // postcode "LS14AP". Elsewhere neither word enters the record, which takes just the position;
  // the words still reach the search through `place`.
  if (second) {
    const postcode = decoded(second);
    return isUK
      ? { postcode, record: { town: decodedOr(first, NO_TOWN), postcode } }
      : { postcode: null, record: { ...positionOf(query) } };
  }
  // Capitals are used for the check alone; the postcode is passed on as it was written and is
  // formatted later by `readListLink`. The town becomes "-", which fills the empty place in the
  // app's addresses.
  if (isList && isValidPostCode(only.toUpperCase(), countryId))
    return { postcode: only, record: { town: NO_TOWN, postcode: only } };
  // In the UK a lone word that is no postcode is a town. Elsewhere it is one just in a location
  // address.
  const hasTown = isUK || (kind.includes(WORD.UK_TAKEAWAY_LOCATION_PAGE) && only);
  const position = isUK ? undefined : positionOf(query);
  // A position beats a town in the record. With neither, the record says no more than whether the
  // list should be redirected to.
  const place = position ?? (hasTown ? { town: only || NO_TOWN } : {});
  return { postcode: null, record: { ...place, redirectTAList: isList } };
}

export function readListLink(link: ListLink): ListSearch {
  const { words, screen, query } = link;
  const isNamed = screen === BRANDS || screen === TOP_10;
  // `readPlace` gives no `listFields`, so the default keeps the later spread and the result from
  // holding undefined.
  const {
    record,
    postcode,
    listFields = {},
  } = {
    listFields: undefined,
    ...(isNamed ? readNamedList(link) : readPlace(link)),
  };
  // The app's own addresses have a "-" where there is no town.
  const given = words.slice(2).filter((word) => word && word !== NO_TOWN);
  // A "-", an empty word and a missing word all mean that no town was given.
  const townWord = words[2] === NO_TOWN ? undefined : decodedOr(words[2], undefined);
  const position = positionOf(query);
  const code = formatted(postcode);
  // A list of two words that has no postcode is one for the place search.
  const isListOfPlace = words[1] === WORD.UK_TAKEAWAY_LIST_PAGE && Boolean(words[3]);
  // In the UK "/list/-/LS14AP" gives no `townWord`, but the postcode makes `namesPlace` true and
  // becomes `place`, so the search isn't by town. "/list/leeds" has no postcode and no fourth
  // word, so `isByTown` is true and `place` is "leeds".
  return {
    record: { ...record, ...listFields },
    screen,
    namesPlace: given.length > 0 || Boolean(position),
    townWord,
    postcode: code,
    place: code ?? (given.map(decoded).join(' ') || undefined),
    position,
    isByTown: Boolean(townWord) && !code && !isListOfPlace,
    isListOfItsOwn: screen === GROCERY || screen === BRANDS,
    listFields,
  };
}
