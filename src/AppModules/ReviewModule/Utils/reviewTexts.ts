/*
 * Prepares a review's texts for display: the takeaway's answer without surrounding blanks, and the
 * date in short form.
 */
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { trimBlankSpacesInText } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';
import type { ReviewRecord } from '../ReviewModels';

/** What the takeaway answered, without the blanks around its lines. */
export const getTrimmedReviewResponse = (review: ReviewRecord | null | undefined): string =>
  trimBlankSpacesInText(review?.response);

/**
 * An answer made of nothing but blanks and line breaks counts as none.
 */
export const checkIsValidReviewResponse = (response: Text): boolean =>
  trimBlankSpacesInText(response) !== '';

/**
 * '2024-03-05 18:30:00' becomes '05 Mar 2024'; a date that isn't a valid string gives an empty
 * one.
 */
export const getReviewDateFormat = (date: Text, texts: Texts = LOCALIZATION_STRINGS): string =>
  isValidString(date)
    ? texts.formatDate(readTime(date, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS), DATE_FORMAT.DD_MMM_YYYY)
    : '';
