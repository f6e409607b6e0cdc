import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { isArrayNonEmpty, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { SCREEN_NAME } from '../../BasketConstants';
import { selectDeliveryAddress } from '../../BasketSelectors';
import { VIEW_ID } from '../../BasketViewIds';
import { useBasketScreenStyle } from './basketScreenStyle';
import { handleCheckoutButtonClicked } from './checkout';
import { type BasketVisit, needsAddress } from './visit';

/** The next step is to say where the order goes. */
function selectShowAddAddress(state: RootState): boolean {
  const { addressResponse } = state.addressState;
  if (!needsAddress(state)) return false;
  if (selectIsGuestUser(state)) return !addressResponse;
  return (
    isArrayNonEmpty(addressResponse?.data) && !isValidElement(selectDeliveryAddress(state)?.id)
  );
}

interface CheckoutBarProps {
  readonly visit: BasketVisit;
  readonly onBanned: () => void;
}

/** Only who has made the basket checks out. */
export function CheckoutBar({ visit, onBanned }: CheckoutBarProps) {
  const styles = useBasketScreenStyle();
  const texts = useTexts();
  const showAddAddress = useAppSelector(selectShowAddAddress);
  return (
    <View style={styles.bar}>
      {/* step3: ViewCartButton */}
      <K3VButton
        screenName={SCREEN_NAME.BASKET_SCREEN}
        id={VIEW_ID.CHECKOUT_BUTTON}
        title={showAddAddress ? texts.ADDRESS_FORM_ADD_ADDRESS : texts.CHECKOUT}
        onPress={() => handleCheckoutButtonClicked(visit, onBanned)}
      />
    </View>
  );
}
