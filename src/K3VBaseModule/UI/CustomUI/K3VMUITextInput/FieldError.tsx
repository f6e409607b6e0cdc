import type { ComponentProps } from 'react';
import { VIEW_ID } from '#/K3VBaseModule/Constants/Constants';
import { K3VText } from '../K3VText/K3VText';

/**
 * The line under a field that says what is wrong; `id` is the field's. The field names it by
 * `errorWords`, so that screen readers say it with the field, and only once.
 */
export const FieldError = ({ id, ...text }: ComponentProps<typeof K3VText>) => (
  <K3VText {...text} id={`${id} ${VIEW_ID.ERROR_MESSAGE}`} />
);

/** Names the line to its control: browsers take its `nativeID`, phones its text. */
export const errorNote = (nativeID: string, text: string | null | undefined): object => ({
  'aria-describedby': nativeID,
  accessibilityHint: text ?? undefined,
});

/** For a text field, which says besides that it is wrong. */
export const errorWords = (...line: Parameters<typeof errorNote>): object => ({
  'aria-invalid': true,
  ...errorNote(...line),
});
