/*
 * Checks the language tables against each other and then the store that serves them. The table
 * tests flatten each table to a map from key path to text, so that missing keys, lost values and
 * words foreign to the readers show up as plain differences. The store tests build a fresh store
 * through createStrings, so a language or later text set in one of them can't reach the next. The
 * last test draws a component with the app-wide store instead, and has to put its language back
 * when it is done.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { Text } from 'react-native';
import { createLocalizedStrings } from './createLocalizedStrings';
import type { StringLayer, StringTable } from './LocalizationModels';
import { LOCALIZATION_STRINGS } from './LocalizationStrings';
import { enAu } from './Tables/en-au';
import { enGb } from './Tables/en-gb';
import { enGbFlowers } from './Tables/en-gb-flowers';
import { enUs } from './Tables/en-us';
import { es } from './Tables/es';
import { fr } from './Tables/fr';
import { zh } from './Tables/zh';
import { zhHant } from './Tables/zh-hant';
import { useTexts } from './useTexts';

/**
 * Walks a table depth first and names each text by its path, so CANCEL inside
 * MENU_RESTRICTION_MODAL becomes MENU_RESTRICTION_MODAL.CANCEL and can't clash with the CANCEL at
 * the top. A value that is not a string is taken for a group, so a null in a table would throw
 * here.
 */
function flatten(table: StringLayer, path = ''): Map<string, string> {
  const texts = new Map<string, string>();
  for (const [key, text] of Object.entries(table)) {
    if (typeof text === 'string') texts.set(path + key, text);
    else for (const entry of flatten(text as StringLayer, `${path}${key}.`)) texts.set(...entry);
  }
  return texts;
}

/**
 * Finds the start of a numbered place and an opening tag. The closing brace is looked at but not
 * taken, so {0} and {0|point|points} both give the mark {0 and count as the same value. A closing
 * tag has a slash and doesn't match.
 */
const MARKS = /\{\d+(?=[|}])|<\w+>/g;
/**
 * The set drops repeats and the sort drops order, because a translation may use a value twice or
 * move it. A text without marks, or no text at all, gives an empty list.
 */
const marksOf = (text = '') => [...new Set(text.match(MARKS) ?? [])].sort();

describe('tables', () => {
  // In `SERVER_TEXTS` the service's own words are the keys.
  const withoutServerTexts = ({ SERVER_TEXTS, ...table }: StringTable) => flatten(table);
  const english = withoutServerTexts(enGb);

  // The regional and flower tables hold just what differs, so they are laid over British English
  // first; es, fr and the Chinese tables must be complete by themselves. The spread is shallow: a
  // group in an overlay replaces the whole British group, and a member it leaves out shows up here
  // as a missing key.
  it.each([
    ['en-us', { ...enGb, ...enUs }],
    ['en-au', { ...enGb, ...enAu }],
    ['the flower shop', { ...enGb, ...enGbFlowers }],
    ['es', es],
    ['fr', fr],
    ['zh', zh],
    ['zh-hant', zhHant],
  ])('%s has every text, with the same values in it', (_name, table) => {
    const texts = withoutServerTexts(table);
    // Sorted on both sides, because the order of keys in a table doesn't matter. Comparing whole
    // lists finds surplus keys as well as missing ones.
    expect([...texts.keys()].sort()).toEqual([...english.keys()].sort());
    const pairs = [...english].map(([key, text]) => [text, texts.get(key)]);
    // Server texts join as they are, since their key is already the English sentence to compare
    // with. A pair is kept when the translation is missing or empty, or when its marks differ: a
    // key with message_value in angle brackets needs that mark in its translation too.
    const changed = [...pairs, ...Object.entries(table.SERVER_TEXTS)].filter(
      ([text, own]) => !own || String(marksOf(own)) !== String(marksOf(text)),
    );
    // Comparing with an empty list, not counting, makes a failure print the offending pairs.
    expect(changed).toEqual([]);
  });

  // Each pattern lists what must not occur. The English ones ignore case and match inside words,
  // so collect also catches Collection. The French one wants a no-break space before ; ! ? » and
  // %, and after «: an ordinary space before % fails, and so does 20% with no space at all. A
  // colon fails after an ordinary space, but 18:30 passes. The patterns have no g flag, so test
  // keeps no position from one text to the next.
  it.each([
    ['en-us', { ...enGb, ...enUs }, /basket|collect|postcode|favourite|cancelled|centre|finalise/i],
    ['en-au', { ...enGb, ...enAu }, /basket|collect/i],
    // A line must not begin with these marks.
    ['fr', fr, /[^\u00a0\u202f][;!?»%]| :|«[^\u00a0]/],
  ])('%s says it in no other way than its readers do', (_name, table, foreign) => {
    // Both sources give pairs of key and text, and just the text is tested below. The English keys
    // of the server texts may therefore contain basket or collect.
    const texts = [...withoutServerTexts(table), ...Object.entries(table.SERVER_TEXTS)];
    expect(texts.filter(([, text]) => foreign.test(text))).toEqual([]);
  });

  // On a bill, two charges with the same label could not be told apart.
  it.each([enGb, es, fr, zh, zhHant])('a bill names each charge in its own way', (table) => {
    const { CARRY_BAGS_LABEL, DELIVERY_CHARGE, RESTAURANT_CHARGE_LABEL } = table;
    const fees = [table.SERVICE_CHARGE, table.SERVICE_FEE, table.VAT_LABEL];
    const charges = [CARRY_BAGS_LABEL, DELIVERY_CHARGE, RESTAURANT_CHARGE_LABEL, ...fees];
    // A set keeps the first of equal values in their order, so it equals the list just when no
    // label occurs twice.
    expect([...new Set(charges)]).toEqual(charges);
  });
});

/**
 * Gives a new store with British English built in and Spanish and French behind async loaders, as
 * tables that arrive later. A code such as pt has no loader here.
 */
function createStrings() {
  const lateTables = { es: async () => es, fr: async () => fr };
  return createLocalizedStrings('en-gb', enGb, lateTables).strings;
}

describe('texts with values', () => {
  // Which counts take the singular depends on the language: English says 0 points, French says 0
  // point.
  it.each([
    ['en-gb', 1, '1 point earned'],
    ['en-gb', 0, '0 points earned'],
    ['es', 1, '1 punto ganado'],
    ['es', 20, '20 puntos ganados'],
    ['fr', 0, '0 point gagné'],
    ['fr', 2, '2 points gagnés'],
  ])('%s says %d right', async (code, count, text) => {
    const strings = createStrings();
    await strings.loadLanguage(code);
    strings.setLanguage(code);
    // The text is read from the store after the switch, because the property gives the words of
    // the language set at that moment.
    expect(strings.formatString(strings.YOU_HAVE_EARNED_POINTS, count)).toBe(text);
  });

  it('puts each value in its place, whatever the order', () => {
    const strings = createStrings();
    // The number in braces picks the value, not its position in the text: 5 is value 0 and £ is
    // value 1, and the text puts value 1 first, which gives £5.
    expect(strings.formatString(strings.POINT_GAIN, 5, '£')).toBe('1 point for every £5 you spend');
    // A place without a value becomes empty, so neither {1} nor the word undefined is shown.
    expect(strings.formatString('{0}{1}', 'only')).toBe('only');
  });

  it('gives pieces that a text can draw when a value is an element', async () => {
    const strings = createStrings();
    // An element as a value turns the result from a string into a list of pieces, which must be
    // drawn inside a Text. The query still finds the sentence as a whole, across the nested
    // element.
    const bold = createElement(Text, null, strings.REDEEM_NOW);
    await render(<Text>{strings.formatString(strings.CLICK_ON_REDEEEM_NOW, bold)}</Text>);
    expect(screen.getByText('Tap Redeem now.')).toBeTruthy();
  });
});

describe('languages and later texts', () => {
  it('shows British English until the language has arrived, and for what it lacks', async () => {
    const strings = createStrings();
    // The language is chosen before its table is there, so English shows. Loading alone then
    // brings the Spanish text, with no second setLanguage.
    strings.setLanguage('es');
    expect(strings.CANCEL).toBe('Cancel');
    await strings.loadLanguage('es');
    expect(strings.CANCEL).toBe('Cancelar');
    strings.setLanguage('pt');
    expect(strings.CANCEL).toBe('Cancel');
  });

  it('lays later texts over the built-in ones, also when these arrive last', async () => {
    const strings = createStrings();
    // Spreading getContent keeps the later texts of other languages. The Spanish ones are set
    // before the built-in Spanish table is loaded, so the load must not overwrite CANCEL.
    strings.setContent({ ...strings.getContent(), es: { CANCEL: 'Dejarlo', EXTRA: 'Nuevo' } });
    strings.setLanguage('es');
    await strings.loadLanguage('es');
    // One text from each source: CANCEL from the later texts, ADD from the built-in table, and
    // EXTRA, which StringTable doesn't know and which is therefore read with findText.
    expect([strings.CANCEL, strings.ADD, strings.findText('EXTRA')]).toEqual([
      'Dejarlo',
      'Añadir',
      'Nuevo',
    ]);
  });

  // Whole groups from the British table, used below to build one replacement that fits and one of
  // the wrong shape.
  const { LOYALTY_POINTS_NEW, MENU_RESTRICTION_MODAL } = enGb;
  // Each row has a name, a key, the later text and whether it is taken. A text must keep each
  // value of the built-in one and add none, though order and repetition are free. {0|point|points}
  // writes just the word for the number, so without a plain {0} the number itself would be lost. A
  // group must have the same shape as the built-in group, with no member missing.
  it.each<[string, keyof StringTable, unknown, boolean]>([
    ['other words', 'CANCEL', 'Back', true],
    ['the values in another order', 'POINT_GAIN', 'Spend {1}{0}, get a point', true],
    ['a value twice, and no word for its number', 'YOU_HAVE_EARNED_POINTS', '{0}! {0} pts', true],
    ['no place for the days', 'AVAILABLE_ON', 'Available on', false],
    ['one place of two', 'AVAILABLE_DAILY_FROM', 'Daily from {0}', false],
    ['only the word for a number', 'YOU_HAVE_EARNED_POINTS', '{0|point|points} earned', false],
    ['a place that nothing fills', 'CANCEL', 'Cancel {0}', false],
    ['an empty text', 'CANCEL', '', false],
    ['nothing', 'CANCEL', null, false],
    ['a number', 'CANCEL', 4, false],
    ['a group for a text', 'CANCEL', { CANCEL: 'Back' }, false],
    ['a text for a group', 'MENU_RESTRICTION_MODAL', 'Back', false],
    ['a part of a group', 'MENU_RESTRICTION_MODAL', { CANCEL: 'Back' }, false],
    ['texts for the groups in a group', 'LOYALTY_BREAKPOINTS', LOYALTY_POINTS_NEW, false],
    ['a group', 'MENU_RESTRICTION_MODAL', { ...MENU_RESTRICTION_MODAL, CANCEL: 'Back' }, true],
  ])('takes a later text if nothing gets lost: %s', async (_name, key, text, isTaken) => {
    const strings = createStrings();
    await strings.loadLanguage('es');
    // The same later text goes to both languages, so one row checks the rule against the British
    // table and the Spanish one. Spanish is loaded beforehand, so that a refused text has a
    // Spanish one to fall back to.
    strings.setContent({ 'en-gb': { [key]: text }, es: { [key]: text } });
    expect(strings[key]).toEqual(isTaken ? text : enGb[key]);
    strings.setLanguage('es');
    // A refused text gives way to the built-in text of the same language, not to English. toEqual
    // is needed because a group is an object.
    expect(strings[key]).toEqual(isTaken ? text : es[key]);
  });

  it('finds nothing under names that every object has', () => {
    // The key comes from data, so it may equal a name such as toString that objects inherit. A
    // plain property lookup would return a function instead of undefined.
    expect(createStrings().findText('toString')).toBeUndefined();
  });

  it('draws components again in the new language', async () => {
    const Label = () => <Text>{useTexts().CANCEL}</Text>;
    await render(<Label />);
    // Both the switch and the arrival of the table can redraw the label, so they run inside act,
    // which waits until React has applied the updates.
    await act(async () => {
      LOCALIZATION_STRINGS.setLanguage('fr');
      await LOCALIZATION_STRINGS.loadLanguage('fr');
    });
    expect(screen.getByText('Annuler')).toBeTruthy();
    // This store is shared by the whole module, so French would otherwise stay set for tests that
    // run afterwards.
    await act(async () => LOCALIZATION_STRINGS.setLanguage('en-gb'));
    expect(screen.getByText('Cancel')).toBeTruthy();
  });
});
