/*
 * Draws the tips section of the basket: the chips, the tip that is held with its delete button, a
 * line of information and the complaint about a missing tip. `DriverTips` calls `useTipChoice`
 * once and hands the result to the chips, the inline field and the sheet, so that they share one
 * typed amount. A press goes up through `onTipPress` to the store, and the chosen chip and the tip
 * come back down from there. On wide screens the amount is typed in place of the "other" chip,
 * elsewhere in `DriverTipsModal`.
 */
import { Fragment, type RefObject, useState } from 'react';
import { Animated, type ScrollViewInstance, View } from 'react-native';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { TitleView } from '#/AppModules/QuickCheckoutModule/Components/TitleView';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  selectCurrencyFromBasket,
  selectS3Response,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { FormMessage } from '#/K3VBaseModule/UI/Form/FormMessage';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isFranchiseApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { SCREEN_NAME } from '../../BasketConstants';
import { isTipMandatory } from '../../BasketPaymentSelectors';
import { VIEW_ID } from '../../BasketViewIds';
import { isSameTip, offeredPercentages } from '../../Utils/chosenTip';
import { DeleteIconText } from '../List/DeleteIconText';
import { DriverTipsModal } from './DriverTipsModal';
import { useDriverTipsStyle } from './driverTipsStyle';
import { TipAmount } from './TipAmount';
import { TipInput } from './TipInput';
import { TIPS_ELEMENT_ID, useMissingTip } from './useMissingTip';
import { useTipChoice } from './useTipChoice';

/**
 * Taken from the hook itself, so a field that is added to its result reaches the components below
 * without a second declaration.
 */
type Choice = ReturnType<typeof useTipChoice>;

const screenName = SCREEN_NAME.DRIVER_TIP_SCREEN;
/**
 * The middle of a text's key, as in `TIP_INFO_CA_DELIVERY`. Each of the three values needs a text
 * for collection and one for delivery.
 */
const flavour = isYumviaApp() ? 'YV' : isFranchiseApp() ? 'FR' : 'CA';

/**
 * The opacity comes from the same animated value as the shake, so the label blinks between 1 and
 * 0.5 in step with it. It needs an `Animated.View` for that.
 */
function RequiredLabel({ opacity }: { readonly opacity: Animated.AnimatedInterpolation<number> }) {
  const styles = useDriverTipsStyle();
  const { REQUIRED } = useTexts();
  const { borderRed } = useColors();
  return (
    <Animated.View style={[styles.required, { opacity }]}>
      <K3VIcon icon={FONT_ICON.INFO_ICON_UNFILLED} size={20} color={borderRed} />
      <K3VText style={styles.requiredText}>{REQUIRED}</K3VText>
    </Animated.View>
  );
}

/** In place of the chosen "other" chip, where there is room to type. */
function InlineTip({ choice }: { readonly choice: Choice }) {
  const styles = useDriverTipsStyle();
  const texts = useTexts();
  const currency = useAppSelector(selectCurrencyFromBasket);
  // `tip` is what the basket holds and `customTip` is what has been typed. While both are 2.00 the
  // button says EDIT, and after a change to 3 it says ADD. An empty field disables the button, but
  // the keyboard's own key still calls `submit`, which ignores an empty amount.
  const { tip, customTip, setCustomTip, submit } = choice;
  return (
    <View style={[styles.chip, styles.chosenChip, styles.entry]}>
      <K3VText screenName={screenName} id={VIEW_ID.CURRENCY} style={styles.currency}>
        {currency}
      </K3VText>
      <TipInput value={customTip} onChange={setCustomTip} onSubmit={submit} style={styles.amount} />
      <K3VTouchableOpacity
        screenName={screenName}
        id={VIEW_ID.ADD_TIP_BUTTON}
        disabled={!customTip}
        hitSlop={12}
        style={!customTip && styles.disabled}
        onPress={submit}
      >
        <K3VText style={styles.add}>{customTip === tip && tip ? texts.EDIT : texts.ADD}</K3VText>
      </K3VTouchableOpacity>
    </View>
  );
}

function TipChips({ choice, isWide }: { readonly choice: Choice; readonly isWide: boolean }) {
  const styles = useDriverTipsStyle();
  const texts = useTexts();
  const currency = useAppSelector(selectCurrencyFromBasket);
  // Read through the store and not with a selector, so a new country configuration doesn't draw
  // the chips again. It counts from the next mount.
  const { getState } = useAppStore();
  // No chip moves under the customer's finger.
  const [percentages] = useState(() =>
    offeredPercentages(selectS3Response(getState())?.driver_tip),
  );
  const { chosen, customTip, onTipPress } = choice;
  // "No tip" is first and "other" is last, whatever lies between. With 5, 10 and 15 the last
  // position is 4, with 5 and 10 it is 3.
  const chips = [texts.NO_TIP, ...percentages, texts.OTHER_TEXT];
  const last = chips.length - 1;
  // The saved position may come from a shorter list, so the chip is looked up with `isSameTip`: an
  // "other" saved at 3 is found at 4 once a percentage has been added. Without a choice, or
  // without a match, it is -1 and no chip is checked.
  const chosenIndex = chosen
    ? chips.findIndex((item, itemIndex) => isSameTip(chosen, { item, itemIndex }))
    : -1;
  return (
    <K3VView
      screenName={screenName}
      id={VIEW_ID.DRIVER_TIP_WRAPPER}
      role="radiogroup"
      aria-label={texts.ADD_TIP}
      style={[styles.chips, isWide && isWeb() && styles.chipsInRow]}
    >
      {chips.map((item, itemIndex) => {
        const isChosen = chosenIndex === itemIndex;
        const isOther = itemIndex === last;
        // On the chosen "other" chip the typed amount, such as £7.50, takes the place of the word.
        // An empty string falls through to the usual label.
        const amount = isOther && isChosen && customTip ? `${currency}${customTip}` : '';
        // The divider after a chip disappears on both sides of the chosen one: with 2 chosen,
        // those after 1 and 2. It only turns transparent and keeps its width, so the chips don't
        // shift.
        const isBesideChosen = isChosen || chosenIndex === itemIndex + 1;
        return (
          <Fragment key={itemIndex}>
            {isWide && isOther && isChosen ? (
              <InlineTip choice={choice} />
            ) : (
              <TipAmount
                item={item}
                itemIndex={itemIndex}
                label={
                  amount ||
                  (typeof item === 'number' ? texts.formatString(texts.PERCENT, item) : item)
                }
                isChosen={isChosen}
                isWide={isWide}
                onTipPress={onTipPress}
              />
            )}
            {!isOther && (
              <K3VDivider style={[styles.chipDivider, isBesideChosen && styles.hidden]} />
            )}
          </Fragment>
        );
      })}
    </K3VView>
  );
}

interface DriverTipsProps {
  /** The page around it, which shows its top when a tip is missing. */
  readonly scrollViewRef?: RefObject<ScrollViewInstance | null>;
}

/** Where the customer tips the driver, or the restaurant that he collects from. */
export function DriverTips({ scrollViewRef }: DriverTipsProps) {
  const styles = useDriverTipsStyle();
  const texts = useTexts();
  const { textGrey } = useColors();
  const isWide = useIsWide();
  // Narrower than `isWide`: a wide screen outside the web has the inline field too, but its chips
  // stay below the title.
  const isInRow = isWide && isWeb();
  // Has to come before `useTipChoice`, which takes `settle` from it to end the complaint when a
  // chip is pressed or an amount is submitted.
  const missing = useMissingTip(scrollViewRef);
  const choice = useTipChoice(missing.settle);
  const currency = useAppSelector(selectCurrencyFromBasket);
  const isDemanded = useAppSelector(isTipMandatory);
  const isCollection = useAppSelector(
    (state) => selectOrderType(state)?.toLowerCase() === ORDER_TYPE.COLLECTION,
  );

  const title = <TitleView title={texts.ADD_TIP} customViewStyle={styles.title} />;
  // Goes to one of two places below. When `isInRow` changes, the chips get another parent, so
  // React mounts them anew and they read the percentages again.
  const chips = <TipChips choice={choice} isWide={isWide} />;
  // A held tip can be deleted here. Without one, the label appears only if a tip is demanded and
  // no chip is chosen. "No tip" counts as a choice, so it leaves this side empty.
  const side = choice.tip ? (
    <DeleteIconText
      screenName={screenName}
      title={choice.tip}
      iconSize={24}
      rightIconClick={choice.remove}
    />
  ) : (
    isDemanded && !choice.chosen && <RequiredLabel opacity={missing.opacity} />
  );
  // The id on the animated view is the one that `useMissingTip` scrolls to. The error stands
  // outside that view and so doesn't shake. A press on "other" opens the sheet's state on wide
  // screens too, which is why the modal also asks for `!isWide`.
  return (
    <K3VView
      screenName={screenName}
      id={VIEW_ID.ADD_A_TIP_FOR_YOUR_DRIVER_SCREEN}
      style={styles.section}
    >
      <Animated.View
        id={TIPS_ELEMENT_ID}
        style={[
          !missing.isMissing && styles.spaced,
          { transform: [{ translateX: missing.translateX }] },
        ]}
      >
        <View style={isInRow ? styles.row : styles.header}>
          {title}
          {isInRow && chips}
          <View style={isInRow && styles.side}>{side}</View>
        </View>
        {!isInRow && chips}
        <View style={styles.info}>
          <K3VIcon icon={FONT_ICON.INFO_ICON_UNFILLED} size={15} color={textGrey} />
          <K3VText screenName={screenName} id={VIEW_ID.TIP_INFO} style={styles.infoText}>
            {texts[`TIP_INFO_${flavour}_${isCollection ? 'COLLECTION' : 'DELIVERY'}`]}
          </K3VText>
        </View>
      </Animated.View>
      <DriverTipsModal
        modalVisible={choice.isSheetOpen && !isWide}
        customTip={choice.customTip}
        onChangeTip={choice.setCustomTip}
        currency={currency}
        onSubmit={choice.submit}
        onCloseHandler={choice.closeSheet}
      />
      {missing.isMissing && <FormMessage style={styles.error}>{texts.NO_TIP_ERROR}</FormMessage>}
    </K3VView>
  );
}
