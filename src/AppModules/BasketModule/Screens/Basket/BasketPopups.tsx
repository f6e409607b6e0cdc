import { View } from 'react-native';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { YVModal } from '#/K3VBaseModule/UI/CustomUI/YVModal/YVModal';
import { resetBasket } from '../../BasketActions';
import { SCREEN_NAME } from '../../BasketConstants';
import { selectGroupOrderData } from '../../BasketGroupSelectors';
import { VIEW_ID } from '../../BasketViewIds';
import { useBasketScreenStyle } from './basketScreenStyle';
import { handleBackCheckout } from './leaveBasket';
import type { BasketVisit } from './visit';

/** The customer may not order, his group's basket is closed, or he is about to leave the group. */
export type BasketPopup = 'banned' | 'locked' | 'leaving';

interface BasketPopupsProps {
  readonly visit: BasketVisit;
  readonly open?: BasketPopup;
  readonly close: () => void;
}

const screenName = SCREEN_NAME.BASKET_SCREEN;

export function BasketPopups({ visit, open, close }: BasketPopupsProps) {
  const styles = useBasketScreenStyle();
  const texts = useTexts();

  function dropBasket() {
    close();
    visit.store.dispatch(resetBasket());
    handleBackCheckout(visit);
  }
  function leaveGroup() {
    const state = visit.store.getState();
    const { groupId, status } = selectGroupOrderData(state) ?? {};
    trackEvent(SEGMENT_EVENTS.LEAVE_GROUP_ORDER_TAPPED, {
      groupId,
      user_id: selectUserID(state),
      status,
    });
    dropBasket();
  }
  const notice = {
    screenName,
    descriptionId: VIEW_ID.BAN_CUSTOMER_MODAL,
    positiveButtonText: texts.OK,
  };
  return (
    <>
      <K3VModal
        {...notice}
        isVisible={open === 'banned'}
        description={texts.BAN_CUSTOMER_DESCRIPTION}
        requestClose={close}
        positiveButtonClicked={close}
      />
      <K3VModal
        {...notice}
        isVisible={open === 'locked'}
        description={texts.GO_BASKET_LOCK_MSG}
        requestClose={dropBasket}
        positiveButtonClicked={dropBasket}
      />
      <YVModal
        isVisible={open === 'leaving'}
        requestClose={close}
        title={texts.GO_LEAVE_GROUP_HEADER}
        screenName={screenName}
      >
        <View style={styles.leaveContent}>
          <K3VIcon icon={FONT_ICON.INFO_ICON_FILLED} size={24} />
          <K3VText style={styles.leaveText}>{texts.GO_LEAVE_GROUP_CONTENT}</K3VText>
        </View>
        <View style={styles.leaveButtons}>
          <K3VButton
            screenName={screenName}
            id={VIEW_ID.CANCEL_BUTTON_VIEW}
            mode="outlined"
            title={texts.CANCEL}
            onPress={close}
            style={[styles.leaveButton, styles.stayButton]}
            buttonTextStyle={styles.stayText}
          />
          <K3VButton
            screenName={screenName}
            id={VIEW_ID.LEAVE_GROUP_ORDER_MODAL}
            title={texts.GO_LEAVE_GROUP_POPUP_BUTTON}
            onPress={leaveGroup}
            style={styles.leaveButton}
          />
        </View>
      </YVModal>
    </>
  );
}
