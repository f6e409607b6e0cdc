import { useLayoutEffect } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { getNetworkStatus } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { browserPage } from '#/platform/page/browserPage';
import { earlyScreen } from '#/platform/page/earlyScreen';
import { FONT_ICON } from '../Icons/IconNames';
import { EmptyView } from './EmptyView';

interface FailedViewProps {
  readonly onRetry: () => void;
  readonly title?: string;
  readonly message?: string;
}

/** Stands in place of what couldn't be loaded or drawn. It needs no further code. */
export function FailedView({ onRetry, title, message }: FailedViewProps) {
  const texts = useTexts();
  const isConnected = useAppSelector(getNetworkStatus);
  useLayoutEffect(earlyScreen.handOver, []);
  function retry() {
    browserPage.keepFocus();
    onRetry();
  }
  return (
    <EmptyView
      role="alert"
      icon={FONT_ICON.WARNING}
      title={title ?? texts.SOMETHING_WENT_WRONG}
      message={isConnected ? message : texts.NO_INTERNET_CONNECTION}
      button={{ title: texts.TRY_AGAIN, onPress: retry }}
    />
  );
}
