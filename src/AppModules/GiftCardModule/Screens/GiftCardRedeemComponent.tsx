import { View } from 'react-native';
import { SCREEN_NAME } from '#/AppModules/BasketModule/BasketConstants';
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { VIEW_ID } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleGoBack, handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { GiftCardDialog } from '../Components/GiftCardDialog';
import { REDEEM_STEPS } from '../GiftCardConstants';
import { useGiftCardPopupStyle } from '../Styles/GiftCardPopupStyle';
import { useOrderPage } from '../Utils/useOrderPage';

const screenName = SCREEN_NAME.BASKET_SCREEN;

/** A second press would close the page below too. */
const PRESS_PAUSE = 1000;

/** Tells how a gift card is redeemed, and leads to where its code can be entered. */
export default function GiftCardRedeemComponent() {
  const styles = useGiftCardPopupStyle();
  const texts = useTexts();
  const hasBasket = useAppSelector((state) => Boolean(selectCartItems(state)?.length));
  const openOrderPage = useOrderPage();

  const leave = useLeadingPress((isRedeeming: boolean) => {
    handleGoBack();
    if (!isRedeeming) return;
    if (hasBasket) handleNavigation('basket');
    else openOrderPage(handleNavigation);
  }, PRESS_PAUSE);

  return (
    <GiftCardDialog
      title={texts.HOW_TO_REDEEM}
      titleId={VIEW_ID.HOW_TO_REDEEM_TEXT}
      closeId={VIEW_ID.GIFT_CARD_POPUP_MODAL_CLOSE_ICON}
      webType={MODAL_TYPES.AUTO}
      onClose={() => leave(false)}
    >
      <View role="list" style={styles.redeemSteps}>
        {REDEEM_STEPS.map(({ text, highlight }, at) => (
          <View key={text} role="listitem" style={styles.redeemTextContainer}>
            <K3VText
              screenName={screenName}
              id={VIEW_ID.GIFT_CARD_REDEEM_STEPS_TEXT_COUNT}
              style={styles.redeemStepsTextStyle}
            >
              {`${at + 1}.`}
            </K3VText>
            <K3VText
              screenName={screenName}
              id={VIEW_ID.GIFT_CARD_REDEEM_STEPS_TEXT}
              style={styles.redeemStepText}
            >
              {texts.formatString(
                texts[text],
                <K3VText style={styles.redeemStepBold}>{highlight && texts[highlight]}</K3VText>,
              )}
            </K3VText>
          </View>
        ))}
      </View>
      <K3VButton
        screenName={screenName}
        id={VIEW_ID.GIFT_CARD_REDEEM_NOW_BUTTON}
        uppercase
        title={texts.REDEEM_NOW}
        color={null}
        style={styles.redeemButton}
        onPress={() => leave(true)}
      />
    </GiftCardDialog>
  );
}
