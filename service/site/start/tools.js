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
