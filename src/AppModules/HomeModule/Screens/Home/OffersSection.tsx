/*
 * Draws the offers part of the home from the offers in the store and the banner taken from the
 * store configuration. Until the offers are there a loader holds the place, and it also stays
 * while the configuration is missing and useIsPatient still answers true. After that the number of
 * offers decides: several make a strip, a single one with a usable image makes one wide picture,
 * and otherwise the banner or an empty view is left. A press on an offer opens the menu at its
 * category.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { isValidString, isValidURL, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { useIsPatient } from '#/K3VBaseModule/Utils/useIsPatient';
import { CurrentOffersComponent } from '../../Components/CurrentOffersComponent';
import { GenericImageComponent } from '../../Components/GenericImageComponent';
import { CurrentOffersLoader } from '../../Components/HomeLoaders';
import type { CurrentOffer } from '../../HomeModels';
import { SCREEN_NAME, VIEW_ID } from '../../HomeViewIds';
import { getHomeBannerImage } from '../../Utils/getHomeBannerImage';

const SCREEN = SCREEN_NAME.HOME_SCREEN;

/** A phone's menu goes by `catId`; the site's address names the category. */
const openOffer = ({ category }: CurrentOffer) =>
  handleNavigation('menu_screen', { categoryName: category, catId: category });

function OnlyOffer({ offer }: { readonly offer: CurrentOffer }) {
  const texts = useTexts();
  return (
    <K3VTouchableOpacity
      aria-label={offer.category ?? texts.VIEW_MENU}
      activeOpacity={0.9}
      onPress={() => openOffer(offer)}
    >
      <K3VFastImage
        screenName={SCREEN}
        id={VIEW_ID.OFFER_IMAGE_VIEW}
        source={{ uri: offer.image }}
        accessible={false}
        style={{ width: '100%', height: 160 }}
      />
    </K3VTouchableOpacity>
  );
}

/** The takeaway's offers, else its banner. */
export function OffersSection() {
  const offers = useAppSelector((state) => state.homeState.currentOffersResponse);
  const banner = useAppSelector((state) => getHomeBannerImage(selectStoreConfigResponse(state)));
  const isKnown = useAppSelector((state) => selectStoreConfigResponse(state) !== null);
  const isPatient = useIsPatient();
  // The banner goes last, as one more entry: two offers and a banner make a strip of three.
  // Memoised, so the strip keeps its identity until the offers or the banner change.
  const strip = useMemo(
    () => (isValidString(banner) ? [...safeArray(offers), { image: banner }] : offers),
    [offers, banner],
  );
  // The takeaway brings its banner, at least.
  if (!offers || (!isKnown && isPatient)) return <CurrentOffersLoader />;
  const [first] = offers;
  // Counts the offers without the banner, so one offer plus a banner doesn't become a strip of
  // two.
  if (offers.length > 1)
    return <CurrentOffersComponent response={strip} screenName={SCREEN} itemClicked={openOffer} />;
  if (first && isValidURL(first.image)) return <OnlyOffer offer={first} />;
  return isValidString(banner) ? (
    <GenericImageComponent screenName={SCREEN} imageURL={banner} />
  ) : (
    <View />
  );
}
