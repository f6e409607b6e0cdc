import { useEffect } from 'react';
import { watchConnection } from './watchConnection';

/** For the whole life of the app: a status that nobody renews would stay "offline" for good. */
export default function ConnectionWatch() {
  useEffect(watchConnection, []);
  return null;
}
