import { S3_PUBLIC_URL } from '#/K3VBaseModule/Config/Environments';
import { HOME_PAGE_URL } from '#/K3VBaseModule/Constants/AppConstants';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { isWebAddress } from '#/K3VBaseModule/Utils/isWebAddress';
import { setRedirectCookie } from '#/K3VBaseModule/Utils/WebPage';
import { sendHttp } from '#/platform/network/http';
import { browserPage } from '#/platform/page/browserPage';

type Folder = 'domain_redirections' | 'homepage_redirections';

/** Plain files, one a host, that hold the address to which its visitors are sent. */
async function readFile(folder: Folder, host: string): Promise<string> {
  const { data } = await sendHttp({
    method: 'GET',
    url: `${S3_PUBLIC_URL.LIVE}/${folder}/${host}.txt`,
  });
  return typeof data === 'string' ? data.trim() : '';
}

/** A page instead of an address: the file is missing. */
const holdsAddress = (text: string) => text !== '' && !/<[!?]/.test(text);

const toAddress = (text: string) => (isWebAddress(text) ? text : `https://${text}`);

export const isFrontPage = () => ['', '/'].includes(browserPage.path());

function follow(text: string, mayLeave: boolean): string | undefined {
  // Whoever ends his e-mails here must be able to finish.
  if (browserPage.path().includes('unsubscribe')) return undefined;
  const address = toAddress(text);
  if (mayLeave && isFrontPage()) browserPage.load(address);
  setRedirectCookie(HOME_PAGE_URL, address);
  return address;
}

/** Where the site's home page lies, if elsewhere. */
export async function getConfigHomepageRedirectUrl(
  host: string,
  redirectHome = true,
): Promise<string | undefined> {
  try {
    const text = await readFile('homepage_redirections', host);
    if (text.includes(host)) return undefined;
    if (holdsAddress(text)) return follow(text, redirectHome);
    setRedirectCookie(HOME_PAGE_URL, '');
  } catch (failure) {
    // Without an answer the visitor stays.
    reportUnexpected(failure);
  }
  return undefined;
}

/** Where a site that has moved now lies. */
export async function getConfigDomainRedirectUrl(
  host: string,
  redirectHome = true,
): Promise<string | undefined> {
  const text = await readFile('domain_redirections', host).catch(reportUnexpected);
  if (!text || !holdsAddress(text)) {
    void getConfigHomepageRedirectUrl(host, redirectHome);
    return undefined;
  }
  return text.includes(host) ? undefined : follow(text, true);
}
