/*
 * Shows the text of an item's offer on a fading background, in two lines at the most.
 */
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { VIEW_ID, WEB_ID } from '../../MenuViewIds';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';
import { OfferFade } from '../ItemSheet/OfferFade';
import type { ItemFacts } from './useItemFacts';

interface OfferLabelProps {
  readonly facts: ItemFacts;
  readonly screenName?: string;
}

/**
 * Draws its background even if offerText is empty, so the caller has to check that first, as
 * TitleDescription does.
 */
export function OfferLabel({ facts, screenName }: OfferLabelProps) {
  const styles = useMenuCategoryItemsStyle();
  return (
    <OfferFade webID={WEB_ID.OFFER_LABEL} style={styles.dealLabelView}>
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.ITEM}${facts.item.offer}`}
        numberOfLines={2}
        style={styles.dealLabelText}
      >
        {facts.offerText}
      </K3VText>
    </OfferFade>
  );
}
