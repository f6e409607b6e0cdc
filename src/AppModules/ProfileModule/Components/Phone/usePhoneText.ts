import {
  AsYouType,
  type CountryCode,
  getCountryCallingCode,
  parsePhoneNumberFromString,
  validatePhoneNumberLength,
} from 'libphonenumber-js/max';
import { useState } from 'react';
import { regionOf } from '#/K3VBaseModule/Utils/PhoneNumbers';

interface Source {
  /** The owner's text: our own that comes back, or another number. */
  readonly formattedPhoneNumber: string;
  readonly countryIso: string;
  readonly startsEmpty: boolean;
  readonly onChange: (text: string) => void;
}

const FALLBACK: CountryCode = 'GB';

const signsOf = (number: string) => number.replace(/[^\d+]/g, '');
const countryOf = (international: string) => parsePhoneNumberFromString(international)?.country;

/** A phone number as it is typed, laid out the way of its country. */
export function usePhoneText({ formattedPhoneNumber, countryIso, startsEmpty, onChange }: Source) {
  const read = parsePhoneNumberFromString(formattedPhoneNumber, regionOf(countryIso));
  const international = read?.isPossible() ? read.formatInternational() : '';
  const [text, setText] = useState(startsEmpty ? '' : international || formattedPhoneNumber);
  const [country, setCountry] = useState(() => countryOf(text) ?? regionOf(countryIso) ?? FALLBACK);
  const [known, setKnown] = useState(formattedPhoneNumber);
  const [region, setRegion] = useState(countryIso);

  // The app's country may come after the field.
  if (!region && countryIso) {
    setRegion(countryIso);
    const held = text || (startsEmpty ? '' : international);
    setText(held);
    setCountry(countryOf(held) ?? regionOf(countryIso) ?? country);
  }
  if (formattedPhoneNumber !== known) {
    setKnown(formattedPhoneNumber);
    if (international && formattedPhoneNumber !== text) {
      setText(international);
      setCountry(countryOf(international) ?? country);
    }
  }

  /** A key too many for the country is as if it had not been pressed. */
  function type(typed: string) {
    if (validatePhoneNumberLength(typed, country) === 'TOO_LONG') return;
    const formatter = new AsYouType(country);
    const formatted = formatter.input(typed);
    // Laid out anew in the middle of a correction, the text would run away from the cursor.
    const isTypedOn = signsOf(typed) !== signsOf(text) && signsOf(typed).startsWith(signsOf(text));
    const shown = (isTypedOn && formatted) || typed;
    setText(shown);
    setCountry(formatter.getCountry() ?? country);
    onChange(shown);
  }

  /** The new number begins with the calling code, so that it reads as one of that country anywhere. */
  function choose(chosen: CountryCode) {
    setCountry(chosen);
    setText(`+${getCountryCallingCode(chosen)} `);
    onChange('');
  }

  /** With "+" and the calling code. */
  function number(): string {
    const formatter = new AsYouType(country);
    formatter.input(text);
    return parsePhoneNumberFromString(text, country)?.number ?? formatter.getNumberValue() ?? '';
  }

  return { text, country, type, choose, number };
}
