/*
 * Draws the first page of a user without a country: the hero and the list of countries, stacked on
 * a narrow window and side by side on a wide one. A choice is logged and dispatched; the worker
 * changes the country and, as there was none before, runs the setup that the start had to leave
 * out. The countries come from the landing state, which holds an empty list until the service has
 * answered.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { getCountryList } from '#/K3VBaseModule/Config/CountryData';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { CountryChoice } from '../Components/CountryChoice';
import { LandingHero } from '../Components/LandingHero';
import { chooseCountryAction } from '../LandingActions';
import { SCREEN_NAME, VIEW_ID } from '../LandingConstants';
import type { ListedCountry } from '../LandingModels';

const { LANDING_PAGE } = ANALYTICS_SCREENS;

/**
 * Logs the visit once per mount, since the store it depends on stays the same object.
 */
function useVisitLog() {
  const store = useAppStore();
  useEffect(() => {
    logScreen(LANDING_PAGE);
    // Read straight from the store rather than by a selector hook: the event tells the country at
    // the start of the visit, and a later change must not log a second one.
    const country_code = selectCountryIso(store.getState());
    logEvent(LANDING_PAGE, ANALYTICS_EVENTS.SELECTED_COUNTRY, { country_code });
  }, [store]);
}

/** Asks for the country where nothing tells it; the app goes on as soon as there is one. */
export default function LandingPageScreen() {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const styles = useStyles();
  const isWide = useIsWide();
  const { bottom } = useSafeAreaInsets();
  const countryList = useAppSelector(({ landingState }) => landingState.countryList);
  useVisitLog();

  // Unlike the country picker, this doesn't compare the choice with a present country. It is
  // logged first, while the page is still there.
  function choose(country: ListedCountry) {
    const properties = { country_name: country.name };
    logEvent(LANDING_PAGE, ANALYTICS_EVENTS.COUNTRY_CLICKED, properties);
    dispatch(chooseCountryAction(country));
  }

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, isWide && styles.wideContent]}
      showsVerticalScrollIndicator={false}
    >
      <View style={isWide ? styles.wideHero : styles.hero}>
        <LandingHero />
      </View>
      <View
        style={[
          isWide ? styles.wideChoice : styles.sheet,
          { paddingBottom: bottom + styles.sheet.paddingTop },
        ]}
      >
        <View style={styles.column}>
          <K3VText
            role="heading"
            aria-level={2}
            screenName={SCREEN_NAME.LANDING}
            id={VIEW_ID.SELECT_COUNTRY}
            style={styles.heading}
          >
            {texts.SELECT_COUNTRY}
          </K3VText>
          <CountryChoice
            countries={getCountryList(countryList)}
            label={texts.SELECT_COUNTRY}
            screenName={SCREEN_NAME.LANDING}
            idOf={({ name }) => `${VIEW_ID.COUNTRY_SELECTION}_${name}`}
            onChoose={choose}
          />
        </View>
      </View>
    </ScrollView>
  );
}

/**
 * Serves as both the sheet's upward shift and its corner radius. The hero therefore reaches down
 * behind the whole curve; with a smaller shift the page's grey would show beside the corners.
 */
const OVERLAP = 24;

/**
 * Narrow windows share spare height 4 to 6, so of 100 spare points the hero gets 40 and the sheet
 * 60. Wide ones split the row 5 to 6. The bottom padding is set in the component, as it adds the
 * safe area to the sheet's 28: an inset of 34 gives 62.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.grey },
  content: { flexGrow: 1 },
  wideContent: { flexDirection: 'row' },
  hero: { flexGrow: 4 },
  wideHero: { flex: 5 },
  sheet: {
    flexGrow: 6,
    marginTop: -OVERLAP,
    paddingTop: 28,
    paddingHorizontal: 16,
    borderTopLeftRadius: OVERLAP,
    borderTopRightRadius: OVERLAP,
    backgroundColor: colors.grey,
  },
  wideChoice: { flex: 6, justifyContent: 'center', paddingTop: 28, paddingHorizontal: 40 },
  column: { width: '100%', maxWidth: 520, alignSelf: 'center', gap: 16 },
  heading: { ...typography('BOLD', 20) },
}));
