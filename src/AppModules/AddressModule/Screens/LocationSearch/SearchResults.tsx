/*
 * Builds the list under the search field as one flat array of keyed rows. The suggestions in the
 * store decide its shape: missing means that nothing has been searched yet, an empty array that
 * the search found nothing, and a filled one that there are places to show. Small builders each
 * return an array, empty where their section doesn't apply, and the content is their
 * concatenation. Presses go to the choices passed in, so no navigation happens here.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { isNearbySuggestionsEnable } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { EmptyView } from '#/K3VBaseModule/UI/CustomUI/Screen/EmptyView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { nonFormattedPostCode, ValidatePostCodeUK } from '#/K3VBaseModule/Utils/Postcodes';
import { KeyboardAwareScrollView } from '#/platform/ui/keyboard';
import { AddressTwoLine } from '#/YumviaApp/TakeawayListModule/Components/Header/AddressTwoLine';
import { ADDRESS_FORM_TYPE, ADDRESS_TYPES } from '../../AddressConstants';
import type { PlaceSuggestion } from '../../AddressModels';
import { selectSavedAddress } from '../../AddressSelectors';
import { VIEW_ID } from '../../AddressViewConstants';
import { AddAddressManual } from '../../Components/Search/AddAddressManual';
import { getAddressLine } from '../../Utils/addressLines';
import { getFilteredSavedAddress } from '../../Utils/searchInput';
import { CurrentLocationRow } from './CurrentLocationRow';
import { type SearchView, screenName } from './searchView';
import type { Choices } from './useChoices';
import type { CurrentLocation } from './useCurrentLocation';
import type { SearchText } from './useSearchText';

interface SearchResultsProps {
  readonly view: SearchView;
  readonly search: SearchText;
  readonly location: CurrentLocation;
  readonly choices: Choices;
  readonly showHomeModal: boolean;
}

/**
 * The index counts within one section and not across the whole list, so it can't serve as a
 * position in the scroll view.
 */
const rowAt = (index: number) => ({
  screenName,
  id: VIEW_ID.ADDRESS_CONTAINER,
  icon: FONT_ICON.MAP,
  lineOneID: [VIEW_ID.PLACES_ITEM, VIEW_ID.LINE_ONE, index].join('_'),
  lineTwoID: [VIEW_ID.PLACES_ITEM, VIEW_ID.LINE_TWO, index].join('_'),
});

/**
 * Both sides go through the same upper-casing and normalising, so the case typed makes no
 * difference. The postcode may stand anywhere in the description.
 */
const isPlaceAt = ({ description }: PlaceSuggestion, postcode: string) =>
  nonFormattedPostCode(description?.toUpperCase()).includes(
    nonFormattedPostCode(postcode.toUpperCase()),
  );

/**
 * The list finds its pinned rows by comparing their element type with this component. A heading
 * wrapped in another component would no longer be pinned.
 */
function SectionHeading({ title, isPlain }: { readonly title: string; readonly isPlain: boolean }) {
  const styles = useStyles();
  // Rows pass below it, so it has the ground of the card that holds them.
  const { white } = useSchemeColors();
  return (
    <View style={!isPlain && { backgroundColor: white }}>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.SAVED_ADDRESS_TEXT}
        role="heading"
        aria-level={2}
        style={styles.heading}
      >
        {title}
      </K3VText>
    </View>
  );
}

/** What there is to choose from: before a search, with its suggestions, or without any. */
export function SearchResults({
  view,
  search,
  location,
  choices,
  showHomeModal,
}: SearchResultsProps) {
  const styles = useStyles();
  const texts = useTexts();
  const suggestions = useAppSelector(({ addressState }) => addressState.placesSuggestions);
  // With the gate closed this yields null, and the nearby section then drops out even if the store
  // still holds places.
  const nearby = useAppSelector((state) =>
    isNearbySuggestionsEnable(state) ? state.addressState.nearBySuggestions : null,
  );
  const savedAddressList = useAppSelector(selectSavedAddress)?.data;
  const isUK = isUKApp(useAppSelector(selectCountryId));
  const { forSearchTA, isEmbedded, viewType } = view;

  // The same condition under which the screen uses the home schedule layout. The headings then
  // have no ground of their own.
  const isPlain = showHomeModal && forSearchTA;
  // A heading appears only with rows below it. An empty section adds nothing at all, which lets
  // the callers test the length of the joined list.
  const section = (title: string, rows: ReactElement[]) =>
    rows.length > 0
      ? [<SectionHeading key={title} title={title} isPlain={isPlain} />, ...rows]
      : [];

  // Suggestions come without a kind and have a separator under every row, as other rows can follow
  // them. With a kind the last row has none: of three nearby places, rows 0 and 1 are separated
  // and row 2 isn't. The index in the key keeps keys distinct when a place_id is missing or comes
  // twice.
  const placeRows = (places: readonly PlaceSuggestion[], kind?: string) =>
    places.map((place, index) => (
      <AddressTwoLine
        key={[kind, place.place_id, index].join()}
        {...rowAt(index)}
        lineOne={place.structured_formatting?.main_text ?? place.name ?? place.description}
        lineTwo={place.structured_formatting?.secondary_text ?? place.vicinity}
        seperator={!kind || index < places.length - 1}
        onPress={() => choices.choosePlace(place)}
      />
    ));

  function savedSection() {
    if (view.isEntry) return [];
    // Before a search, takeaway and embedded views offer the whole saved list. Once there are
    // suggestions, or in another view, the list is filtered by the settled text, which trails the
    // typing.
    const showsAll = !suggestions && (forSearchTA || isEmbedded);
    const saved =
      (showsAll
        ? savedAddressList
        : getFilteredSavedAddress(savedAddressList, search.settledText)) ?? [];
    // Editing needs an id to refer to, so an address without one can be chosen but not edited. The
    // embedded view offers no editing at all.
    const rows = saved.map((address, index) => (
      <AddressTwoLine
        key={[ADDRESS_TYPES.SAVED_ADDRESS, address.id ?? index].join()}
        {...rowAt(index)}
        lineOne={getAddressLine(address, 1)}
        lineTwo={getAddressLine(address, 2)}
        seperator={index < saved.length - 1}
        editable={Boolean(address.id) && !isEmbedded}
        onEdit={() => choices.handleAddressEdit(address)}
        onPress={() => choices.chooseSavedAddress(address)}
      />
    ));
    return section(texts.SAVED_ADDRESS, rows);
  }

  // Typing an address by hand makes sense only where the search ends on the form for a new one, so
  // editing, takeaway, embedded and home modal views leave it out.
  function manualEntry() {
    const isEdit = view.isEditFormattedAddress || viewType === ADDRESS_FORM_TYPE.EDIT;
    if (isEdit || forSearchTA || isEmbedded || showHomeModal) return [];
    return [
      <AddAddressManual
        key="manual"
        screenName={screenName}
        viewType={viewType}
        paymentAction={view.paymentAction}
      />,
    ];
  }

  // On a phone the current location row is there whatever else is known, so the empty hint can
  // appear only on the web, when there are neither nearby nor saved addresses.
  function beforeSearch() {
    const here = (
      <CurrentLocationRow key="here" location={location} onChoose={choices.chooseCurrentLocation} />
    );
    const known = [
      ...section(texts.CURRENT_LOCATION, isWeb() ? [] : [here]),
      ...section(texts.NEAR_BY_ADDRESS, placeRows(nearby ?? [], ADDRESS_TYPES.NEAR_BY_ADDRESS)),
      ...savedSection(),
    ];
    if (known.length > 0) return known;
    return [<EmptyView key="hint" icon={FONT_ICON.MAP} message={texts.ADD_ADDRESS_SUBTEXT} />];
  }

  /** The typed postcode as it stands, unless a suggestion has it. */
  function ownPostcode() {
    const isPostcode = ValidatePostCodeUK(search.suggestion);
    // In a takeaway search the format of the text is enough. The embedded view also asks for the
    // UK app, since its answer is the bare postcode.
    if (!isPostcode || !(forSearchTA || (isUK && isEmbedded))) return [];
    // One suggestion containing the postcode is enough to leave the row out, as the same place
    // would otherwise be offered twice.
    if (suggestions?.some((place) => isPlaceAt(place, search.suggestion))) return [];
    return [
      <AddressTwoLine
        key="postcode"
        {...rowAt(0)}
        lineOne={search.suggestion}
        lineTwo={null}
        seperator={suggestions?.length !== 0}
        onPress={choices.handleFindButtonCLicked}
      />,
    ];
  }

  // A valid postcode is itself an answer, so it stands alone, without the message that nothing was
  // found. Otherwise the message comes first and the saved and manual ways follow it.
  function withoutSuggestions() {
    const own = ownPostcode();
    if (own.length > 0) return own;
    return [
      <K3VText
        key="none"
        screenName={screenName}
        id={VIEW_ID.EMPTY_TEXT}
        role="alert"
        style={styles.empty}
      >
        {texts.NO_PLACES_FOUND}
      </K3VText>,
      ...savedSection(),
      ...manualEntry(),
    ];
  }

  // The missing and the empty array must stay apart: treating both as empty would show the message
  // that nothing was found before anyone had searched.
  function content() {
    if (!suggestions) return beforeSearch();
    if (suggestions.length === 0) return withoutSuggestions();
    return [...ownPostcode(), ...placeRows(suggestions), ...manualEntry(), ...savedSection()];
  }

  // One flat list: a scroll view pins only its own children.
  const rows = content();
  // For a heading, a row, a heading and two rows, the pinned indices come out as [0, 2]. The
  // "handled" setting lets a press on a row count while the keyboard is up, instead of being spent
  // on closing it.
  return (
    <KeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      stickyHeaderIndices={rows.flatMap(({ type }, index) =>
        type === SectionHeading ? index : [],
      )}
      style={styles.scroll}
      contentContainerStyle={styles.content}
    >
      {rows}
    </KeyboardAwareScrollView>
  );
}

/**
 * The margin of -4 and the padding of 4 cancel out at the sides, so the rows stay in line with
 * what is around the list.
 */
const useStyles = makeStyles((colors) => ({
  // The rows' focus rings need room inside what scrolls.
  scroll: { flexGrow: 1, flexBasis: 0, marginHorizontal: -4 },
  content: { padding: 4, paddingTop: 0 },
  heading: { ...typography('SEMI_BOLD', 14, 20), paddingVertical: 8, color: colors.textGrey },
  empty: {
    ...typography('REGULAR', 15),
    paddingVertical: 24,
    textAlign: 'center',
    color: colors.textGrey,
  },
}));
