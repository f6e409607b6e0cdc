import type { ComponentProps } from 'react';
import { VIEW_ID } from '#/K3VBaseModule/Constants/Constants';
import { K3VText } from '../K3VText/K3VText';

/** The line under a field that says what is wrong; `id` is the field's. */
export const FieldError = ({ id, ...text }: ComponentProps<typeof K3VText>) => (
  <K3VText {...text} id={`${id} ${VIEW_ID.ERROR_MESSAGE}`} aria-live="polite" />
);
