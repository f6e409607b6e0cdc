import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** Of everything that shows a gift card. */
export const useGiftCardPopupStyle = makeStyles((colors) => ({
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
