import { mkdirSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { closeBrowser, openApp } from '../e2e/openApp.ts';
import { LANGUAGES, type LanguageCode } from '../service/data/languages.ts';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { FAULT_MODES } from '../service/faults.ts';
import { APP_NAMES, describeApp, GALLERY } from '../service/site/apps.ts';
import { POSITION_NAMES } from '../service/site/position.ts';
import { buildWeb } from './tools/buildWeb.ts';
import { outwaitLoaders, pairOf, STEPS, settle, showWholeLength } from './tools/looking.ts';
import { main } from './tools/serve.ts';

const LANGUAGE_CODES = Object.keys(LANGUAGES) as LanguageCode[];

const USAGE = `npm run look -- APP [PATH] [OPTION]… [STEP]…
  APP  ${[...APP_NAMES, GALLERY].join(', ')}

Options
  --signed-in EMAIL   as a sample customer, such as ${DEMO_EMAIL}
  --set NAME=VALUE    a setting of the start page, such as switches.show_top10=false
  --language          ${LANGUAGE_CODES.join(', ')}
  --position          ${POSITION_NAMES.join(', ')}
  --mode              how the back end answers: ${FAULT_MODES.join(', ')}
  --delay MS          before each answer; the picture then shows what is still loading
  --width, --height, --theme light|dark, --time 2026-05-01T18:30
  --full              the whole length of what scrolls
  --file PICTURE.png

Steps, taken in the order given
  --press TEXT        press what shows this text, or has this label
  --type FIELD=TEXT   type into the field with this label or placeholder
  --key KEY           press a key, such as Enter
  --wait TEXT         wait until this text shows`;

const TEXT = { type: 'string' } as const;
const TEXTS = { type: 'string', multiple: true } as const;

function oneOf<Word extends string>(allowed: readonly Word[], given: string | undefined) {
  const word = allowed.find((candidate) => candidate === given?.toLowerCase());
  if (given && !word) throw new Error(`"${given}" is unknown; allowed: ${allowed.join(', ')}`);
  return word;
}

/** The value is JSON, or else a text as it stands. */
function settingOf(nameAndValue: string) {
  const [name, text] = pairOf(nameAndValue);
  try {
    return [name, JSON.parse(text)];
  } catch {
    return [name, text];
  }
}

await main(async () => {
  const { values, positionals, tokens } = parseArgs({
    allowPositionals: true,
    tokens: true,
    options: {
      'signed-in': TEXT,
      set: TEXTS,
      language: TEXT,
      position: TEXT,
      mode: TEXT,
      delay: TEXT,
      width: TEXT,
      height: TEXT,
      theme: TEXT,
      time: TEXT,
      full: { type: 'boolean' },
      file: TEXT,
      press: TEXTS,
      type: TEXTS,
      key: TEXTS,
      wait: TEXTS,
    },
  });
  const [name, given = ''] = positionals;
  const path = given.replace(/^\/?/, '/');
  if (name === 'help') return console.log(USAGE);
  const app = APP_NAMES.find((candidate) => candidate === name);
  if (!app && name !== GALLERY) throw new Error(USAGE);
  const options = {
    ...(app ? describeApp(app) : { host: GALLERY }),
    path,
    signedIn: values['signed-in'],
    settings: Object.fromEntries(values.set?.map(settingOf) ?? []),
    width: values.width ? Number(values.width) : undefined,
    height: values.height ? Number(values.height) : undefined,
    theme: oneOf(['light', 'dark'], values.theme),
    language: oneOf(LANGUAGE_CODES, values.language),
    position: oneOf(POSITION_NAMES, values.position),
    time: values.time,
    faults: [{ mode: oneOf(FAULT_MODES, values.mode), delayMs: Number(values.delay ?? 0) }],
  };

  if (!process.env.BUNDLER) process.env.BUILT_APP = await buildWeb(process.env.OUT ?? 'dist');
  const { page, complaints } = await openApp(options);
  try {
    await settle(page);
    for (const step of tokens) {
      if (step.kind !== 'option' || !(step.name in STEPS)) continue;
      await STEPS[step.name]?.(page, step.value ?? '');
      await settle(page);
    }
    if (!values.delay) await outwaitLoaders(page);
    if (values.full) await showWholeLength(page);
  } finally {
    // Also when a step has failed: the picture tells why.
    const file = resolve(values.file ?? `shots/${name}${path.replace(/\W+/g, '-')}.png`);
    mkdirSync(dirname(file), { recursive: true });
    await page.screenshot({ path: file });
    for (const complaint of complaints) console.log(`page: ${complaint.slice(0, 1500)}`);
    console.log(file);
    await closeBrowser();
  }
  process.exit(0);
});
