/*
 * Draws a checkbox for paying from the wallet, with the wallet's balance at the other end of the
 * row. It is fully controlled: the tick shows checkedState, and a press just calls the parent.
 */
import { View } from 'react-native';
import { PBL_VIEW_ID } from '#/AppModules/QuickCheckoutModule/PayByLinkConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { K3VCheckBox } from '#/K3VBaseModule/UI/CustomUI/K3VCheckBox/K3VCheckBox';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';

interface YumviaWalletComponentProps {
  readonly screenName: string;
  /**
   * Shown rounded behind the currency, also when the box is disabled, so the customer can still
   * see what the wallet holds.
   */
  readonly walletBalance: LooseNumber;
  readonly currency: LooseNumber | Missing;
  /**
   * Changes nothing by itself; the tick moves once the parent passes a new value.
   */
  readonly checkedState: boolean;
  readonly walletDisabled: boolean;
  /**
   * Gets no argument, so the parent has to work out the new state from the one it holds.
   */
  readonly handleWalletSelection: () => void;
}

/** Ticked, the wallet pays the order. */
export function YumviaWalletComponent({
  screenName,
  walletBalance,
  currency,
  checkedState,
  walletDisabled,
  handleWalletSelection,
}: YumviaWalletComponentProps) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <View style={styles.row}>
      <K3VCheckBox
        screenName={screenName}
        id={PBL_VIEW_ID.WALLET_ID}
        label={texts.YUMVIA_WALLET}
        status={checkedState}
        disabled={walletDisabled}
        onPress={handleWalletSelection}
      />
      <K3VText
        style={styles.balance}
      >{`${currency ?? ''}${getRoundedAmount(walletBalance)}`}</K3VText>
    </View>
  );
}

/**
 * The space between pushes the balance to the right edge of a row that is centred at 95% of the
 * width.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'space-between',
    width: '95%',
    minHeight: 40,
  },
  balance: { ...typography('REGULAR', 16), textAlign: 'right', color: colors.textMain },
}));
