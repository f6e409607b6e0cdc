import { html } from 'hono/html';

type Markup = ReturnType<typeof html>;

const STYLE = html`<style>
  :root { --ground: #f4f1ee; --surface: #fff; --line: #d9d2cc; --text: #241f1c; --quiet: #6b625c;
    --main: #1d5c49; --on-main: #fff; --bad: #b3261e; --mark: #fff2c4; --on-mark: #4a3a00 }
  @media (prefers-color-scheme: dark) {
    :root { --ground: #161413; --surface: #23201e; --line: #4a4440; --text: #f1ece8; --quiet: #b3aaa3;
      --main: #8fd8bd; --on-main: #0c2a20; --bad: #ffb4ab; --mark: #4a3a00; --on-mark: #ffe9a8 }
  }
  * { box-sizing: border-box; margin: 0 }
  body { font: 16px/1.5 system-ui, sans-serif; color: var(--text); background: var(--ground);
    min-height: 100vh; display: grid; place-content: center; grid-template-columns: min(400px, 100%);
    padding: 16px }
  main { background: var(--surface); border: 1px solid var(--line); border-radius: 16px; overflow: hidden }
  .mark { background: var(--mark); color: var(--on-mark); font-size: 13px; padding: 8px 20px }
  .content { padding: 20px; display: grid; gap: 14px }
  h1 { font-size: 20px; line-height: 1.3 }
  .amount { font-size: 34px; line-height: 1.2; font-weight: 700; font-variant-numeric: tabular-nums }
  .quiet { color: var(--quiet); font-size: 14px }
  .bad { color: var(--bad); font-weight: 600 }
  form { display: grid; gap: 10px }
  button, a.button { font: inherit; font-weight: 600; min-height: 48px; border-radius: 10px; padding: 10px 16px;
    border: 1px solid var(--line); background: none; color: var(--text); cursor: pointer;
    text-align: center; text-decoration: none }
  button.main, a.main { background: var(--main); border-color: var(--main); color: var(--on-main) }
  :focus-visible { outline: 3px solid var(--main); outline-offset: 2px }
  label { display: grid; gap: 4px; font-size: 14px; color: var(--quiet) }
  input, select { font: inherit; font-size: 16px; min-height: 44px; padding: 8px 12px; border: 1px solid var(--quiet); border-radius: 10px;
    background: var(--surface); color: var(--text); width: 100% }
</style>`;

interface Page {
  readonly title: string;
  readonly content: Markup;
  /** What only this page has in its head. */
  readonly head?: Markup;
}

/** A page that stands in for a bank's, and says so. */
export async function shell({ title, content, head }: Page, status = 200) {
  const page = await html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width">
    <title>${title}</title>
    ${STYLE}${head ?? ''}
  </head>
  <body>
    <main>
      <p class="mark">Stand-in page of a local run: no bank is asked, and no money moves.</p>
      <div class="content">${content}</div>
    </main>
  </body>
</html>`;
  return new Response(String(page), {
    status,
    headers: { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' },
  });
}
