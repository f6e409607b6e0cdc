/*
 * Lists the receipt lines that were replaced, each with what was ordered, an arrow and what came
 * instead. getSubstitutedItemList is asked twice about a line's misc: first by the list, to leave
 * out lines for which it returns nothing, then by the row, to get the delivered items.
 */
import { ScrollView } from 'react-native';
import { getItemQuantityText } from '#/AppModules/MenuModule/Utils/itemNames';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { OrderReceipt } from '../../OrderManagementModels';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { getSubstitutedItemList } from '../../Utils/substitutions';
import { useItemSubstitutedInfoStyle } from './itemSubstitutedInfoStyle';

/**
 * One entry of the receipt's item array; null and undefined are stripped from the field first, so
 * that it can be indexed.
 */
type ReceiptLine = NonNullable<OrderReceipt['item']>[number];

interface SubstitutedLineProps {
  readonly line: ReceiptLine;
  readonly screenName: string;
}

/** "3x Cola → 2x Cola, 1x Lemonade" */
function SubstitutedLine({ line, screenName }: SubstitutedLineProps) {
  const styles = useItemSubstitutedInfoStyle();
  const { OUT_OF_STOCK_TEXT } = useTexts();
  // The list has already dropped lines without a result, so the empty fallback matters only if a
  // row is rendered from elsewhere.
  const delivered = getSubstitutedItemList(line.misc) ?? [];
  // An item out of stock keeps its quantity but shows the general text instead of its name. Commas
  // go between items only: of two delivered, the one at 0 gets a comma and the one at 1 doesn't.
  return (
    <K3VText style={styles.line}>
      <K3VText screenName={screenName} id={VIEW_ID.ORIGINAL_ITEM}>
        {`${getItemQuantityText(line.quantity)}${line.name}`}
      </K3VText>{' '}
      <K3VIcon icon={FONT_ICON.RIGHT_ARROW_2} size={15} />{' '}
      {delivered.map(({ quantity, name, isOutOfStock }, at) => (
        <K3VText key={at} screenName={screenName} id={VIEW_ID.SUBSTITUTED_ITEM}>
          <K3VText style={styles.quantity}>{getItemQuantityText(quantity)}</K3VText>
          {isOutOfStock ? OUT_OF_STOCK_TEXT : name}
          {at < delivered.length - 1 && ', '}
        </K3VText>
      ))}
    </K3VText>
  );
}

interface SubstitutedLinesProps {
  readonly receipt: OrderReceipt | null;
  readonly screenName: string;
}

/** The receipt's changed lines, as ordered and as delivered. */
export function SubstitutedLines({ receipt, screenName }: SubstitutedLinesProps) {
  const styles = useItemSubstitutedInfoStyle();
  const lines = safeArray(receipt?.item);
  // flatMap lets one receipt line yield a row with its divider, or nothing at all. The keys use
  // the line's index in the whole receipt, so they stay unique whichever lines are left out.
  return (
    <ScrollView style={styles.list} showsVerticalScrollIndicator={false}>
      {lines.flatMap((line, index) =>
        getSubstitutedItemList(line.misc)
          ? [
              <SubstitutedLine key={`item_${index}`} line={line} screenName={screenName} />,
              index < lines.length - 1 && <K3VDivider key={`divider_${index}`} />,
            ]
          : [],
      )}
    </ScrollView>
  );
}
