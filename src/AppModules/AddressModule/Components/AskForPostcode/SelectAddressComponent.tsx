import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { showSelectAddressPopupAction } from '#/AppModules/MenuModule/MenuActions';
import { ASK_FOR_POSTCODE_MODAL_CONFIG } from '#/AppModules/MenuModule/MenuConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { ADDRESS_FORM_TYPE } from '../../AddressConstants';
import LocationSearchScreen from '../../Screens/LocationSearch/LocationSearchScreen';

const CONFIG = ASK_FOR_POSTCODE_MODAL_CONFIG;

// The search dims a wide page by its own frame.
const WIDE = {
  backdropColor: CONFIG.transparant_backDropColor,
  animationIn: CONFIG.anitmationIn_fadeInUp,
  animationInTiming: CONFIG.animationInTiming_value,
};
const NARROW = { animationInTiming: CONFIG.animationInTiming_default_value };

/** The location search over a takeaway's menu, for the address that the postcode modal asks for. */
export function SelectAddressComponent({ isVisible }: { readonly isVisible: boolean }) {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const isFocused = useIsFocused();
  const isWide = useIsWide();
  // The browser's "back" leaves it together with the menu.
  useEffect(() => () => void dispatch(showSelectAddressPopupAction(false)), [dispatch]);
  if (!isVisible) return null;
  return (
    <K3VModalWrapper
      {...(isWide ? WIDE : NARROW)}
      isVisible={isFocused}
      aria-label={texts.DELIVERING_T0}
      style={{ margin: 0 }}
      onRequestClose={() => dispatch(showSelectAddressPopupAction(false))}
    >
      <LocationSearchScreen sourceType={ADDRESS_FORM_TYPE.ASK_FOR_POSTCODE_MODAL} />
    </K3VModalWrapper>
  );
}
