/*
 * Draws the controls by which a user takes or refuses offers per channel: switch rows on a narrow
 * page, check boxes on a wide one. Both looks get their state and handler from useConsent, which
 * reads the channel from the store and passes a press on to changeConsent. The components hold no
 * state of their own, so what they show follows the store. The heading above them joins translated
 * words with the name of the brand or app.
 */
import { View } from 'react-native';
import { VIEW_ID } from '#/AppModules/ProfileModule/ProfileViewIds';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectAppConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VCheckBox } from '#/K3VBaseModule/UI/CustomUI/K3VCheckBox/K3VCheckBox';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getAppName } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { makeFirstLetterUpperCase } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { ProfileSwitchRow } from '../../../Components/ProfileSwitchRow';
import {
  type ConsentChannel,
  changeConsent,
  selectIsChannelOn,
} from '../../../Utils/changeConsent';
import { logAutoOptInOut } from '../../../Utils/consentEvents';

const SCREEN = SCREEN_OPTIONS.PROFILE.route_name;

/**
 * Indexed by ConsentChannel, so a new channel needs an entry here. The const assertion keeps each
 * title a literal type, which lets texts[title] be checked as a known key.
 */
const TOGGLES = {
  email: { toggle: VIEW_ID.EMAIL_TOGGLE, title: 'EMAIL' },
  sms: { toggle: VIEW_ID.SMS_TOGGLE, title: 'SMS' },
  pushNotification: { toggle: VIEW_ID.NOTIFICATIONS_TOGGLE, title: 'APP_NOTIFICATION' },
} as const;

interface ConsentProps {
  readonly channel: ConsentChannel;
}

function useConsent(channel: ConsentChannel) {
  const store = useAppStore();
  const texts = useTexts();
  const isOn = useAppSelector((state) => selectIsChannelOn(state, channel));
  const { toggle, title } = TOGGLES[channel];
  function change() {
    // The new value is not passed in: changeConsent gets just the store and the channel. A falsy
    // result is not logged. Otherwise the state of both sms and email is logged, whichever channel
    // was pressed.
    const stand = changeConsent(store, channel);
    if (stand) logAutoOptInOut(ANALYTICS_SCREENS.PROFILE, stand.sms, stand.email);
  }
  // The id ends in the current state, as in _true or _false, and so changes with each flip; the
  // row's viewId stays the same.
  return { isOn, title: texts[title], toggleId: `${toggle}_${isOn}`, change };
}

function ConsentSwitch({ channel }: ConsentProps) {
  const { isOn, title, toggleId, change } = useConsent(channel);
  return (
    <ProfileSwitchRow
      viewId={TOGGLES[channel].toggle}
      title={title}
      toggleId={toggleId}
      toggleValue={isOn}
      toggleChange={change}
    />
  );
}

function ConsentBox({ channel }: ConsentProps) {
  const styles = useStyles();
  const { isOn, title, toggleId, change } = useConsent(channel);
  return (
    <K3VCheckBox
      screenName={SCREEN}
      id={toggleId}
      label={title}
      size={24}
      status={isOn}
      textstyle={styles.label}
      onPress={change}
    />
  );
}

/** Names who sends the offers. */
function ConsentsHeader() {
  const styles = useStyles();
  // The heading drops an empty part before it joins the rest, so a missing name leaves no double
  // space.
  const { PROMOTIONS_HEADER, THROUGH } = useTexts();
  const store = useAppSelector(selectStoreConfigResponse);
  const brand = useAppSelector(selectAppConfig);
  // On the web, outside the customer app, the name is the app config with a capital first letter.
  // Elsewhere it comes from the store config, which may be absent, hence the optional access.
  const isBrandSite = isWeb() && !isCustomerApp();
  const name = isBrandSite ? makeFirstLetterUpperCase(brand) : getAppName(store?.name);
  return (
    <K3VText
      screenName={SCREEN}
      id={VIEW_ID.PROMOTIONS_HEADER_TEXT}
      role="heading"
      aria-level={2}
      style={styles.header}
    >
      {[PROMOTIONS_HEADER, name, THROUGH].filter(Boolean).join(' ')}
    </K3VText>
  );
}

/** Whether a user gets offers, and on which ways. */
export function Consents({ isWide = false }: { readonly isWide?: boolean }) {
  const styles = useStyles();
  // The wide layout has no push notification box, on any platform.
  if (isWide) {
    return (
      <View>
        <ConsentsHeader />
        <View style={styles.boxes}>
          <ConsentBox channel="email" />
          <ConsentBox channel="sms" />
        </View>
      </View>
    );
  }
  // Narrow pages add the push switch, except on the web.
  return (
    <View>
      <ConsentsHeader />
      <ConsentSwitch channel="email" />
      <ConsentSwitch channel="sms" />
      {!isWeb() && <ConsentSwitch channel="pushNotification" />}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  header: { marginVertical: 8, ...typography('BOLD', 14), color: colors.black },
  boxes: { flexDirection: 'row', flexWrap: 'wrap', gap: 24 },
  label: { paddingLeft: 8, ...typography('MEDIUM', 14), color: colors.black },
}));
