import { isLocalRun } from '../../build/buildKeys';
import { askInFrame } from '../../device/standIn/askInFrame';
import { byBrowser } from './byBrowser';
import { byStandIn } from './byStandIn';

async function ask(address: string, title: string) {
  const answer = await askInFrame(address, title);
  // Anything but text counts as no answer, which `byStandIn` takes for a cancel.
  return typeof answer === 'string' ? answer : undefined;
}

export const walletSheets = isLocalRun ? byStandIn(ask) : byBrowser;
