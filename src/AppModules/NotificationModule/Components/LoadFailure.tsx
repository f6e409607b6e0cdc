import { useEffect, useState } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { connectivity } from '#/platform/connectivity';
import { InboxNotice } from './InboxNotice';

function useIsConnected() {
  const [isConnected, setIsConnected] = useState(true);
  useEffect(() => {
    connectivity.isConnected().then(setIsConnected, () => {});
    return connectivity.follow(setIsConnected);
  }, []);
  return isConnected;
}

export function LoadFailure({ onRetry }: { readonly onRetry: () => void }) {
  const texts = useTexts();
  const isConnected = useIsConnected();
  return (
    <InboxNotice
      icon={FONT_ICON.WARNING}
      text={isConnected ? texts.SOMETHING_WENT_WRONG : texts.NO_INTERNET_CONNECTION}
      button={texts.TRY_AGAIN}
      onPress={onRetry}
    />
  );
}
