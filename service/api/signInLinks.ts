import * as v from 'valibot';
import type { LoginLinkAnswer } from '#/AppModules/AuthModule/AuthModels';
import { signInAnswer } from '../accountAnswers.ts';
import { json, Refusal } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api, Call } from '../endpoints.ts';
import { guardedPosts } from '../guarded.ts';
import { bodyOf, email, optionalText, queryOf, text } from '../input.ts';

const LinkBody = v.object({ email, redirect_url: optionalText, cart_id: optionalText });
const TokenFields = v.object({ token: text });

const MINUTE = 60_000;
const UK = 1;

/** Signing in by a link that comes by e-mail. */
export function addSignInLinkEndpoints(api: Api, backEnd: BackEnd) {
  const { captcha, inbox, people, sessions, settings, signInLinks } = backEnd;

  /** As long as the apps wait for it. */
  const lifetime = () => {
    const { magic_link } = settings.gates('yumvia').data[UK] ?? {};
    return (Number(magic_link?.magic_link_configs.magic_link_expiry_duration) || 15) * MINUTE;
  };

  const postGuarded = guardedPosts(api, captcha);
  postGuarded('/consumer/onelink/link', '/consumer/v2/onelink/link', async (call) => {
    const { email: to } = await bodyOf(call, LinkBody);
    const token = signInLinks.issue(to, lifetime());
    inbox.mail({
      to,
      subject: 'Your link to sign in',
      text: 'Open this link to sign in, or to make an account. It works once.',
      path: `/email-auth?token=${token}`,
    });
    return json<{ token: string }>({ token });
  });

  /** Where somebody has proved his address: his account, or who is to make one. */
  const answerFor = (address: string) => {
    const customer = people.byEmail(address);
    return customer ? signInAnswer(backEnd, customer) : json<LoginLinkAnswer>({ email: address });
  };
  const sessionOf = (call: Call) => sessions.sessionOf(call.req.header('authorization'));

  /** A link that doesn't hold is no failure of the call: the answer tells what is wrong. */
  function answerOr(prove: () => string) {
    try {
      return answerFor(prove());
    } catch (failure) {
      if (!(failure instanceof Refusal)) throw failure;
      return json<LoginLinkAnswer>({ error: { message: failure.message } });
    }
  }

  api.post('/consumer/onelink/authenticate', async (call) => {
    const { token } = await bodyOf(call, TokenFields);
    return answerOr(() => signInLinks.open(token, sessionOf(call)));
  });

  api.get('/consumer/onelink/info', (call) => {
    const { token } = queryOf(call, TokenFields);
    return answerOr(() => signInLinks.wait(token, sessionOf(call)));
  });
}
