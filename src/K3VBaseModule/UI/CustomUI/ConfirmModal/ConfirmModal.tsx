/*
 * Shows the age question and turns the answer into basket actions. Opening marks the modal as
 * open. Cancel, the close button and a press on the backdrop only go back; the refusal itself is
 * dispatched when navigation announces the removal of the screen. Agreeing dispatches the consent
 * directly, and a shared flag keeps the removal that follows from counting as a refusal.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  removeLegalItems,
  setIsLegalAgeModalOpen,
  setLegalAgeConsent,
} from '#/AppModules/BasketModule/BasketLineActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '../K3VButton/K3VButton';
import { ModalWrapper } from '../ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '../ModalWrapper/modalKinds';
import { Prompt } from '../Prompt/Prompt';
import { useConfirmModalStyles } from './useConfirmModalStyles';

/** Asks whether the customer is old enough for what is in the basket. */
export default function ConfirmModal({ navigation, route }: ScreenProps<'confirm_modal_modal'>) {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const styles = useConfirmModalStyles();
  const { bottom } = useSafeAreaInsets();
  // A ref and not state, because the listener may run in the same call that sets it, before any
  // new render.
  const isAnswered = useRef(false);
  // The screen may be opened without params; the list is then empty and both ids are null.
  const {
    onAccept,
    isFromReOrder,
    legalItems = [],
    cartID = null,
    storeID = null,
  } = route.params ?? {};

  useEffect(() => {
    dispatch(setIsLegalAgeModalOpen(true));
  }, [dispatch]);

  // However the screen is left, only the agree button is a yes.
  const refuse = useEffectEvent(() => {
    // True after agreeing, or when removal is announced a second time; either way nothing more is
    // dispatched.
    if (isAnswered.current) return;
    isAnswered.current = true;
    // Only a re-order has its items in the cart already.
    if (isFromReOrder) dispatch(removeLegalItems(legalItems, cartID, storeID));
    dispatch(setIsLegalAgeModalOpen(false));
  });
  // The effect event reads the params of the latest render, so the listener needn't be added again
  // when they change.
  useEffect(() => navigation.addListener('beforeRemove', () => refuse()), [navigation]);

  // Dispatches nothing itself, so that every way back shares the one refusal.
  const cancel = () => navigation.goBack();
  function agree() {
    // Has to precede onAccept, which may close the screen and so run refuse; set later, a yes
    // would take re-ordered items out of the cart.
    isAnswered.current = true;
    onAccept?.();
    dispatch(setLegalAgeConsent(true));
    dispatch(setIsLegalAgeModalOpen(false));
  }
  return (
    <ModalWrapper
      webType={MODAL_TYPES.AUTO}
      mobileType={MODAL_TYPES.BOTTOM_SHEET}
      customBackDropPress
      backDropPressAction={cancel}
      aria-label={texts.AGE_RESTRICTED_ITEM}
    >
      <Prompt style={styles.promptContainer}>
        <Prompt.Header styles={styles} onClose={cancel}>
          <Prompt.Title style={styles.title}>{texts.AGE_RESTRICTED_ITEM}</Prompt.Title>
        </Prompt.Header>
        <Prompt.Describtion style={styles.desc}>
          {texts.AGE_RESTRICTED_ITEM_CONTENT}
        </Prompt.Describtion>
        <Prompt.Footer style={[styles.footer, { marginBottom: bottom }]}>
          <K3VButton
            mode="outlined"
            title={texts.CANCEL}
            style={styles.cancelButton}
            buttonTextStyle={styles.buttonTxt}
            onPress={cancel}
          />
          <K3VButton
            title={texts.AGREE}
            style={styles.acceptButton}
            buttonTextStyle={[styles.buttonTxt, styles.confirmBtnText]}
            onPress={agree}
          />
        </Prompt.Footer>
      </Prompt>
    </ModalWrapper>
  );
}
