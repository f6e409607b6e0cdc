/*
 * Sends random codes to a phone by way of the inbox, and adds the number to the customer's proved
 * ones when the right code comes back. One map holds the latest code for each customer and number,
 * with its wrong guesses. Sending and proving both pass through `earlier` first, so a lock stops
 * new codes as well as guesses.
 */
import { randomInt } from 'node:crypto';
import { badRequest, CODE, Refusal } from '../answers.ts';
import type { Customer } from '../data/people.ts';
import { plainNumber } from '../phoneNumbers.ts';
import type { Inbox } from './inbox.ts';

export const CODE_LENGTH = 6;
const MOST_WRONG = 5;
const MINUTE = 60_000;
const CODE_LIFETIME = 10 * MINUTE;
const LOCK = 15 * MINUTE;

interface Sent {
  readonly code: string;
  readonly until: number;
  readonly wrong: number;
  readonly lastWrongAt: number;
}

interface Sending {
  readonly way: 'SMS' | 'CALL';
  readonly hash: string;
}

const tooMany = () =>
  new Refusal(
    429,
    CODE.TOO_MANY_CODES,
    'You have entered too many wrong codes. Please try again later.',
  );
const wrongCode = () => badRequest('The code is not right.');
const oldCode = () => badRequest('The code has expired. Please ask for a new one.');

/** The codes that prove a phone number. A new code doesn't take back what was guessed before. */
export function createCodes(now: () => number, inbox: Inbox) {
  const sent = new Map<string, Sent>();
  const keyOf = ({ id }: Customer, phone: string) => `${id} ${plainNumber(phone)}`;

  // The fifth wrong guess locks the key for 15 minutes; after that the count starts from 0. Tries
  // during the lock aren't recorded, so they don't prolong it.
  function earlier(key: string) {
    const held = sent.get(key);
    const isForgiven = held && held.lastWrongAt + LOCK <= now();
    if (held && !isForgiven && held.wrong >= MOST_WRONG) throw tooMany();
    return { held, wrong: isForgiven ? 0 : (held?.wrong ?? 0) };
  }

  return {
    hasProved: ({ provedNumbers }: Customer, phone: string) =>
      provedNumbers.includes(plainNumber(phone)),

    /** A text ends with the hash of the Android app that asked: only so the app may read it. */
    send(customer: Customer, phone: string, { way, hash }: Sending) {
      const key = keyOf(customer, phone);
      const { held, wrong } = earlier(key);
      // Padding keeps leading zeros: 42 becomes "000042".
      const code = String(randomInt(10 ** CODE_LENGTH)).padStart(CODE_LENGTH, '0');
      // Carried over with the count; a 0 here would make `earlier` forgive the guesses at once.
      const lastWrongAt = held?.lastWrongAt ?? 0;
      sent.set(key, { code, until: now() + CODE_LIFETIME, wrong, lastWrongAt });
      const text =
        way === 'SMS'
          ? `${code} is your code. Don’t give it to anybody.\n${hash}`.trim()
          : `Hello. Your code is ${[...code].join(', ')}.`;
      inbox.phone({ kind: way === 'SMS' ? 'sms' : 'call', to: phone, text, code });
    },

    /** The right code proves the number for this customer. */
    prove(customer: Customer, phone: string, code: string) {
      const key = keyOf(customer, phone);
      const { held, wrong } = earlier(key);
      if (!held) throw oldCode();
      // Comes before the check of age, so wrong guesses at an expired code count too.
      if (held.code !== code) {
        sent.set(key, { ...held, wrong: wrong + 1, lastWrongAt: now() });
        throw wrong + 1 >= MOST_WRONG ? tooMany() : wrongCode();
      }
      if (held.until <= now()) throw oldCode();
      // A code works once; using it again gets the answer for an expired one.
      sent.delete(key);
      customer.provedNumbers = [...customer.provedNumbers, plainNumber(phone)];
    },
  };
}
