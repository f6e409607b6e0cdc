import { cloneElement, isValidElement, type ReactNode } from 'react';

// "{0}" is the first value; "{0|item|items}" is the word that goes with the first value's number.
const PLACEHOLDER = /\{(\d+)(?:\|([^{}|]*)\|([^{}|]*))?\}/g;

function isSingular(count: number, language: string) {
  return language === 'fr' ? Math.abs(count) < 2 : count === 1;
}

/** The pieces of the text in order. Elements get a key, so that a text component can take the list. */
export function formatTemplate(template: string, values: readonly ReactNode[], language: string) {
  const pieces: ReactNode[] = [];
  let end = 0;
  for (const match of template.matchAll(PLACEHOLDER)) {
    const [placeholder, position, singular, plural] = match;
    pieces.push(template.slice(end, match.index));
    end = match.index + placeholder.length;
    const value = values[Number(position)];
    if (singular !== undefined) {
      pieces.push(isSingular(Number(value), language) ? singular : plural);
    } else {
      pieces.push(isValidElement(value) ? cloneElement(value, { key: end }) : (value ?? ''));
    }
  }
  pieces.push(template.slice(end));
  return pieces.filter((piece) => piece !== '');
}
