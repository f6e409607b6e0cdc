import { reachable } from '#/platform/network/reachable';
import type { App } from './startApp';

type Press = 'Pay' | 'Pay, but the bank asks' | 'Decline' | 'Fail' | 'Cancel';

const dataOf = (button: string) => (name: string) =>
  new RegExp(`data-${name}="([^"]*)"`).exec(button)?.[1];

interface Owner {
  readonly onShown?: () => void;
  /** Empties this field first. */
  readonly hides?: 'phone';
}

/**
 * From now on the owner of the device's wallet presses this button on every sheet; the list has the
 * amounts that he reads there.
 */
export function pressInSheet(app: App, press: Press, { onShown, hides }: Owner = {}) {
  const amounts: string[] = [];
  async function askInFrame(address: string) {
    onShown?.();
    const page = await app.service.fetch(new Request(reachable(address)));
    const html = await page.text();
    amounts.push(/class="amount">([^<]*)</.exec(html)?.[1] ?? html);
    const button = html.split('<button').find((part) => part.includes(`>${press}</button>`)) ?? '';
    const [status, message, token] = ['status', 'message', 'token'].map(dataOf(button));
    if (status) return JSON.stringify({ status, message });
    const field = (name: string) =>
      name === hides ? undefined : new RegExp(`name="${name}"[^>]*value="([^"]*)"`).exec(html)?.[1];
    const [firstName, lastName] = field('name')?.split(' ') ?? [];
    const [email, phoneNumber] = [field('email'), field('phone')];
    return JSON.stringify({ token, firstName, lastName, email, phoneNumber, billingAddress: {} });
  }
  Object.assign(require('#/platform/device/standIn/askInFrame'), { askInFrame });
  return amounts;
}
