/*
 * Tests a postcode against the UK pattern; a missing one is passed on unchanged.
 */
import { UK_REGEX_PATTERN } from '#/K3VBaseModule/Config/CountryConfig';
import { validateRegex } from '#/K3VBaseModule/Utils/Guards';

export const ValidatePostCodeUK = (postcode: string | null | undefined): boolean =>
  validateRegex(UK_REGEX_PATTERN, postcode);
