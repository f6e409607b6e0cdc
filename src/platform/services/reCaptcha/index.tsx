import { buildKeys } from '../../build/buildKeys';
import { settings } from '../../build/settings';
import { reachable } from '../../network/reachable';
import { WebView } from '../../ui/webView';
import { checkPage } from './checkPage';
import type { ReCaptchaProps } from './types';

/** Begins a check as soon as it is there, and shows its challenge. */
export function ReCaptchaWidget({ siteKey, baseAddress, title, header, ...on }: ReCaptchaProps) {
  function take(message: string) {
    const { event, token }: { event: string; token?: string } = JSON.parse(message);
    if (event === 'verify') on.onVerify(token ?? '');
    else if (event === 'expire') on.onExpire();
    else if (event === 'close') on.onClose();
    else if (event === 'pressBeside') on.onPressBeside();
    else on.onError();
  }
  return (
    <>
      {header}
      <WebView
        html={checkPage(siteKey, reachable(settings.links.reCaptchaScript))}
        // The local back end's script asks its own host.
        url={buildKeys.LOCAL_SERVICE ?? baseAddress}
        title={title}
        onMessage={take}
        onFailed={on.onError}
        style={{ backgroundColor: 'transparent' }}
      />
    </>
  );
}
