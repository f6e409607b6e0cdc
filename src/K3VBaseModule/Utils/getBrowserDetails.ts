import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';

const FAMILIES = /(opera|chrome|safari|firefox|msie|trident(?=\/))\/?\s*(\d+)/i;

/** The browser's name and major version, as "Chrome 140". */
export function getBrowserDetails(): string {
  if (!isWeb()) return 'unknown';
  const agent = browserPage.userAgent();
  const [, family = '', version = ''] = agent.match(FAMILIES) ?? [];
  if (/trident/i.test(family)) return `IE ${agent.match(/\brv[ :]+(\d+)/)?.[1] ?? ''}`.trim();
  // These call themselves Chrome too.
  const own = agent.match(/\b(OPR|Edge?)\/(\d+)/);
  if (own) return `${own[1] === 'OPR' ? 'Opera' : 'Edge'} ${own[2]}`;
  const named = agent.match(/version\/(\d+)/i)?.[1] ?? version;
  return `${family} ${named}`.trim();
}

/** False off the web, and in browsers that only call themselves Chrome. */
export const isChromeBrowser = (): boolean => getBrowserDetails().includes('Chrome');
