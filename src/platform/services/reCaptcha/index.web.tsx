/*
 * Runs an invisible check in the page, and a new one for each new site key. The effect waits for
 * the client, renders and executes, and the provider's answers go straight to the props. The
 * options are read only after that wait, so they hold the props of the latest render by then.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { loadClient } from './client';
import type { ReCaptchaProps } from './types';

/** Begins a check as soon as it is there; the provider draws its challenge over the whole page. */
export function ReCaptchaWidget(props: ReCaptchaProps) {
  const { siteKey } = props;
  const place = useRef<HTMLDivElement>(null);
  const options = useEffectEvent(() => ({
    sitekey: siteKey,
    size: 'invisible',
    theme: 'light',
    callback: props.onVerify,
    'expired-callback': props.onExpire,
    'error-callback': props.onError,
    'close-callback': props.onClose,
  }));
  const fail = useEffectEvent(() => props.onError());

  useEffect(() => {
    let isGone = false;
    let end = () => {};
    async function check() {
      const client = await loadClient();
      if (isGone || !place.current) return;
      // Each run gets a fresh element, as the provider refuses to render twice into the same one.
      const id = client.render(place.current.appendChild(document.createElement('div')), options());
      end = () => client.reset(id);
      client.execute(id);
    }
    check().catch(() => isGone || fail());
    return () => {
      isGone = true;
      end();
    };
  }, [siteKey]);

  // Hides the provider's badge.
  return <div ref={place} style={{ visibility: 'hidden' }} />;
}
