/*
 * Holds the styles of the basket's bar, built from the theme's colours. Several are meant to be
 * laid over one another by the bar: block and floating over bar, countAlone over count.
 */
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/**
 * In a style array the later entry wins, so countAlone changes the font of count but keeps its
 * colour, and the bar's own bottom replaces the 0 in floating.
 */
export const useViewCartButtonStyle = makeStyles((colors) => ({
  bar: { paddingHorizontal: 12, paddingTop: 8, backgroundColor: colors.white },
  // On wide pages a block at the right end.
  block: { alignSelf: 'flex-end', width: 300, backgroundColor: 'transparent' },
  // Above the page, which comes after it.
  floating: { position: 'absolute', right: 0, bottom: 0, zIndex: 1 },
  button: {
    minHeight: 57.5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: colors.primaryColor,
  },
  totals: { flexShrink: 1 },
  count: { ...typography('SEMI_BOLD', 13, 18), color: colors.buttonTextColor },
  countAlone: typography('SEMI_BOLD', 15, 20),
  total: { ...typography('BOLD', 17, 22), color: colors.buttonTextColor },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  labelText: { ...typography('BOLD', 15, 20), color: colors.buttonTextColor },
}));
