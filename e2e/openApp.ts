import type { Browser, Page } from 'playwright-core';
import { openBrowser } from '../scripts/tools/chromium.ts';
import type { Fault } from '../service/faults.ts';
import { serveLocally } from '../service/main.ts';
import { type Flavour, KINDS, type Kind } from '../service/site/apps.ts';
import { builtApp, developedApp } from '../service/site/webApps.ts';

export interface AppOptions {
  /** In place of the flavour's host: "gallery", or nothing for the start page. */
  readonly host?: string;
  readonly flavour?: Flavour;
  readonly platformWord?: (typeof KINDS)[Kind];
  readonly width?: number;
  readonly height?: number;
  readonly theme?: 'light' | 'dark';
  /** The browser's language, as "en-GB". */
  readonly language?: string;
  /** What the clocks of the app and of the back end say at the start. */
  readonly time?: string;
  readonly path?: string;
  /** How the back end misbehaves from the start. */
  readonly faults?: readonly Fault[];
}

const PHONE = { width: 390, height: 844 };
const DESKTOP = { width: 1280, height: 800 };

let browser: Promise<Browser> | undefined;

/** Opens the app against a back end of its own; `await using` closes both. */
export async function openApp(options: AppOptions = {}) {
  const { flavour = 'market', platformWord = 'android', theme = 'light', path = '/' } = options;
  const { BUNDLER, BUILT_APP = 'dist' } = process.env;
  const ahead = options.time ? Date.parse(options.time) - Date.now() : 0;
  const now = () => Date.now() + ahead;
  const local = await serveLocally(BUNDLER ? developedApp(BUNDLER) : builtApp(BUILT_APP), 0, {
    now,
  });
  for (const fault of options.faults ?? []) local.service.local.setFault(fault);

  browser ??= openBrowser();
  const size = platformWord === 'web' ? DESKTOP : PHONE;
  const context = await (await browser).newContext({
    viewport: { width: options.width ?? size.width, height: options.height ?? size.height },
    colorScheme: theme,
    locale: options.language ?? 'en-GB',
    timezoneId: 'Europe/London',
    hasTouch: platformWord !== 'web',
  });
  context.setDefaultTimeout(15_000);
  if (options.time) await context.clock.install({ time: options.time });

  const page: Page = await context.newPage();
  const complaints: string[] = [];
  page.on('pageerror', (error) => complaints.push(error.stack ?? String(error)));
  page.on('console', (message) => {
    if (message.type() === 'error') complaints.push(`${message.text()} ${message.location().url}`);
  });

  const kind = Object.entries(KINDS).find(([, word]) => word === platformWord)?.[0];
  const { host = `${flavour}-${kind}` } = options;
  const name = [host, 'app.localhost'].filter(Boolean).join('.');
  await page.goto(`http://${name}:${local.port}${path}`);

  return {
    page,
    /** Its `local` part sets faults, sends pushes and lists the requests. */
    service: local.service,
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
