import { CODE, Refusal } from '../answers.ts';
import { createOneTimeTokens } from './oneTimeTokens.ts';

const TWO_MINUTES = 120_000;

/** What the captcha does when an app asks it: it passes by itself, or shows a challenge. */
export const CAPTCHA_WAYS = ['pass', 'challenge'] as const;
export type CaptchaWay = (typeof CAPTCHA_WAYS)[number];

export function createCaptcha(now: () => number) {
  const tokens = createOneTimeTokens<true>(now, {
    lifetimeMs: TWO_MINUTES,
    refuse: () =>
      new Refusal(422, CODE.BAD_REQUEST, 'The captcha could not be verified. Please try again.'),
  });
  let way: CaptchaWay = 'pass';

  return {
    issue: () => tokens.issue(true),
    /** Refuses a token that is used, old or unknown. */
    check(token: string) {
      tokens.take(token);
    },
    way: () => way,
    choose(chosen: CaptchaWay) {
      way = chosen;
    },
  };
}

export type Captcha = ReturnType<typeof createCaptcha>;
