import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

export const useCodeStyles = makeStyles((colors) => ({
  place: { width: '100%', alignItems: 'center', pointerEvents: 'box-none' },
  card: { width: '100%', alignItems: 'center', padding: 20, backgroundColor: colors.white },
  narrowCard: { width: '90%', borderRadius: 8, ...dialogSurface(colors) },
  title: {
    ...typography('SEMI_BOLD', 16, 22),
    marginHorizontal: 36,
    marginTop: 4,
    textAlign: 'center',
    color: colors.textMain,
  },
  frame: {
    width: '70%',
    maxWidth: 260,
    marginTop: 20,
    borderBottomWidth: 1,
    borderBottomColor: legibleOn(colors.white, colors.blue),
  },
  frameInError: { borderBottomColor: colors.borderRed },
  code: {
    ...typography('BOLD', 30),
    width: '100%',
    paddingVertical: 8,
    letterSpacing: 10,
    textAlign: 'center',
    color: colors.textMain,
  },
  codeOverLimit: { color: colors.borderRed },
  error: {
    ...typography('REGULAR', 13, 18),
    marginVertical: 8,
    textAlign: 'center',
    color: colors.borderRed,
  },
  close: {
    position: 'absolute',
    top: isWeb() ? 12 : 8,
    right: isWeb() ? 12 : 8,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
