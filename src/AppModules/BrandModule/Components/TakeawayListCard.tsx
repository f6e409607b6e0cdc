/*
 * Draws one takeaway as a pressable card: an optional logo, then its details, town and fact lines.
 * The item, a fixed list view type and the order type chosen in the store go through getCardFacts,
 * and the result feeds both TakeawayDetailsComponent and CardLines, so the two rest on the same
 * facts. A press on the frame and the order button share one closure, which hands the whole item
 * back to the caller; the card itself neither navigates nor dispatches.
 */
import { memo } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { CardLines } from '#/YumviaApp/TakeawayListModule/Components/Card/CardLines';
import {
  getCardFacts,
  selectCardSettings,
} from '#/YumviaApp/TakeawayListModule/Components/Card/cardFacts';
import { TakeawayDetailsComponent } from '#/YumviaApp/TakeawayListModule/Components/Card/TakeawayDetailsComponent';
import { FILTER_TAKEAWAY_CONSTANTS } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import type { TakeawayListItem } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';

interface TakeawayListCardProps {
  readonly screenName: string;
  readonly item: TakeawayListItem;
  readonly storeName?: string;
  readonly storeLogo?: string;
  /**
   * Applies to the row inside the frame, not to the frame itself. With the default of 60 the card
   * is at least 60 + 2 × 12 padding + 2 × 1 border = 86 high.
   */
  readonly minHeight?: number;
  readonly style?: StyleProp<ViewStyle>;
  /**
   * memo compares this by reference, so a caller that passes a new function on each render makes
   * its cards render again each time.
   */
  readonly dispatchOpenMenuPage: (takeaway: TakeawayListItem) => void;
}

const viewType = FILTER_TAKEAWAY_CONSTANTS.TAKEAWAY_LIST;

/** A takeaway in short. Branches may share their name, so the card also says where it is. */
export const TakeawayListCard = memo(function TakeawayListCard({
  screenName,
  item,
  storeName = '',
  storeLogo = '',
  minHeight = 60,
  style,
  dispatchOpenMenuPage,
}: TakeawayListCardProps) {
  // The rules read the language and the clock, which the compiler can't see.
  'use no memo';
  // The returned texts are dropped. memo skips a render when the props are equal, so a change of
  // language has to reach the card through a hook it calls itself.
  useTexts();
  const styles = useStyles();
  const settings = useAppSelector(selectCardSettings);
  const orderType = useAppSelector(selectSelectedTAOrderType);
  // Spread into CardLines as well, so the lines get the same item, view type and order type that
  // the facts were worked out from.
  const view = { item, viewType, filterByType: orderType };
  const facts = getCardFacts(view, settings);
  const named = { screenName, itemName: storeName };
  const open = () => dispatchOpenMenuPage(item);

  // Only fingers and pointers press the frame; keys and screen readers take the name inside.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
      onPress={open}
    >
      <View style={[styles.row, { minHeight }]}>
        {isNonEmptyString(storeLogo) && (
          <K3VFastImage
            source={{ uri: storeLogo }}
            accessible={false}
            resizeMode="contain"
            style={styles.logo}
          />
        )}
        <View style={styles.facts}>
          <TakeawayDetailsComponent
            {...named}
            storeId={item.id}
            town={item.town}
            slugName={item.slug_name}
            rating={item.rating ?? false}
            reviews={item.total_reviews}
            feedback={item.feedback}
            externalLinks={settings.externalLinks}
            isOrderTypeEnabled={facts.isOrderTypeEnabled}
            onOrderNowPress={open}
          />
          {item.town ? <K3VText style={styles.town}>{item.town}</K3VText> : null}
          <CardLines {...named} {...view} facts={facts} settings={settings} />
        </View>
      </View>
    </Pressable>
  );
});

/**
 * In `facts`, `minWidth: 0` lets the column shrink beside the logo, so long text wraps instead of
 * widening the row.
 */
const useStyles = makeStyles((colors) => ({
  card: {
    padding: 12,
    borderWidth: 1,
    borderColor: colors.imageBorder,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(0,0,0,0.08)',
  },
  pressed: { opacity: 0.85 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  logo: {
    width: 60,
    height: 60,
    borderWidth: 1,
    borderColor: colors.imageBorder,
    borderRadius: 6,
  },
  town: { ...typography('REGULAR', 13, 18), color: colors.textGrey },
  facts: { flex: 1, minWidth: 0, gap: 3 },
}));
