import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/** How far the strip's arrow stands out. */
export const ARROW_SIZE = 14;

const usePhoneStyle = makeStyles((colors) => ({
  inlineListContainer: { width: '100%', backgroundColor: colors.smoothDark },
  arrow: {
    position: 'absolute',
    top: -ARROW_SIZE,
    borderLeftWidth: ARROW_SIZE,
    borderRightWidth: ARROW_SIZE,
    borderBottomWidth: ARROW_SIZE,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: colors.smoothDark,
  },
}));

const useCardStyle = makeStyles((colors) => ({
  inlineListContainer: {
    width: '100%',
    backgroundColor: colors.smoothDark,
    borderRadius: 10,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.15)',
  },
}));

/** The strip of suggestions: a band across the list, and a card on the wide site. */
export function useInlineUpsellingStyle() {
  const phone = usePhoneStyle();
  const card = useCardStyle();
  return isWeb() && useIsWide() ? { ...phone, ...card } : phone;
}
