import { isLocalRun } from '../../build/buildKeys';
import { askInBrowser } from '../../device/standIn/askInBrowser';
import { byProvider } from './byProvider';
import { byStandIn, sheetAddress } from './byStandIn';

export const socialSignIn = isLocalRun
  ? byStandIn((provider) => askInBrowser(sheetAddress(provider)))
  : byProvider;
