import { useEffect, useState } from 'react';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { K3VModal } from '../K3VModal/K3VModal';

/** A notice that any code opens by its route. */
export default function InformationModal({ navigation, route }: ScreenProps<'alert_modal'>) {
  const [isVisible, setIsVisible] = useState(false);
  // Comes in once the route is there, and leaves before it.
  useEffect(() => setIsVisible(true), []);
  const close = () => setIsVisible(false);
  if (!route.params) return null;
  return (
    <K3VModal
      {...route.params}
      isVisible={isVisible}
      requestClose={close}
      positiveButtonClicked={close}
      onModalHide={() => {
        if (navigation.canGoBack()) navigation.goBack();
      }}
    />
  );
}
