import dayjs from 'dayjs';
import 'dayjs/locale/es';
import 'dayjs/locale/fr';
import 'dayjs/locale/zh';
import 'dayjs/locale/zh-tw';
import relativeTime from 'dayjs/plugin/relativeTime';
import type { TimeValue } from '#/K3VBaseModule/Utils/TimeValue';
import { LOCALIZATION_STRINGS } from './LocalizationStrings';

dayjs.extend(relativeTime);

const LOCALES: Readonly<Record<string, string>> = {
  es: 'es',
  fr: 'fr',
  zh: 'zh',
  'zh-hant': 'zh-tw',
};

/** "3 hours ago", in the app's language. */
export const timeAgo = (time: TimeValue): string =>
  dayjs(time.valueOf())
    .locale(LOCALES[LOCALIZATION_STRINGS.getLanguage()] ?? 'en')
    .fromNow();
