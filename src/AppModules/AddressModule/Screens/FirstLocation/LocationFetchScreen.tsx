/*
 * Draws a map with a pulsing pin in the middle, reports below it how far the location search has
 * got, and offers manual entry. useFirstFix supplies the state, a text for the position and the
 * handler for manual entry. The store supplies the delivery address, which takes precedence in
 * both heading and address line once it is there. useNextScreens runs alongside and hands nothing
 * back to the drawing.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { linkColor } from '../../Components/Search/linkColor';
import { LOCATION_FETCH_SCREEN_STATE as STATE, VIEW_ID } from '../../Location/LocationConstants';
import { MapBackground } from './MapBackground';
import { useManualEntryLabel } from './manualEntry';
import { PulsingPin } from './PulsingPin';
import { type FetchState, useFirstFix } from './useFirstFix';
import { useNextScreens } from './useNextScreens';

const screenName = SCREEN_OPTIONS.LOCATION_FETCH_SCREEN.route_name;

/** Each state but the first is also the key of its text. */
function getStringtoShowToUserOnLocationPageForState(state: FetchState, deliveringToAddress: Text) {
  // Tested before the address, so the first state has no heading even if the store already holds
  // an address.
  if (state === STATE.INITIALIZE_LOCATION_SEARCH) return null;
  // With an address, FINDING_CURRENT_LOCATION already gives the DELIVERY_TO text; with none, or an
  // empty one, the state itself is the key.
  return deliveringToAddress ? STATE.DELIVERY_TO : state;
}

/**
 * While the position is still being found, only the heading shows; the address line waits for a
 * later state.
 */
const isValidStateForShowingAddress = (state: FetchState) =>
  state !== STATE.INITIALIZE_LOCATION_SEARCH && state !== STATE.FINDING_CURRENT_LOCATION;

/** Shows at every start while the device's position turns into a list of takeaways. */
export default function LocationFetchScreen() {
  const styles = useStyles();
  const texts = useTexts();
  const { bottom } = useSafeAreaInsets();
  const { state, fixText, enterManually } = useFirstFix();
  const address = useAppSelector((root) => root.takeawayListReducer.deliveringToAddress);
  const status = getStringtoShowToUserOnLocationPageForState(state, address);
  useNextScreens();

  // The two halves grow equally, which keeps the pin centred however long the texts are; the upper
  // one is empty for that reason. The aria-live box stays mounted while its contents change, so
  // that screen readers can announce them. useColors and useManualEntryLabel are hooks called
  // within the markup, so they must stay outside the conditional parts. The button keeps 32 above
  // the bottom inset: with an inset of 34 its margin is 66.
  return (
    <View style={styles.screen}>
      <MapBackground />
      <View style={styles.half} />
      <PulsingPin />
      <View style={styles.half}>
        <View aria-live="polite" style={styles.status}>
          {status && (
            <K3VText
              screenName={screenName}
              id={VIEW_ID.DELIVERY_TO_TEXT}
              role="heading"
              aria-level={1}
              style={styles.title}
            >
              {texts[status]}
            </K3VText>
          )}
          {isValidStateForShowingAddress(state) && (
            <K3VText
              screenName={screenName}
              id={VIEW_ID.FETCHING_ADDRESS_TEXT}
              numberOfLines={1}
              style={styles.address}
            >
              {address || fixText}
            </K3VText>
          )}
        </View>
        <K3VTouchableOpacity
          screenName={screenName}
          id={VIEW_ID.ENTER_MANUALLY_TEXT_CLICK}
          style={[styles.button, { marginBottom: bottom + 32 }]}
          onPress={enterManually}
        >
          <K3VIcon icon={FONT_ICON.SEARCH} size={22} color={linkColor(useColors())} />
          <K3VText screenName={screenName} id={VIEW_ID.ENTER_MANUALLY_TEXT} style={styles.label}>
            {useManualEntryLabel()}
          </K3VText>
        </K3VTouchableOpacity>
      </View>
    </View>
  );
}

/**
 * The button's radius of 26 is half its minimum height of 52, which makes its ends round. The
 * label may shrink, so a long one stays within the button beside the icon.
 */
const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.grey },
  half: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 24 },
  status: { gap: 4, paddingTop: 12 },
  title: { ...typography('BOLD', 20, 28), textAlign: 'center', color: colors.textMain },
  address: { ...typography('REGULAR', 16, 22), textAlign: 'center', color: colors.textMain },
  button: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    paddingHorizontal: 24,
    borderRadius: 26,
    backgroundColor: colors.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.12)',
  },
  label: { ...typography('BOLD', 15), flexShrink: 1, color: linkColor(colors) },
}));
