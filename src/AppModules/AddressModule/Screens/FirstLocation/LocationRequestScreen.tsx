/*
 * Draws a full-screen picture with a question, a reason and two buttons over it, and leaves the
 * decisions to hooks. useLocationRequest supplies the handlers of both buttons and the sheet
 * value, which decides whether one of the settings dialogs at the end of the tree is visible. On
 * the side, the screen hands its words to useEarlyWords, has later routes preloaded after a delay,
 * and calls earlyScreen.keep when it unmounts.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getInitialLocationImage } from '#/K3VBaseModule/Images/DefaultImages';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useEarlyWords } from '#/K3VBaseModule/Navigation/useEarlyWords';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VImageBackground } from '#/K3VBaseModule/UI/CustomUI/K3VImageBackground/K3VImageBackground';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { K3VCustomStatusBar } from '#/K3VBaseModule/UI/CustomUI/K3VStatusBar/K3VCustomStatusBar';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { earlyScreen } from '#/platform/page/earlyScreen';
import { VIEW_ID } from '../../Location/LocationConstants';
import { LocationPermissionsModal, MasterLocationModal } from './LocationSheets';
import { useManualEntryLabel } from './manualEntry';
import { useLocationRequest } from './useLocationRequest';
import { useNextScreens } from './useNextScreens';

/**
 * One name for the early words and for the views below. Both are keyed by this name and a VIEW_ID,
 * so they must go on using the same one.
 */
const screenName = SCREEN_OPTIONS.LOCATION_REQUEST_SCREEN.route_name;
/**
 * Listed from clear to full black. The shade starts at 35% of the height, so the upper part of the
 * picture stays as it is and the white words get a dark ground.
 */
const SHADE = ['transparent', 'rgba(0, 0, 0, 0.85)', 'black'];
/** Its own picture comes first. */
const UNTIL_NEXT_SCREENS = 500;

/** The first screen after the install: it asks where the user is. */
export default function LocationRequestScreen() {
  // useStyles is a const assigned at the end of the module. Calling it here works because a render
  // comes after the whole module has run.
  const styles = useStyles();
  const texts = useTexts();
  const { defaultWhite } = useColors();
  // The inset is a margin on top of the content's own padding of 24: with an inset of 34 the last
  // button ends 58 above the screen's edge.
  const { bottom } = useSafeAreaInsets();
  // sheet holds 'permission', 'switch' or undefined. As it is a single value, the two dialogs
  // can't be visible together.
  const { sheet, hideSheet, enableLocation, enterManually } = useLocationRequest();
  // Read once and used twice, as an early word and on the button, so that the two can't differ.
  const manualEntryLabel = useManualEntryLabel();
  // Without the argument the delay would fall back to 0 and the preloading would no longer wait
  // for the picture.
  useNextScreens(UNTIL_NEXT_SCREENS);
  // The texts here repeat those of the K3VText elements below, ID by ID. Whoever changes a text or
  // an ID there has to change it here too.
  useEarlyWords(screenName, {
    [VIEW_ID.WHATS_YOUR_LOCATION_TEXT]: texts.WHATS_YOURS_LOCATION_TEXT,
    [VIEW_ID.WE_NEED_YOUR_LOCATION_TEXT]: texts.WE_NEED_YOUR_LOCATION,
    [VIEW_ID.ENABLE_DEVICES_LOCATION_TEXT]: texts.ENABLE_DEVICE_LOCATION,
    [VIEW_ID.ENTER_MANUALLY_TEXT]: manualEntryLabel,
  });
  // Whoever has answered begins elsewhere.
  useEffect(() => () => earlyScreen.keep('null'), []);

  // Later siblings are painted over earlier ones, so the order picture, shade, content matters.
  // The shade is positioned absolutely and takes no room, which leaves the content at the bottom
  // of the column.
  return (
    <K3VImageBackground source={getInitialLocationImage()} style={styles.screen}>
      <K3VCustomStatusBar isDark />
      <K3VLinearGradient colors={SHADE} style={styles.shade} />
      <View style={[styles.content, { marginBottom: bottom }]}>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.WHATS_YOUR_LOCATION_TEXT}
          role="heading"
          aria-level={1}
          style={styles.question}
        >
          {texts.WHATS_YOURS_LOCATION_TEXT}
        </K3VText>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.WE_NEED_YOUR_LOCATION_TEXT}
          style={styles.reason}
        >
          {texts.WE_NEED_YOUR_LOCATION}
        </K3VText>
        <K3VTouchableOpacity
          screenName={screenName}
          id={VIEW_ID.ENABLE_DEVICES_LOCATION_TEXT_CLICK}
          activeOpacity={0.8}
          style={[styles.button, styles.filled]}
          onPress={enableLocation}
        >
          <K3VIcon icon={FONT_ICON.GPS} size={22} color={defaultWhite} />
          <K3VText
            screenName={screenName}
            id={VIEW_ID.ENABLE_DEVICES_LOCATION_TEXT}
            style={styles.label}
          >
            {texts.ENABLE_DEVICE_LOCATION}
          </K3VText>
        </K3VTouchableOpacity>
        <K3VTouchableOpacity
          screenName={screenName}
          id={VIEW_ID.ENTER_MANUALLY_TEXT_CLICK}
          style={styles.button}
          onPress={enterManually}
        >
          <K3VIcon icon={FONT_ICON.SEARCH} size={22} color={defaultWhite} />
          <K3VText screenName={screenName} id={VIEW_ID.ENTER_MANUALLY_TEXT} style={styles.label}>
            {manualEntryLabel}
          </K3VText>
        </K3VTouchableOpacity>
      </View>
      <LocationPermissionsModal isVisible={sheet === 'permission'} onHide={hideSheet} />
      <MasterLocationModal isVisible={sheet === 'switch'} onHide={hideSheet} />
    </K3VImageBackground>
  );
}

/**
 * The content fills a window 400 wide, but stays 480 wide and centred in one of 1000. Buttons have
 * a minimum height, not a fixed one, and labels may shrink, so a long translation wraps and the
 * button grows with it.
 */
const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.defaultBlack },
  shade: { position: 'absolute', top: '35%', right: 0, bottom: 0, left: 0 },
  content: { width: '100%', maxWidth: 480, alignSelf: 'center', gap: 8, padding: 24 },
  question: { ...typography('BOLD', 34, 42), color: colors.defaultWhite },
  reason: { ...typography('REGULAR', 17, 24), marginBottom: 20, color: colors.defaultWhite },
  button: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 16,
    borderRadius: 14,
    outlineColor: colors.defaultWhite,
  },
  filled: { backgroundColor: colors.primaryColor },
  label: {
    ...typography('BOLD', 14),
    flexShrink: 1,
    letterSpacing: 0.6,
    textTransform: 'uppercase',
    color: colors.defaultWhite,
  },
}));
