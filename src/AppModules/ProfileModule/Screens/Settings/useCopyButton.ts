import { useEffect, useRef, useState } from 'react';
import { writeToClipboard } from '#/K3VBaseModule/Utils/DeviceActions';

const COPIED_MS = 1000;

/** A button that says for a moment that the text was copied. */
export function useCopyButton(text: string) {
  const [isCopied, setIsCopied] = useState(false);
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const running = timers.current;
    return () => running.forEach(clearTimeout);
  }, []);

  async function handleCopyAction() {
    // The time counts from the press, however long the writing takes.
    timers.current.add(setTimeout(() => setIsCopied(false), COPIED_MS));
    if (await writeToClipboard(text)) setIsCopied(true);
  }
  return { isCopied, handleCopyAction };
}
