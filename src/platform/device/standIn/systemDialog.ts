import { record, UNAVAILABLE } from '../../services/recorder';

interface SystemDialog {
  readonly title?: string;
  readonly message: string;
  readonly buttons: readonly string[];
}

const STYLE = `
  .system-dialog { color-scheme: light dark; width: min(300px, 80vw); padding: 0; border: 0;
    border-radius: 24px; background: light-dark(#fff, #2f2c2b); color: light-dark(#1d1b1a, #f5f2f0);
    font: 15px/1.4 system-ui, sans-serif; box-shadow: 0 8px 28px rgb(0 0 0 / 24%); }
  .system-dialog::backdrop { background: rgb(0 0 0 / 45%); }
  .system-dialog form { display: flex; flex-wrap: wrap; justify-content: end; gap: 8px 4px;
    padding: 22px 16px 12px; }
  .system-dialog :is(h2, p) { flex: 1 0 90%; margin: 0 8px; }
  .system-dialog h2 { font-size: 18px; font-weight: 600; }
  .system-dialog button { margin-top: 6px; padding: 10px 12px; border: 0; border-radius: 20px;
    background: none; color: light-dark(#0b57d0, #a8c7fa); font: inherit; font-weight: 600;
    cursor: pointer; }`;

const element = <Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]>,
) => Object.assign(document.createElement(tag), properties);

function draw({ title, message, buttons }: SystemDialog) {
  const form = element('form', { method: 'dialog' });
  if (title) form.append(element('h2', { textContent: title }));
  form.append(
    element('p', { textContent: message }),
    ...buttons.map((text) => element('button', { textContent: text, value: text })),
  );
  const dialog = element('dialog', { className: 'system-dialog', ariaLabel: title ?? message });
  dialog.append(element('style', { textContent: STYLE }), form);
  dialog.addEventListener('click', ({ target }) => target === dialog && dialog.close());
  // The app's own dialogs beneath it must not hear its keys.
  for (const name of ['keydown', 'keyup']) {
    dialog.addEventListener(name, (event) => event.stopPropagation());
  }
  return dialog;
}

/**
 * What a phone's system would lay over the app, drawn by the page of a local run. Answers the text
 * of the pressed button; anything else means that none was, as in a workflow test, which has no page.
 */
export async function showSystemDialog(content: SystemDialog): Promise<string | undefined> {
  if (record('system', 'dialog', content) === UNAVAILABLE) return UNAVAILABLE;
  if (typeof document === 'undefined') return undefined;
  const dialog = document.body.appendChild(draw(content));
  dialog.showModal();
  await new Promise((resolve) => dialog.addEventListener('close', resolve));
  dialog.remove();
  return dialog.returnValue;
}
