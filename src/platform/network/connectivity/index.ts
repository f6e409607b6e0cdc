import { onAppStateChange } from '../../device/appState';
import { sendHttp } from '../http';
import { network } from './network';

interface Probe {
  /** Answers 204 to whoever gets through to the internet. */
  readonly address: string;
  /** Milliseconds. */
  readonly timeout: number;
}

const NO_CONTENT = 204;
const RETRY_MS = 5000;

let probe: Probe | undefined;
let hasEverAnswered = false;

async function isAnswered({ address: url, timeout }: Probe): Promise<boolean> {
  try {
    return (await sendHttp({ method: 'HEAD', url, timeout })).status === NO_CONTENT;
  } catch {
    return false;
  }
}

export const connectivity = {
  configure(next: Probe) {
    probe = next;
  },

  /**
   * An answer is proof. Silence counts only after an answer, for the address may be blocked where the
   * device is; until then the system's word holds, and one that says nothing means connected.
   */
  async isConnected(): Promise<boolean> {
    const hasAnswered = probe !== undefined && (await isAnswered(probe));
    hasEverAnswered ||= hasAnswered;
    return hasAnswered || (!hasEverAnswered && network.isConnected().catch(() => true));
  },

  /** Tells at once, and whenever it may have changed; returns how to stop. */
  follow(listener: (isConnected: boolean) => void): () => void {
    let retry: ReturnType<typeof setTimeout> | undefined;
    let latest = 0;

    async function look() {
      clearTimeout(retry);
      const own = ++latest;
      const isConnected = await connectivity.isConnected();
      if (own !== latest) return;
      listener(isConnected);
      if (!isConnected) retry = setTimeout(look, RETRY_MS);
    }

    const stopNetwork = network.follow(look);
    const stopAppState = onAppStateChange((state) => {
      if (state === 'active') look();
    });
    look();
    return () => {
      latest++;
      clearTimeout(retry);
      stopNetwork();
      stopAppState();
    };
  },
};
