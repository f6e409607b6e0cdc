import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { getCountryList } from '#/K3VBaseModule/Config/CountryData';
import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { getTakeawayCountryId } from '#/K3VBaseModule/Utils/Postcodes';
import { isLandscapeMode } from '#/K3VBaseModule/Utils/ScreenModes';
import { CountryChoice } from '../Components/CountryChoice';
import { chooseCountryAction } from '../LandingActions';
import { SCREEN_NAME } from '../LandingConstants';
import type { ListedCountry } from '../LandingModels';

const { COUNTRY_SELECTION } = ANALYTICS_SCREENS;

/** Lets the user go on to another country's takeaways. */
export default function CountryPickerScreen() {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const styles = useStyles();
  const isWide = isLandscapeMode(useScreenModes());
  const countryList = useAppSelector(({ landingState }) => landingState.countryList);
  const currentId = getTakeawayCountryId(useAppSelector(selectCountryId));
  useEffect(() => logScreen(COUNTRY_SELECTION), []);

  function choose(country: ListedCountry) {
    if (country.id === currentId) {
      handleNavigation(SCREEN_OPTIONS.HOME.route_name);
      return;
    }
    const properties = { country_name: country.name };
    logEvent(COUNTRY_SELECTION, ANALYTICS_EVENTS.COUNTRY_CLICKED, properties);
    dispatch(chooseCountryAction(country));
  }

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      <View style={styles.column}>
        {isWide && (
          <K3VText role="heading" aria-level={1} style={styles.heading}>
            {texts.SELECT_COUNTRY}
          </K3VText>
        )}
        <CountryChoice
          countries={getCountryList(countryList)}
          label={texts.CHOOSE_COUNTRY}
          screenName={SCREEN_NAME.COUNTRY_PICKER}
          idOf={({ name }) => name}
          onChoose={choose}
        />
      </View>
    </ScrollView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.grey },
  content: { paddingHorizontal: 16, paddingVertical: 24 },
  column: { width: '100%', maxWidth: 560, alignSelf: 'center', gap: 16 },
  heading: { fontFamily: FONT_FAMILY.BOLD, fontSize: setFont(28) },
}));
