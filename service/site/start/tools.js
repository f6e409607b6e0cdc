/** An element with these properties and children; a name with a hyphen is an attribute. */
export function h(tag, properties = {}, ...children) {
  const element = document.createElement(tag);
  for (const [name, value] of Object.entries(properties)) {
    if (name.includes('-')) element.setAttribute(name, value);
    else element[name] = value;
  }
  element.append(...children);
  return element;
}

/** An entry of a list, or several under a name. */
const optionOf = ([value, inner]) =>
  Array.isArray(inner)
    ? h('optgroup', { label: value }, ...inner.map(optionOf))
    : h('option', { value }, inner);

/** A list whose first entry says what the others do; it turns back to that one. */
export function chooser(text, label, options, choose) {
  const first = h('option', { value: '' }, text);
  const select = h('select', { ariaLabel: label }, first, ...options.map(optionOf));
  select.addEventListener('change', () => {
    const { value } = select;
    select.value = '';
    choose(value);
  });
  return select;
}

const AWAY = 'The local server doesn’t answer. Is it still running?';
const trouble = document.querySelector('#trouble');

/** Asks the back end's `/local/` part. A failure is told on the page, and answers nothing. */
export async function ask(path, method = 'GET', body = undefined) {
  const headers = { 'content-type': 'application/json' };
  try {
    const response = await fetch(`/local/${path}`, { method, headers, body: JSON.stringify(body) });
    const answer = await response.json();
    trouble.textContent = response.ok ? '' : (answer.error?.message ?? JSON.stringify(answer));
    return response.ok ? answer : undefined;
  } catch {
    trouble.textContent = AWAY;
    return undefined;
  }
}
