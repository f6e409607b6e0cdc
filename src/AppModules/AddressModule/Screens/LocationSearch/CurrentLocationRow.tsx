/*
 * A row that shows the current location or the state of finding it, and a dialog that leads to the
 * settings. Both are driven by the CurrentLocation object passed in and keep no state of their
 * own. The row turns the state into a text and picks what a press does: use the location, or fetch
 * it. The dialog follows showSettingsModal of the same object, so the row doesn't open it
 * directly.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { Spinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/Spinner';
import { brandText, brandTint } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { VIEW_ID } from '../../AddressViewConstants';
import { LOCATION_SEARCH_SCREEN_STATE as STATE } from '../../Location/LocationConstants';
import { openSettings } from '../../Location/locationFailures';
import { screenName } from './searchView';
import type { CurrentLocation } from './useCurrentLocation';
import { useGuardedPress } from './useGuardedPress';

/**
 * onChoose is for a location that can be used; retries go through location.fetchOnPress instead.
 */
interface RowProps {
  readonly location: CurrentLocation;
  readonly onChoose: () => void;
}

/** Where the device is, or what keeps the app from knowing; a press uses it or tries to find it. */
export function CurrentLocationRow({ location, onChoose }: RowProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { currentLocation, locationSearchState: state } = location;
  const isFetching = state === STATE.FETCHING_YOUR_LOCATION;
  // Fetching counts as usable: a press during it calls onChoose and doesn't start another fetch.
  const isUsable = isFetching || state === STATE.FETCH_LOCATION_SUCCESS;
  const press = useGuardedPress(isUsable ? onChoose : location.fetchOnPress);
  // Has an entry for each state the row words, picked by the state's name. A new state needs an
  // entry here, or the row has no words for it.
  const status = {
    ENABLE_LOCATION: texts.LOCATION_DISABLE,
    FETCH_LOCATION: texts.FETCH_YOUR_CURRENT_LOCATION,
    FETCHING_YOUR_LOCATION: texts.FETCHING_YOUR_LOCATION,
    FETCH_LOCATION_SUCCESS: '',
    FETCH_LOCATION_FAILURE: texts.FETCH_LOCATION_FAILURE,
  }[state];
  // A known location wins over the status, even while a new one is being fetched. In that case the
  // row goes on showing the place and the spinner below stays away.
  const text = currentLocation || status;

  // The label joins the heading and the text, so a screen reader says what the text is about,
  // which the eye takes from the icon. useColors is a hook called inside this tree, so the icon
  // must not be moved into a condition.
  return (
    <K3VTouchableOpacity
      aria-label={`${texts.CURRENT_LOCATION}, ${text}`}
      style={styles.row}
      onPress={press}
    >
      <K3VIcon
        screenName={screenName}
        id={VIEW_ID.CURRENT_LOCATION_ICON}
        icon={FONT_ICON.LOCATION_FILL}
        size={22}
        color={brandText(useColors())}
      />
      <K3VText screenName={screenName} id={VIEW_ID.CURRENT_LOCATION} style={styles.text}>
        {text}
      </K3VText>
      {isFetching && !currentLocation && <Spinner size="small" />}
    </K3VTouchableOpacity>
  );
}

/**
 * Takes only the location, since nothing is chosen here. The later button and a request to close
 * do the same thing.
 */
export function EnableLocationDialog({ location }: Pick<RowProps, 'location'>) {
  const texts = useTexts();
  const close = location.closeSettingsModal;
  return (
    <K3VModal
      isVisible={location.showSettingsModal}
      title={texts.ENABLE_LOCATION_SERVICES}
      description={texts.ENABLE_LOCATION_DESCRIPTION}
      positiveButtonText={texts.GO_SETTINGS}
      positiveButtonClicked={() => {
        // Closed before the settings open, so that the dialog isn't waiting when the user returns.
        close();
        void openSettings();
      }}
      negativeButtonText={texts.LATER}
      negativeButtonClicked={close}
      requestClose={close}
      dialogCancelable={false}
    />
  );
}

/**
 * The text takes the width that is left, which keeps the spinner at the end of the row and lets a
 * long address wrap. The row has a minimum height and grows with it.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 12,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 14,
    backgroundColor: brandTint(colors),
  },
  text: { ...typography('SEMI_BOLD', 15, 21), flex: 1, color: colors.textMain },
}));
