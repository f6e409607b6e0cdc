import { ask, h } from './tools.js';

const control = document.querySelector('#position');

function show(position) {
  if (!position) return;
  control.replaceChildren(
    ...position.choices.map(({ name, label }) => h('option', { value: name }, label)),
  );
  control.value = position.name;
}

control.addEventListener('change', () => ask('position', 'PUT', { name: control.value }));

// An app tells when its user has allowed location, or switched it on.
addEventListener('message', ({ data }) => data === 'position' && ask('position').then(show));

ask('position').then(show);
