import { useCallback, useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';
import { placeInText } from './placeInText';

/** A browser moves the cursor to the end of a text that the app has changed; typing then goes on there. */
function keepCursor(field: HTMLInputElement) {
  const { value, selectionEnd: place } = field;
  // Fields for e-mail addresses don't tell the place.
  if (place === null) return;
  queueMicrotask(() => {
    if (field.value === value || field !== document.activeElement) return;
    const next = placeInText(field.value, value, place);
    field.setSelectionRange(next, next);
  });
}

/**
 * While a keyboard puts a word or an accented letter together, the field shows the keyboard's text.
 * Another one in its place would end that: accents get lost, and Android's keyboards double letters.
 */
export function useComposition() {
  const [composed, setComposed] = useState<string>();
  const end = useCallback(({ target }: Event) => {
    setComposed(undefined);
    keepCursor(target as HTMLInputElement);
  }, []);
  function follow({ target, nativeEvent }: TextInputChangeEvent) {
    const field = target as unknown as HTMLInputElement;
    const isComposing = Reflect.get(nativeEvent, 'isComposing') === true;
    setComposed(isComposing ? field.value : undefined);
    if (isComposing) field.addEventListener('compositionend', end, { once: true });
    else keepCursor(field);
  }
  return { composed, follow };
}
