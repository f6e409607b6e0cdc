import { View } from 'react-native';
import { ADDRESS_FORM_TYPE } from '#/AppModules/AddressModule/AddressConstants';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { SearchSection } from '#/YumviaApp/TakeawayListModule/Components/LocationSearch/SearchSection';
import { FrontButton } from './FrontButton';

const openLocationSearch = () =>
  handleNavigation(SCREEN_OPTIONS.LOCATION_SEARCH_SCREEN.route_name, {
    viewType: ADDRESS_FORM_TYPE.SEARCH_TAKEAWAY,
  });

/** The marketplace and a franchise begin by asking where the visitor is. */
export function SearchFront({ screenName }: { readonly screenName: string }) {
  const texts = useTexts();
  const brand = useAppSelector(({ appState }) => appState.appName) || AppConfig.APP_NAME;
  const ofBrand = texts.formatString(texts.FRONT_PAGE_BRAND_HEADLINE, brand);
  return (
    <SearchSection
      screenName={screenName}
      title={isYumviaApp() ? texts.LOCATION_HEADLINE : ofBrand}
      desc={texts.FRONT_PAGE_TEXT}
      otherSearch={
        <View style={{ maxWidth: 400 }}>
          <FrontButton
            screenName={screenName}
            title={texts.SEARCH_ADDRESS}
            icon={FONT_ICON.MAP_FILL}
            onPress={openLocationSearch}
          />
        </View>
      }
    />
  );
}
