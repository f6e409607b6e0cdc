/*
 * Shows one transaction: its amount in the banner, the facts in a card, the payment card if there
 * is one, and a button for moving the money on. The transaction and its loading state come from
 * one hook fed with the route params; the rules for what may be transferred come from helpers. The
 * banner is drawn in each state, while the first card switches between skeleton, failure with
 * retry, and facts. The button opens the confirmation popup, and the transfer itself is started
 * there. While one runs, the button goes and the date gives way to a placeholder.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AccountWrapper } from '#/AppModules/ProfileModule/Components/AccountWrapper';
import { PAYMENT_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { getOptionLabel } from '#/AppModules/QuickCheckoutModule/Utils/paymentLabels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectCurrencySymbol } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VCustomStatusBar } from '#/K3VBaseModule/UI/CustomUI/K3VStatusBar/K3VCustomStatusBar';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { SkeletonPlaceholder } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { DatePlaceHolder } from '../../Components/DatePlaceHolder';
import { WalletBannerWidget } from '../../Components/WalletBannerWidget';
import { hand } from '../../Components/walletPictures';
import { getWalletFormattedDate, isDebit, plainAmount } from '../../Utils/transactionTexts';
import { canTransfer, hasGoneToCard, isExpired } from '../../Utils/transferRules';
import type { WalletTransaction } from '../../WalletModels';
import { selectIsTransferring } from '../../WalletSelectors';
import { SCREEN_NAME } from '../../WalletViewIds';
import { DetailsCard, DetailsRow } from './DetailsCard';
import { useTransaction } from './useTransaction';

const { CONFIRM_TRANSACTION_MODAL, WALLET } = SCREEN_OPTIONS;

const BAR = { height: 16, marginBottom: 14, borderRadius: 4 };
/**
 * Outside the component because it needs nothing from it; it serves as the way back where the
 * wallet stands beside this page.
 */
const openWallet = () => handleNavigation(WALLET.route_name);

/**
 * Three lines for the up to three facts. The last drops the margin that the spread brings in, so
 * its zero has to come after the spread.
 */
const SKELETON = [
  { ...BAR, width: '60%' },
  { ...BAR, width: '80%' },
  { ...BAR, width: '90%', marginBottom: 0 },
] as const;

/**
 * Rendered only once the transaction is filled in. Each fact is left out with its label if its
 * value is missing, so no label stands without a value.
 */
function Facts({ transaction }: { readonly transaction: WalletTransaction }) {
  const texts = useTexts();
  const isTransferring = useAppSelector(selectIsTransferring);
  const { name, order_id, date: moment } = transaction;
  // The list's rows pass false here for their form of the date. An empty result drops the whole
  // row, and with it the placeholder for a running transfer.
  const date = getWalletFormattedDate(moment, true, texts);
  // The label of the date follows the money: refunded once it has gone to the card, placed before
  // that. The undefined beside the placeholder matters, as the row falls back to its value only
  // for null or undefined.
  return (
    <>
      {isValidString(name) && <DetailsRow label={texts.TAKEAWAY_NAME} value={name} />}
      {isValidString(order_id) && <DetailsRow label={texts.ORDER_ID} value={String(order_id)} />}
      {date !== '' && (
        <DetailsRow
          label={hasGoneToCard(transaction) ? texts.REFUNDED_ON : texts.PLACED_ON}
          value={date}
        >
          {isTransferring ? <DatePlaceHolder /> : undefined}
        </DetailsRow>
      )}
    </>
  );
}

/** One movement of money in the wallet, from where a refund can go on to the card. */
export default function TransactionDetailScreen({
  navigation,
  route,
}: ScreenProps<'transaction_details_screen'>) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  const isWide = useIsWide();
  const { bottom } = useSafeAreaInsets();
  const symbol = useAppSelector(selectCurrencySymbol);
  // Comes from the store and isn't tied to this transaction: a running transfer hides the button
  // here whichever transaction it belongs to.
  const isTransferring = useAppSelector(selectIsTransferring);
  // load is handed to the failure view as its retry, and look decides what the first card holds.
  const { transaction, load, look } = useTransaction(route.params);
  const { amount, cardDetails, order_id: orderId, type: transactionType } = transaction;
  const isMoved = hasGoneToCard(transaction);
  // All three must hold: the details have arrived, the rules allow a transfer, and none is
  // running. Without the first, the button could offer an amount that the loaded details don't
  // bear out.
  const isOffered = look === 'filled' && canTransfer(transaction) && !isTransferring;

  // Other apps than the marketplace's have no wallet.
  const hasWalletBeside = isWide && isYumviaApp();

  // The popup gets the amount, order and type of the loaded transaction, not those this page was
  // opened with. Just the mark for the cancelled-order view is passed on from the route.
  const confirm = () =>
    handleNavigation(CONFIRM_TRANSACTION_MODAL.route_name, {
      amount,
      orderId,
      isFromCancelOrderView: route.params?.isFromCancelOrderView,
      transactionType,
    });

  // The banner prints a missing amount as zero, since the fallback is 0 and not null. The texts
  // for a moved and for an expired transaction are spread in by condition; spreading false adds no
  // props. Without a custom back action the banner goes back in the ordinary way. The button
  // stands outside the scroller, so it stays in view while the cards move.
  return (
    <AccountWrapper screenName="wallet">
      <K3VCustomStatusBar />
      <View style={[styles.page, isWide && styles.frame]}>
        <ScrollView style={styles.scroller} contentContainerStyle={styles.content}>
          <WalletBannerWidget
            screenName={SCREEN_NAME.WALLET_SCREEN}
            navigation={navigation}
            showBack
            customBackAction={hasWalletBeside ? openWallet : undefined}
            amount={plainAmount(transaction) || 0}
            currenyNegative={isDebit(transaction)}
            bannerIcon={hand}
            {...(isMoved && {
              contentLabel: texts.TRANSFERRED,
              contentLableIcon: FONT_ICON.NOTIFY_SUCCESS,
              contentLableIconColor: colors.successGreenMild,
            })}
            {...(isExpired(transaction) && {
              note: texts.TRANSACTION_EXPIRED_NOTE,
              isWarning: true,
            })}
          />
          <View style={styles.cards}>
            <DetailsCard>
              {look === 'loading' && <SkeletonPlaceholder boxes={SKELETON} />}
              {look === 'failed' && <FailedView title={texts.WENT_WRONG} onRetry={load} />}
              {look === 'filled' && <Facts transaction={transaction} />}
            </DetailsCard>
            {cardDetails && (
              <DetailsCard>
                <K3VText style={styles.card}>
                  {getOptionLabel(texts, PAYMENT_TYPE.WALLET_TO_CARD, cardDetails)}
                </K3VText>
              </DetailsCard>
            )}
          </View>
        </ScrollView>
        {isOffered && (
          <View style={[styles.foot, { paddingBottom: 16 + bottom }]}>
            <K3VButton
              title={`${texts.TRANSFER_AMOUNT} - ${symbol}${getRoundedAmount(amount)}`}
              style={isWide ? styles.half : undefined}
              onPress={confirm}
            />
          </View>
        )}
      </View>
    </AccountWrapper>
  );
}

/**
 * The frame for wide windows has to clip, or the banner and the foot would cover its rounded
 * corners. The scroller takes the height that the foot leaves, and the whole of it when no
 * transfer is offered. In a wide window the button is half as wide and sits at the end of the row.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.grey },
  frame: { borderRadius: 12, overflow: 'hidden' },
  scroller: { flex: 1 },
  content: { flexGrow: 1 },
  cards: { gap: 14, padding: 16 },
  card: { ...typography('BOLD', 15), color: colors.textMain },
  foot: { paddingTop: 12, paddingHorizontal: 16 },
  half: { width: '50%', alignSelf: 'flex-end' },
}));
