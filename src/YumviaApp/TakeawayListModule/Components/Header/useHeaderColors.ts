import { useEffect, useState } from 'react';
import type { Animated } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getCustomHeaderConfig } from '../../TakeawayListSelectors';
import { getLocationBasedHeaderConfig } from '../../Utils/listHeader';

/** The look of header and banner at the searched place. */
export const selectLocationHeaderConfig = (state: RootState) =>
  getLocationBasedHeaderConfig(getCustomHeaderConfig(state), selectedAddressState(state));

/** The place's own colours, while the list has takeaways and stands at its top. */
export function useHeaderColors(offset: Animated.Value, height: number, count: number) {
  const colors = useColors();
  const own = useAppSelector(selectLocationHeaderConfig)?.headerViewStyle;
  const [isScrolled, setIsScrolled] = useState(false);

  useEffect(() => {
    setIsScrolled(false);
    const listener = offset.addListener(({ value }) => setIsScrolled(value > height));
    return () => offset.removeListener(listener);
  }, [offset, height, count]);

  if (isScrolled || count === 0) {
    return { background: colors.white, text: colors.black, accent: colors.primaryColor };
  }
  return {
    background: own?.backgroundColor ?? colors.white,
    text: own?.textColor ?? colors.textMain,
    accent: own?.iconColor,
  };
}
