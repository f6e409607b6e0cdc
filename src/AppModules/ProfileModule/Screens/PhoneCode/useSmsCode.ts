import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { smsReader } from '#/platform/device/smsReader';
import { getHashKeyForAndroid } from '../../Utils/getHashKeyForAndroid';

/** In one piece if there is such a one, else in groups, as "482 913". */
export const codeIn = (text: string, length: number): string | undefined =>
  (text.match(`\\d{${length}}`) ?? text.match(`\\d([ -]?\\d){${length - 1}}`))?.[0];

/** On Android the code is read out of its message. Answers what a message needs for that. */
export function useSmsCode(length: number, onCode: (code: string) => void) {
  const [hashKey, setHashKey] = useState('');
  // The message can be faster than the answer, which says how long the code is.
  const isSending = useAppSelector(({ authState }) => authState.showProfileLoading);
  const [message, setMessage] = useState<string>();
  const take = useEffectEvent((text: string) => {
    const code = codeIn(text, length);
    if (code) onCode(code);
  });
  useEffect(() => {
    if (message === undefined || isSending) return;
    setMessage(undefined);
    take(message);
  }, [message, isSending]);
  useEffect(() => {
    if (!isAndroid()) return;
    void getHashKeyForAndroid().then(setHashKey);
    return smsReader.listen(setMessage);
  }, []);
  return hashKey;
}
