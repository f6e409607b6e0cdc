import type { Browser, Page } from 'playwright-core';
import { openBrowser } from '../scripts/tools/chromium.ts';
import { LANGUAGES, type LanguageCode } from '../service/data/languages.ts';
import type { Fault } from '../service/faults.ts';
import { serveLocally } from '../service/main.ts';
import { createService } from '../service/service.ts';
import type { SettingValues } from '../service/settings.ts';
import { type Flavour, KINDS, type Kind } from '../service/site/apps.ts';
import { FRESH_START, freshStartPath } from '../service/site/freshStart.ts';
import type { PositionName } from '../service/site/position.ts';
import { builtApp, developedApp } from '../service/site/webApps.ts';
import { olderBrowser } from './olderBrowser.ts';
import { findBareTexts, translatePage } from './pageTexts.ts';

export interface AppOptions {
  /** In place of the flavour's host: "gallery", or nothing for the start page. */
  readonly host?: string;
  readonly flavour?: Flavour;
  readonly platformWord?: (typeof KINDS)[Kind];
  readonly width?: number;
  readonly height?: number;
  readonly theme?: 'light' | 'dark';
  /** Of the browser and of the country, from which the app takes its own. */
  readonly language?: LanguageCode;
  /**
   * What the clocks of the app and of the back end say at the start; without a zone, in London. Most
   * takeaways close at night, so without it they say half past six in the evening.
   */
  readonly time?: string;
  readonly path?: string;
  /** How the back end misbehaves from the start. */
  readonly faults?: readonly Fault[];
  /** The e-mail address of a sample customer. */
  readonly signedIn?: string;
  /** As the start page names them: `{ 'switches.show_top10': false }`. */
  readonly settings?: SettingValues;
  /** A site asks its visitor about cookies; otherwise he has answered before. */
  readonly asksAboutCookies?: boolean;
  /** The browser translates the page; `TRANSLATED=1` does it for every test. */
  readonly isTranslated?: boolean;
  /** Where the device is, or what keeps it from knowing; York without it. */
  readonly position?: PositionName;
}

const PHONE = { width: 390, height: 844 };
const DESKTOP = { width: 1280, height: 800 };

// The browser's zone, and that in which this process reads `time`.
process.env.TZ = 'Europe/London';

let browser: Promise<Browser> | undefined;

function prepare({ local, backEnd }: ReturnType<typeof createService>, options: AppOptions) {
  const { faults = [], language, settings = {}, signedIn } = options;
  if (signedIn && !backEnd.people.byEmail(signedIn)) {
    const known = backEnd.people.all().map(({ email }) => email);
    throw new Error(`There is no customer "${signedIn}"; allowed: ${known.join(', ')}`);
  }
  for (const fault of faults) local.setFault(fault);
  if (options.position) local.setPosition(options.position);
  if (language) local.setSetting('country.language.default', LANGUAGES[language]);
  for (const [name, value] of Object.entries(settings)) local.setSetting(name, value);
}

const thisEvening = () => new Date().setHours(18, 30, 0, 0);

/** The clock goes on from another time. Unlike an installed one, it leaves timers and frames alone. */
function moveClock(ahead: number) {
  const { now } = Date;
  Date.now = () => now() + ahead;
  globalThis.Date = new Proxy(Date, {
    construct: (Real, given, self) =>
      Reflect.construct(Real, given.length ? given : [Real.now()], self),
  });
}

/** Opens the app against a back end of its own; `await using` closes both. */
export async function openApp(options: AppOptions = {}) {
  const { flavour = 'market', platformWord = 'android', theme = 'light', path = '/' } = options;
  const { BUNDLER, BUILT_APP = 'dist' } = process.env;
  const ahead = (options.time ? Date.parse(options.time) : thisEvening()) - Date.now();
  const now = () => Date.now() + ahead;
  const service = createService({ now });
  prepare(service, options);
  const local = await serveLocally(
    BUNDLER ? developedApp(BUNDLER) : builtApp(BUILT_APP),
    0,
    service,
  );
  // A test that hangs closes nothing, and its file has to end all the same.
  local.server.unref();

  browser ??= openBrowser();
  const size = platformWord === 'web' ? DESKTOP : PHONE;
  const context = await (await browser).newContext({
    viewport: { width: options.width ?? size.width, height: options.height ?? size.height },
    colorScheme: theme,
    locale: options.language ?? 'en-GB',
    timezoneId: process.env.TZ,
    hasTouch: platformWord !== 'web',
  });
  // Far more than anything takes, also on a busy machine: only what never comes waits so long.
  context.setDefaultTimeout(60_000);
  // A site is dark only by the visitor's choice.
  if (platformWord === 'web' && theme === 'dark')
    await context.addInitScript(`try { localStorage.deviceTheme ??= 'dark'; } catch {}`);
  if (!options.asksAboutCookies)
    await context.addInitScript(() => {
      // biome-ignore lint/suspicious/noDocumentCookie: as the app does it
      document.cookie = 'COOKIES_ACCEPTED=true; path=/';
    });
  if (options.time) await context.clock.install({ time: options.time });
  else await context.addInitScript(moveClock, ahead);

  // Both would change what is measured.
  if (!process.env.MEASURED) {
    await context.addInitScript(olderBrowser);
    await context.addInitScript(findBareTexts);
  }
  if (options.isTranslated ?? process.env.TRANSLATED) await context.addInitScript(translatePage);

  const page: Page = await context.newPage();
  const complaints: string[] = [];
  page.on('pageerror', (error) => complaints.push(error.stack ?? String(error)));
  page.on('console', (message) => {
    if (message.type() === 'error') complaints.push(`${message.text()} ${message.location().url}`);
  });

  const kind = Object.entries(KINDS).find(([, word]) => word === platformWord)?.[0];
  const { host = `${flavour}-${kind}` } = options;
  const name = [host, 'app.localhost'].filter(Boolean).join('.');
  const first = options.signedIn ? freshStartPath(path, options.signedIn) : path;
  await page.goto(`http://${name}:${local.port}${first}`, { waitUntil: 'commit' });
  await page.waitForURL(({ pathname }) => pathname !== FRESH_START);

  return {
    page,
    /** Its `local` part sets faults and settings, sends pushes and lists the requests. */
    service,
    /** Errors that the page threw or logged. */
    complaints,
    async [Symbol.asyncDispose]() {
      await context.close();
      local.server.close();
      local.server.closeAllConnections();
    },
  };
}

/** The browser is shared by the tests of one process. */
export async function closeBrowser() {
  await (await browser)?.close();
  browser = undefined;
}
