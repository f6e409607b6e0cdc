import { buildKeys } from '../build/buildKeys';
import { record, UNAVAILABLE } from '../services/recorder';

const SERVICE = 'smsReader';
/** Of the local app; a real one comes from the key that signed it. */
const LOCAL_HASH = 'LocalAppHsh';

type Listener = (text: string) => void;

const listeners = new Set<Listener>();

/** In a local run in a browser the back end's texts arrive as on a phone. */
function playMessages(listener: Listener): () => void {
  const { LOCAL_SERVICE } = buildKeys;
  if (LOCAL_SERVICE === undefined || typeof EventSource === 'undefined') return () => {};
  const messages = new EventSource(`${LOCAL_SERVICE}/local/inbox`);
  messages.onmessage = ({ data }) => {
    const { kind, text } = JSON.parse(data);
    if (kind === 'sms' && text.endsWith(LOCAL_HASH)) listener(text);
  };
  return () => messages.close();
}

/**
 * Hands an Android app the text messages that name its hash, without a permission. Its native module
 * is attached here.
 */
export const smsReader = {
  /** What a message must end with to reach this app. */
  hashes: async (): Promise<readonly string[]> =>
    record(SERVICE, 'hashes') === UNAVAILABLE ? [] : [LOCAL_HASH],

  /** Answers how to stop. */
  listen(listener: Listener): () => void {
    record(SERVICE, 'listen');
    listeners.add(listener);
    const stopPlaying = playMessages(listener);
    return () => {
      stopPlaying();
      listeners.delete(listener);
    };
  },

  receive(text: string) {
    for (const listener of listeners) listener(text);
  },
};
