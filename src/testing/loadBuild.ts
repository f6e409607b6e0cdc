import { BUILD_KEY_NAMES, type BuildKeys } from '#/platform/build/buildKeyTable';
import { FLAVOURS, type Flavour, KINDS, type Kind } from '../../service/site/apps';

export type { Flavour, Kind };

export interface Build {
  readonly flavour?: Flavour;
  readonly kind?: Kind;
  /** Laid over the flavour's own build keys, as { STORE_ID: '817431' }. */
  readonly keys?: Partial<BuildKeys>;
  /** Where a site's page stands; it may be changed later. */
  readonly page?: Readonly<Partial<Record<'host' | 'baseHost' | 'path' | 'query', string>>>;
}

/**
 * From now on `await import('./x')` or `require` gives a module as this build of the app has it. Much is fixed when
 * modules load, so what a test imports at its top belongs to no build: types, constants, creators.
 */
export function loadBuild({ flavour = 'market', kind = 'phone', keys, page }: Build = {}) {
  jest.resetModules();
  const all: Partial<BuildKeys> = {
    ...FLAVOURS[flavour],
    PLATFORM_WORD: KINDS[kind],
    LOCAL_SERVICE: 'http://service.local',
    ...keys,
  };
  for (const name of BUILD_KEY_NAMES) {
    const text = all[name];
    if (text === undefined) delete process.env[`EXPO_PUBLIC_${name}`];
    else process.env[`EXPO_PUBLIC_${name}`] = text;
  }

  const left: string[] = [];
  if (kind === 'site') {
    // A browser has no key store.
    Object.assign(jest.requireActual('#/platform/storage/secrets'), { secrets: null });
    const { browserPage } = jest.requireActual('#/platform/page/browserPage');
    const leave = (address: string) => void left.push(address);
    const host = () => page?.host ?? 'localhost:4000';
    const path = () => page?.path ?? '/';
    const query = () => page?.query ?? '';
    Object.assign(browserPage, {
      host,
      baseHost: () => page?.baseHost ?? '',
      path,
      query,
      address: () => `http://${host()}${path()}${query()}`,
      load: leave,
      replace: leave,
    });
  }
  return {
    /** The addresses to which a site's browser was sent. */
    left,
  };
}
