/*
 * Shows a hint in a black box with an arrow, at a height that the caller gives. The store decides
 * whether the hint is due, a timer then holds it back for a moment, and only when both agree does
 * the modal open. A press on the box, a press beside it and a close request all end in the same
 * dismissal, which resets the local flag and tells the store.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { selectSavedAddress } from '#/AppModules/AddressModule/AddressSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectShowQuickReviewPopup } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText, K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI';
import { ModalPresentation } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/ModalPresentation';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { setShowNewLocationTooltip } from '../../TakeawaySearchActions';
import { isUserInNewLocation } from '../../Utils/listHeader';

interface NewLocationTooltipProps {
  readonly screenName: string;
  /** In the window; at 0 it stays hidden. */
  readonly top: number;
  readonly isFocused: boolean;
}

const DELAY_MS = 1200;

/** Points at the address when the user is at none of the saved ones. */
export function NewLocationTooltip({ screenName, top, isFocused }: NewLocationTooltipProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const texts = useTexts();
  const [hasWaited, setHasWaited] = useState(false);
  // The selector boils several parts of the state down to one verdict, so changes that don't alter
  // it cause no new render here.
  const isDue = useAppSelector(
    (state) =>
      // Which have the first word: two dialogs at once would hide each other.
      !selectShowQuickReviewPopup(state) &&
      !state.uiState.isShowingUpdateDialog &&
      isUserInNewLocation({
        isUserLoggedIn: selectHasUserLoggedIn(state),
        savedAddress: selectSavedAddress(state)?.data,
        isFocused,
        showNewLocationTooltip: state.takeawayListReducer.showNewLocationTooltip,
        isMobileDevice: !isWeb(),
      }),
  );

  // A verdict that falls after 800 ms cancels the timer, and the next one waits the full 1200
  // again. Once the time has run out, hasWaited stays set until the dismissal.
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => setHasWaited(true), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isDue]);

  function dismiss() {
    // Reset so that the hint waits anew if the store asks for it another time.
    setHasWaited(false);
    dispatch(setShowNewLocationTooltip(false));
  }

  return (
    <ModalPresentation
      isVisible={isDue && hasWaited && top > 0}
      aria-label={texts.NEW_LOCATION_TOOLTIP}
      backdropColor="transparent"
      animationInTiming={1}
      animationOutTiming={1}
      style={[styles.place, { paddingTop: top }]}
      onBackdropPress={dismiss}
      onRequestClose={dismiss}
    >
      <View style={styles.arrow} />
      <K3VTouchableOpacity style={styles.box} onPress={dismiss}>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.TOOLTIP_MSG}
          numberOfLines={2}
          style={styles.text}
        >
          {texts.NEW_LOCATION_TOOLTIP}
        </K3VText>
      </K3VTouchableOpacity>
    </ModalPresentation>
  );
}

/**
 * The arrow is a box without width whose borders meet: only the bottom one has a colour, which
 * leaves a triangle 16 wide and 8 high. Its tip lies 60 from the left edge: 12 of padding, 40 of
 * margin and 8 of border. A change to one of these moves it away from what it points at.
 */
const useStyles = makeStyles((colors) => ({
  place: { margin: 0, paddingHorizontal: 12, justifyContent: 'flex-start' },
  arrow: {
    width: 0,
    marginLeft: 40,
    borderWidth: 8,
    borderTopWidth: 4,
    borderColor: 'transparent',
    borderBottomColor: colors.black,
  },
  box: {
    alignSelf: 'flex-start',
    maxWidth: 320,
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.black,
  },
  text: { ...typography('SEMI_BOLD', 14, 20), color: colors.white },
}));
