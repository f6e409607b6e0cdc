import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { settings } from '#/platform/build/settings';
import { withQuery } from '#/platform/network/query';
import { reachable } from '#/platform/network/reachable';

/** A value as part of a script: whatever it holds, it stays one value. */
const quoted = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

const fetching = (address: string, id?: string) =>
  `const script = document.createElement('script');
  Object.assign(script, ${quoted({ async: true, src: reachable(address), id })});
  document.head.append(script);`;

const { tagManagerScript, pixelScript, advertisingScript } = settings.links;

export const getGoogleAnalyticsContent = (id: string) => `{
  window.dataLayer ??= [];
  window.dataLayer.push({ 'gtm.start': Date.now(), event: 'gtm.js' });
  ${fetching(withQuery(tagManagerScript, { id }))}
}`;

/** Until the service's own script is there, what it is told waits in a queue. */
const queue = (name: string, field: string) =>
  `window.${name} ??= Object.assign(
    function () {
      const { callMethod, ${field} } = window.${name};
      if (callMethod) callMethod.apply(window.${name}, arguments);
      else ${field}.push(arguments);
    },
    { ${field}: [] },
  );`;

export const getFacebookPixelContent = (id: string) => `{
  ${queue('fbq', 'queue')}
  ${fetching(pixelScript)}
  window.fbq('init', ${quoted(id)});
  window.fbq('track', 'PageView');
}`;

export function cgAdvertising(
  total: LooseNumber | Missing,
  currency: string | undefined,
  advertiser: string,
) {
  const lead = {
    value: safeFloatValue(total),
    currency,
    type: 'subscriber',
    category: 'newsletter',
  };
  return `{
  ${queue('vpr', 'q')}
  ${fetching(advertisingScript, 'vpr-capture')}
  window.vpr('veritonic_id', ${quoted(advertiser)});
  window.vpr('gdpr', '');
  window.vpr('lead', ${quoted(lead)});
}`;
}
