/*
 * Provides the two buttons that end a profile form: one that saves a user's changes, and one that
 * lets a guest continue. Both leave the action to the onPress of their parent. The guest button
 * takes its busy state and the order type from the store and picks its title from them and its
 * props.
 */
import { isCollectionOrderType } from '#/AppModules/OrderManagementModule/Utils/orderTypeWords';
import { PayButton } from '#/AppModules/QuickCheckoutModule/Components/Payment/PayButton';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { VIEW_ID } from '../../ProfileViewIds';

interface UpdateButtonProps {
  readonly screenName: string;
  readonly title: string;
  readonly isSmall?: boolean;
  readonly onPress: () => void;
}

export function UpdateButton({ screenName, title, isSmall = false, onPress }: UpdateButtonProps) {
  // Later styles win, so a small button is 100 wide with a radius of 4, yet keeps the height of 50
  // from the base style.
  const styles = useStyles();
  return (
    <K3VButton
      screenName={screenName}
      id={VIEW_ID.UPDATE}
      title={title}
      uppercase
      style={[styles.update, isSmall && styles.small]}
      buttonTextStyle={styles.updateText}
      onPress={onPress}
    />
  );
}

interface GuestButtonProps {
  readonly isGuestLogin?: boolean;
  readonly isOnWayToPay?: boolean;
  readonly onPress: () => void;
}

/** Lets a guest go on, once he is known not to be banned. */
export function GuestButton({ isGuestLogin, isOnWayToPay, onPress }: GuestButtonProps) {
  const texts = useTexts();
  const isWide = useIsWide();
  // The loader is driven by the profile state and not by the press itself, so whatever runs the
  // check has to set and clear this flag.
  const isBusy = useAppSelector(({ profileState }) => profileState.showGuestLoader);
  const isCollection = isCollectionOrderType(useAppSelector(selectOrderType));
  // The order of the checks matters. A guest login reads CONTINUE even on the way to pay, and the
  // way to pay wins over the order type: a collection order on its way to payment reads
  // CONTINUE_TO_PAYMENT. The order type decides when neither flag is set.
  function title() {
    if (isGuestLogin) return texts.CONTINUE;
    if (isOnWayToPay) return texts.CONTINUE_TO_PAYMENT;
    return isCollection ? texts.CONTINUE_TO_ORDER : texts.CONTINUE;
  }
  return (
    <PayButton
      guestUser
      type="guest"
      title={title()}
      showLoader={isBusy}
      isLandscapeDevice={isWide}
      onPress={onPress}
    />
  );
}

const useStyles = makeStyles((colors) => ({
  update: { width: '100%', height: 50, borderRadius: 8 },
  small: { width: 100, borderRadius: 4 },
  updateText: { ...typography('BOLD', 14), letterSpacing: 1.57, color: colors.buttonTextColor },
}));
