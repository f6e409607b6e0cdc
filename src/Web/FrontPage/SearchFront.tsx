import { useState } from 'react';
import { View } from 'react-native';
import { openTakeawaySearch } from '#/AppModules/AddressModule/Utils/openTakeawaySearch';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { cookiesConsentEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { COOKIES_ACCEPTED, getCookies } from '#/K3VBaseModule/Utils/cookies';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { SearchSection } from '#/YumviaApp/TakeawayListModule/Components/LocationSearch/SearchSection';
import { FrontButton } from './FrontButton';

/** With as many lines as the longest language needs. */
const COOKIE_QUESTION_HEIGHT = 100;

/**
 * A new visitor is asked about cookies at the foot of the window, a moment after the page is there. The
 * field stands clear of that from the start, and stays where it is when he answers.
 */
function useCookieQuestion() {
  const isEnabled = useAppSelector(cookiesConsentEnabled);
  const [isNew] = useState(() => !getCookies(COOKIES_ACCEPTED));
  return isEnabled && isNew ? COOKIE_QUESTION_HEIGHT : 0;
}

/** The marketplace and a franchise begin by asking where the visitor is. */
export function SearchFront({ screenName }: { readonly screenName: string }) {
  const texts = useTexts();
  const coveredFoot = useCookieQuestion();
  const brand = useAppSelector(({ appState }) => appState.appName) || AppConfig.APP_NAME;
  const ofBrand = texts.formatString(texts.FRONT_PAGE_BRAND_HEADLINE, brand);
  return (
    <SearchSection
      screenName={screenName}
      title={isYumviaApp() ? texts.LOCATION_HEADLINE : ofBrand}
      desc={texts.FRONT_PAGE_TEXT}
      coveredFoot={coveredFoot}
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
