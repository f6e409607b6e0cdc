import { LOGIN_TYPE } from '#/AppModules/AuthModule/AuthConstants';
import { providerLogos } from '#/AppModules/AuthModule/Social/providerLogos';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { calendarPicture, outlookLogo } from '../Images/calendarLogos';
import { CALENDAR_TYPES, type CalendarType } from '../TableReservationConstants';

export interface CalendarOption {
  readonly key: CalendarType;
  readonly label?: string;
  /** A drawing as SVG text; `color` is that of the texts beside it. */
  readonly img: (color: string) => string;
}

/** The calendars into which a booked table can be put. */
export const CalendarOptions: readonly CalendarOption[] = [
  {
    key: CALENDAR_TYPES.GOOGLE,
    label: 'Google',
    img: (color) => providerLogos(color)[LOGIN_TYPE.GOOGLE],
  },
  isAndroid()
    ? { key: CALENDAR_TYPES.APPLE, label: 'Calendar', img: () => calendarPicture }
    : {
        key: CALENDAR_TYPES.APPLE,
        label: 'Apple',
        img: (color) => providerLogos(color)[LOGIN_TYPE.APPLE],
      },
  { key: CALENDAR_TYPES.OUTLOOK, label: 'Outlook', img: () => outlookLogo },
];
