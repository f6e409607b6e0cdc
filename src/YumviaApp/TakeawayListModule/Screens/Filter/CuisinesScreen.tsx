/*
 * Puts the cuisine picker in a modal, vertical on the web, and passes on all the screen's props,
 * so the picker can use the navigation itself. The translated title is only the modal's accessible
 * name; nothing here draws it.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { Cuisine } from '../../Components/Cuisine/Cuisine';
import { useListBehind } from './useListBehind';

export default function CuisinesScreen(props: ScreenProps<'cuisine_screen_modal'>) {
  const texts = useTexts();
  useListBehind(props.navigation);
  return (
    <ModalWrapper webType={MODAL_TYPES.WEB_MODAL_VERTICAL} aria-label={texts.CUISINES}>
      <Cuisine {...props} />
    </ModalWrapper>
  );
}
