import { createHash } from 'node:crypto';
import type { BuildKeys } from './buildKeyTable.ts';
import { readSettings } from './readSettings.ts';

/** What runs in the page itself: a script with a type is data, one with an address a file. */
const OWN_SCRIPTS = /(?<=<script>)[\s\S]*?(?=<\/script>)/g;

const hashOf = (script: string) =>
  `'sha256-${createHash('sha256').update(script).digest('base64')}'`;

/** A sign of any other kind would end the host's name in the policy, or the policy itself. */
const ORIGIN = /^https?:\/\/[\w.*:-]+$/;

function originOf(address: string) {
  const origin = URL.canParse(address) ? new URL(address).origin : '';
  if (!ORIGIN.test(origin))
    throw new Error(`Build key SETTINGS has "${address}"; wanted: an address, as https://a.com`);
  return origin;
}

/** A setting that a site doesn't need may be empty. */
const hostsOf = (addresses: readonly string[]) => addresses.filter(Boolean).map(originOf);

/** The Content-Security-Policy of a site's page: what it may run, load and ask. */
export function pagePolicy(page: string, { SETTINGS }: BuildKeys, framedBy = "'self'"): string {
  const { apiAddresses, fileStore, links, serviceHosts, webHosts } = readSettings(SETTINGS);
  const scripts = hostsOf([
    links.reCaptchaScript,
    links.oneTapScript,
    links.googlePayScript,
    links.tagManagerScript,
    links.pixelScript,
    links.advertisingScript,
    ...links.moreScriptHosts,
  ]);
  const services = hostsOf([
    // The addresses of tests too: the site's own host decides which are asked.
    apiAddresses.LIVE_ONLINE,
    apiAddresses.API_SIT_URL,
    ...[fileStore, ...Object.values(serviceHosts)].flatMap((hosts) => Object.values(hosts)),
    ...Object.values(links.animations),
    webHosts.YUMVIA_LIVE && `https://${webHosts.YUMVIA_LIVE}`,
    links.staticHost,
    links.reachabilityProbe,
    links.publicIp,
  ]);
  const ownScripts = [...(page.match(OWN_SCRIPTS) ?? []), links.queryParameterParser];
  const allowed = {
    'default-src': ["'none'"],
    'script-src': ["'self'", ...ownScripts.filter(Boolean).map(hashOf), ...scripts],
    'style-src': ["'self'", "'unsafe-inline'", ...hostsOf([links.oneTapScript])],
    'img-src': ["'self'", 'data:', 'blob:', 'https:'],
    'font-src': ["'self'"],
    'worker-src': ["'self'"],
    'connect-src': ["'self'", ...services, ...scripts],
    'frame-src': ["'self'", 'https:'],
    'form-action': ["'self'", 'https:'],
    // A picture of the page, as it goes with feedback, is drawn from a copy that names its base.
    'base-uri': ["'self'"],
    'frame-ancestors': [framedBy],
  };
  return Object.entries(allowed)
    .map(([name, sources]) => [name, ...new Set(sources)].join(' '))
    .join('; ');
}
