import { memo } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getMenuImageResolutionChange } from '#/K3VBaseModule/Utils/Menus';
import { VIEW_ID } from '../../MenuViewIds';
import { useItemDetailStyle } from '../../Styles/ItemDetailStyle';

export interface ItemHeaderPictureProps {
  readonly image?: string | null;
  /** In place of the item's own, where it has none. */
  readonly subCatImage?: string | null;
  readonly imageAltTitle?: string;
  readonly resizeMode?: 'cover' | 'contain';
  readonly animatedOpacity?: Animated.WithAnimatedValue<number>;
  readonly handleSelecteditem?: (image: string) => void;
}

const HEIGHT = 270;
/** In a low window the dish's name must be in sight too. */
const MOST_OF_WINDOW = 0.45;

/** The picture at the top of the item sheet; a press shows it whole. Without one, only the cross has its room. */
export const ItemHeaderPicture = memo(function ItemHeaderPicture({
  image,
  subCatImage,
  imageAltTitle,
  resizeMode = 'cover',
  animatedOpacity = 1,
  handleSelecteditem,
}: ItemHeaderPictureProps) {
  const styles = useItemDetailStyle();
  const texts = useTexts();
  const window = useWindowDimensions();
  const address = [image, subCatImage].find(isValidString);
  return (
    <Animated.View style={[styles.imageContainer, { opacity: animatedOpacity }]}>
      {address && (
        <K3VTouchableOpacity
          webID={VIEW_ID.ITEM_HEADER_IMAGE}
          activeOpacity={0.7}
          aria-label={texts.formatString(texts.LABELLED, texts.ZOOM_IN, imageAltTitle)}
          style={{ outlineOffset: -4 }}
          onPress={() => handleSelecteditem?.(address)}
        >
          <K3VFastImage
            source={{ uri: getMenuImageResolutionChange(address) }}
            resizeMode={resizeMode}
            aria-label={imageAltTitle}
            style={[styles.itemImage, { height: Math.min(HEIGHT, window.height * MOST_OF_WINDOW) }]}
          />
        </K3VTouchableOpacity>
      )}
    </Animated.View>
  );
});
