/** The date and time patterns of the whole app; the pattern counts, not its name. */
export const DATE_FORMAT = {
  YYYY_MM_DD_HH_MM_SS: 'YYYY-MM-DD HH:mm:ss',
  DD_MM_YYYY_HH_MM: 'DD-MM-YYYY HH:mm',
  DD_MMM_YYY__HH_MM: 'DD MMM YYYY, HH:mm',
  DD_MMM_YYYY_HH_MM_A: 'DD MMM YYYY, hh:mm A',
  DD_MMM_YYYY_H_MM_A: 'DD MMM YYYY, h:mm A',
  DD_MMM_YYYY: 'DD MMM YYYY',
  DD_MM_YYYY: 'DD-MM-YYYY',
  HH_mm: 'HH:mm',
  YYYY_MM_DD: 'YYYY-MM-DD',
  DD_MMM: 'DD MMM',
  MMM_DD: 'MMM DD',
  YYYY_MM_DD_HH_mm: 'YYYY-MM-DD HH:mm',
  YYYY_MM_DD_HH_mm_A: 'YYYY-MM-DD HH:mm A',
  HH: 'HH',
  mm: 'mm',
  HH_mm_a: 'hh:mm A',
  DD_MM_YYYY_SLASH: 'DD/MM/YYYY',
  D_M_YYY: 'D-M-YYYY',
  DD_MMM_HH_MM: 'DD MMM, HH:mm',
  DD_MMM_H_MM_A: 'DD MMM, h:mm A',
  DD_MMM_YYY_H_MM_A: 'DD MMM YYYY, h:mm A',
  YYYYMMDDHHmmss: 'YYYY-MM-DD HH:mm:ss a',
  H_MM_A: 'h:mm A',
  YYYY_MM_DD_H_MM_A: 'YYYY-MM-DD h:mm A',
  DDD: 'ddd',
  MMM_DD_YYYY_H_MM_A: 'MMMM DD, YYYY HH:mm A',
  DDD_HH_MM: 'ddd HH mm',
  DDD_DD_MMM_YYYY: 'ddd DD MMM YYYY',
  DDD_DD_MMM: 'ddd DD MMM',
  DD_DDD_MMM: 'DD ddd MMM',
  HH_mm_ss: 'HH:mm:ss',
  DD_dddd_MMM: 'dddd DD MMM',
  MM_DD_YYYY: 'MM-DD-YYYY',
  MM_DD_YYYY_SLASH: 'MM/DD/YYYY',
  hh_mm_a: 'hh:mm a',
  YYYYMMDDTHHmmssZ: 'YYYYMMDDTHHmmssZ',
  DD_MM_YYYY_HH_mm_ss: 'DD/MM/YYYY HH:mm:ss',
  MMM_DD_H_MM_A: 'MMMM DD, hh:mm A',
  YYYY_MM_DD_hh_mm_A: 'YYYY-MM-DD hh:mm A',
  DDDD: 'dddd',
} as const;

/**
 * Year, month and day have fixed widths in this order, so such texts sort by date. DATE_FORMAT
 * holds the same pattern, but a change there doesn't reach this constant.
 */
export const TB_DATE_FORMAT_TO_SERVER = 'YYYY-MM-DD';
/**
 * Uses the 24-hour clock, so no AM or PM is needed: five past six in the evening is 18:05.
 */
export const TB_TIME_FORMAT_TO_SERVER = 'HH:mm';
export const TB_DATE_AND_TIME_FORMAT_TO_SERVER = 'YYYY-MM-DD HH:mm:ss';
/**
 * Without a year the text is for display only; it can't be turned back into one certain date.
 */
export const TB_DATE_FORMAT_DISPLAY = 'DD MMM';
export const TB_DATE_FORMAT_DISPLAY_LIST = 'DD MMM YYYY';
export const TB_DATE_FORMAT_DISPLAY_LIST_SECONDS = 'DD MMM YYYY HH:mm:ss';
export const TB_PENDING_DISPLAY_DATE = 'ddd DD MMM';
export const DATE_TIME_FORMAT_M_DISPLAY_LIST = 'DD MMM YYYY, HH:mm a';
/**
 * The day comes first: 5 January 2026 is 05/01/2026.
 */
export const DATE_FORMAT_LIST = 'DD/MM/YYYY';

export const DEFAULT_PAGE_NUMBER_PAGINATION = 1;

/**
 * isDateWithinRange compares its picker kind with these values. For 'date' and 'datetime' it reads
 * text bounds by the pattern of a day; other kinds leave them to toTime.
 */
export const DATE_PICKER_CONSTANTS = {
  DATE: 'date',
  TIME: 'time',
  DATE_TIME: 'datetime',
  DAYS: 'days',
} as const;
