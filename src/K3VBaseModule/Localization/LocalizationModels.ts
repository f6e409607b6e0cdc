import type { ReactNode } from 'react';
import type { TimeValue } from '#/K3VBaseModule/Utils/TimeValue';
import type { esServerTexts } from './ServerTexts/es';
import type { enGb } from './Tables/en-gb';

/** Every text of one language. A group of texts is read with a second key. */
export type StringTable = Readonly<typeof enGb>;

/** The service's own words, which it says in English, and how they read in another language. */
export type ServerTexts = Readonly<Record<keyof typeof esServerTexts, string>>;

/** The keys that hold a text, not a group. */
export type StringKey = {
  [Key in keyof StringTable]: StringTable[Key] extends string ? Key : never;
}[keyof StringTable];

/** Texts as the service or the app's configuration sends them: any keys, not yet checked. */
export type StringLayer = Readonly<Record<string, unknown>>;

/** Language code to its texts. */
export type StringContent = Readonly<Record<string, StringLayer>>;

export type TextValue = string | number | null | undefined;

export interface TextFormatter {
  /** Fills "{0}", "{1}" ...; gives a list for a text component when a value is an element. */
  formatString(template: string, ...values: TextValue[]): string;
  formatString(template: string, ...values: ReactNode[]): ReactNode;
  /** A date for people, by a pattern of `DATE_FORMAT`. The service gets `time.format()`. */
  formatDate(time: TimeValue, pattern: string): string;
  /** A text whose key comes from data; undefined when no table has it. */
  findText(key: string): string | undefined;
}

export type Texts = StringTable & TextFormatter;

export interface LanguageSwitch {
  getLanguage(): string;
  /** Texts not on the device yet follow by themselves; until then British English shows. */
  setLanguage(code: string): void;
  /** Ends when the built-in texts of the language are there, or can't be had now. */
  loadLanguage(code: string): Promise<void>;
  getContent(): StringContent;
  setContent(content: StringContent): void;
}
