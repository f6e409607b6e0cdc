import { isLocalRun } from '../../build/buildKeys';

function ask(): boolean {
  try {
    const sheet: unknown = Reflect.get(globalThis, 'ApplePaySession');
    return (
      typeof sheet === 'function' &&
      'canMakePayments' in sheet &&
      typeof sheet.canMakePayments === 'function' &&
      sheet.canMakePayments() === true
    );
  } catch {
    // On a page without https, for one.
    return false;
  }
}

let answer: boolean | undefined;

/** Whether the browser has a sheet for Apple Pay, on a device that can use it. A local run plays one. */
export function canBrowserUseApplePay(): boolean {
  answer ??= isLocalRun || ask();
  return answer;
}
