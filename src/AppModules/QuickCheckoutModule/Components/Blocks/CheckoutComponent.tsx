/*
 * Puts one of two blocks of the checkout into a CheckoutCard: the time of the order or the details
 * of a guest. The type picks the block, and the card gets the type, the press and the disabled
 * flag unchanged.
 */
import type { RootState } from '#/App/rootReducer';
import { selectGuestUserProfile, selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isEmptyObject } from '#/K3VBaseModule/Utils/Guards';
import { CHECKOUT_DETAILS } from '../../PayByLinkConstants';
import { CheckoutCard } from './CheckoutCard';
import { GuestProfileComponent } from './GuestProfileComponent';
import { ScheduleComponent } from './ScheduleComponent';

const { GET_IT_BY, GUEST_PROFILE } = CHECKOUT_DETAILS;

/**
 * Both halves must hold. A guest whose profile is an empty object gives false, and so does a
 * customer who is no guest; a card of type GUEST_PROFILE is then drawn with nothing inside it.
 */
export const selectHasGuestDetails = (state: RootState): boolean =>
  Boolean(selectIsGuestUser(state)) && !isEmptyObject(selectGuestUserProfile(state));

interface CheckoutComponentProps {
  readonly type: typeof GET_IT_BY | typeof GUEST_PROFILE;
  readonly onPress: () => void;
  readonly disableButton?: boolean;
}

/** The block for the time of the order, or for the details of a guest. */
export default function CheckoutComponent({
  type,
  onPress,
  disableButton,
}: CheckoutComponentProps) {
  const isGuest = useAppSelector(selectHasGuestDetails);
  return (
    <CheckoutCard type={type} disabled={disableButton} onPress={onPress}>
      {type === GET_IT_BY && <ScheduleComponent />}
      {type === GUEST_PROFILE && isGuest && <GuestProfileComponent />}
    </CheckoutCard>
  );
}
