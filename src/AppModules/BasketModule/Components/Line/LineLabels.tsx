/*
 * Collects the small labels under a line's title: preparation time, offer and deals. offerLabelOf
 * picks at most one offer label from the line's own fields, while the deals are looked up by item
 * id in the map that the caller hands in. If none of the three has content, nothing is drawn.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { DealsLabel } from '#/AppModules/MenuModule/Components/ItemSheet/DealsLabel';
import { OfferFade } from '#/AppModules/MenuModule/Components/ItemSheet/OfferFade';
import { PrepTimeLabel } from '#/AppModules/MenuModule/Components/ItemSheet/PrepTimeLabel';
import type { DealMap } from '#/AppModules/MenuModule/MenuModels';
import { getKeyValueFromDeal } from '#/AppModules/MenuModule/Utils/itemLists';
import { getItemPrepTimeText } from '#/AppModules/MenuModule/Utils/menuTexts';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { boolValue, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { SCREEN_NAME } from '../../BasketConstants';
import type { BasketLine } from '../../BasketModels';
import { VIEW_ID } from '../../BasketViewIds';
import { getItemMisc } from '../../Utils/itemTexts';
import { isBOGOFItem, isBOGOHItem } from '../../Utils/offerCodes';
import { useLineStyle } from './lineStyle';

const screenName = SCREEN_NAME.BASKET_SCREEN;

interface OfferLabel {
  readonly id: string;
  readonly text: string;
  /** Explained below the list. */
  readonly isMarked?: boolean;
}

/** What the line is to its offer: the one that is paid, its partner, or a gift. */
function offerLabelOf({ offer, bogoFree, free }: BasketLine, texts: Texts): OfferLabel | null {
  // Must come first, because the partner line can carry the same offer code as the paid one and
  // would otherwise get the paid line's label and its mark. A partner whose code isn't a BOGOF one
  // is labelled as half price.
  if (boolValue(bogoFree)) {
    return isBOGOFItem(offer)
      ? { id: VIEW_ID.FREE, text: texts.FREE }
      : { id: VIEW_ID.FIFTY_PERCENT_OFF, text: texts.APP_FIFTY_PERCENT_OFF };
  }
  if (isBOGOFItem(offer)) return { id: VIEW_ID.BOGOF, text: texts.BOGOF, isMarked: true };
  if (isBOGOHItem(offer)) return { id: VIEW_ID.BOGOH, text: texts.BOGOH, isMarked: true };
  // Reached only without one of the two offer codes, so a free line that has such a code shows the
  // offer and not the gift label.
  return boolValue(free) ? { id: VIEW_ID.GIFT, text: texts.GIFT } : null;
}

interface LineLabelsProps {
  readonly line: BasketLine;
  /**
   * Hides the asterisk of a marked offer; the label itself stays.
   */
  readonly viewMode: boolean;
  readonly showsPrepTime: boolean;
  /** Null where deals don't show. */
  readonly dealItems: DealMap | null;
}

/** How long it takes, its offer and its deals. */
export function LineLabels({ line, viewMode, showsPrepTime, dealItems }: LineLabelsProps) {
  const styles = useLineStyle();
  const texts = useTexts();
  const offer = offerLabelOf(line, texts);
  // False when the feature is off, which then counts as no label in the test below.
  const prepTime =
    showsPrepTime && getItemPrepTimeText(safeFloatValue(getItemMisc(line).prep_time), texts);
  // Remembered, so that the lookup runs again only when the deal map or the item changes.
  const deals = useMemo(
    () => getKeyValueFromDeal(dealItems, line.item_id, 'deals'),
    [dealItems, line.item_id],
  );
  // Avoids an empty labels row. The optional chaining covers both an absent and an empty list of
  // deals.
  if (!offer && !prepTime && !deals?.length) return null;
  return (
    <View style={styles.labels}>
      {prepTime && <PrepTimeLabel screenName={screenName} itemPrepTimeText={prepTime} />}
      {offer && (
        <View style={styles.offer}>
          <OfferFade style={styles.offerLabel}>
            <K3VText
              screenName={screenName}
              id={`${line.name}_${offer.id}`}
              numberOfLines={1}
              style={styles.offerText}
            >
              {offer.text}
            </K3VText>
          </OfferFade>
          {offer.isMarked && !viewMode && <K3VText style={styles.mark}>*</K3VText>}
        </View>
      )}
      <DealsLabel deals={deals} screenName={screenName} />
    </View>
  );
}
