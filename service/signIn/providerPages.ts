/*
 * Serves the pages on which somebody chooses who to be at a provider, and takes the answer back to
 * whoever asked. `chooser` draws a form that carries the way back in hidden fields, a host for a
 * site or a redirect for an app. The form leads to `/social/choice`, which finds the account, has
 * a token issued for it and answers through `leadToSite` if the host is a local site, or else
 * through `answerSheet`. The form sends only a word such as `new`, so `accountsAt` is asked once
 * for drawing and once more for the choice.
 */
import { html } from 'hono/html';
import * as v from 'valibot';
import type { BackEnd } from '../backEnd.ts';
import { PROVIDERS, type Provider, providerName } from '../data/people.ts';
import type { Api, Call } from '../endpoints.ts';
import { optionalText, queryOf } from '../input.ts';
import { APP_ADDRESS, inScript, standInPage, TELL } from '../standInPage.ts';
import type { ProviderAccount } from '../state/accountTokens.ts';
import { localSite } from './localSites.ts';

/** Where the providers' pages for sites are. */
const SITE_PAGES: Readonly<Record<Provider, string>> = {
  APPLE: '/social/apple',
  GOOGLE: '/social/assets/plugins/google-api/1.0/login.php',
  FACEBOOK: '/social/facebook/3.0/fb_login.php',
  MICROSOFT: '/guest/consumer/microsoft',
};

const CHOICES = ['known', 'new', 'failed', 'cancelled'] as const;
const Choice = v.object({
  choice: v.picklist(CHOICES),
  provider: v.picklist(PROVIDERS),
  host: optionalText,
  redirect: optionalText,
});

/** What a phone app hears from a sheet. */
interface SheetAnswer {
  readonly source: 'sign-in-sheet';
  readonly provider: Provider;
  /**
   * `token` means that one was issued. Without one it is `cancelled` if that was chosen, and
   * `failed` otherwise.
   */
  readonly outcome: 'token' | 'cancelled' | 'failed';
  readonly token?: string;
  /**
   * The account's email address serves as the id.
   */
  readonly userId?: string;
  readonly firstName?: string;
  readonly lastName?: string;
}

/** What somebody has chosen on a provider's page; without an account he has no token. */
interface SignIn {
  readonly choice: (typeof CHOICES)[number];
  readonly provider: Provider;
  readonly account?: ProviderAccount;
  readonly token?: string;
  readonly name?: Pick<SheetAnswer, 'firstName' | 'lastName'>;
}

/** A site hears by the address to which it is led back. */
function leadToSite(call: Call, site: URL, { choice, provider, token, name }: SignIn) {
  // A cancelled sign-in is no redirect but a page whose script goes back two steps. With fewer
  // than three entries in the history there is no such step, so the site's start replaces this
  // page.
  if (choice === 'cancelled') {
    // Behind this page lies the provider's, and behind that the site as it was left.
    const leave = `history.length > 2 ? history.go(-2) : location.replace(${inScript(site)})`;
    return standInPage('Cancelled', html``, leave);
  }
  // Encoded, so that no slash or question mark in the JSON can end this part of the path.
  const data = name && encodeURIComponent(JSON.stringify({ name }));
  // A new customer of Apple gets the long path with token and name, other accounts get `/social/`
  // and the token, and a failed choice gets `/social/refused`.
  site.pathname = data ? `/socialv1/${token}/${data}` : `/social/${token ?? 'refused'}`;
  site.search = `type=${provider}`;
  return call.redirect(site.href);
}

/** An app hears by its own address, or by a message where it shows this page itself. */
function answerSheet(call: Call, redirect: string, signIn: SignIn) {
  const { choice, provider, account, token, name } = signIn;
  // After a cancelled or failed choice there is no account, and spreading undefined adds no field.
  // That matters for the redirect below, where `String` would turn an undefined token into the
  // word `undefined`.
  const answer: SheetAnswer = {
    source: 'sign-in-sheet',
    provider,
    outcome: token ? 'token' : choice === 'cancelled' ? 'cancelled' : 'failed',
    ...(account && { token, userId: account.email }),
    ...name,
  };
  // An address that doesn't fit the pattern is never redirected to; the page then tells its answer
  // by a message instead.
  if (APP_ADDRESS.test(redirect)) {
    const told = Object.entries(answer).map(([field, value]) => [field, String(value)]);
    return call.redirect(`${redirect}?${new URLSearchParams(told)}`);
  }
  return standInPage('Signing in', html``, `${TELL} tell(${inScript(answer)});`, 'sheet');
}

/** The pages and sheets on which people sign in with their account at another firm. */
export function addProviderPages(api: Api, { people, providers }: BackEnd) {
  /** Somebody who has an account here, and somebody who hasn't. */
  function accountsAt(provider: Provider): Readonly<Record<'known' | 'new', ProviderAccount>> {
    const word = provider.toLowerCase();
    // The first customer with this provider is the known one. If there is none, the account is the
    // provider's word at `yumvia.test`, with empty names.
    const known = people.all().find((customer) => customer.provider === provider);
    let number = 1;
    while (people.byEmail(`new-${word}-${number}@yumvia.test`)) number += 1;
    return {
      known: {
        provider,
        email: known?.email ?? `${word}@yumvia.test`,
        first_name: known?.first_name ?? '',
        last_name: known?.last_name ?? '',
      },
      new: {
        provider,
        email: `new-${word}-${number}@yumvia.test`,
        first_name: 'Nico',
        last_name: 'Newham',
      },
    };
  }

  function chooser(call: Call, provider: Provider, back: { host?: string; redirect?: string }) {
    const accounts = accountsAt(provider);
    const option = (choice: 'known' | 'new', note: string) => html`
      <button name="choice" value="${choice}">
        ${accounts[choice].first_name} ${accounts[choice].last_name}
        <small>${accounts[choice].email}, ${note}</small>
      </button>`;
    const name = providerName(provider);
    // Escape, or a click on the `.sheet` element itself rather than on something inside it,
    // presses the Cancel button. Closing thus goes through the form like every other choice, and
    // whoever waits gets an answer.
    return standInPage(
      `Sign in with ${name}`,
      html`<h1>Sign in with ${name}</h1>
        <p>Who are you there?</p>
        <form action="/${call.env.host}/social/choice">
          <input type="hidden" name="provider" value="${provider}" />
          <input type="hidden" name="host" value="${back.host ?? ''}" />
          <input type="hidden" name="redirect" value="${back.redirect ?? ''}" />
          ${option('known', 'has an account here')} ${option('new', 'has none yet')}
          <div class="pair">
            <button name="choice" value="cancelled">Cancel</button>
            <button name="choice" value="failed">Fail</button>
          </div>
        </form>`,
      `const cancel = () => document.querySelector('[value=cancelled]').click();
      addEventListener('keydown', ({ key }) => key === 'Escape' && cancel());
      addEventListener('click', ({ target }) => target.matches('.sheet') && cancel());`,
      back.host === undefined ? 'sheet' : 'page',
    );
  }

  for (const provider of PROVIDERS) {
    api.get(SITE_PAGES[provider], (call) => {
      const host = call.req.query('host') ?? '';
      // The host is checked before anything is offered, and once more when the choice arrives,
      // because the form's hidden field comes back from the browser.
      if (localSite(host, call.req.url)) return chooser(call, provider, { host });
      return standInPage(
        'Sign in',
        html`<h1>This page can’t lead back</h1>
          <p>“${host}” is none of the local sites.</p>`,
      );
    });

    // The one-tap client opens the sheet for Google in a frame and gives no redirect, so it hears
    // the answer as a message.
    api.get(`/social/sheet/${provider.toLowerCase()}`, (call) =>
      chooser(call, provider, { redirect: call.req.query('redirect') }),
    );
  }

  api.get('/social/choice', (call) => {
    const { choice, provider, host, redirect } = queryOf(call, Choice);
    const account =
      choice === 'known' || choice === 'new' ? accountsAt(provider)[choice] : undefined;
    // No account means no token, and both ways of answering read a missing token as a sign-in that
    // didn't happen.
    const token = account && providers.issue(account);
    // Only Apple's page tells a name, and only the first time.
    const isNamed = provider === 'APPLE' && choice === 'new';
    const name = isNamed
      ? { firstName: account?.first_name, lastName: account?.last_name }
      : undefined;
    const outcome = { choice, provider, account, token, name };

    // If a request names both a local host and a redirect, the host wins.
    const site = localSite(host, call.req.url);
    return site ? leadToSite(call, site, outcome) : answerSheet(call, redirect, outcome);
  });
}
