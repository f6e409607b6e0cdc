import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { settings } from '#/platform/build/settings';
import { withQuery } from '#/platform/network/query';
import { loadScript } from '#/platform/page/loadScript';
import { dataLayer } from '#/platform/services/dataLayer';
import { tellFirm } from '#/platform/services/tellFirm';

const { tagManagerScript, pixelScript, advertisingScript } = settings.links;

/** A visitor may block it. */
const fetchScript = (address: string, id: string) => void loadScript(address, id).catch(() => {});

export function startTagManager(elementId: string, container: string) {
  dataLayer.push({ 'gtm.start': Date.now(), event: 'gtm.js' });
  fetchScript(withQuery(tagManagerScript, { id: container }), elementId);
}

export function startPixel(elementId: string, id: string) {
  fetchScript(pixelScript, elementId);
  tellFirm('fbq', 'init', id);
  tellFirm('fbq', 'track', 'PageView');
}

export function tellAdvertiser(
  elementId: string,
  total: LooseNumber | Missing,
  currency: string | undefined,
  advertiser: string,
) {
  fetchScript(advertisingScript, elementId);
  tellFirm('vpr', 'veritonic_id', advertiser);
  tellFirm('vpr', 'gdpr', '');
  tellFirm('vpr', 'lead', {
    value: safeFloatValue(total),
    currency,
    type: 'subscriber',
    category: 'newsletter',
  });
}
