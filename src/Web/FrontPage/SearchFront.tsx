import { View } from 'react-native';
import { openTakeawaySearch } from '#/AppModules/AddressModule/Utils/openTakeawaySearch';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { SearchSection } from '#/YumviaApp/TakeawayListModule/Components/LocationSearch/SearchSection';
import { FrontButton } from './FrontButton';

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
            onPress={openTakeawaySearch}
          />
        </View>
      }
    />
  );
}
