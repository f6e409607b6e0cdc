import { isValidElement, type ReactNode } from 'react';
import { reportFailure } from '#/platform/services/reportFailure';
import { download } from '../Store/download';
import { canReplace } from './canReplace';
import { formatDate } from './formatDate';
import { formatTemplate } from './formatTemplate';
import type {
  LanguageSwitch,
  StringContent,
  StringLayer,
  StringTable,
  TextFormatter,
  Texts,
} from './LocalizationModels';

export type LateTables = Readonly<Record<string, () => Promise<Partial<StringTable>>>>;

/**
 * One table of texts in the current language. Built-in texts lie at the bottom, what `setContent`
 * brought lies over them, and the default language stands in for what a language lacks.
 */
export function createLocalizedStrings(
  defaultCode: string,
  defaultTable: StringTable,
  lateTables: LateTables,
) {
  const builtIn = new Map<string, StringLayer>([[defaultCode, defaultTable]]);
  const loads = new Map<string, Promise<void>>();
  const listeners = new Set<() => void>();
  let language = defaultCode;
  let content: StringContent = {};

  /** The default table knows what the app fills in. Other keys are looked up, and shown as they are. */
  const isUsable = ([key, text]: [string, unknown]) =>
    canReplace(Object.hasOwn(defaultTable, key) ? Reflect.get(defaultTable, key) : 'text', text);

  const tableOf = (code: string): StringLayer => ({ ...builtIn.get(code), ...content[code] });

  const formatter: TextFormatter = {
    formatString: ((template: string, ...values: ReactNode[]) => {
      const pieces = formatTemplate(template, values, language);
      return pieces.some(isValidElement) ? pieces : pieces.join('');
    }) as TextFormatter['formatString'],
    formatDate: (time, pattern) => formatDate(time, pattern, language),
    findText: (key) => {
      const text: unknown = Object.hasOwn(texts, key) ? Reflect.get(texts, key) : undefined;
      return typeof text === 'string' ? text : undefined;
    },
  };

  const readTexts = () =>
    ({ ...tableOf(defaultCode), ...tableOf(language), ...formatter }) as unknown as Texts;

  let texts = readTexts();

  function refresh() {
    texts = readTexts();
    for (const listener of listeners) listener();
  }

  async function load(code: string, fetchTable: () => Promise<Partial<StringTable>>) {
    try {
      builtIn.set(code, await download(fetchTable));
      if (code === language) refresh();
    } catch (failure) {
      loads.delete(code);
      reportFailure(failure);
    }
  }

  const languageSwitch: LanguageSwitch = {
    getLanguage: () => language,
    setLanguage: (code) => {
      language = code;
      refresh();
      void languageSwitch.loadLanguage(code);
    },
    loadLanguage: async (code) => {
      const fetchTable = Object.hasOwn(lateTables, code) ? lateTables[code] : undefined;
      if (!fetchTable) return;
      const running = loads.get(code) ?? load(code, fetchTable);
      loads.set(code, running);
      await running;
    },
    getContent: () =>
      Object.fromEntries(
        [...new Set([...builtIn.keys(), ...Object.keys(content)])].map((code) => [
          code,
          tableOf(code),
        ]),
      ),
    setContent: (next) => {
      content = Object.fromEntries(
        Object.entries(next).map(([code, table]) => [
          code,
          Object.fromEntries(Object.entries(table).filter(isUsable)),
        ]),
      );
      refresh();
    },
  };

  return {
    /** Reads a text at the moment of the call; a component uses `useTexts` instead. */
    strings: new Proxy(languageSwitch as LanguageSwitch & Texts, {
      get: (own, key) => Reflect.get(Object.hasOwn(own, key) ? own : texts, key),
    }),
    getTexts: () => texts,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
