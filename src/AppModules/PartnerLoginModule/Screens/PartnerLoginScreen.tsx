/*
 * Shows the partner login modal as a full page, open from the first render, with the logo of the
 * first configured partner. Closing hides the modal and then leaves the page.
 */
import { useState } from 'react';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { PartnerLoginModal } from '../Components/PartnerLoginModal';
import { PARTNER_LOGIN_MODAL_FROM } from '../PartnerLoginModels';
import { partnersOf } from '../Utils/partners';

/** The partner's form on a page of its own. */
export default function PartnerLoginScreen({ navigation }: ScreenProps<'partner_login_screen'>) {
  const [isVisible, setIsVisible] = useState(true);
  // Each entry is a key and partner pair; with no partner configured the logo is undefined.
  const logo = useAppSelector(
    (state) => partnersOf(state.appConfiguratorState.stores_for_partner_login)[0]?.[1].image,
  );
  return (
    <PartnerLoginModal
      isVisible={isVisible}
      partnerLogo={logo}
      from={PARTNER_LOGIN_MODAL_FROM.PARTNER_LOGIN_SCREEN}
      onClose={() => {
        setIsVisible(false);
        handleSafeGoBack(navigation);
      }}
    />
  );
}
