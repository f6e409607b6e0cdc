/*
 * Shows the countries to a user who may already have one and passes the choice to the saga. The
 * worker then changes the country, empties the basket and opens the search for a place, so this
 * screen doesn't navigate after dispatching.
 */
import { useEffect } from 'react';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { getCountryList } from '#/K3VBaseModule/Config/CountryData';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Screen } from '#/K3VBaseModule/UI/CustomUI/Screen/Screen';
import { getTakeawayCountryId } from '#/K3VBaseModule/Utils/Postcodes';
import { CountryChoice } from '../Components/CountryChoice';
import { chooseCountryAction } from '../LandingActions';
import { SCREEN_NAME } from '../LandingConstants';
import type { ListedCountry } from '../LandingModels';

const { COUNTRY_SELECTION } = ANALYTICS_SCREENS;

/** Lets the user go on to another country's takeaways. */
export default function CountryPickerScreen() {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const countryList = useAppSelector(({ landingState }) => landingState.countryList);
  // `choose` compares this strictly with the listed id, so it has to be a number as well.
  const currentId = getTakeawayCountryId(useAppSelector(selectCountryId));
  useEffect(() => logScreen(COUNTRY_SELECTION), []);

  function choose(country: ListedCountry) {
    // Choosing the present country just leads home. Dispatching it would make the worker treat it
    // as a change and empty the basket for nothing, and the log would count a switch that never
    // took place.
    if (country.id === currentId) {
      handleNavigation(SCREEN_OPTIONS.HOME.route_name);
      return;
    }
    const properties = { country_name: country.name };
    logEvent(COUNTRY_SELECTION, ANALYTICS_EVENTS.COUNTRY_CLICKED, properties);
    dispatch(chooseCountryAction(country));
  }

  return (
    <Screen heading={texts.SELECT_COUNTRY} columnWidth={592}>
      <CountryChoice
        countries={getCountryList(countryList)}
        label={texts.CHOOSE_COUNTRY}
        screenName={SCREEN_NAME.COUNTRY_PICKER}
        idOf={({ name }) => name}
        onChoose={choose}
      />
    </Screen>
  );
}
