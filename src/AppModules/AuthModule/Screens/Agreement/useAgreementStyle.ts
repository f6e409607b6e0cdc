/*
 * Gives the agreement page one of two layouts, chosen once as the module loads: a centred card of
 * at most 600 on a grey page for wide windows, or plain content with a margin on white for the
 * rest.
 */
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isLandscapeDevice } from '#/K3VBaseModule/Utils/ScreenModes';
import { CARD_SHADOW } from '../../Styles/useAuthStyle';

// Like the other sign-in screens it keeps the layout that suited the window when the app started.
const isWide = isLandscapeDevice;
/**
 * Text is one step smaller on wide windows: size(14) is 13 there and 14 on phones.
 */
const size = (onPhones: number) => (isWide ? onPhones - 1 : onPhones);

/**
 * Both layouts fill the same keys, so Agreement needs no case of its own.
 */
export const useAgreementStyle = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: isWide ? colors.backgroundGrey : colors.white },
  content: isWide
    ? { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 }
    : {},
  card: isWide
    ? {
        width: '100%',
        maxWidth: 600,
        padding: 24,
        borderRadius: 12,
        backgroundColor: colors.white,
        boxShadow: CARD_SHADOW,
      }
    : { margin: 20 },
  title: {
    ...typography('BOLD', size(14)),
    textTransform: 'uppercase',
    color: colors.textMain,
    marginBottom: 8,
  },
  terms: {
    ...typography('REGULAR', size(14)),
    textAlign: 'justify',
    color: colors.textMain,
    marginBottom: 20,
  },
  promotions: {
    ...typography('REGULAR', size(14)),
    textAlign: 'center',
    color: colors.textGrey,
    marginTop: 4,
    marginBottom: 16,
  },
  button: { marginTop: 20 },
}));
