import { chooser, h } from './tools.js';

/** The ways in which the data says on and off. */
const ON_AND_OFF = [
  [true, false],
  ['ENABLED', 'DISABLED'],
  ['YES', 'NO'],
];

/** The field that suits the sample value, and the way to and from it. */
function editorFor(sample) {
  const [on, off] = ON_AND_OFF.find((pair) => pair.includes(sample)) ?? [];
  if (on) {
    const field = h('input', { type: 'checkbox', role: 'switch' });
    return {
      field,
      read: () => (field.checked ? on : off),
      write: (value) => Object.assign(field, { checked: value === on }),
    };
  }
  const field = h('input', { type: 'text', spellcheck: false });
  const { parse, stringify } =
    typeof sample === 'string' ? { parse: String, stringify: String } : JSON;
  return {
    field,
    read: () => parse(field.value),
    write: (value) => Object.assign(field, { value: stringify(value) }),
  };
}

const withBreaks = (path) => path.split(/(?<=\.)/).flatMap((part) => [part, h('wbr')]);

/** One line of the settings, with values worth trying. `change` gets the new value, or nothing to take the change back. */
export function settingRow({ name, label, sample, examples }, change) {
  const { field, read, write } = editorFor(sample);
  const sampleText = JSON.stringify(sample);
  const reset = () => {
    field.focus();
    change(undefined);
  };
  const element = h(
    'li',
    { title: name },
    h('label', {}, h('span', {}, ...withBreaks(label)), field),
    h(
      'p',
      { className: 'was' },
      h('span', {}, `Changed from ${sampleText}`),
      h('button', { type: 'button', ariaLabel: `Reset ${label}`, onclick: reset }, 'Reset'),
    ),
  );

  if (examples) {
    const names = Object.keys(examples).map((example) => [example, example]);
    const offer = (example) => change(examples[example]);
    element.append(chooser('Try an example…', `Examples for ${label}`, names, offer));
  }

  field.addEventListener('input', () => field.setCustomValidity(''));
  field.addEventListener('change', () => {
    try {
      const value = read();
      change(JSON.stringify(value) === sampleText ? undefined : value);
    } catch {
      field.setCustomValidity('Write a number, or JSON such as "text", [1, 2] or null.');
      field.reportValidity();
    }
  });

  let shownValue;
  return {
    name,
    sample,
    element,
    /** What is being typed stays until the value itself changes. */
    show(changes) {
      const value = name in changes ? changes[name] : sample;
      element.classList.toggle('changed', name in changes);
      if (JSON.stringify(value) !== shownValue) write(value);
      shownValue = JSON.stringify(value);
    },
  };
}
