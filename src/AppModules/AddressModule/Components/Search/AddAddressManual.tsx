/*
 * Draws a row that looks like a link and opens the address form for typing by hand. A press first
 * clears the manual address and the one taken from a location in the store, then navigates with
 * parameters that tell the form how it was opened. The payment action is only passed through to
 * the form.
 */
import { memo } from 'react';
import type { PaymentAction } from '#/AppModules/BasketModule/BasketPaymentModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleGoBack, handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { resetManualAddress } from '../../AddressActions';
import { ADDRESS_FORM_TYPE } from '../../AddressConstants';
import { VIEW_ID } from '../../AddressViewConstants';
import { resetAddressFromLocationAction } from '../../PlaceActions';
import { linkColor } from './linkColor';

interface AddAddressManualProps {
  readonly screenName: string;
  /**
   * Handed on to the form; without one the form opens for adding an address.
   */
  readonly viewType?: string;
  readonly paymentAction?: PaymentAction | null;
}

/** Opens the empty form, for an address that the search doesn't know. */
export const AddAddressManual = memo(function AddAddressManual({
  screenName,
  viewType = ADDRESS_FORM_TYPE.ADD,
  paymentAction,
}: AddAddressManualProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const isWide = useIsWide();

  // Both resets come before the navigation, so the form doesn't open with what an earlier visit
  // left in the store.
  function openForm() {
    dispatch(resetManualAddress());
    dispatch(resetAddressFromLocationAction());
    // On a wide layout the current screen is left first, so the form takes its place instead of
    // lying on top of it. The other way round, going back would close the form just opened.
    if (isWide) handleGoBack();
    // type is a plain yes or no derived from viewType: true for ADDRESS_FORM_TYPE.QC, false for
    // ADD and the others.
    handleNavigation(SCREEN_OPTIONS.ADD_ADDRESS_FORM_SCREEN.route_name, {
      viewType,
      isManual: true,
      type: viewType === ADDRESS_FORM_TYPE.QC,
      paymentAction,
    });
  }

  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={VIEW_ID.ADD_ADDRESS_VIEW}
      style={styles.row}
      onPress={openForm}
    >
      <K3VIcon icon={FONT_ICON.ADD_CIRCLE} size={24} color={linkColor(useColors())} />
      <K3VText screenName={screenName} id={VIEW_ID.ADD_MANUAL} style={styles.text}>
        {`${useTexts().AddAddressManually}...`}
      </K3VText>
    </K3VTouchableOpacity>
  );
});

/**
 * The row has a minimum height, not a fixed one, so a text that wraps or is enlarged can make it
 * grow. Icon and text both take their colour from linkColor and must stay alike.
 */
const useStyles = makeStyles((colors) => ({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, borderRadius: 8 },
  text: { ...typography('SEMI_BOLD', 15), color: linkColor(colors) },
}));
