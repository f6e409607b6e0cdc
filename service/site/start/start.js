const view = document.querySelector('#view');
const faults = document.querySelector('#faults');
const push = document.querySelector('#push');
const device = document.querySelector('.device');
const pane = document.querySelector('.pane');
const SLOW_MS = 3000;
const SITE_WIDTH = 1180;
const PHONE_HEIGHT = 844 + 20;

const hostOf = (kind) => `${view.flavour.value}-${kind}.${location.host}`;

function open(part) {
  const host = hostOf(part === 'phone' ? view.phone.value : 'site');
  const address = `${location.protocol}//${host}/`;
  document.querySelector(`[data-link=${part}]`).href = address;
  if (part === 'site') document.querySelector('[data-address]').textContent = host;
  const frame = document.querySelector(`[data-frame=${part}]`);
  if (frame.src !== address) frame.src = address;
}

function show() {
  open('phone');
  open('site');
}

function fit() {
  const room = innerHeight - device.getBoundingClientRect().top - scrollY - 24;
  const phone = Math.min(1, Math.max(0.6, room / PHONE_HEIGHT));
  device.style.setProperty('--scale', phone);
  pane.style.setProperty('--scale', Math.min(1, pane.clientWidth / SITE_WIDTH));
}

// A reload keeps what was chosen.
for (const [name, value] of new URLSearchParams(location.hash.slice(1))) {
  const choice = view.querySelector(`[name="${CSS.escape(name)}"][value="${CSS.escape(value)}"]`);
  if (choice) choice.checked = true;
}
view.addEventListener('change', () => {
  history.replaceState(null, '', `#${new URLSearchParams(new FormData(view))}`);
  show();
});

for (const button of document.querySelectorAll('[data-reload]')) {
  button.addEventListener('click', () => {
    const frame = document.querySelector(`[data-frame=${button.dataset.reload}]`);
    const address = frame.src;
    frame.src = address;
  });
}

const AWAY = 'The local server doesn’t answer. Is it still running?';
const say = (text, form = faults) => {
  form.querySelector('output').textContent = text;
};

function showFaults(list) {
  const { mode = 'normal', delayMs = 0 } = list.find(({ path }) => !path) ?? {};
  faults.state.value = mode === 'normal' && delayMs > 0 ? 'slow' : mode;
  say('');
}

const post = (body) => ({
  method: 'POST',
  headers: { 'content-type': 'application/json' },
  body: JSON.stringify(body),
});

async function askService(request) {
  try {
    const answer = await fetch('/local/faults', request);
    if (!answer.ok) throw new Error(`${answer.status}`);
    showFaults(await answer.json());
  } catch {
    say(AWAY);
  }
}

faults.addEventListener('change', () => {
  const state = faults.state.value;
  const mode = state === 'slow' ? 'normal' : state;
  askService(post({ mode, delayMs: state === 'slow' ? SLOW_MS : 0 }));
});

// What the back end puts into a push of each kind; an offer comes from the marketing service.
const PUSHES = {
  news: { title: 'News' },
  order: {
    title: 'Your order',
    data: { order_info_id: '900002', type: 'TRACKING', status: '1' },
  },
  offer: { title: 'An offer for you', data: { push_from: 'moengage', display: 'true' } },
};

push.addEventListener('submit', async (event) => {
  event.preventDefault();
  const { title, data } = PUSHES[push.kind.value];
  const body = push.message.value || push.message.placeholder;
  const sent = { notification: { title, body }, data: data && { ...data, message: body } };
  const isSent = await fetch('/local/push', post(sent)).then(
    ({ ok }) => ok,
    () => false,
  );
  say(isSent ? '' : AWAY, push);
});

document.querySelector('[data-gallery]').href = `//gallery.${location.host}/`;
show();
fit();
addEventListener('resize', fit);
askService();
