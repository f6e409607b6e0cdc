import { html, raw } from 'hono/html';

type Html = ReturnType<typeof html>;

const STYLE = `
  :root { color-scheme: light dark; font: 16px/1.5 system-ui, sans-serif;
    --ground: light-dark(#fff6ec, #241812); --surface: light-dark(#fff, #33241c);
    --text: light-dark(#3a1d12, #fbe9da); --quiet: light-dark(#75594c, #cbb3a4);
    --line: light-dark(#e3d2c4, #5a4336) }
  body { display: grid; align-content: center; justify-items: center; box-sizing: border-box;
    min-height: 100vh; margin: 0; padding: 20px 24px; background: var(--ground); color: var(--text);
    text-align: center }
  main { display: grid; gap: 12px; width: min(100%, 360px) }
  h1 { margin: 0; font-size: 22px; line-height: 1.25; overflow-wrap: anywhere }
  p { margin: 0; color: var(--quiet) }
  form, .choices { display: grid; gap: 10px; margin: 4px 0 0 }
  button { box-sizing: border-box; width: 100%; min-height: 44px; padding: 8px 16px;
    border: 1px solid var(--line); border-radius: 10px; background: var(--surface); color: var(--text);
    font: inherit; cursor: pointer }
  button:hover { border-color: var(--text) }
  button small { display: block; color: var(--quiet); font-size: 13px }
  details { padding: 10px 16px; border: 1px solid var(--line); border-radius: 10px; text-align: left }
  summary { cursor: pointer }
  blockquote { margin: 0; padding: 12px 16px; border-radius: 14px; background: var(--surface);
    text-align: left; white-space: pre-wrap; overflow-wrap: anywhere }
  /* A frame lets the app be seen only while both have one colour scheme. */
  :root:has(.sheet) { color-scheme: normal }
  .sheet { align-content: end; padding: 0; background: rgb(0 0 0 / 0.5) }
  .sheet main { box-sizing: border-box; width: min(100%, 480px); padding: 24px;
    border-radius: 16px 16px 0 0; background: var(--ground) }
  .pair { display: grid; grid-auto-flow: column; grid-auto-columns: 1fr; gap: 10px }
  .pair button { border-color: transparent; background: none; text-decoration: underline }
`;

/** The addresses of phone apps to which a page may lead: each app has its id for a scheme. */
export const APP_ADDRESS = /^[a-z][a-z0-9]*(\.[a-z0-9-]+)+:\/\/oauth\/$/;

/**
 * Plays a page of another firm, which a local run can't reach; or a phone's sheet, above which the
 * app can still be seen.
 */
export async function standInPage(
  title: string,
  content: Html,
  script = '',
  look: 'page' | 'sheet' = 'page',
) {
  const page = await html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <link rel="icon" href="data:," />
      <style>
        ${raw(STYLE)}
      </style>
      <body class="${look}">
        <main>${content}</main>
        <script>
          ${raw(script)}
        </script>
      </body>
    </html>`;
  return new Response(String(page), {
    headers: { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' },
  });
}

/** A value within a page's script. */
export const inScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** Hands an answer to the app that shows the page: in a frame, a window of its own or a web view. */
export const TELL = `const tell = (answer) => {
  const asker = parent === self ? opener : parent;
  if (asker) asker.postMessage(answer, location.origin);
  else globalThis.ReactNativeWebView?.postMessage(JSON.stringify(answer));
};`;

/** Sends a text, as the pages within an app do that know only phones. */
export const POST = `const post = (message) => {
  const text = JSON.stringify(message);
  if (globalThis.ReactNativeWebView) ReactNativeWebView.postMessage(text);
  else if (parent !== self) parent.postMessage(text, location.origin);
};`;

/**
 * What `[data-close]` does on a page that an app shows. A page over the app goes with any message, a
 * site's tab by itself, a phone's browser with the address that leads back, and the app's own help
 * view with a page of raw data.
 */
export const CLOSE = `${POST}
document.querySelector('[data-close]').addEventListener('click', () => {
  post({ outcome: 'closed' });
  close();
  const app = new URLSearchParams(location.search).get('redirect');
  const [, host] = location.pathname.split('/');
  location.replace(${APP_ADDRESS}.test(app) ? app : '/' + host + '/chat/closed');
});`;
