import { useLayoutEffect } from 'react';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useSteady } from '#/K3VBaseModule/Utils/useSteady';
import type { OrderRecord } from '../../OrderManagementModels';
import type { OrderStatusProps } from './followedOrder';
import { HeaderButtons } from './HeaderButtons';

interface OrderHeader extends OrderStatusProps {
  readonly order: OrderRecord | null;
  readonly goBack: () => void;
  readonly onHelp: () => void;
}

/** The stack's header. A narrow site has none: there the page draws its own bar. */
export function useOrderHeader({ navigation, route, order, goBack, onHelp }: OrderHeader) {
  const headerShown = useIsWide() || !isWeb();
  const onBackPress = useSteady(goBack);
  const routePhone = route.params?.store?.phone;
  // Only with news, or the navigator and the page would draw each other for ever.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerShown,
      onBackPress,
      headerRight: () => <HeaderButtons order={order} routePhone={routePhone} onHelp={onHelp} />,
    });
  }, [navigation, headerShown, onBackPress, order, routePhone, onHelp]);
}
