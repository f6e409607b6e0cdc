const UNSEEN =
  'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%);white-space:nowrap';
/** Readers only speak what changes in a region that they already know. */
const KNOWN_AFTER_MS = 100;
/** Who reads on through the page shouldn't find old news at its end. */
const OLD_AFTER_MS = 10_000;

let region: HTMLElement | undefined;
let forgetting: ReturnType<typeof setTimeout> | undefined;
/** Messages that come together are said one after the other. */
const waiting = new Set<string>();

function createRegion() {
  const element = document.createElement('div');
  element.setAttribute('role', 'status');
  element.style.cssText = UNSEEN;
  document.body.append(element);
  return element;
}

/** Has a screen reader say something that is not on the screen for it to find. */
export function announce(message: string) {
  region ??= createRegion();
  const known = region;
  known.textContent = '';
  waiting.add(message);
  setTimeout(() => {
    if (waiting.size > 0) known.textContent = [...waiting].join('\n');
    waiting.clear();
  }, KNOWN_AFTER_MS);
  clearTimeout(forgetting);
  forgetting = setTimeout(() => {
    known.textContent = '';
  }, OLD_AFTER_MS);
}
