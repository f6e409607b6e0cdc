/*
 * Draws the picture of an item at the address the item gives, with a bundled picture as the
 * default, and labels it by the item's name without making it an accessibility element of its own.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import noImage from '#/FranchiseApp/Images/no_image.png';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { VIEW_ID, WEB_ID } from '../../MenuViewIds';
import type { ItemFacts } from './useItemFacts';
import { usePictureLabel } from './usePictureLabel';

interface ItemImageProps {
  readonly facts: ItemFacts;
  readonly screenName: string;
  /**
   * Comes wholly from the caller, as no size is set here.
   */
  readonly style: StyleProp<ImageStyle>;
}

export function ItemImage({ facts, screenName, style }: ItemImageProps) {
  const labelOf = usePictureLabel();
  return (
    <K3VFastImage
      screenName={screenName}
      id={VIEW_ID.ITEM_IMAGE}
      webID={WEB_ID.ITEM_IMAGE}
      source={{ uri: facts.item.image }}
      defaultImage={noImage}
      aria-label={labelOf(facts.name)}
      accessible={false}
      style={style}
    />
  );
}
