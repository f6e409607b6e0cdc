import type { WebViewProps } from '#/platform/ui/webView';
import type { App } from './startApp';

/**
 * Takes the place of the app's web views, which need a phone, and tells of those that begin at this
 * host. Call it before the app starts.
 */
export function watchWebPage(host = '') {
  let shown: WebViewProps | undefined;
  let isOpen = false;
  jest.doMock('#/platform/ui/webView', () => {
    const { useLayoutEffect } = require('react');
    return {
      WebView(props: WebViewProps) {
        const isWatched = (props.url ?? '').startsWith(host);
        if (isWatched) shown = props;
        useLayoutEffect(() => {
          if (!isWatched) return;
          isOpen = true;
          return () => {
            isOpen = false;
          };
        }, [isWatched]);
        return null;
      },
    };
  });

  function page() {
    if (!shown?.url) throw new Error('No page is shown');
    return { ...shown, url: shown.url };
  }
  const reached = () => page().url.replace('https:/', 'http://service.local');
  return {
    page,
    isOpen: () => isOpen,
    /** Sends the form of the page that is shown, as its visitor would, and gives the address that follows. */
    async send(app: App, fields: Record<string, string>) {
      const headers = { 'content-type': 'application/x-www-form-urlencoded' };
      const body = new URLSearchParams(fields).toString();
      const form = new Request(reached(), { method: 'POST', headers, body });
      const answer = await app.service.fetch(form);
      // A page that can do no more has a link in place of its form.
      const next =
        answer.headers.get('location') ?? /href="([^"]+)">/.exec(await answer.text())?.[1];
      return `https:/${next}`;
    },
  };
}
