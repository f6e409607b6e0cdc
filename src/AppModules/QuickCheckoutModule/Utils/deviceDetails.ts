import { Dimensions } from 'react-native';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { getDateStr } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';

/** What a bank wants to know of the screen on which a card is used. */
export function deviceDetailInformation(language: { readonly code?: string } | Missing) {
  const { width = 0, height = 0 } = Dimensions.get('window') ?? {};
  const code = language?.code;
  return {
    width,
    height,
    depth: isWeb() ? browserPage.colorDepth() : 0,
    language: isWeb() ? browserPage.language() || code : code,
  };
}

/** The prefix and the time, in letters and digits only. */
export const paymentReference = (prefix: string): string =>
  `${prefix}${getDateStr(new Date(), 'YYYY-MM-DD HH:mm:ss a')}`.replace(/[-+:\s]/g, '');
