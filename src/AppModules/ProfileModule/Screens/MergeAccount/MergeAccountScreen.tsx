/*
 * Puts the question of merging to the user and turns the answer into one of two actions. The parts
 * below report presses through callbacks, while this screen alone holds whether the consent sheet
 * and the confirmation are open. Back in the header, the device's back button and the backdrop
 * don't leave at once: they open the confirmation, and its Yes takes the same path as the button
 * that keeps the accounts apart.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { usePageLock } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/usePageLock';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { onHardwareBack } from '#/platform/device/hardwareBack';
import { onClickMergeButton, onClickMergeCancelButton } from '../../OtpActions';
import { selectAssociatedAccounts } from '../../ProfileSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../ProfileViewIds';
import { AccountList } from './AccountList';
import { ConsentSheet } from './ConsentSheet';
import { MergeButtons } from './MergeButtons';
import { MergeInfo } from './MergeInfo';
import { useMergeStyles } from './useMergeStyles';

const SCREEN = SCREEN_NAME.MERGE_ACCOUNT;

/** Asks whether the other accounts with the proved phone number are to become one with this one. */
export default function MergeAccountScreen({
  navigation,
  route,
}: ScreenProps<'merge_account_modal'>) {
  // The screen may be opened without params; the flag is then false. It goes with both answers.
  const { isUpdateProfile = false } = route.params ?? {};
  const texts = useTexts();
  const styles = useMergeStyles();
  const dispatch = useAppDispatch();
  const associatedAccounts = useAppSelector(selectAssociatedAccounts);
  const [showsConsent, setShowsConsent] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);

  usePageLock(true);
  // A layout effect, so that the title and the guarded back button are in place before the screen
  // is painted. It runs again when the texts change, for instance with the language.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerTitle: texts.MERGE_ACCOUNT,
        onBackPress: () => setIsLeaving(true),
      }),
    [navigation, texts],
  );
  // The effect returns what onHardwareBack gives it, which React calls as the cleanup when the
  // screen goes. No dependencies are needed, as a state setter stays the same.
  useEffect(
    () =>
      onHardwareBack(() => {
        setIsLeaving(true);
        // Tells that the press was dealt with, so that it doesn't also leave the screen behind the
        // confirmation.
        return true;
      }),
    [],
  );

  // Closes the sheet but doesn't navigate: the screen stays, and its buttons show from the store
  // that the merge is under way.
  function merge() {
    setShowsConsent(false);
    dispatch(onClickMergeButton(isUpdateProfile));
    trackEvent(SEGMENT_EVENTS.INTIALIZED_MERGE_EVENT, { associatedAccounts, isUpdateProfile });
  }

  // Reached from the button and from Yes in the confirmation, hence both overlays are closed.
  // Going back comes before the dispatch, so the handling of the cancellation starts when this
  // screen has already been asked to leave.
  function keepApart() {
    setShowsConsent(false);
    setIsLeaving(false);
    handleSafeGoBack(navigation);
    dispatch(onClickMergeCancelButton(isUpdateProfile));
    trackEvent(SEGMENT_EVENTS.CANCEL_MERGE_EVENT, { associatedAccounts, isUpdateProfile });
  }

  return (
    <ModalWrapper
      webType={MODAL_TYPES.OTHERS}
      containerStyle={styles.frame}
      onBackdropPress={false}
      customBackDropPress
      backDropPressAction={() => setIsLeaving(true)}
      aria-label={texts.MERGE_ACCOUNT}
    >
      <K3VView screenName={SCREEN} id={VIEW_ID.MERGE_ACCOUNT_MODAL} style={styles.page}>
        <MergeInfo onPress={() => setShowsConsent(true)} />
        <AccountList />
        <MergeButtons onMerge={merge} onKeepApart={keepApart} />
      </K3VView>
      <ConsentSheet isVisible={showsConsent} onClose={() => setShowsConsent(false)} />
      <K3VModal
        isVisible={isLeaving}
        screenName={SCREEN}
        descriptionId={VIEW_ID.CONFIRM_POPUP}
        description={texts.MERGE_ACCOUNT_BACK_CLICK}
        positiveButtonText={texts.YES}
        positiveButtonClicked={keepApart}
        negativeButtonText={texts.NO}
        negativeButtonClicked={() => setIsLeaving(false)}
        requestClose={() => setIsLeaving(false)}
      />
    </ModalWrapper>
  );
}
