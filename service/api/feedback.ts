/*
 * Takes a visitor's feedback on either of two paths and puts it into the support box, marked as
 * `feedback` to tell it from the help desk's tickets there.
 */
import * as v from 'valibot';
import { success } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf, optionalText, text, words } from '../input.ts';

const Feedback = v.object({
  comments: words,
  navigation: text,
  email: optionalText,
  host: optionalText,
  browser: optionalText,
  blob: optionalText,
});

/** What visitors of a site think of it. */
export function addFeedbackEndpoints(api: Api, { supportBox }: BackEnd) {
  async function take(call: Call) {
    const { comments, navigation, email, host, browser, blob } = await bodyOf(call, Feedback);
    // The order is fixed and empty lines drop out: without a browser, the details are host and
    // navigation.
    const details = [host, browser, navigation].filter((line) => line !== '');
    const from = String(email);
    // An empty `blob` becomes undefined, so that no picture is stored instead of an empty one.
    supportBox.put({ kind: 'feedback', from, text: comments, details, picture: blob || undefined });
    return success();
  }
  api.post('/code-merge/feedback', take);
  // Sites post it to their own host.
  api.post('/vantorapi/code-merge/feedback', take);
}
