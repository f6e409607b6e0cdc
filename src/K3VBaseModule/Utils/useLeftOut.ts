import { useEffect, useEffectEvent } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { announce } from '#/platform/ui/announce';
import { leftOut } from './writePlainly';

/** What to say at a field about the signs of its text that can't be written in it. */
export function useLeftOut(text: string, refused: RegExp | undefined): string | undefined {
  const { LEFT_OUT_SIGNS, formatString } = useTexts();
  const signs = refused && leftOut(text, refused);
  const message = signs ? formatString(LEFT_OUT_SIGNS, signs) : undefined;
  const say = useEffectEvent(() => message && announce(message));
  // Once, and not at each further sign.
  const isLeftOut = message !== undefined;
  useEffect(() => {
    if (isLeftOut) say();
  }, [isLeftOut]);
  return message;
}
