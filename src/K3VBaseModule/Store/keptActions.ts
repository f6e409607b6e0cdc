import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { reportFailure } from '#/platform/services/reportFailure';
import { getStore } from './getStore';
import { takeBackAction } from './StoreActions';

/** Code that loads late. */
export interface LateFile {
  /** Fetches it unless it is there; fails when it stays away. */
  preload(): Promise<void>;
}

/**
 * Whom an action serves. That says what becomes of it when its worker's code stays away, or the user
 * signs out before the code is there:
 * - `user`: in both cases it is taken back and the person is told. It never runs in another's name.
 * - `anyone`: the same, but it outlives a sign-out, as a link that was opened does.
 * - `background`: nobody waits for it. It stays, without a word, until a later try brings the code.
 */
export type Serves = 'user' | 'anyone' | 'background';

/** An action that the reducers have seen and whose worker has yet to arrive. */
interface Kept {
  readonly action: object;
  readonly file: LateFile;
  readonly serves: Serves;
  readonly start: () => void;
}

let kept: readonly Kept[] = [];

function takeOut(isMeant: (one: Kept) => boolean) {
  const meant = kept.filter(isMeant);
  kept = kept.filter((one) => !isMeant(one));
  return meant;
}

function giveUp(isMeant: (one: Kept) => boolean) {
  const lost = takeOut(isMeant).map(({ action }) => action);
  if (lost.length === 0) return;
  getStore().dispatch(takeBackAction(lost));
  showFailedPress();
}

export function keep(one: Kept) {
  kept = [...kept, one];
  fetchFor(one);
}

// Whoever fetches the file starts or gives up what is kept for it, and reports its failure.
const fetchFor = ({ file }: Kept) => file.preload().catch(() => {});

export function onArrived(file: LateFile) {
  for (const { start } of takeOut((one) => one.file === file)) start();
}

const isAwaited = ({ serves }: Kept) => serves !== 'background';

export const isAnyoneWaiting = () => kept.some(isAwaited);

export const isAwaitedFrom = (file: LateFile) =>
  kept.some((one) => one.file === file && isAwaited(one));

export function onStayedAway(file: LateFile, failure: unknown) {
  reportFailure(failure);
  giveUp((one) => one.file === file && isAwaited(one));
}

export function onSignOut(signOut: object) {
  giveUp(({ action, serves }) => serves === 'user' && action !== signOut);
}

export function fetchAgain() {
  kept.forEach(fetchFor);
}
