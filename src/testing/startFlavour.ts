import type { BrowserPage } from '#/platform/page/browserPage/types';
import { FLAVOURS, KINDS } from '../../service/site/apps';
import { startApp } from './startApp';

interface Page {
  /** Of a site's page; its local host without it. */
  readonly host?: string;
  readonly path?: string;
  readonly query?: string;
}

/** One of the apps as the local hosts serve it; a site gets a page to run in. */
export function startFlavour(
  flavour: keyof typeof FLAVOURS,
  kind: keyof typeof KINDS = 'phone',
  { host = 'localhost:4000', path = '/', query = '' }: Page = {},
) {
  const left: string[] = [];
  const page: Partial<BrowserPage> = {
    host: () => host,
    path: () => path,
    query: () => query,
    load: (address) => void left.push(address),
  };
  const { browserPage } = jest.requireActual('#/platform/page/browserPage');
  const own = kind === 'site' ? { ...browserPage, ...page } : browserPage;
  jest.doMock('#/platform/page/browserPage', () => ({ browserPage: own }));

  const { APP_TYPE, ...keys } = FLAVOURS[flavour];
  const app = startApp({ flavour: APP_TYPE, platformWord: KINDS[kind], keys });
  /** `left`: the addresses to which the browser was sent. */
  return { ...app, left };
}
