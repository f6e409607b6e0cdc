/*
 * Draws a subcategory's title card and, when asked, its picture in full view. The picture is the
 * subcategory's own or else a banner chosen by the type of business. Only its own picture can be
 * enlarged, and a press then sets the local state that mounts the full view, whose close request
 * clears it again. The menu's settings decide whether there is a picture block at all.
 */
import { useState } from 'react';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { ImageFullViewContainer } from '#/K3VBaseModule/UI/CustomUI/ImageFullViewContainer/ImageFullViewContainer';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { useMenuStoreSelectors } from '../../Hooks/useMenuStoreSelectors';
import { selectCanZoomPictures } from '../../MenuSelectors';
import { NATIVE_ID, VIEW_ID, WEB_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import type { SubcategoryRow } from '../../Utils/menuRows';
import { getCategoryBannerURL } from '../../Utils/menuTexts';
import { usePictureLabel } from '../Item/usePictureLabel';

const SCREEN = 'item';

/** A subcategory's name beside its picture, which can be seen large; on folding menus the name alone. */
export function SubCategoryTitleCard({ name, image }: SubcategoryRow['props']) {
  const styles = useNewMenuStyle();
  // With `collapsedStore` the picture block is left out and the container takes the accordion look
  // in place of the picture layout.
  const { collapsedStore, businessType } = useMenuStoreSelectors();
  const labelOf = usePictureLabel();
  const hasPicture = isValidString(image);
  // The selector hook has to stay first in this chain. Behind `hasPicture &&` it would be skipped
  // for subcategories without a picture, and React needs the same hooks in each render.
  const canZoom = useAppSelector(selectCanZoomPictures) && hasPicture && !collapsedStore;
  // Set by a press, which is disabled unless `canZoom` holds. The full view can therefore be given
  // `image` itself and not the banner.
  const [isZoomed, setZoomed] = useState(false);
  // Without a picture the banner is used, and that may be null: then just the background shape is
  // drawn, still under the label made from the name.
  const source = hasPicture ? image : getCategoryBannerURL(businessType);
  // A card that can't be enlarged takes the role `none`, so it isn't announced as a button, while
  // the name inside remains a heading.
  return (
    <>
      <K3VTouchableOpacity
        activeOpacity={0.7}
        disabled={!canZoom}
        role={canZoom ? 'button' : 'none'}
        style={styles.subCatImageTouch}
        onPress={() => setZoomed(true)}
      >
        <K3VView
          nativeID={NATIVE_ID.SUBCATEGORY_CONTAINER}
          style={collapsedStore ? styles.subCatAccordionSection : styles.subCatImageSection}
        >
          <K3VView style={!collapsedStore && styles.subCatTextBlock}>
            <K3VText
              screenName={SCREEN}
              id={VIEW_ID.SUBCATEGORY_TITLE}
              role="heading"
              aria-level={4}
              style={styles.subCatTitle}
            >
              {name}
            </K3VText>
          </K3VView>
          {!collapsedStore && (
            <K3VView role="img" aria-label={labelOf(name)} style={styles.subCatImageWrapper}>
              <K3VView webID={WEB_ID.SUBCATEGORY_BACKGROUND} style={styles.subCatImageShape} />
              {source !== null && (
                <K3VImage
                  screenName={SCREEN}
                  id={VIEW_ID.SUB_CATEGORY}
                  webID={WEB_ID.SUBCATEGORY_IMAGE}
                  source={source}
                  resizeMode="cover"
                  style={styles.subCatImage}
                />
              )}
            </K3VView>
          )}
        </K3VView>
      </K3VTouchableOpacity>
      {isZoomed && (
        <ImageFullViewContainer
          visible
          selectedImage={image}
          screenName={SCREEN}
          aria-label={name}
          requestClose={() => setZoomed(false)}
        />
      )}
    </>
  );
}
