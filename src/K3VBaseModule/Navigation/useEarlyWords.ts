import { useEffect } from 'react';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { earlyScreen } from '#/platform/page/earlyScreen';

/**
 * Keeps what this screen says, by the ids of its parts: at the next visit the page itself shows it while
 * the app is on its way. Without words it shows nothing.
 */
export function useEarlyWords(
  screenName: string,
  words: Readonly<Record<string, string | undefined>> | null,
) {
  const byTestId = Object.entries(words ?? {}).map(([id, text]) => [
    setTestId(screenName, id).testID,
    text,
  ]);
  const kept = JSON.stringify(words && Object.fromEntries(byTestId));
  useEffect(() => earlyScreen.keep(kept), [kept]);
}
