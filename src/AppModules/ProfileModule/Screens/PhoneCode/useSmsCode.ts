import { useEffect, useEffectEvent, useState } from 'react';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { smsReader } from '#/platform/device/smsReader';
import { getHashKeyForAndroid } from '../../Utils/getHashKeyForAndroid';

export const codeIn = (text: string, length: number) =>
  text.match(new RegExp(`\\d{${length}}`))?.[0];

/** On Android the code is read out of its message. Answers what a message needs for that. */
export function useSmsCode(length: number, onCode: (code: string) => void) {
  const [hashKey, setHashKey] = useState('');
  const take = useEffectEvent((text: string) => {
    const code = codeIn(text, length);
    if (code) onCode(code);
  });
  useEffect(() => {
    if (!isAndroid()) return;
    void getHashKeyForAndroid().then(setHashKey);
    return smsReader.listen((text) => take(text));
  }, []);
  return hashKey;
}
