import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { GORUP_ORDER_CRAETOR_POPUP_HEIGHT } from '#/AppModules/MenuModule/MenuConstants';
import { selectUserProfile } from '#/AppModules/ProfileModule/ProfileSelectors';
import processing from '#/K3VBaseModule/Images/Animations/processing.json';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { Modal } from '#/K3VBaseModule/UI/CustomUI/Modal/Modal';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { copyToClipboard } from '#/K3VBaseModule/Utils/DeviceActions';
import { safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { Animation } from '#/platform/ui/animation';
import { cancelGroupOrderAction, createGroupOrder } from '../../BasketGroupActions';
import { selectGroupName, selectGroupOrderLoader } from '../../BasketGroupSelectors';
import { handleBackCheckout } from '../Basket/leaveBasket';
import { GroupOrderingInviteView } from './GroupOrderingInviteView';
import { GroupOrderingModal } from './GroupOrderingModal';
import { GroupOrderingShareView } from './GroupOrderingShareView';
import { useGroupOrderingStyle } from './groupOrderingStyle';
import { HeaderView } from './HeaderView';
import { selectMenuAddress, selectOwnGroupHere } from './invitation';

const screenName = SCREEN_OPTIONS.GROUP_ORDERING.route_name;

interface FooterViewProps {
  readonly positiveButtonText: string;
  readonly positiveButtonClick: () => void;
  /** Only a group that is open can be cancelled. */
  readonly hideGroupOrderModal?: () => void;
}

function FooterView(props: FooterViewProps) {
  const { positiveButtonText, positiveButtonClick, hideGroupOrderModal } = props;
  const styles = useGroupOrderingStyle();
  const texts = useTexts();
  const isProcessing = useAppSelector(selectGroupOrderLoader);
  if (isProcessing) {
    return (
      <View role="status" style={styles.processing}>
        <Animation source={processing} style={styles.animation} />
        <K3VText style={styles.processingText}>{texts.PROCESSING.toUpperCase()}</K3VText>
      </View>
    );
  }
  return (
    <View style={styles.buttons}>
      {hideGroupOrderModal && (
        <K3VButton
          screenName={screenName}
          id="cancel_group"
          mode="outlined"
          uppercase
          title={texts.GO_CANCEL_POPUP_PROCEED}
          style={[styles.button, styles.outlined]}
          buttonTextStyle={styles.outlinedText}
          onPress={hideGroupOrderModal}
        />
      )}
      <K3VButton
        screenName={screenName}
        id="proceed"
        uppercase
        title={positiveButtonText}
        style={styles.button}
        buttonTextStyle={styles.buttonText}
        onPress={positiveButtonClick}
      />
    </View>
  );
}

/** Where a group order is opened, its link sent, and the group cancelled. */
export function CreatorModal({ navigation }: ScreenProps<'group_ordering_modal'>) {
  const texts = useTexts();
  const store = useAppStore();
  const isWide = useIsWide();
  const group = useAppSelector(selectOwnGroupHere);
  const heldName = useAppSelector(selectGroupName);
  const takeaway = useAppSelector((state) => selectStoreConfigResponse(state)?.name);
  const firstName = useAppSelector((state) => selectUserProfile(state)?.first_name);
  const [name, setName] = useState(
    firstName ? texts.formatString(texts.GO_GROUP_ORDER_OF, firstName) : texts.GO_GROUP_ORDER,
  );
  const [isCancelling, setIsCancelling] = useState(false);
  const close = () => void handleSafeGoBack(navigation);

  const link = safeStringValue(group?.shortUrl);
  useEffect(() => {
    if (isWide && link) void copyToClipboard(link);
  }, [isWide, link]);

  const shared = group && {
    groupURL: link,
    message: texts.formatString(
      texts.GO_SHARE_MESSAGE,
      heldName ?? name,
      safeStringValue(takeaway),
      link,
    ),
  };
  return (
    <>
      <Modal
        visible={!isCancelling}
        requestClose={close}
        animationType="fade"
        height={GORUP_ORDER_CRAETOR_POPUP_HEIGHT}
        screenName={screenName}
        aria-label={texts.GO_GROUP_ORDER}
        header={() => <HeaderView handleCloseModal={close} />}
        footer={
          shared ? (
            <FooterView
              hideGroupOrderModal={() => setIsCancelling(true)}
              positiveButtonText={texts.GO_CONTINUE}
              positiveButtonClick={() => (isWide ? handleBackCheckout({ store }) : close())}
            />
          ) : (
            <FooterView
              positiveButtonText={texts.GO_INVITE}
              positiveButtonClick={() =>
                store.dispatch(createGroupOrder(selectMenuAddress(store.getState()), name))
              }
            />
          )
        }
      >
        {shared ? (
          <GroupOrderingShareView {...shared} isLandScapeScreen={isWide} />
        ) : (
          <GroupOrderingInviteView groupName={name} onChangeName={setName} />
        )}
      </Modal>
      <GroupOrderingModal
        visible={isCancelling}
        headerText={texts.GO_CANCEL_POPUP_HEADER}
        contentText={texts.GO_CANCEL_POPUP_CONTENT}
        footerNegativeButtonText={texts.GO_CANCEL_POPUP_CANCEL}
        footerNegativeButtonClick={close}
        footerPositiveButtonText={texts.GO_CANCEL_POPUP_PROCEED}
        footerPositiveButtonClick={() => {
          store.dispatch(cancelGroupOrderAction());
          close();
        }}
      />
    </>
  );
}
