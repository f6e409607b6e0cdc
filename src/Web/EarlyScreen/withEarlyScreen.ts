/*
 * Puts a first screen into the page's HTML, so that a visitor at "/" sees something before the
 * app's scripts run. withEarlyScreen picks a drawing function by the build keys, gives it colours,
 * name, picture and texts, and writes the result into an inert template right after the empty
 * root, followed by an inline script. In the browser that script reads the words kept in
 * localStorage, copies the template's content, fills the parts found by data-testid and lays the
 * copy over the root. Where no words can be had, or one of them has no part in the template, the
 * page stays as it was.
 */
import { BRANDS } from '../../K3VBaseModule/Images/Logo/brands.ts';
import type { StringTable } from '../../K3VBaseModule/Localization/LocalizationModels.ts';
import { LATE_TABLES, languageOf } from '../../K3VBaseModule/Localization/lateTables.ts';
import { enGb } from '../../K3VBaseModule/Localization/Tables/en-gb.ts';
import { isLightColor } from '../../K3VBaseModule/UI/Theme/colorMath.ts';
import type { BuildKeys } from '../../platform/build/buildKeyTable.ts';
import { COUNTRY_IDS, homeCountry } from '../../platform/build/homeCountry.ts';
import { escaped, frontPicture } from '../../platform/build/pageHead.ts';
import { searchScreen } from './searchScreen.ts';
import { takeawayScreen } from './takeawayScreen.ts';
import { welcomeScreen } from './welcomeScreen.ts';

// For whoever serves the app's page: what it shows at "/" before any of the app's code has run. The app
// takes over by `src/platform/page/earlyScreen/`, and keeps there what it says at the next visit.

export interface EarlyPage {
  /**
   * Already put through escaped, as are color and picture, so a screen can write them into its
   * HTML without escaping them again.
   */
  readonly name: string;
  /**
   * True for the YUMVIA app type alone.
   */
  readonly isMarketplace: boolean;
  readonly color: string;
  /** On that colour. */
  readonly textColor: string;
  readonly picture: string;
  /** The app's country is the UK, where a place is found by its postcode. */
  readonly isUK: boolean;
  /** In the language of the page's own country. */
  readonly texts: StringTable;
}

/**
 * The one value written in at build time is isTakeaway: it ends up as the literal false for a
 * takeaway and true otherwise. Stored words win over startsHere. With nothing stored, '{}' shows
 * the screen with its drawn texts, since every() holds for an empty list, while 'null' shows
 * nothing. Unreadable JSON gives undefined, which also shows nothing. The script finds its
 * template as the element just before it, so nothing may come between the two.
 */
const show = (isTakeaway: boolean) => `{
  const startsHere = () => {
    // A takeaway's site may begin with its menu: the host may have written into the page what it knows.
    const site = document.getElementById('prerender-data');
    return site ? JSON.parse(atob(site.value)).initConfig.landing_page === '/' : ${!isTakeaway};
  };
  const wordsOf = () => {
    try {
      return JSON.parse(localStorage.earlyScreen ?? (startsHere() ? '{}' : 'null'));
    } catch {}
  };
  // What a server draws for others is the app's own page.
  const words = location.pathname === '/' && !location.search.includes('prerendering') && wordsOf();
  const { content } = document.currentScript.previousElementSibling;
  const partIn = (whole, id) => whole.querySelector('[data-testid="' + id + '"]');
  // Words without a part here are of another screen, such as another country's.
  if (words && Object.keys(words).every((id) => partIn(content, id))) {
    const screen = document.createElement('div');
    screen.id = 'early-screen';
    screen.append(content.cloneNode(true));
    for (const [id, text] of Object.entries(words)) {
      const part = partIn(screen, id);
      if (!text) continue;
      if (part.matches('img')) Object.assign(part, { src: text, hidden: false });
      else if (part.matches('input')) part.placeholder = part.ariaLabel = text;
      else if (part.matches('[aria-label]')) part.ariaLabel = text;
      else part.textContent = text;
    }
    // A new visitor is asked about cookies at the foot.
    if (!document.cookie.includes('COOKIES_ACCEPTED')) screen.style.setProperty('--asked', '100px');
    let isLost = false;
    const press = (pressed) => {
      for (const button of screen.querySelectorAll('button')) button.ariaBusy = button === pressed;
      if (pressed && isLost) location.reload();
    };
    // Without one of its first scripts the app never comes: a press tries again.
    addEventListener('error', ({ target }) => {
      if (!target.defer || !screen.isConnected) return;
      isLost = true;
      press(screen.querySelector('[aria-busy=true]'));
    }, true);
    screen.addEventListener('input', () => press());
    screen.addEventListener('click', (event) => {
      event.preventDefault();
      const button = event.target.closest('button');
      if (button) press(button);
    });
    document.body.prepend(screen);
    // Keys and readers find one page.
    document.getElementById('root').inert = true;
  }
}`;

/**
 * Lies inside the template, so it is copied with the content and its rules last only as long as
 * the screen is in the document. The turning ring has its gap from a right border that is fully
 * transparent.
 */
const STYLE = `<style>
#early-screen { position: fixed; inset: 0; z-index: 9; display: flex; flex-direction: column;
  background: #1a100b; color: #fff; font: 18px/26px Lato-Regular }
#early-screen * { box-sizing: border-box; margin: 0 }
#early-screen button { border: 0; background: none; color: inherit }
#early-screen [aria-busy=true] { opacity: .5 }
#early-screen [aria-busy=true]::after { content: ''; display: inline-block; width: 11px; height: 11px;
  margin-left: 5px; border: 2px solid; border-right-color: #0000; border-radius: 50%; vertical-align: -2px;
  animation: early-turn 1s linear infinite }
@keyframes early-turn { to { rotate: 1turn } }
</style>`;

/**
 * Leaves one line break where there was white space around a break. Joining the lines outright
 * would let the script's own line comments swallow the code after them.
 */
const smaller = (html: string) => html.replace(/\s*\n\s*/g, '\n');

/**
 * Undefined means no early screen. The gallery is ruled out first, whatever its other keys say. On
 * the web CUSTOMER gets takeawayScreen and the other app types searchScreen; off the web CUSTOMER
 * gets none and the others welcomeScreen.
 */
function screenOf({ APP_TYPE, PLATFORM_WORD, ROOT }: BuildKeys) {
  if (ROOT === 'gallery') return undefined;
  if (PLATFORM_WORD === 'web') return APP_TYPE === 'CUSTOMER' ? takeawayScreen : searchScreen;
  // A takeaway's app begins with what its back end says.
  return APP_TYPE === 'CUSTOMER' ? undefined : welcomeScreen;
}

/** The page with a first screen of its own, unless nobody knows how the app will begin. */
export async function withEarlyScreen(page: string, keys: BuildKeys): Promise<string> {
  // Without a known language the page goes back unchanged, before a screen is chosen or a table
  // loaded.
  const language = languageOf(keys.DEFAULT_LOCALE);
  if (!language) return page;
  const isTakeaway = keys.APP_TYPE === 'CUSTOMER';
  // Kept raw here because isLightColor works on the colour itself; only the copy for the HTML is
  // escaped.
  const color = keys.PRIMARY_APP_COLOR ?? BRANDS.YUMVIA.color;
  // The optional call skips its whole argument when there is no screen, so no table is loaded in
  // vain. British English lies beneath the language's own table: a key missing there falls back to
  // English, and a language without a late table adds nothing.
  const screen = screenOf(keys)?.({
    color: escaped(color),
    textColor: isLightColor(color) ? '#111' : '#fff',
    name: escaped(keys.APP_NAME),
    isMarketplace: keys.APP_TYPE === 'YUMVIA',
    picture: escaped(frontPicture(keys)),
    isUK: homeCountry(keys) === COUNTRY_IDS.UK,
    texts: { ...enGb, ...(await LATE_TABLES[language]?.()) },
  });
  if (!screen) return page;
  const parts = smaller(
    `<template>${STYLE}${screen}</template><script>${show(isTakeaway)}</script>`,
  );
  // The replacement is a function because a plain string would have dollar signs in the texts read
  // as patterns. The parts come after the root, which the script looks up by id as soon as it
  // runs. A page without exactly this div is returned unchanged.
  return page.replace('<div id="root"></div>', (root) => root + parts);
}
