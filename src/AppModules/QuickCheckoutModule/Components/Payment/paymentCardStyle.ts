import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** Of a row in the list; a press on it counts too. */
export const ROW_PADDING = { top: 15, bottom: 15 };

/** Of the ways to pay and the pay buttons. */
export const usePaymentCardStyle = makeStyles((colors) => ({
  card: {
    padding: 15,
    marginBottom: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
  },
  plain: { paddingVertical: ROW_PADDING.top },
  headerRow: { flexDirection: 'row', alignItems: 'center', marginBottom: 10 },
  headerBar: { width: 3, height: 20, marginLeft: -15, backgroundColor: colors.primaryColor },
  headerTitle: { ...typography('BLACK', 14), marginLeft: 12 },

  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  choice: { flex: 1 },
  faded: { opacity: 0.5 },
  mark: { width: 60, height: 30 },
  texts: { flex: 1, gap: 2 },
  label: { ...typography('REGULAR', 14), color: colors.textMain },
  chosenLabel: typography('BOLD', 14),
  greyed: { color: colors.textGrey },
  expiry: { ...typography('REGULAR', 10), color: colors.textGrey },
  expired: { color: legibleOn(colors.white, colors.red) },
  rest: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  restText: { ...typography('REGULAR', 11), flexShrink: 1, color: colors.textGrey },
  restAmount: { ...typography('BLACK', 11), color: colors.iconColor },
  warning: { ...typography('REGULAR', 12), color: colors.textMain },
  warningNote: typography('SEMI_BOLD', 12),
  cartDiscount: { ...typography('BOLD', 14), color: legibleOn(colors.white, colors.successGreen) },
  dualPrice: { ...typography('REGULAR', 14), color: legibleOn(colors.white, colors.blue) },
  amount: { ...typography('REGULAR', 15), textAlign: 'right' },
  deleteButton: { paddingHorizontal: 15, minHeight: 40, justifyContent: 'center' },

  payButton: { minHeight: 57.5 },
  processing: {
    height: 52,
    flexDirection: 'row',
    gap: 6,
    borderRadius: 5,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primaryColor,
  },
  processingCard: { flexGrow: 1, height: 55, marginLeft: 20 },
  processingGuest: { width: '90%', alignSelf: 'center' },
  processingDots: { width: 32, height: 32 },
  processingText: { ...typography('BOLD', 14), color: colors.buttonTextColor },

  methodRow: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40 },
  methodLabel: { ...typography('SEMI_BOLD', 15), flex: 1 },
  change: { ...typography('BOLD', 14), color: brandText(colors) },
  cvv: { width: 130, marginTop: 8 },
  cvvInput: { textAlign: 'center' },
  cvvError: {
    ...typography('REGULAR', 12),
    marginTop: 4,
    color: legibleOn(colors.white, colors.red),
  },
}));
