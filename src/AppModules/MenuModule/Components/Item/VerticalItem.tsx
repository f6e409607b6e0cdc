import { useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { VIEW_ID } from '../../MenuViewIds';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';
import { ItemImage } from './ItemImage';
import { cardId } from './ItemView';
import { PriceLabel } from './PriceLabel';
import { TitleDescription } from './TitleDescription';
import type { ItemFacts } from './useItemFacts';

const ZOOMED = 1.1;
const ZOOM_MS = 2000;
const EASING = Easing.bezier(0.25, 0.45, 0.45, 0.95);

interface VerticalItemProps {
  readonly facts: ItemFacts;
  readonly screenName: string;
}

/** A card with a large picture, which grows a little under the pointer. */
export function VerticalItem({ facts, screenName }: VerticalItemProps) {
  const styles = useMenuCategoryItemsStyle();
  const [scale] = useState(() => new Animated.Value(1));
  const zooms = isWeb() && isValidString(facts.item.image) && !prefersReducedMotion();
  const zoomTo = (toValue: number) => () =>
    Animated.timing(scale, {
      toValue,
      duration: ZOOM_MS,
      easing: EASING,
      useNativeDriver: nativeDriver,
    }).start();
  return (
    <K3VView
      screenName={screenName}
      id={cardId(facts)}
      style={styles.verticalMenuItem}
      {...(zooms && { onPointerEnter: zoomTo(ZOOMED), onPointerLeave: zoomTo(1) })}
    >
      <K3VView
        screenName={screenName}
        id={VIEW_ID.ITEM_IMAGE_WRAPPER}
        style={[styles.cardImageContainer, own.window]}
      >
        <Animated.View style={[own.picture, { transform: [{ scale }] }]}>
          <ItemImage facts={facts} screenName={screenName} style={own.picture} />
        </Animated.View>
      </K3VView>
      <K3VView
        screenName={screenName}
        id={VIEW_ID.TITLE_WRAPPER}
        style={styles.itemDetailsContainer}
      >
        <TitleDescription facts={facts} screenName={screenName} />
        <PriceLabel facts={facts} screenName={screenName} />
      </K3VView>
    </K3VView>
  );
}

const own = StyleSheet.create({
  window: { overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
