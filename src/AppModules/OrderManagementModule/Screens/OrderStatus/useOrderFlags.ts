import { useCallback, useState } from 'react';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import type { OrderScreenFlag } from '../../Utils/orderScreenProps';

export type OrderStatusFlag = OrderScreenFlag | 'showCancelOrder' | 'isInteractingWithMap';
type Flags = Readonly<Record<OrderStatusFlag, boolean>>;

const AT_FIRST: Flags = {
  showTracking: false,
  smsChecked: true,
  emailChecked: true,
  showReceiveOffersPopup: false,
  showItemsSubstitutedPopup: false,
  showCancelOrder: false,
  isInteractingWithMap: false,
};

const NOT_SUBSCRIBED = 'NO';

/** What the page and its widgets switch on and off. */
export function useOrderFlags() {
  const [flags, setFlags] = useState(AT_FIRST);
  const setFlag = useCallback((name: OrderStatusFlag, value: boolean) => {
    setFlags((held) => (held[name] === value ? held : { ...held, [name]: value }));
  }, []);

  // Whoever gets no offers at all is asked whether he wants some, once for each state of his profile.
  const profile = useAppSelector(selectUserResponse);
  const [seen, setSeen] = useState<typeof profile>(null);
  if (profile && profile !== seen) {
    setSeen(profile);
    const { is_subscribed_sms: sms, is_subscribed_email: email } = profile;
    setFlag('showReceiveOffersPopup', sms === NOT_SUBSCRIBED && email === NOT_SUBSCRIBED);
  }
  return { flags, setFlag };
}
