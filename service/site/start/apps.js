const SITE_WIDTH = 1180;
const PHONE_HEIGHT = 844;
const BEZEL = 20;
const PARTS = ['phone', 'site'];

const device = document.querySelector('.device');
const pane = document.querySelector('.pane');

/** The form that says which apps show. */
export const view = document.querySelector('#view');

const frameOf = (part) => document.querySelector(`[data-frame=${part}]`);

function addressOf(part) {
  const kind = part === 'phone' ? view.phone.value : 'site';
  return new URL(`//${view.flavour.value}-${kind}.${location.host}/`, location);
}

function start(part, path = '/') {
  const address = addressOf(part);
  document.querySelector(`[data-link=${part}]`).href = address;
  if (part === 'site') document.querySelector('[data-address]').textContent = address.host;
  frameOf(part).src = new URL(path, address);
}

/** The drawer hears of it, which may lie over the apps. */
const tellOpened = () => view.dispatchEvent(new Event('opened'));

/** Starts the phone app or the site at this path, and shows it. */
export function openApp(part, path) {
  start(part, path);
  tellOpened();
  frameOf(part).scrollIntoView({ block: 'nearest' });
}

/** As another app of the phone would: the running app gets the whole link. */
export function openLink(link) {
  frameOf('phone').contentWindow.postMessage({ link }, '*');
  tellOpened();
}

export function openApps(path) {
  for (const part of PARTS) start(part, path);
  tellOpened();
}

/** Each stays at its address, which only the page in the frame knows. */
export function reloadApps() {
  for (const part of PARTS) frameOf(part).contentWindow.postMessage('reload', '*');
}

function showChosenApps() {
  for (const part of PARTS) {
    if (!frameOf(part).src.startsWith(addressOf(part))) start(part);
  }
}

function fit() {
  const room = innerHeight - device.getBoundingClientRect().top - scrollY - 24 - BEZEL;
  device.style.setProperty('--scale', Math.min(1, Math.max(0.6, room / PHONE_HEIGHT)));
  pane.style.setProperty('--scale', Math.min(1, pane.clientWidth / SITE_WIDTH));
}

// A reload keeps what was chosen.
for (const [name, value] of new URLSearchParams(location.hash.slice(1))) {
  const choice = view.querySelector(`[name="${CSS.escape(name)}"][value="${CSS.escape(value)}"]`);
  if (choice) choice.checked = true;
}
view.addEventListener('change', () => {
  history.replaceState(null, '', `#${new URLSearchParams(new FormData(view))}`);
  showChosenApps();
});

for (const button of document.querySelectorAll('[data-restart]')) {
  button.addEventListener('click', () => start(button.dataset.restart));
}

showChosenApps();
new ResizeObserver(() => requestAnimationFrame(fit)).observe(pane);
addEventListener('resize', fit);
