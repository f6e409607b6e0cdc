/*
 * Lists the automation environments as switches and restarts the app against the one that is
 * pressed. The switch that is on is worked out from the stored configuration's base address. A
 * press shows the loading view, builds a record for that environment and hands it to
 * switchEnvironment, which saves it and restarts.
 */
import { useState } from 'react';
import { ActivityIndicator, ScrollView, View } from 'react-native';
import { AccountWrapper } from '#/AppModules/ProfileModule/Components/AccountWrapper';
import { ProfileSwitchRow } from '#/AppModules/ProfileModule/Components/ProfileSwitchRow';
import {
  AUTOMATION_ENV,
  type AutomationEnvironment,
} from '#/K3VBaseModule/Config/AutomationEnvironments';
import { getBaseURL, getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { VIEW_ID } from '#/K3VBaseModule/Config/ConfiguratorTables';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { automationRecord, environmentOf } from '../Utils/automationRecord';
import { switchEnvironment } from '../Utils/switchEnvironment';

/** Lets test runs change the back end with one press. */
export default function AutomationConfigurator() {
  const styles = useStyles();
  const texts = useTexts();
  const isSmall = useScreenModes().isSmallScreenMode;
  const { primaryColor } = useColors();
  // An address that belongs to none of the environments shows the live switch as on, since
  // environmentOf falls back to it.
  const current = environmentOf(getBaseURL(useAppSelector(getConfiguration)));
  const [isLoading, setIsLoading] = useState(false);

  // Loading is never set back to false, because switchEnvironment ends in a restart, even when
  // saving failed. The promise isn't awaited, so the loading view can be drawn meanwhile.
  function choose(environment: AutomationEnvironment) {
    setIsLoading(true);
    switchEnvironment(automationRecord(environment));
  }

  // Taking the switches off the screen keeps a second environment from being pressed while the
  // first is still being saved.
  if (isLoading) {
    return (
      <View style={styles.loading}>
        <K3VText style={styles.loadingText}>{texts.PROFILE_LOADING}...</K3VText>
        <ActivityIndicator size="large" color={primaryColor} />
      </View>
    );
  }
  // The handler ignores the switch's new position: it chooses the row's environment, so a change
  // on the current row also starts a switch.
  return (
    <AccountWrapper screenName={SCREEN_OPTIONS.AUTOMATION.route_name}>
      <ScrollView style={styles.page} contentContainerStyle={[styles.rows, !isSmall && styles.box]}>
        {Object.values(AUTOMATION_ENV).map((environment) => (
          <ProfileSwitchRow
            key={environment}
            viewId={environment}
            title={environment}
            toggleId={`${VIEW_ID.TOGGLE}_${environment}`}
            toggleValue={environment === current}
            toggleChange={() => choose(environment)}
          />
        ))}
      </ScrollView>
    </AccountWrapper>
  );
}

/**
 * Rows fill a narrow window and stop growing at 640; the grey rounded box is added only beyond the
 * small screen mode.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  rows: {
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    padding: 20,
  },
  box: { marginTop: 20, borderRadius: 12, backgroundColor: colors.grey },
  loading: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: colors.white,
  },
  loadingText: { ...typography('BOLD', 18), textAlign: 'center' },
}));
