/*
 * Lets the user choose between a light, a dark and the device's theme, and saves the choice at
 * once. The look itself changes with the next start, so a choice that would alter it reloads the
 * page on the web and opens ThemeChangedModal on phones. A choice that keeps the look needs
 * neither: the web just goes back, and phones only move the tick.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { MMKV_CONSTANTS, THEME_CONSTANTS } from '#/K3VBaseModule/Constants/AppConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import {
  getAppInitialTheme,
  getColorScheme,
  setDeviceTheme,
} from '#/K3VBaseModule/UI/Theme/DeviceTheme';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { firstLetterCapital } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { restart } from '#/platform/device/restart';
import { mmkvStorage } from '#/platform/storage/mmkvStorage';
import { BackRow } from './BackRow';
import { ChoiceRow } from './ChoiceRow';
import { ThemeChangedModal } from './ThemeChangedModal';

const { LIGHT, DARK, AUTO } = THEME_CONSTANTS;

const TITLE = SCREEN_OPTIONS.THEME.screen_title;

/**
 * The order here is the order on the screen. `label` is a key of the texts, so the titles follow
 * the app's language.
 */
const ROWS = [
  { theme: LIGHT, label: 'LIGHT' },
  { theme: DARK, label: 'DARK' },
  { theme: AUTO, label: 'AUTO' },
] as const;

/**
 * With nothing stored, the device's setting counts as the choice. The function itself is given to
 * useState, so storage is read on the first render only.
 */
const storedTheme = () => mmkvStorage.getString(MMKV_CONSTANTS.DEVICE_THEME) ?? AUTO;

/** What is drawn follows a choice only from the next start. */
const keepsTheLook = (theme: string, selected: string): boolean =>
  theme === selected || (theme === AUTO ? getColorScheme() : theme) === getAppInitialTheme;

/** Light, dark, or as the device is set. */
export default function ThemeScreen() {
  const texts = useTexts();
  const styles = useStyles();
  const isWide = useIsWide();
  const [selectedTheme, setSelectedTheme] = useState(storedTheme);
  const [showModal, setShowModal] = useState(false);

  function choose(theme: string) {
    // True for the ticked row, but also for another theme that ends in the same look. If the app
    // started dark and the device's scheme is dark, going from DARK to AUTO is saved without a
    // restart.
    const isSame = keepsTheLook(theme, selectedTheme);
    // The page reads it as it loads.
    setDeviceTheme(theme);
    if (isWeb() && !isSame) {
      // The new page has the tick. With it here, a second press would go back meanwhile.
      restart();
      return;
    }
    // Phones reach the second branch, which can also keep the dialog shut: after a light start,
    // DARK opens it, and a later return to LIGHT does not, as light is still what is drawn.
    if (isWeb()) handleGoBack();
    else setShowModal(!isSame);
    // React applies this together with setShowModal, so the dialog opens with the description of
    // the new theme, not of the one before.
    setSelectedTheme(theme);
  }

  return (
    <ModalWrapper webType={MODAL_TYPES.WEB_MODAL_VERTICAL} aria-label={TITLE}>
      <View style={styles.page}>
        {isWide && <BackRow title={firstLetterCapital(texts.BACK.toLowerCase())} />}
        <View role="radiogroup" aria-label={TITLE}>
          {ROWS.map(({ theme, label }) => (
            <ChoiceRow
              key={theme}
              title={texts[label]}
              isSelected={theme === selectedTheme}
              onPress={() => choose(theme)}
            />
          ))}
        </View>
      </View>
      <ThemeChangedModal
        showModal={showModal}
        closeModal={() => setShowModal(false)}
        selectedTheme={selectedTheme}
      />
    </ModalWrapper>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, paddingHorizontal: 8, backgroundColor: colors.white },
}));
