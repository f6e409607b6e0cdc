import * as v from 'valibot';
import type { Api, Call } from './endpoints.ts';
import { bodyOf, text } from './input.ts';
import type { Captcha } from './state/captcha.ts';

const Proof = v.object({ 'g-recaptcha-response': text });

/** Adds calls that have two paths: a plain one, and one that wants a captcha token. */
export const guardedPosts =
  (api: Api, captcha: Captcha) =>
  (plain: string, guarded: string, endpoint: (call: Call) => Promise<Response>) => {
    api.post(plain, endpoint);
    api.post(guarded, async (call) => {
      captcha.check((await bodyOf(call, Proof))['g-recaptcha-response']);
      return endpoint(call);
    });
  };
