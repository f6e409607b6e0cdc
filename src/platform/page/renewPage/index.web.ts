/** Holds the builds that this tab was renewed to. */
const KEY = 'renewedTo';
const LOST_PRESS = 'lostPress';
/** Its name changes with each build; a page of somebody in between, as in a hotel, has none. */
const FIRST_SCRIPT = /<script src="([^"]*\/_expo\/[^"]*)"/;
const PATIENCE_MS = 5000;

const typedInto = new WeakSet<EventTarget>();
addEventListener('input', ({ target }) => target && typedInto.add(target), true);

/** Whether a form is in front that a person has begun to fill in. */
const holdsTypedText = () =>
  [...document.querySelectorAll<HTMLInputElement>('input, textarea')].some(
    (field) => typedInto.has(field) && field.value !== '' && field.getClientRects().length > 0,
  );

let hasSparedText = false;
let holders = 0;

/** The page isn't renewed until the answer is called. */
export function holdPage() {
  holders++;
  return () => void holders--;
}

/** The build that the server has now; nothing when it isn't there, or this page is of that build. */
async function findOtherBuild() {
  const patience = new AbortController();
  setTimeout(() => patience.abort(), PATIENCE_MS);
  const answer = await fetch(location.href, { cache: 'no-store', signal: patience.signal });
  const [, build] = FIRST_SCRIPT.exec(await answer.text()) ?? [];
  return build && !document.querySelector(`script[src="${build}"]`) ? build : undefined;
}

function mayReload() {
  if (holders > 0) return false;
  if (hasSparedText || !holdsTypedText()) return true;
  hasSparedText = true;
  return false;
}

let isScreenAwaited = false;

async function renew() {
  try {
    const build = await findOtherBuild();
    const known = sessionStorage.getItem(KEY) ?? '';
    // A host may still answer a reload with the old page.
    if (!build || known.includes(build) || !mayReload()) return;
    sessionStorage.setItem(KEY, `${known} ${build}`);
    // A screen opens again by its address, and so does all that a start brings.
    if (!isScreenAwaited && navigator.userActivation?.hasBeenActive !== false)
      sessionStorage.setItem(LOST_PRESS, 'true');
  } catch {
    // Without a server it would be lost, and without storage nothing would end the reloads.
    return;
  }
  location.reload();
  await new Promise((goOn) => setTimeout(goOn, PATIENCE_MS));
}

let renewal: Promise<void> | undefined;

/**
 * For who waits for code that has stayed away: loads the page anew when its server has another build,
 * which took that code away. Once for each build, never while something holds the page, and over a
 * half-filled form only when it is asked for again. Ends only if the page stays.
 */
export function renewPage(isForPress = false): Promise<void> {
  isScreenAwaited ||= !isForPress;
  renewal ??= renew().finally(() => {
    renewal = undefined;
    isScreenAwaited = false;
  });
  return renewal;
}

/** Whether the page was loaded anew over a press, which was lost by that; tells it once. */
export function takeLostPress(): boolean {
  try {
    const isLost = sessionStorage.getItem(LOST_PRESS) !== null;
    sessionStorage.removeItem(LOST_PRESS);
    return isLost;
  } catch {
    return false;
  }
}
