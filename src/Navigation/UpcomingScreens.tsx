import type { RouteKey } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { UpcomingScreen } from './UpcomingScreen';

const upcoming = (title: string, ..._routes: RouteKey[]) =>
  function Upcoming(props: ScreenProps) {
    return <UpcomingScreen title={title} {...props} />;
  };

// Screens still to be built, each with what stands there and its routes. Whoever builds one takes
// its line away here and loads the screen in `LazyScreens.ts`.

export const AddressFormModalLazyWrapper = upcoming('Address form', 'ADDRESS_MODAL');
