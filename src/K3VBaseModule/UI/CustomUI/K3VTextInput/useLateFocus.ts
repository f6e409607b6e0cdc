import { useEffect, useRef } from 'react';
import type { BlurEvent, TextInputInstance } from 'react-native';
import { isBehindDialog } from '#/platform/ui/dialogFocus';

/**
 * Gives an input the focus once what it stands in has arrived; before, it would lose it again.
 * Who has gone on to another control by then stays there: pass `onBlur` to the input.
 */
export function useLateFocus(isWanted: boolean, afterMs: number, key?: string) {
  const input = useRef<TextInputInstance>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (!isWanted) return;
    timer.current = setTimeout(() => {
      if (!isBehindDialog(input.current)) input.current?.focus();
    }, afterMs);
    return () => clearTimeout(timer.current);
  }, [isWanted, afterMs, key]);
  return {
    input,
    onBlur({ nativeEvent }: BlurEvent) {
      // Only browsers tell where the focus goes.
      if (Reflect.get(nativeEvent, 'relatedTarget')) clearTimeout(timer.current);
    },
  };
}
