import type { WebViewProps } from '#/platform/ui/webView';
import type { App } from './startApp';

/** Takes the place of the app's web views, which need a phone. Call it before the app starts. */
export function watchWebPage() {
  let shown: WebViewProps | undefined;
  jest.doMock('#/platform/ui/webView', () => ({
    WebView(props: WebViewProps) {
      shown = props;
      return null;
    },
  }));

  function page() {
    if (!shown?.url) throw new Error('No page is shown');
    return { ...shown, url: shown.url };
  }
  return {
    page,
    /** Sends the form of the page that is shown, as its visitor would, and gives the address that follows. */
    async send(app: App, fields: Record<string, string>) {
      const url = page().url.replace('https:/', 'http://service.local');
      const headers = { 'content-type': 'application/x-www-form-urlencoded' };
      const body = new URLSearchParams(fields).toString();
      const form = new Request(url, { method: 'POST', headers, body });
      const answer = await app.service.fetch(form);
      return `https:/${answer.headers.get('location')}`;
    },
  };
}
