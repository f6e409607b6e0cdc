import { View } from 'react-native';
import { getOfferMessage } from '#/AppModules/BasketModule/Utils/offers';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { plainFigure } from '#/K3VBaseModule/Utils/Formatting';
import { isNonEmptyString, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { OfferBanner } from './OfferBanner';
import type { SheetItem } from './sheetItem';
import type { TaggedData } from './useMenuItemTagedData';

/** What the takeaway's limit on such goods leaves room for. */
function useTagText(tagged: TaggedData, isEditing: boolean): string | null {
  const texts = useTexts();
  const { value, label } = tagged.itemTagesDataDetails ?? {};
  const { remingingItemQty: room, showRemingingItemQty: hasOthers } = tagged.getTagedItemQuantity;
  if (!isValidElement(value) || !isNonEmptyString(label)) return null;
  if (!isEditing && hasOthers && room > 0)
    return texts.formatString(texts.TAGED_ITEM_REMINGING_QTY_ERROR_MESSAGE, room + 1, label);
  return tagged.isTagedItemLimitIsReched
    ? texts.formatString(texts.TAGE_ITEM_LIMIT_ERROR_MESSAGE, plainFigure(value), label)
    : null;
}

interface SheetBannersProps {
  readonly item: SheetItem;
  readonly isEditing: boolean;
  readonly isClosed: boolean;
  /** The item's own limit is reached. */
  readonly isFull: boolean;
  readonly tagged: TaggedData;
}

/** The item's offer, and what keeps one from taking more of it. */
export function SheetBanners({ item, isEditing, isClosed, isFull, tagged }: SheetBannersProps) {
  const styles = useStyles();
  const texts = useTexts();
  const offer = isClosed ? '' : getOfferMessage(item, true, false, texts);
  const limits = [isFull ? texts.MAXIMUM_ITEM_QTY_ERROR : null, useTagText(tagged, isEditing)];
  return (
    <>
      {offer !== '' && <OfferBanner text={offer} />}
      {limits.filter(isNonEmptyString).map((text) => (
        <View key={text} role="status" style={styles.limit}>
          <K3VText style={styles.limitText}>{text}</K3VText>
        </View>
      ))}
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  limit: { paddingVertical: 8, paddingHorizontal: 16, backgroundColor: colors.redLight },
  limitText: { ...typography('BOLD', 13), color: colors.black, textAlign: 'center' },
}));
