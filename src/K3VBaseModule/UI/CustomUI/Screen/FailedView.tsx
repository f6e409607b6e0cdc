import { useLayoutEffect } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { browserPage } from '#/platform/page/browserPage';
import { earlyScreen } from '#/platform/page/earlyScreen';
import { FONT_ICON } from '../Icons/IconNames';
import { EmptyView } from './EmptyView';

interface FailedViewProps {
  readonly onRetry: () => void;
  readonly title?: string;
  readonly message?: string;
}

/** Stands in place of what couldn't be loaded or drawn. It needs neither store nor further code. */
export function FailedView({ onRetry, title, message }: FailedViewProps) {
  const texts = useTexts();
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
      message={message}
      button={{ title: texts.TRY_AGAIN, onPress: retry }}
    />
  );
}
