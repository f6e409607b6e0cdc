import { useCallback } from 'react';
import type { TextInputChangeEvent } from 'react-native';
import { placeInText } from './placeInText';
import { useShownText } from './useShownText';

/** A browser moves the cursor to the end of a text that the app has changed; typing then goes on there. */
function keepCursor(field: HTMLInputElement, isBackspace = false) {
  const { value, selectionEnd: place } = field;
  // Fields for e-mail addresses don't tell the place.
  if (place === null) return;
  queueMicrotask(() => {
    if (field.value === value || field !== document.activeElement) return;
    const next = placeInText(field.value, value, place, isBackspace);
    field.setSelectionRange(next, next);
  });
}

/** What a browser's field shows, and what has to follow each change of it. */
export function useTyping(value: string | undefined) {
  const [shown, setTyped] = useShownText(value);
  const endComposition = useCallback(
    ({ target }: Event) => {
      const field = target as HTMLInputElement;
      setTyped({ text: field.value });
      keepCursor(field);
    },
    [setTyped],
  );
  function follow({ target, nativeEvent }: TextInputChangeEvent) {
    const field = target as unknown as HTMLInputElement;
    const inputType = Reflect.get(nativeEvent, 'inputType');
    // Safari before 16.4 doesn't tell it; elsewhere one more such change follows the end.
    const isComposing: boolean =
      Reflect.get(nativeEvent, 'isComposing') ?? inputType === 'insertCompositionText';
    setTyped({ text: field.value, isComposing });
    if (isComposing) field.addEventListener('compositionend', endComposition, { once: true });
    else keepCursor(field, inputType === 'deleteContentBackward');
  }
  return { shown, follow, leave: () => setTyped(undefined) };
}
