/*
 * Starts the page: loads the modules that work by being imported, and ties the faults control to
 * the back end, read once at the start and sent at each change.
 */
import './apps.js';
import './drawer.js';
import './position.js';
import { ask } from './tools.js';

const SLOW_MS = 3000;

const faults = document.querySelector('#faults');

function showFaults(list) {
  if (!list) return;
  const { mode = 'normal', delayMs = 0 } = list.find(({ path }) => !path) ?? {};
  // Slow is no mode in the data but a delay in normal mode: `normal` with 3000 shows as `slow`,
  // while any other mode shows as itself.
  faults.state.value = mode === 'normal' && delayMs > 0 ? 'slow' : mode;
}

faults.addEventListener('change', () => {
  const state = faults.state.value;
  ask('faults', 'POST', state === 'slow' ? { delayMs: SLOW_MS } : { mode: state });
});

document.querySelector('[data-gallery]').href = `//gallery.${location.host}/`;
ask('faults').then(showFaults);
