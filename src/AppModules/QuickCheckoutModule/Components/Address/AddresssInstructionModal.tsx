/*
 * Shows a modal in which the delivery instructions of one address are written, changed or removed.
 * The typed text lives in local state, a cleaned copy is worked out on each render, and that copy
 * is what gets compared and saved. Both the buttons and the keyboard's submit key end in send() or
 * in a plain close. Whether the address already had instructions decides the labels, the message
 * and what the left button does.
 */
import { useEffect, useRef, useState } from 'react';
import { type TextInputInstance, View } from 'react-native';
import { updateDeliveryInstructionAction } from '#/AppModules/AddressModule/AddressActions';
import { selectDeliveryInstructionsMaxLimits } from '#/AppModules/AddressModule/AddressConfigSelectors';
import type { AddressRecord } from '#/AppModules/AddressModule/AddressModels';
import { DeliveryInstructionsInput } from '#/AppModules/AddressModule/Components/DeliveryInstructionsInput';
import {
  isUnsendable,
  sanitizeInstructionInput,
} from '#/AppModules/BasketModule/Utils/instructions';
import { useAllergyInstructionModalStyle } from '#/AppModules/MenuModule/Styles/AllergyInstructionModalStyle';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { YVModal } from '#/K3VBaseModule/UI/CustomUI/YVModal/YVModal';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { CHECKOUT_SCREEN } from '../Blocks/CheckoutCard';

/**
 * Milliseconds between mounting and focusing the field, chosen once when the module loads.
 */
const FOCUS_AFTER_MS = isAndroid() ? 300 : 100;

interface AddresssInstructionModalProps {
  readonly deliveryAddress: AddressRecord;
  readonly onClose: () => void;
}

/** What the driver should know to find the door. */
export function AddresssInstructionModal({
  deliveryAddress,
  onClose,
}: AddresssInstructionModalProps) {
  const styles = useAllergyInstructionModalStyle();
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const input = useRef<TextInputInstance>(null);
  const maxLength = useAppSelector(selectDeliveryInstructionsMaxLimits);
  // Missing instructions become '', so a truthy stored means that there is something to update or
  // delete.
  const stored = deliveryAddress.delivery_instructions ?? '';
  const [typed, setTyped] = useState(stored);
  // Runs once per opening. Clearing the timer keeps a modal that is closed within the delay from
  // asking for focus afterwards.
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), FOCUS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  // Sends the address record with the new instructions and closes at once, without waiting for the
  // outcome. The new text comes after the spread, so it replaces the old one. Removal passes ''
  // and no message.
  function send(delivery_instructions: string, message?: string) {
    const { shop_name: _, ...address } = deliveryAddress;
    dispatch(updateDeliveryInstructionAction({ ...address, delivery_instructions }, message));
    onClose();
  }
  const clean = sanitizeInstructionInput(typed);
  const save = () =>
    send(
      clean,
      stored ? texts.DELIVERY_INSTUCTIONS_UPDATE_MESSAGE : texts.DELIVERY_INSTUCTIONS_ADD_MESSAGE,
    );
  // Text that differs from stored just by what cleaning drops is no change: with 'Ring twice'
  // stored, 'Ring twice ' counts as unchanged. Comparing typed as well covers stored text that
  // cleaning itself would alter.
  const isUnchanged = [typed, clean].includes(stored);
  // Untouched text isn't held back, even if it couldn't be sent as it stands.
  const isHeldBack = typed !== stored && isUnsendable(typed);
  // The submit key can't be disabled like the save button, so the same two conditions are tested
  // here. Held-back text leaves the modal open, and unchanged text closes it without a dispatch.
  function submit() {
    if (isHeldBack) return;
    if (isUnchanged) onClose();
    else save();
  }
  const button = {
    screenName: CHECKOUT_SCREEN,
    mode: 'outlined',
    uppercase: true,
    style: styles.deleteButton,
    buttonTextStyle: styles.deleteButtonText,
  } as const;

  // With nothing stored, the left button cancels; otherwise it sends ''. The right button can call
  // save directly because it is disabled for unchanged and held-back text.
  return (
    <YVModal
      isVisible
      mobileBottomPosition
      screenName={CHECKOUT_SCREEN}
      title={texts.INSTRUCTION_FOR_DELIVERY_PERSON}
      requestClose={onClose}
    >
      <DeliveryInstructionsInput
        inputRef={input}
        aria-label={texts.INSTRUCTION_FOR_DELIVERY_PERSON}
        value={typed}
        maxLength={maxLength}
        noteText={
          isCustomerApp()
            ? texts.DELIVERY_INSTRUCTION_NOTE_FOR_CLIENT
            : texts.DELIVERY_INSTRUCTION_NOTE_FOR_FRANCHISE
        }
        onChange={setTyped}
        onSubmitEditing={submit}
      />
      <View style={styles.bottomButton}>
        <K3VButton
          {...button}
          id="remove_instructions"
          title={stored ? texts.DELETE_MY_ACCOUNT_DELETE : texts.CANCEL}
          onPress={() => (stored ? send('') : onClose())}
        />
        <K3VButton
          {...button}
          id="save_instructions"
          title={stored ? texts.UPDATE : texts.ADD}
          disabled={isUnchanged || isHeldBack}
          onPress={save}
        />
      </View>
    </YVModal>
  );
}
