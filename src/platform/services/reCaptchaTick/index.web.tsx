/*
 * Draws the provider's tick box, and draws it anew when the site key or the theme changes. A token
 * or its loss goes to `onChange`, a box that couldn't be loaded or drawn to `onMissing`. The
 * handle and the cleanup share `untick`, which does nothing until a box is there.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { loadClient } from '../reCaptcha/client';
import type { ReCaptchaTickProps } from './types';

export type { ReCaptchaTickHandle } from './types';

/** As large as the provider's box, so that nothing moves when it comes. */
const BOX = { width: 304, height: 78 };

/** The provider's box that a person ticks. */
export function ReCaptchaTick({ ref, siteKey, theme, onChange, onMissing }: ReCaptchaTickProps) {
  const place = useRef<HTMLDivElement>(null);
  const untick = useRef(() => {});
  useImperativeHandle(ref, () => ({ reset: () => untick.current() }), []);
  const change = useEffectEvent((token: string | null) => onChange(token));
  const miss = useEffectEvent(() => onMissing());

  useEffect(() => {
    let isGone = false;
    async function draw() {
      const client = await loadClient();
      if (isGone || !place.current) return;
      const id = client.render(place.current.appendChild(document.createElement('div')), {
        sitekey: siteKey,
        size: 'normal',
        theme,
        callback: (token: string) => change(token),
        'expired-callback': () => change(null),
        'error-callback': () => change(null),
      });
      untick.current = () => client.reset(id);
    }
    draw().catch(() => isGone || miss());
    // Kept for the cleanup, since React has already emptied the ref when an unmount gets there.
    const element = place.current;
    return () => {
      isGone = true;
      // The reset comes before the box is removed; then the handle lets go of it.
      untick.current();
      untick.current = () => {};
      element?.replaceChildren();
    };
  }, [siteKey, theme]);

  return <div ref={place} style={BOX} />;
}
