import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { resetBasket } from '../../BasketActions';
import { SCREEN_NAME } from '../../BasketConstants';
import { selectGroupOrderData } from '../../BasketGroupSelectors';
import { VIEW_ID } from '../../BasketViewIds';
import { GroupOrderingModal } from '../GroupOrder/GroupOrderingModal';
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
        allergyModalStyle={styles.wideNotice}
        description={texts.GO_BASKET_LOCK_MSG}
        requestClose={dropBasket}
        positiveButtonClicked={dropBasket}
      />
      <GroupOrderingModal
        visible={open === 'leaving'}
        height={250}
        headerText={texts.GO_LEAVE_GROUP_HEADER}
        contentText={texts.GO_LEAVE_GROUP_CONTENT}
        footerNegativeButtonText={texts.CANCEL}
        footerNegativeButtonClick={close}
        footerPositiveButtonText={texts.GO_LEAVE_GROUP_POPUP_BUTTON}
        footerPositiveButtonClick={leaveGroup}
      />
    </>
  );
}
