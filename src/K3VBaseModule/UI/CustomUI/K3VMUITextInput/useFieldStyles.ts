import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

export const useFieldStyles = makeStyles((colors) => ({
  box: { flexDirection: 'row', alignItems: 'stretch' },
  outlined: { borderRadius: 6, paddingHorizontal: 12 },
  label: { position: 'absolute', top: 0, left: 0, right: 0, transformOrigin: 'left top' },
  labelText: { ...typography('REGULAR', 14), color: colors.black },
  labelInError: { ...typography('REGULAR'), color: colors.borderRed },
  prefix: { paddingBottom: 8, paddingRight: 6, justifyContent: 'center', pointerEvents: 'none' },
  text: {
    ...typography('REGULAR', 14),
    color: colors.black,
    textAlignVertical: 'center',
  },
  input: {
    flex: 1,
    minWidth: 0,
    paddingBottom: 8,
    paddingHorizontal: 0,
    // A browser would lay the press area behind it on top, and no press could set the cursor.
    position: 'relative',
  },
  accessory: {
    minWidth: SMALLEST_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    // A label with a ground of its own must not cover it.
    zIndex: 1,
  },
  error: { ...typography('REGULAR', 12), marginTop: 4 },
}));
