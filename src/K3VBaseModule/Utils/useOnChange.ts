import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls back when the value has become another one; the first value is no change. */
export function useOnChange<Value>(value: Value, onChange: (before: Value) => void) {
  const last = useRef(value);
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    const before = last.current;
    last.current = value;
    if (before !== value) tell(before);
  }, [value]);
}
