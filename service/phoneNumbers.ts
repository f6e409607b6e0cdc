/** The apps write a number now with its country, now with a zero; this is what both have. */
export const plainNumber = (phone: string) =>
  phone
    .replace(/\D/g, '')
    .replace(/^(00)?44(?=\d{9})/, '')
    .replace(/^0+/, '');

const BRITISH_LANDLINE = /^(\+?44|0044|0)0?[123]/;

/** How a code reaches a number: a landline can't read. */
export const wayTo = (phone: string) =>
  BRITISH_LANDLINE.test(phone.replace(/[^+\d]/g, '')) ? 'CALL' : 'SMS';

/** The country's code and the rest, as a profile tells them apart; nothing for a number from abroad. */
export const numberParts = (phone: string) =>
  /^(0|\+?44)[1-9]/.test(phone)
    ? { phone_code: '44', phone_number: plainNumber(phone) }
    : undefined;
