import { isLocalRun } from '../../build/buildKeys';
import { askInBrowser } from '../../device/standIn/askInBrowser';
import { byPhone } from './byPhone';
import { byStandIn } from './byStandIn';

const ask = async (address: string) => (await askInBrowser(address)).answer;

export const walletSheets = isLocalRun ? byStandIn(ask) : byPhone;
