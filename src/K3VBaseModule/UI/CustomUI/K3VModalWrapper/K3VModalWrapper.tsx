import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { K3VCustomStatusBar } from '../K3VStatusBar/K3VCustomStatusBar';
import { ModalPresentation, type ModalPresentationProps } from './ModalPresentation';

/** The kit's modal for any content. */
export function K3VModalWrapper({ backdropColor, ...rest }: ModalPresentationProps) {
  const { overlay } = useColors();
  return (
    <>
      {rest.isVisible === true && <K3VCustomStatusBar isModal />}
      <ModalPresentation {...rest} backdropColor={backdropColor ?? overlay} />
    </>
  );
}
