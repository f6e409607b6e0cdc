import { useState } from 'react';
import { Animated, Dimensions, View } from 'react-native';
import { getHomeBannerImage } from '#/AppModules/HomeModule/Utils/getHomeBannerImage';
import { appDefaultImage } from '#/K3VBaseModule/Images/DefaultImages';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { ImageFullViewContainer } from '#/K3VBaseModule/UI/CustomUI/ImageFullViewContainer/ImageFullViewContainer';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VImageBackground } from '#/K3VBaseModule/UI/CustomUI/K3VImageBackground/K3VImageBackground';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isGiftStore, isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import groceries from '#/YumviaApp/TakeawayListModule/Image/GroceryImage.png';
import presents from '#/YumviaApp/TakeawayListModule/Image/presents.png';
import {
  getGiftBannerImage,
  getGroceryBannerImage,
} from '#/YumviaApp/TakeawayListModule/Utils/listPictures';
import { selectCanZoomPictures } from '../../MenuSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import { getFullImageUrlForBannerUrl } from '../../Utils/menuLinks';

const screenName = SCREEN_NAME.MENU_SEARCH_SCREEN;

/** A fifth of the window: pulled down that far, the picture is twice as large. */
const DEPTH = Dimensions.get('window').height / 5;

/** For a shop that has no picture of its own. */
function ShopHeader({ isGift, isWide }: { readonly isGift: boolean; readonly isWide: boolean }) {
  const styles = useNewMenuStyle();
  const texts = useTexts();
  const ground = isGift ? getGiftBannerImage(isWide) : getGroceryBannerImage(isWide);
  return (
    <K3VImageBackground source={{ uri: ground }}>
      <View style={styles.groceryMenuHeader}>
        <View style={styles.groceryMenuLeft}>
          <K3VText isNoSnippet style={styles.groceryMenuSubHeaderLeft}>
            {isGift ? texts.GIFTS : texts.GROCERY}
          </K3VText>
          <K3VText isNoSnippet style={styles.groceryMenuSubHeaderRight}>
            {texts.GROCERY_SUBCONTENT}
          </K3VText>
        </View>
        <View style={styles.groceryMenuRight}>
          <K3VImage
            source={isGift ? presents : groceries}
            resizeMode="contain"
            alt=""
            style={styles.groceryImage}
          />
        </View>
      </View>
    </K3VImageBackground>
  );
}

/** The picture fills its box, which would cut a focus ring off. */
const insidePicture = { outlineOffset: -4 };

function TakeawayPicture({ isWide }: { readonly isWide: boolean }) {
  const styles = useNewMenuStyle();
  const store = useAppSelector(selectStoreConfigResponse);
  const texts = useTexts();
  const appName = useAppSelector(({ appState }) => appState.appName);
  const canZoom = useAppSelector(selectCanZoomPictures);
  const [zoomed, setZoomed] = useState('');
  const banner = getHomeBannerImage(store);
  const opens = canZoom && banner !== '';
  const full = getFullImageUrlForBannerUrl(banner) ?? '';
  return (
    <>
      <K3VTouchableOpacity
        webID={VIEW_ID.MENU_BANNER_PRESS}
        role={opens ? 'button' : 'img'}
        aria-label={
          opens ? texts.formatString(texts.LABELLED, texts.ZOOM_IN, store?.name) : store?.name
        }
        disabled={!opens}
        activeOpacity={0.7}
        style={insidePicture}
        onPress={() => setZoomed(full)}
      >
        <K3VFastImage
          screenName={screenName}
          id={VIEW_ID.BACKGROUND_IMG}
          source={{ uri: isWide ? full : banner }}
          loading="eager"
          defaultImage={appDefaultImage(appName)}
          accessible={false}
          style={[styles.imgStyle, styles.webImgStyle]}
        />
      </K3VTouchableOpacity>
      <ImageFullViewContainer
        visible={zoomed !== ''}
        selectedImage={zoomed}
        screenName={screenName}
        aria-label={store?.name}
        requestClose={() => setZoomed('')}
      />
    </>
  );
}

interface TakeawayMenuBackgroundImageProps {
  /** How far the menu is scrolled. Without it the picture keeps its place. */
  readonly opacity?: Animated.Value;
  readonly taImageOpacity?: Animated.AnimatedInterpolation<number>;
  /** Another takeaway's picture may still be held. */
  readonly isLoading?: boolean;
}

/** The picture on top of the menu. It moves at half the menu's speed. */
export function TakeawayMenuBackgroundImage({
  opacity: scroll,
  taImageOpacity,
  isLoading = false,
}: TakeawayMenuBackgroundImageProps) {
  const styles = useNewMenuStyle();
  const isWide = useIsWide();
  const store = useAppSelector(selectStoreConfigResponse);
  const isShop = isNotRestaurant(store?.businessType);
  const motion = scroll && {
    transform: [
      { translateY: Animated.multiply(scroll, 0.5) },
      {
        scale: scroll.interpolate({ inputRange: [-DEPTH, 0, DEPTH], outputRange: [2, 1, 1] }),
      },
    ],
  };
  const isDrawn = isShop && !isLoading && !getHomeBannerImage(store);
  return (
    <View id="menu_banner" style={isShop ? styles.groceryImageWrapper : styles.imageWrapper}>
      <Animated.View style={[{ opacity: taImageOpacity }, motion]}>
        {isDrawn ? (
          <ShopHeader isGift={isGiftStore(store?.businessType)} isWide={isWide} />
        ) : (
          <>
            {isLoading || !store?.id ? (
              <View style={styles.bannerPlaceHolder} />
            ) : (
              <TakeawayPicture isWide={isWide} />
            )}
            <View style={styles.backgroundImageOverlay} />
          </>
        )}
      </Animated.View>
    </View>
  );
}
