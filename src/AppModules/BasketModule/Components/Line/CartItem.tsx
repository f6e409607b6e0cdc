/*
 * Draws one order line as a basket row, a read-only row or a row to tick as missing. CartItem
 * takes what the store knows from useLineFacts, press() turns that and the flags into touch
 * behaviour, and LineBody becomes a button only if there is something to press. The details sit
 * inside that body, while the bin stands beside it, so that deleting doesn't also open the item.
 * Add-ons are text inside the body, or separate rows below it when the line can be ticked.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { ItemNotes } from '#/AppModules/MenuModule/Components/ItemSheet/ItemNotes';
import { NestedAddonTree } from '#/AppModules/MenuModule/Components/ItemSheet/NestedAddonTree';
import { constructNestedAddonsForBasketReceipt } from '#/AppModules/MenuModule/Utils/AddOns/basketAddOns';
import { getItemQuantityText } from '#/AppModules/MenuModule/Utils/itemNames';
import { getSubstitutedItemList } from '#/AppModules/OrderManagementModule/Utils/substitutions';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import {
  K3VTouchableOpacity,
  type K3VTouchableOpacityProps,
} from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { boolValue, isNonEmptyString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import { SCREEN_NAME } from '../../BasketConstants';
import type { BasketAddOn, BasketLine } from '../../BasketModels';
import { VIEW_ID } from '../../BasketViewIds';
import { getItemMisc } from '../../Utils/itemTexts';
import { AddonsItem } from './AddonsItem';
import { DeleteLine } from './DeleteLine';
import { editLine } from './editLine';
import { LineLabels } from './LineLabels';
import { LineTitle } from './LineTitle';
import { useLineFacts } from './lineFacts';
import { useLineStyle } from './lineStyle';
import { Substitutions } from './Substitutions';

const screenName = SCREEN_NAME.BASKET_SCREEN;

export interface CartItemProps {
  /** Of the basket, a receipt or an order behind a pay link. */
  readonly data: BasketLine & { readonly isSelected?: boolean };
  /** Nothing can be changed here. */
  readonly viewMode?: boolean;
  /**
   * Brings the larger text, the deals and the quantity warning. It doesn't decide whether there is
   * a bin: only viewMode takes that away.
   */
  readonly isFromBasket?: boolean;
  /** The line and its add-ons can be ticked as missing. */
  readonly isMissItems?: boolean;
  /**
   * Used only together with isMissItems, where the check box is disabled without it. Elsewhere a
   * press goes to editLine and this is not called.
   */
  readonly onPress?: () => void;
  /**
   * Reaches the add-on rows, which are drawn only with isMissItems.
   */
  readonly addonOnPress?: (addOn: BasketAddOn, lineId?: LooseNumber) => void;
  /** An order that was placed again has filled the basket. */
  readonly isFromReorder?: boolean;
}

function AddOnText({ addons }: Pick<BasketLine, 'addons'>) {
  const styles = useLineStyle();
  const trees = constructNestedAddonsForBasketReceipt(addons);
  // Without add-ons there is no text element at all, rather than an empty one that could still
  // take up space.
  if (trees.length === 0) return null;
  return (
    <K3VText webID={VIEW_ID.CART_ITEM_ADDONS} style={styles.addOns}>
      {trees.map((tree, at) => (
        <NestedAddonTree key={at} item={tree} lastElement={at === trees.length - 1} />
      ))}
    </K3VText>
  );
}

function QuantityWarning({ children }: { readonly children: string }) {
  const styles = useLineStyle();
  const { yellow } = useColors();
  return (
    <View style={styles.warning}>
      <K3VIcon icon={FONT_ICON.WARNING} size={20} color={yellow} />
      <K3VText style={styles.warningText}>{children}</K3VText>
    </View>
  );
}

interface LineBodyProps {
  /** Absent where a press does nothing: then it is no button either. */
  readonly press?: K3VTouchableOpacityProps;
  readonly children: ReactNode;
}

/**
 * Both variants get the same id and style, so a line looks the same and can be found the same way
 * whether or not it can be pressed.
 */
function LineBody({ press, children }: LineBodyProps) {
  const { body } = useLineStyle();
  const shared = { screenName, id: VIEW_ID.CART_ITEM_ID, style: body };
  if (!press) return <K3VView {...shared}>{children}</K3VView>;
  return (
    <K3VTouchableOpacity {...shared} {...press}>
      {children}
    </K3VTouchableOpacity>
  );
}

/** One line of an order. In the basket a press changes it, and the bin removes it. */
export const CartItem = memo(function CartItem({
  data: line,
  viewMode = false,
  isFromBasket = false,
  isMissItems = false,
  onPress,
  addonOnPress,
  isFromReorder = false,
}: CartItemProps) {
  const styles = useLineStyle();
  // The store itself rather than a selected value: editLine reads it at the moment of the press,
  // and its changes don't draw the line again.
  const store = useAppStore();
  // With viewMode set, isEditable and showsNotes come back true whatever the store holds, so a
  // receipt is not drawn as frozen and keeps its notes.
  const facts = useLineFacts(line, viewMode);
  const isLarge = isFromBasket || isMissItems;
  const isSelected = Boolean(line.isSelected);
  const substitutions = getSubstitutedItemList(getItemMisc(line));
  // Such a line came with an offer and can't be opened for editing. Its bin still works, because
  // that looks only at facts.isEditable.
  const isOffered = boolValue(line.bogoFree) || boolValue(line.free);

  function press(): K3VTouchableOpacityProps | undefined {
    // Comes before the viewMode test, so that a line can be ticked as missing even where it can't
    // be changed.
    if (isMissItems)
      return { role: 'checkbox', 'aria-checked': isSelected, disabled: !onPress, onPress };
    // viewMode needs its own test here, since facts.isEditable is true in that mode and wouldn't
    // stop the press.
    if (viewMode || isOffered || !facts.isEditable) return undefined;
    return { onPress: () => editLine(store, line) };
  }
  return (
    <>
      <View style={[styles.line, !facts.isEditable && styles.frozen]}>
        <LineBody press={press()}>
          <K3VText
            screenName={screenName}
            id={`${VIEW_ID.ITEM_QUANTITY}_${line.name}`}
            webID={VIEW_ID.ITEM_QUANTITY}
            style={[
              isLarge ? styles.largeQuantity : styles.quantity,
              substitutions && styles.substituted,
            ]}
          >
            {getItemQuantityText(line.quantity)}
          </K3VText>
          <View style={styles.content}>
            <LineTitle
              line={line}
              viewMode={viewMode}
              dualPriceFraction={facts.dualPriceFraction}
              isLarge={isLarge}
              isSubstituted={substitutions !== null}
              check={isMissItems ? isSelected : undefined}
            />
            <LineLabels
              line={line}
              viewMode={viewMode}
              showsPrepTime={facts.showsPrepTime}
              dealItems={isFromBasket ? facts.dealItems : null}
            />
            {!isMissItems && <AddOnText addons={line.addons} />}
            {facts.showsNotes && isNonEmptyString(line.comments) && (
              <ItemNotes isFromBasket screenName={screenName} instructionText={line.comments} />
            )}
            {substitutions && <Substitutions list={substitutions} />}
            {isFromBasket && facts.quantityWarning && (
              <QuantityWarning>{facts.quantityWarning}</QuantityWarning>
            )}
          </View>
        </LineBody>
        {!viewMode && (
          <DeleteLine line={line} disabled={!facts.isEditable} isFromReorder={isFromReorder} />
        )}
      </View>
      {isMissItems &&
        safeArray(line.addons).map((addOn, at) => (
          <AddonsItem key={at} addOn={addOn} itemId={line.id} addonOnPress={addonOnPress} />
        ))}
    </>
  );
}, isDeepEqual);
