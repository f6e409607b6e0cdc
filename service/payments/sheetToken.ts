/*
 * Turns what a wallet's sheet reports into a token and back: JSON in base64url behind a fixed
 * prefix. Reading it checks the shape before the content is handed on, and a failure at any step
 * there ends in one and the same unprocessable answer. The verdict inside then becomes the outcome
 * of the payment.
 */
import * as v from 'valibot';
import { unprocessable } from '../answers.ts';
import type { Verdict } from './pay.ts';

/** What a wallet's sheet seals into its token; the amount is the one that the payer has seen. */
const Sealed = v.object({
  wallet: v.picklist(['googlepay', 'applepay']),
  amount: v.pipe(v.number(), v.integer(), v.minValue(0)),
  verdict: v.picklist(['paid', 'declined', 'pending']),
});
type Sealed = v.InferOutput<typeof Sealed>;

const PREFIX = 'stand-in-';

export const sealed = (content: Sealed) =>
  PREFIX + Buffer.from(JSON.stringify(content)).toString('base64url');

export function unsealed(token: unknown): Sealed & { readonly way: 'GOOGLE_PAY' | 'APPLE_PAY' } {
  try {
    // A token of undefined becomes text too, so it fails in JSON.parse and not here.
    const text = Buffer.from(String(token).slice(PREFIX.length), 'base64url').toString();
    const content = v.parse(Sealed, JSON.parse(text));
    return { ...content, way: content.wallet === 'googlepay' ? 'GOOGLE_PAY' : 'APPLE_PAY' };
  } catch {
    throw unprocessable('This payment token is not valid.');
  }
}

/**
 * Paid and pending pass through as they are; only a decline carries a reason for the payer.
 */
export const verdictIn = ({ verdict }: Sealed): Verdict =>
  verdict === 'declined'
    ? { outcome: 'declined', reason: 'Your card was declined. Please try another one.' }
    : { outcome: verdict };
