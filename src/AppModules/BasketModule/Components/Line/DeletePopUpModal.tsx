/*
 * Presents the line that may be deleted, with its quantity, add-ons and price, above a cancel and
 * a delete button. It holds no state: openModal shows or hides it, and every way out is reported
 * to the owner through one of two callbacks. The cross, the cancel button, the backdrop and the
 * system's close request all end in closeModal, so none of them can delete anything.
 */
import { View } from 'react-native';
import { getItemQuantityText, getName } from '#/AppModules/MenuModule/Utils/itemNames';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { ModalPresentation } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/ModalPresentation';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isArrayNonEmpty, isPriceZero, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { formatAddonsItem } from '#/K3VBaseModule/Utils/Orders';
import { SCREEN_NAME } from '../../BasketConstants';
import type { BasketLine } from '../../BasketModels';
import { VIEW_ID } from '../../BasketViewIds';
import { addonPriceWithItemPriceSum } from '../../Utils/basketAmounts';

interface DeletePopUpModalProps {
  readonly line: BasketLine;
  /**
   * The owner must set this to false after either callback, since the dialog doesn't hide itself.
   */
  readonly openModal: boolean;
  readonly closeModal: () => void;
  /**
   * Reports the choice only. The owner decides whether the line goes now or another question
   * follows.
   */
  readonly onDeleteItem: () => void;
}

const screenName = SCREEN_NAME.BASKET_SCREEN;

/**
 * The box fills the width it is given up to 500 and is centred beyond that: 360 stays 360, while
 * 800 gives a box of 500 in the middle. dialogSurface is spread last, so its values win over those
 * above it. Both buttons have flex 1 and share their row equally, and the texts take what the
 * round close button leaves, so that a long name wraps instead of pushing it out.
 */
const useStyles = makeStyles((colors) => ({
  box: {
    width: '100%',
    maxWidth: 500,
    alignSelf: 'center',
    padding: 20,
    rowGap: 20,
    borderRadius: 12,
    ...dialogSurface(colors),
  },
  top: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 12 },
  texts: { flex: 1, rowGap: 6 },
  name: { ...typography('BOLD', 18, 24), color: colors.textMain },
  addOns: { ...typography('REGULAR', 14, 20), color: colors.textGrey },
  price: { ...typography('SEMI_BOLD', 16, 22), color: colors.textMain },
  close: {
    ...circle(32),
    backgroundColor: colors.greyDark,
  },
  buttons: { flexDirection: 'row', columnGap: 12 },
  button: { flex: 1 },
  cancel: { flex: 1, borderWidth: 1, borderColor: colors.borderColor },
  cancelText: { color: colors.textMain },
}));

/** Shows what is about to leave the basket, and asks once more. */
export function DeletePopUpModal({
  line,
  openModal,
  closeModal,
  onDeleteItem,
}: DeletePopUpModalProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { name, second_language_name, quantity, addons, totalPrice } = line;
  // Sums the line with its add-ons, by the same helper as the price in the basket row, but without
  // passing on whether the line is free.
  const price = addonPriceWithItemPriceSum(addons, totalPrice, quantity);
  // Parts with nothing to say are left out: the quantity appears only above 1, so a single item
  // shows just its name, the add-ons only if there are some, and the price only if it isn't zero.
  return (
    <ModalPresentation
      isVisible={openModal}
      animationType="fade"
      onBackdropPress={closeModal}
      onRequestClose={closeModal}
      aria-label={texts.DELETE_ITEM}
    >
      <View style={styles.box}>
        <View style={styles.top}>
          <View style={styles.texts}>
            <K3VText
              screenName={screenName}
              id={`${name}_${VIEW_ID.ITEM_NAME}`}
              role="heading"
              aria-level={2}
              style={styles.name}
            >
              {safeIntValue(quantity) > 1 && (
                <K3VText screenName={screenName} id={`${VIEW_ID.ITEM_QUANTITY}_${quantity}`}>
                  {getItemQuantityText(quantity)}
                </K3VText>
              )}
              {getName(name, second_language_name)}
            </K3VText>
            {isArrayNonEmpty(addons) && (
              <K3VText screenName={screenName} id={VIEW_ID.ADD_ON_ITEM} style={styles.addOns}>
                {addons.map(formatAddonsItem).join(', ')}
              </K3VText>
            )}
            {!isPriceZero(price) && (
              <K3VText screenName={screenName} id={VIEW_ID.TOTAL_PRICE_ITEM} style={styles.price}>
                {price}
              </K3VText>
            )}
          </View>
          <CloseButton
            screenName={screenName}
            id={VIEW_ID.DELETE_POPUP_MODAL_CLOSE_ICON}
            size={16}
            style={styles.close}
            onPress={closeModal}
          />
        </View>
        <View style={styles.buttons}>
          <K3VButton
            screenName={screenName}
            id={VIEW_ID.CANCEL_BUTTON_VIEW}
            mode="outlined"
            uppercase
            title={texts.CANCEL}
            style={styles.cancel}
            buttonTextStyle={styles.cancelText}
            onPress={closeModal}
          />
          <K3VButton
            screenName={screenName}
            id={VIEW_ID.DELETE_ITEM_BUTTON_VIEW}
            uppercase
            title={texts.DELETE_ITEM}
            style={styles.button}
            onPress={onDeleteItem}
          />
        </View>
      </View>
    </ModalPresentation>
  );
}
