/*
 * Wraps the table chooser in a modal whose visibility belongs to the caller. A press on the
 * backdrop, a close request and a chosen table all end in the same `closeDineInModal`, and nothing
 * closes until the caller changes `showDineInModal`.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { DineInComponent } from './DineInComponent';

interface DineInModalProps {
  readonly showDineInModal: boolean;
  readonly closeDineInModal: () => void;
}

/** Changes the table of an order. */
export function DineInModal({ showDineInModal, closeDineInModal }: DineInModalProps) {
  const texts = useTexts();
  return (
    <K3VModalWrapper
      isVisible={showDineInModal}
      animationType="fade"
      aria-label={texts.SELECT_BELOW}
      onBackdropPress={closeDineInModal}
      onRequestClose={closeDineInModal}
    >
      <DineInComponent isFromModal closeDineInModal={closeDineInModal} />
    </K3VModalWrapper>
  );
}
