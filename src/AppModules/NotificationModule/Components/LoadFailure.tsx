/*
 * Shows a warning with a retry button in place of the inbox.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { getNetworkStatus } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { InboxNotice } from './InboxNotice';

export function LoadFailure({ onRetry }: { readonly onRetry: () => void }) {
  const texts = useTexts();
  // Read from the store, so the wording follows the connection while the notice is open. The retry
  // is offered either way.
  const isConnected = useAppSelector(getNetworkStatus);
  return (
    <InboxNotice
      icon={FONT_ICON.WARNING}
      text={isConnected ? texts.SOMETHING_WENT_WRONG : texts.NO_INTERNET_CONNECTION}
      button={texts.TRY_AGAIN}
      onPress={onRetry}
    />
  );
}
