/*
 * Adds the custom status bar to `ModalPresentation` while `isVisible` is true; `visible` alone
 * doesn't bring the bar.
 */
import { K3VCustomStatusBar } from '../K3VStatusBar/K3VCustomStatusBar';
import { ModalPresentation, type ModalPresentationProps } from './ModalPresentation';

/** The kit's modal for any content. */
export function K3VModalWrapper(props: ModalPresentationProps) {
  return (
    <>
      {props.isVisible === true && <K3VCustomStatusBar isModal />}
      <ModalPresentation {...props} />
    </>
  );
}
