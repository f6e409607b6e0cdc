/*
 * Lays out the in-app payment of a linked order: the takeaway's header with the total, the wallet
 * box, an entry for a new card and the checkout button. The checkout object from useLinkedCheckout
 * holds the payment state and the actions, and this view only maps them to its controls. The
 * takeaway's details, the app's name and the wallet balance are read from the store.
 */
import { ScrollView } from 'react-native';
import { SCREEN_NAME } from '#/AppModules/QuickCheckoutModule/QuickCheckoutViewIds';
import { selectWalletBalance } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { column } from '#/K3VBaseModule/UI/Theme/column';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getTAURL } from '#/YumviaApp/TakeawayListModule/Utils/takeawayFields';
import { CheckoutBottomButton } from '../../Components/InApp/CheckoutBottomButton';
import { PaymentTitleHeader } from '../../Components/InApp/PaymentTitleHeader';
import { YumviaWalletComponent } from '../../Components/InApp/YumviaWalletComponent';
import type { LinkedCheckout } from './useLinkedCheckout';

const screenName = SCREEN_NAME.PBL_PAGE_PAYMENT;

/** The order of an in-app link, paid in the app. */
export function NativeView({ checkout }: { readonly checkout: LinkedCheckout }) {
  const styles = useStyles();
  // Gives the header its picture: the logo address, the thumbnail address and the app's name all
  // go to getTAURL, which settles on one source.
  const takeaway = useAppSelector(selectStoreConfigResponse);
  const appName = useAppSelector(({ appState }) => appState.initialConfigWeb?.franchise?.name);
  // A missing balance is shown as 0.00, so the wallet box has an amount to display from the first
  // render.
  const balance = useAppSelector(selectWalletBalance);
  // One flag for the whole view: during a payment the card entry is disabled and faded, and the
  // checkout button is told that it is busy.
  const { isPaying, order } = checkout;
  // The order may not be there yet; currency and total are then undefined, and the rest of the
  // view still renders.
  const { currency, total } = order ?? {};
  // The button sits outside the ScrollView, so it stays in view while the content scrolls. Its
  // checkout action is wrapped to be called without arguments, because the first parameter of
  // handleCheckoutButtonAction is the CVV that YumviaPaybyLinkPaymentScreen passes in after asking
  // for it.
  return (
    <>
      <ScrollView contentContainerStyle={styles.column}>
        <PaymentTitleHeader
          screenName={screenName}
          sourceUrl={getTAURL(takeaway?.setting?.logo_url, takeaway?.thumbnail_url, appName)}
          currency={currency}
          total={total}
        />
        <YumviaWalletComponent
          screenName={screenName}
          walletBalance={balance || '0.00'}
          currency={currency}
          checkedState={checkout.walletChecked}
          walletDisabled={checkout.walletDisabled}
          handleWalletSelection={checkout.handleWalletSelection}
        />
        {checkout.takesCards && (
          <K3VTouchableOpacity
            screenName={screenName}
            id="add_card"
            disabled={isPaying}
            style={[styles.addCard, isPaying && styles.faded]}
            onPress={checkout.handleNewCardItemSelection}
          >
            <K3VText style={styles.addCardText}>+ Add Card</K3VText>
          </K3VTouchableOpacity>
        )}
      </ScrollView>
      <CheckoutBottomButton
        screenName={screenName}
        isSwipeDisable={!checkout.canCheckout}
        isBusy={isPaying}
        showBuyWithButton={checkout.offersSheet}
        onCheckoutClicked={() => checkout.handleCheckoutButtonAction()}
        onBuyWithClicked={checkout.handleBuyWithPayAction}
      />
    </>
  );
}

/**
 * The shared column layout is spread first, so the gap and paddings set after it win over any of
 * the same name.
 */
const useStyles = makeStyles((colors) => ({
  column: {
    ...column,
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 24,
  },
  // Below the wallet's box.
  addCard: {
    width: '95%',
    alignSelf: 'center',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 8,
  },
  faded: { opacity: 0.5 },
  addCardText: { ...typography('SEMI_BOLD', 16), color: brandText(colors) },
}));
