/*
 * Shows the stored configuration as an editable form and restarts the app with the edited values.
 * The form starts from the store, and each field writes its text back through change. Once
 * something was edited and the form can be saved, an update button appears in the header, and on
 * wide windows in the card. Pressing it turns the form into a whole record for switchEnvironment.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import {
  CONFIGURATOR_DATA,
  CONFIGURATOR_KEY,
  type ConfiguratorKey,
  type ConfiguratorRow,
  SCREEN_NAME,
  VIEW_ID,
} from '#/K3VBaseModule/Config/ConfiguratorTables';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectPushNotificationToken } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { Screen } from '#/K3VBaseModule/UI/CustomUI/Screen/Screen';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { ConfiguratorField } from '../Components/ConfiguratorField';
import { canSave, formOf, recordOf } from '../Utils/configuratorForm';
import { switchEnvironment } from '../Utils/switchEnvironment';

const { CONFIGURATOR_SCREEN } = SCREEN_NAME;

function UpdateButton({ onPress }: { readonly onPress: () => void }) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <K3VTouchableOpacity
      screenName={CONFIGURATOR_SCREEN}
      id={VIEW_ID.BACK_BUTTON}
      onPress={onPress}
      style={styles.update}
    >
      <K3VText
        screenName={CONFIGURATOR_SCREEN}
        id={VIEW_ID.UPDATE_BUTTON}
        style={styles.updateText}
      >
        {texts.UPDATE}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

// The version is the build's own.
const isShown = ({ key }: ConfiguratorRow) => key !== CONFIGURATOR_KEY.API_VERSION;

/** Lets developers choose the back end that the app talks to. */
export default function ConfiguratorScreen({ navigation }: ScreenProps) {
  const styles = useStyles();
  const isWide = useIsWide();
  const record = useAppSelector(getConfiguration);
  const deviceToken = useAppSelector(selectPushNotificationToken);
  // The initializer runs on the first render only, so a later change in the store doesn't
  // overwrite what is being typed.
  const [form, setForm] = useState(() => formOf(record, deviceToken));
  // Stays true once set: typing the old value back still counts as an edit.
  const [isEdited, setIsEdited] = useState(false);
  // An untouched form offers no update, and an edit that breaks the address takes the button away
  // until the address is usable again.
  const canUpdate = isEdited && canSave(form);

  const update = () => void switchEnvironment(recordOf(form));
  // The header button is set only when canUpdate changes, yet it has to send the latest form. The
  // effect event reads the form of the last render; a plain closure would send the text as it was
  // when the button first appeared, without the letters typed after it.
  const updateFromHeader = useEffectEvent(update);
  useEffect(() => {
    navigation.setOptions({
      headerRight: () => (canUpdate ? <UpdateButton onPress={() => updateFromHeader()} /> : null),
    });
  }, [navigation, canUpdate]);

  // Copies the form before changing one key, so fields without a row, such as the API version,
  // stay in it and reach recordOf.
  function change(key: ConfiguratorKey, text: string) {
    setForm({ ...form, [key]: text });
    setIsEdited(true);
  }

  return (
    <Screen columnWidth={672} bottomOffset={50}>
      <View style={styles.card}>
        {CONFIGURATOR_DATA.filter(isShown).map((row) => (
          <ConfiguratorField
            key={row.key}
            row={row}
            value={form[row.key]}
            onChange={(text) => change(row.key, text)}
          />
        ))}
        {/* The wide header holds the menu alone. */}
        {isWide && canUpdate && <UpdateButton onPress={update} />}
      </View>
    </Screen>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    marginBottom: 18,
    paddingHorizontal: 6,
    paddingVertical: 10,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.whiteSmoke,
    backgroundColor: colors.white,
  },
  update: {
    minHeight: 44,
    alignSelf: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
  updateText: { ...typography('SEMI_BOLD', 16), color: colors.blue },
}));
