import { useState } from 'react';
import { View } from 'react-native';
import { openTakeawaySearch } from '#/AppModules/AddressModule/Utils/openTakeawaySearch';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useEarlyWords } from '#/K3VBaseModule/Navigation/useEarlyWords';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectGuestOrderUnderWay } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { selectSiteLogo, useAccountLabel } from '#/K3VBaseModule/UI/CustomUI/K3VAppBar/SiteParts';
import { lateWidget } from '#/K3VBaseModule/UI/lateWidget';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { COOKIES_ACCEPTED, getCookies } from '#/K3VBaseModule/Utils/cookies';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { reachable } from '#/platform/network/reachable';
import { SearchSection } from '#/YumviaApp/TakeawayListModule/Components/LocationSearch/SearchSection';
import { VIEW_ID } from '#/YumviaApp/TakeawayListModule/TakeawayListViewIds';
import { FrontButton } from './FrontButton';

const FrontOrder = lateWidget(async () => (await import('./FrontOrder')).FrontOrder);

/** With as many lines as the longest language needs. */
const COOKIE_QUESTION_HEIGHT = 100;

/**
 * A new visitor is asked about cookies at the foot of the window, a moment after the page is there. The
 * field stands clear of that from the start, when it isn't known yet whether his country wants it, and
 * stays where it is when he answers.
 */
function useCookieQuestion() {
  const [isNew] = useState(() => !getCookies(COOKIES_ACCEPTED));
  return isNew ? COOKIE_QUESTION_HEIGHT : 0;
}

/** The marketplace and a franchise begin by asking where the visitor is. */
export function SearchFront({ screenName }: { readonly screenName: string }) {
  const texts = useTexts();
  const coveredFoot = useCookieQuestion();
  const brand = useAppSelector(({ appState }) => appState.appName) || AppConfig.APP_NAME;
  const ofBrand = texts.formatString(texts.FRONT_PAGE_BRAND_HEADLINE, brand);
  const title = isYumviaApp() ? texts.LOCATION_HEADLINE : ofBrand;
  const isGuestWaiting = useAppSelector((state) => Boolean(selectGuestOrderUnderWay(state)));
  const logo = useAppSelector(selectSiteLogo);
  const isUK = isUKApp(useAppSelector(selectCountryId));
  const ofSearch = isUK
    ? { [VIEW_ID.SEARCH_BAR_TEXT_INPUT]: texts.ENTER_YOUR_POSTCODE, search_button: texts.SEARCH }
    : { front_page_button_title: texts.SEARCH_ADDRESS };
  useEarlyWords(SCREEN_OPTIONS.HOME_SCREEN.route_name, {
    logo: logo && reachable(logo),
    login_button: useAccountLabel(),
    [VIEW_ID.LOCATION_HEADING]: title,
    [VIEW_ID.LOCATION_DESC]: texts.FRONT_PAGE_TEXT,
    ...ofSearch,
  });
  return (
    <SearchSection
      screenName={screenName}
      title={title}
      desc={texts.FRONT_PAGE_TEXT}
      coveredFoot={coveredFoot}
      // A wide page's header leads there.
      onPicture={
        isGuestWaiting && (
          <View style={{ padding: 16 }}>
            <FrontOrder />
          </View>
        )
      }
      otherSearch={
        <View style={{ maxWidth: 400 }}>
          <FrontButton
            screenName={screenName}
            title={texts.SEARCH_ADDRESS}
            icon={FONT_ICON.MAP_FILL}
            onPress={openTakeawaySearch}
          />
        </View>
      }
    />
  );
}
