/*
 * Shows the basket's gift card or, without one, the host's row for adding it, and plays confetti
 * when a card is taken. The code and balance come from the gift card state but the amount paid
 * from the bill, so they can arrive at different moments. The confetti watches the loader status
 * by itself and is drawn outside the row, so the switch from the adding row to the card doesn't
 * unmount it.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { resetGiftCardToInit } from '#/AppModules/GiftCardModule/GiftCardActions';
import { useGiftCardPopupStyle } from '#/AppModules/GiftCardModule/Styles/GiftCardPopupStyle';
import { giftCardBalanceMessage } from '#/AppModules/GiftCardModule/Utils/giftCardBalanceMessage';
import { CHECKBOX_STATUS } from '#/AppModules/HomeModule/HomeConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VRadioIcon } from '#/K3VBaseModule/UI/CustomUI/K3VRadioIcon/K3VRadioIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { updateBasketAction } from '../../BasketActions';
import { BASKET_UPDATE_TYPE } from '../../BasketConstants';
import { selectBasketViewResponse } from '../../BasketSelectors';
import { VIEW_ID } from '../../BasketViewIds';
import { Confetti } from '../Confetti/Confetti';

interface GiftCardContainerProps {
  readonly screenName: string;
  /** Draws a row of the host that adds something. */
  readonly renderBasketComponent: (title: string, onPress: () => void) => ReactNode;
  /** Opens the entry of a card. */
  readonly handleOnGiftCardModal: () => void;
}

/**
 * The container keeps renderBasketComponent for itself and passes on the rest.
 */
type AppliedCardProps = Omit<GiftCardContainerProps, 'renderBasketComponent'>;

function AppliedCard({ screenName, handleOnGiftCardModal }: AppliedCardProps) {
  const styles = useGiftCardPopupStyle();
  const { black } = useColors();
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const code = useAppSelector((state) => state.giftCardstate.giftCardCode);
  const balance = useAppSelector((state) => state.giftCardstate.giftCardBalance);
  // This is the part of the balance that the basket uses, which can be less than the balance. It
  // is undefined until the bill carries the card.
  const amount = useAppSelector((state) => selectBasketViewResponse(state)?.gift_card?.value);
  const message = giftCardBalanceMessage(amount, balance, texts);

  // Resetting the card brings the adding row back at once, before the service has answered the
  // update.
  function remove() {
    // The update sends the card that is held, so that goes first.
    dispatch(resetGiftCardToInit());
    dispatch(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
  }
  // The delete button lies beside the card's touchable and not within it, so a press on it doesn't
  // open the entry too. The radio icon is decoration: it is disabled and hidden from screen
  // readers.
  return (
    <View>
      <K3VTouchableOpacity screenName={screenName} onPress={handleOnGiftCardModal}>
        <View style={styles.giftCardCodeWrapper}>
          <K3VText style={styles.giftCardCodeText}>{code}</K3VText>
        </View>
        {message && (
          <>
            <K3VDivider style={styles.messageDivider} />
            <K3VText style={styles.messageWrapper}>{message}</K3VText>
          </>
        )}
      </K3VTouchableOpacity>
      <View aria-hidden style={styles.giftCardRadioIcon}>
        <K3VRadioIcon disabled status={CHECKBOX_STATUS.CHECKED} />
      </View>
      <K3VTouchableOpacity
        screenName={screenName}
        id={VIEW_ID.DELETE_ICON}
        aria-label={`${texts.REMOVE}: ${code}`}
        style={styles.deleteIconWrapper}
        onPress={remove}
      >
        <K3VIcon icon={FONT_ICON.DELETE} size={setFont(20)} color={black} />
      </K3VTouchableOpacity>
    </View>
  );
}

/** Celebrates each card that is taken while the basket is open. */
function GiftCardConfetti() {
  const { confetti } = useGiftCardPopupStyle();
  const isTaken = useAppSelector((state) => state.giftCardstate.loaderStatus);
  const [wasTaken, setWasTaken] = useState(false);
  const [isPlaying, setPlaying] = useState(false);
  // React allows a component to set its own state while rendering, provided a condition ends it.
  // Here wasTaken catches up with isTaken, so the next pass skips the block. Going from false to
  // true starts the confetti, while going back to false just readies it for the next card.
  if (isTaken !== wasTaken) {
    setWasTaken(isTaken);
    if (isTaken) setPlaying(true);
  }
  // Clearing isPlaying at the end unmounts the animation, so the next card starts it from the
  // beginning.
  return <Confetti isPlaying={isPlaying} onEnd={() => setPlaying(false)} style={confetti} />;
}

/** The gift card that helps to pay for the basket, or the row that adds one. */
export function GiftCardContainer({ renderBasketComponent, ...card }: GiftCardContainerProps) {
  const { ADD_GIFT_CARD } = useTexts();
  const styles = useGiftCardPopupStyle();
  const { darkGrey } = useColors();
  // Selecting a boolean means that a change from one code to another doesn't render the container.
  // AppliedCard reads the code for itself.
  const hasCard = useAppSelector((state) => isValidString(state.giftCardstate.giftCardCode));
  return (
    <>
      <View>
        {hasCard ? (
          <AppliedCard {...card} />
        ) : (
          renderBasketComponent(ADD_GIFT_CARD, card.handleOnGiftCardModal)
        )}
        <K3VDivider color={darkGrey} style={styles.allergyContainerDivider} />
      </View>
      {/* Beside the row, so that it falls over the host's whole area. */}
      <GiftCardConfetti />
    </>
  );
}
