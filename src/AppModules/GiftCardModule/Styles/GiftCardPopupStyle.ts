import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** Of the popups about gift cards, and of the basket's row. */
export const useGiftCardPopupStyle = makeStyles((colors) => ({
  // On an upright screen; a wide one has a box of its own.
  place: { width: '93%', maxWidth: 445 },
  container: { ...dialogSurface(colors), minHeight: 230, borderRadius: 20 },
  wideBox: { width: '45%', minWidth: 360, maxHeight: '100%', borderRadius: 10 },
  wideContainer: { minHeight: 250 },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 20, padding: 20 },
  title: { ...typography('BOLD', 18, 24), marginTop: 3, marginRight: 50, color: colors.textMain },
  closeIcon: {
    ...circle(38),
    position: 'absolute',
    top: 16,
    right: 16,
    zIndex: 1,
    backgroundColor: colors.grey,
  },
  addButton: { height: 52, backgroundColor: colors.primaryColor },

  redeemSteps: { gap: 12 },
  redeemTextContainer: { flexDirection: 'row', gap: 8 },
  redeemStepsTextStyle: { ...typography('BOLD', 15, 21), minWidth: 20, color: colors.textMain },
  redeemStepText: { ...typography('REGULAR', 15, 21), flex: 1, color: colors.textMain },
  redeemStepBold: typography('BOLD', 15, 21),
  redeemButton: { height: 52, backgroundColor: colors.red },

  giftCardCodeWrapper: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: SMALLEST_TARGET,
    paddingLeft: 28,
    paddingRight: SMALLEST_TARGET,
    marginBottom: 10,
  },
  giftCardCodeText: { ...typography('MEDIUM', 14), flexShrink: 1, color: colors.textMain },
  // Both lie over the code's line: a button can't hold another control.
  giftCardRadioIcon: {
    position: 'absolute',
    top: 0,
    left: -8,
    height: SMALLEST_TARGET,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  deleteIconWrapper: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: SMALLEST_TARGET,
    height: SMALLEST_TARGET,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  messageDivider: { marginBottom: 10 },
  messageWrapper: {
    ...typography('REGULAR', 14, 20),
    marginBottom: 10,
    textAlign: 'center',
    color: colors.textMain,
  },
  confetti: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: '50%',
    zIndex: 10,
    pointerEvents: 'none',
  },
  allergyContainerDivider: { marginVertical: 5 },
}));
