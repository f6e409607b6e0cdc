/*
 * Lets the user type a place, pick it from suggestions or take the device's position, and passes
 * it to the address actions. Typing asks for suggestions, which come back through the store; a
 * pick turns the id of one into an address and resets them. Enter may come before the answer to
 * the text, so it asks once more and picks as soon as the suggestions change. The field also
 * follows the selected address, whose instructions replace the typed text when they change.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import type { PlaceSuggestion } from '#/AppModules/AddressModule/AddressModels';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { LocationManager } from '#/AppModules/AddressModule/Location/locationManagers';
import {
  getAddressFromLatLong,
  getAddressFromPlacesId,
  getAutoCompletePlaces,
  resetAutoCompletePlaces,
} from '#/AppModules/AddressModule/PlaceActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectGoogleSessionToken } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VIcon, K3VTouchableOpacity, K3VView } from '#/K3VBaseModule/UI/CustomUI';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VTextInput } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/K3VTextInput';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { outlineStyles } from '#/K3VBaseModule/UI/Theme/WebTokens';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { defaultTouchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { useOnChange } from '#/K3VBaseModule/Utils/useOnChange';
import { getAllTakeawayListForFranchise } from '../../TakeawayListActions';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { AddressTwoLine } from './AddressTwoLine';

interface TakeawayAutoSearchTextProps {
  readonly screenName: string;
  /**
   * Without this no back button is drawn, and handleBackButton is never called.
   */
  readonly showBackIcon?: boolean;
  readonly handleBackButton?: () => void;
}

/**
 * A missing list and an empty one differ for useEnter: missing means that there is no answer to
 * act on, empty that nothing was found. The list on screen hides for both.
 */
const selectSuggestions = (state: RootState) => state.addressState.placesSuggestions;

/**
 * A hook that returns the function, so that a tap on a suggestion and the Enter key pick a place
 * in exactly the same way.
 */
function usePickPlace() {
  const dispatch = useAppDispatch();
  const sessionToken = useAppSelector(selectGoogleSessionToken);
  return function pick({ place_id }: PlaceSuggestion) {
    // Not `fromLocationSearchScreen`: going back from here would leave the list.
    dispatch(
      getAddressFromPlacesId({ place_id }, true, sessionToken, {
        showToastMessage: true,
        isAddressSearched: true,
        redirectTaList: isWeb(),
        isLandscapeMode: true,
      }),
    );
    // Runs without waiting for the address, so the suggestions needn't stay open while it is
    // looked up.
    dispatch(resetAutoCompletePlaces());
  };
}

/** Enter takes the first place that the whole text finds, once it is there. */
function useEnter(text: string) {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const pick = usePickPlace();
  const suggestions = useAppSelector(selectSuggestions);
  // The text that Enter was pressed on; empty while no Enter waits for its answer.
  const [entered, setEntered] = useState('');
  // Typing on takes the Enter back. After Enter on "Leeds", a change to "Leeds 1" empties this,
  // and the answer for "Leeds" fills the list without picking from it.
  useOnChange(text, () => setEntered(''));
  useOnChange(suggestions, () => {
    if (!suggestions || !entered || entered !== text) return;
    // Emptied before the pick, because the pick resets the suggestions and so changes them again.
    // One Enter must not lead to a second pick.
    setEntered('');
    const [first] = suggestions;
    if (first) pick(first);
    else showErrorMessage(texts.NO_PLACES_FOUND);
  });
  // Asks again even if suggestions are there already, as those may belong to an earlier state of
  // the text. Enter in an empty field leaves the mark empty, so nothing gets picked.
  return function enter() {
    setEntered(text);
    dispatch(getAutoCompletePlaces(text));
  };
}

function Suggestions({ screenName }: { readonly screenName: string }) {
  const styles = useStyles();
  const pick = usePickPlace();
  const suggestions = useAppSelector(selectSuggestions);
  if (!suggestions?.length) return null;
  // Taps have to persist here: otherwise the first one would only close the keyboard and never
  // reach the row. Places come in two shapes, so the lines fall back from the structured texts to
  // name and vicinity.
  return (
    <ScrollView
      style={styles.suggestions}
      showsVerticalScrollIndicator={false}
      nestedScrollEnabled
      keyboardShouldPersistTaps="always"
    >
      {suggestions.map((place, index) => (
        <AddressTwoLine
          key={place.place_id}
          screenName={screenName}
          id="address_container"
          icon={FONT_ICON.MAP}
          lineOne={place.structured_formatting?.main_text ?? place.name}
          lineTwo={place.structured_formatting?.secondary_text ?? place.vicinity}
          lineOneID={`places_item_line_one_${index}`}
          lineTwoID={`places_item_line_two_${index}`}
          seperator
          onPress={() => pick(place)}
        />
      ))}
    </ScrollView>
  );
}

/** Searches the branches near a typed place, or near the visitor. */
export function TakeawayAutoSearchText(props: TakeawayAutoSearchTextProps) {
  const { screenName } = props;
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const texts = useTexts();
  const { textGrey } = useColors();
  const place = useAppSelector((state) => selectedAddressState(state)?.instructions);
  const [text, setText] = useState('');
  const [hasFocus, setHasFocus] = useState(false);
  // Runs at the start and whenever the instructions change, and an address without any empties the
  // field. Typing doesn't trigger it, so the text isn't overwritten while the user writes.
  useEffect(() => setText(isValidString(place) ? place : ''), [place]);
  const enter = useEnter(text);

  // Each change of the text asks for suggestions, with no delay at this point.
  function type(typed: string) {
    setText(typed);
    dispatch(getAutoCompletePlaces(typed));
  }

  // Emptying the field by hand leaves the takeaways as they are; this button also asks for the
  // franchise's whole list again.
  function clear() {
    setText('');
    dispatch(resetAutoCompletePlaces());
    dispatch(getAllTakeawayListForFranchise());
  }

  // A press does something on the web only. The position arrives later through the listener, and
  // the address is looked up from there, not in the press itself.
  function searchHere() {
    if (!isWeb()) return;
    LocationManager.addLocationListener(({ coords: { latitude, longitude } }) =>
      dispatch(
        getAddressFromLatLong({
          latitude,
          longitude,
          screenName,
          updateCurrentLocation: true,
          forSearchTA: true,
        }),
      ),
    );
  }

  const ids = (id: string) => ({ screenName, id });
  return (
    <K3VView {...ids('search_with_gps_container')} accessibilityRole="search" style={styles.whole}>
      <K3VView {...ids('search_header_container')} style={styles.row}>
        {props.showBackIcon && (
          <K3VTouchableOpacity
            {...ids('left_button')}
            aria-label={texts.BACK}
            hitSlop={defaultTouchArea(24)}
            onPress={() => props.handleBackButton?.()}
          >
            <K3VIcon icon={FONT_ICON.BACK} size={24} />
          </K3VTouchableOpacity>
        )}
        <K3VView
          {...ids('search_input_container')}
          style={[styles.box, hasFocus && styles.focused]}
        >
          <K3VIcon {...ids(VIEW_ID.SEARCH_ICON)} icon={FONT_ICON.SEARCH} size={20} />
          <K3VTextInput
            {...ids('search_bar_text_input')}
            value={text}
            placeholder={texts.WHATS_YOUR_CITY_ZIP}
            aria-label={texts.WHATS_YOUR_CITY_ZIP}
            autoComplete="off"
            spellCheck={false}
            style={[styles.field, outlineStyles]}
            onChangeText={type}
            onSubmitEditing={enter}
            onFocus={() => setHasFocus(true)}
            onBlur={() => setHasFocus(false)}
          />
          {isValidString(text) && (
            <K3VTouchableOpacity
              {...ids(VIEW_ID.CLOSED_ICON_TOUCHABLE)}
              aria-label={texts.CLEAR}
              style={styles.button}
              onPress={clear}
            >
              <K3VIcon
                {...ids(VIEW_ID.CLOSED_ICON)}
                icon={FONT_ICON.WRONG}
                size={25}
                color={textGrey}
              />
            </K3VTouchableOpacity>
          )}
        </K3VView>
        <K3VTouchableOpacity
          {...ids('gps_icon')}
          aria-label={texts.CURRENT_LOCATION}
          style={styles.button}
          onPress={searchHere}
        >
          <K3VIcon icon={FONT_ICON.GPS} size={25} color={textGrey} />
        </K3VTouchableOpacity>
      </K3VView>
      <Suggestions screenName={screenName} />
    </K3VView>
  );
}

/**
 * The focus ring is a shadow because a shadow takes no room: a thicker border would shift the text
 * on every focus. The field needs its minWidth of 0 to shrink beside the clear button on the web.
 * The suggestions set flexGrow to 0, as a ScrollView would otherwise grow past the height of 350.
 */
const useStyles = makeStyles((colors) => ({
  whole: { gap: 8, paddingHorizontal: 12, paddingVertical: 10, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  box: {
    flex: 1,
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    paddingRight: 4,
    borderWidth: 0.5,
    borderColor: colors.textGrey,
    borderRadius: 25,
  },
  focused: { borderColor: colors.textMain, boxShadow: `0 0 0 1px ${colors.textMain}` },
  field: { ...typography('REGULAR', 16), flex: 1, minWidth: 0, height: 40, paddingHorizontal: 10 },
  button: circle(SMALLEST_TARGET),
  suggestions: {
    height: 350,
    flexGrow: 0,
    paddingHorizontal: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.borderColor,
    borderRadius: 8,
  },
}));
