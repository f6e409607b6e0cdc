import { useCallback, useState } from 'react';

/**
 * A setting that decides which field is drawn, and how to keep it as it is now. On a first visit the
 * settings come late, and another field would take the keys and the focus from whoever is typing.
 */
export function useKeptSetting<Value>(latest: Value): readonly [Value, () => void] {
  const [kept, setKept] = useState<{ readonly value: Value }>();
  const keep = useCallback(() => setKept((held) => held ?? { value: latest }), [latest]);
  return [kept ? kept.value : latest, keep];
}
