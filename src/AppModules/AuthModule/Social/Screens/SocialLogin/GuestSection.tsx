import { type RefObject, useState } from 'react';
import { Keyboard, type ScrollViewInstance } from 'react-native';
import { selectGroupParticipantName } from '#/AppModules/BasketModule/BasketGroupSelectors';
import { isGuestCheckoutEnabled } from '#/AppModules/BasketModule/Utils/customers';
import { GuestLogin } from '#/AppModules/ProfileModule/Screens/Profile/GuestLogin';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectFranchiseGuestLginEnabled } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Separator } from '#/K3VBaseModule/UI/CustomUI/Separator/Separator';
import { SCREEN_NAME, VIEW_ID } from '../../../AuthConstants';
import { Accordion } from '../../Components/Accordion';

const FOCUS_AFTER = 20;

interface GuestSectionProps {
  readonly scrollViewRef: RefObject<ScrollViewInstance | null>;
  readonly onOpen: () => void;
}

/** Going on without an account, where guests may order. */
export function GuestSection({ scrollViewRef, onOpen }: GuestSectionProps) {
  const texts = useTexts();
  const isParticipant = Boolean(useAppSelector(selectGroupParticipantName));
  const isFranchiseGuestLoginEnabled = Boolean(useAppSelector(selectFranchiseGuestLginEnabled));
  const isCustomerGuestLoginEnabled = useAppSelector(selectStoreConfigResponse)?.GUEST_CHECKOUT;
  const [isFormInFront, setIsFormInFront] = useState(false);

  function open() {
    onOpen();
    setTimeout(() => setIsFormInFront(true), FOCUS_AFTER);
  }
  function close() {
    setIsFormInFront(false);
    Keyboard.dismiss();
  }

  const mayOrder = isGuestCheckoutEnabled({
    isFranchiseGuestLoginEnabled,
    isCustomerGuestLoginEnabled,
  });
  if (isParticipant || !mayOrder) return null;
  return (
    <>
      <Separator
        text={`(${texts.OR})`}
        my="md"
        screenName={SCREEN_NAME.SOCIAL_LOGIN_SCREEN}
        id={VIEW_ID.OR_TEXT}
      />
      <Accordion
        title={texts.GUEST_HEADER_CONTINUE}
        scrollViewRef={scrollViewRef}
        onOpen={open}
        onClose={close}
      >
        <GuestLogin firstNameRef={isFormInFront} />
      </Accordion>
    </>
  );
}
