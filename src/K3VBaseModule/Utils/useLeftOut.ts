import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { leftOut } from './writePlainly';

/** What to say at a field about the signs of its text that can't be written in it. */
export function useLeftOut(text: string, refused: RegExp | undefined): string | undefined {
  const { LEFT_OUT_SIGNS, formatString } = useTexts();
  const signs = refused && leftOut(text, refused);
  return signs ? formatString(LEFT_OUT_SIGNS, signs) : undefined;
}
