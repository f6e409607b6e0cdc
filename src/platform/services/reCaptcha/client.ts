/*
 * Loads the check's script and hands back its client once that says it is ready, so that a caller
 * may render at once; a script that leaves no client behind ends in a rejection.
 */
import { settings } from '../../build/settings';
import { loadScript } from '../../page/loadScript';

interface Client {
  ready(then: () => void): void;
  render(place: HTMLElement, options: Readonly<Record<string, unknown>>): number;
  execute(id: number): void;
  reset(id: number): void;
}

/** The provider's script in the page. */
export async function loadClient(): Promise<Client> {
  await loadScript(settings.links.reCaptchaScript);
  const { grecaptcha } = globalThis as { grecaptcha?: Client };
  if (!grecaptcha) throw new Error('The script of the check has brought nothing');
  await new Promise<void>((resolve) => grecaptcha.ready(resolve));
  return grecaptcha;
}
