import type { ServerTexts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';

export interface ServerText {
  /** The server's own words. */
  readonly key: string;
  readonly errorCode?: number;
  /** Ours, in the app's language. */
  readonly wording: string;
}

const CODED: Readonly<Record<number, keyof ServerTexts>> = {
  1001: 'Please have your ID ready: we sell alcohol to adults only.',
  4001: 'You need to spend <message_value> more to checkout',
};
const CODES = new Map(Object.entries(CODED).map(([code, key]) => [String(key), Number(code)]));

/** What the server says that the app words itself: the server only knows English. */
export const APIErrorMessages = (): readonly ServerText[] =>
  Object.entries(LOCALIZATION_STRINGS.SERVER_TEXTS).map(([key, wording]) => ({
    key,
    wording,
    errorCode: CODES.get(key),
  }));
