// Cuts the fonts to what the app shows: run it after a change of icons.json or of the languages.
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import icons from './icons.json' with { type: 'json' };
import { ROOT } from './tools/command.ts';

const { resolve } = createRequire(import.meta.url);
const GLYPHS_FILE = 'src/K3VBaseModule/UI/CustomUI/Icons/Glyphs.ts';

const FACES = {
  normal: 'Lato-Regular',
  medium: 'Lato-Medium',
  semibold: 'Lato-Semibold',
  bold: 'Lato-Bold',
  heavy: 'Lato-Heavy',
  black: 'Lato-Black',
  light: 'Lato-Light',
  thin: 'Lato-Thin',
};

const range = (from: number, to: number) =>
  String.fromCodePoint(...Array.from({ length: to - from + 1 }, (_, step) => from + step));

// Western European letters and the marks that texts and prices use; other scripts are the system's.
const LETTERS = `${range(0x20, 0x7e)}${range(0xa0, 0xff)}ŒœŸ–—‘’‚“”„†•…‹›€™−`;

async function cut(source: string, text: string, name: string) {
  const font = readFileSync(resolve(source));
  const options = { keepFeatures: ['kern', 'mark', 'ccmp', 'locl'] };
  const phone = await subsetFont(font, text, { ...options, targetFormat: 'truetype' });
  const page = await subsetFont(font, text, {
    ...options,
    targetFormat: 'woff2',
    noHinting: true,
  });
  writeFileSync(join(ROOT, `assets/fonts/${name}.ttf`), phone);
  writeFileSync(join(ROOT, `public/fonts/${name}.woff2`), page);
  console.log(`${name}: ${phone.length} bytes for phones, ${page.length} for the web`);
}

for (const [folder, name] of Object.entries(FACES)) {
  await cut(`lato-font/fonts/lato-${folder}/lato-${folder}.woff2`, LETTERS, name);
}

// The licences travel with the fonts. Lato's package has its text in the README only.
const LATO_NOTICE =
  'Copyright (c) 2011-2015 by tyPoland Lukasz Dziedzic (http://www.typoland.com/) with Reserved Font Name "Lato".';
const readme = readFileSync(resolve('lato-font/README.md'), 'utf8');
const openFontLicence = /### Font\s+([^[]+)/.exec(readme)?.[1]?.replace(/^ {4}/gm, '').trim();
if (!openFontLicence) throw new Error('The README of lato-font has no licence of the font');
const LICENCES = {
  Lato: `${LATO_NOTICE}\n\n${openFontLicence}\n`,
  remixicon: readFileSync(resolve('remixicon/License'), 'utf8'),
};
for (const [name, text] of Object.entries(LICENCES)) {
  for (const folder of ['assets', 'public']) {
    writeFileSync(join(ROOT, folder, `fonts/${name}-LICENSE.txt`), text);
  }
}

// Shown until a face has arrived, and for the letters that it lacks.
const PLAIN = ['Arial', 'Roboto', 'Helvetica Neue', 'Liberation Sans'];
const BOLD = ['Lato-Semibold', 'Lato-Bold', 'Lato-Heavy', 'Lato-Black'];
// Each as the systems name it: Apple's, Windows, others. A system without the bold one has the plain one.
const SIMPLIFIED = {
  plain: ['PingFangSC-Regular', 'Microsoft YaHei', 'Noto Sans CJK SC', 'Noto Sans SC'],
  bold: ['PingFangSC-Semibold', 'Microsoft YaHei Bold', 'Noto Sans CJK SC Bold'],
};
const TRADITIONAL = {
  plain: ['PingFangTC-Regular', 'Microsoft JhengHei', 'Noto Sans CJK TC', 'Noto Sans TC'],
  bold: ['PingFangTC-Semibold', 'Microsoft JhengHei Bold', 'Noto Sans CJK TC Bold'],
};
const local = (names: readonly string[]) => names.map((name) => `local("${name}")`).join(',');
const file = (name: string) => `url(/fonts/${name}.woff2) format("woff2")`;

function chinese(name: string, { plain, bold }: typeof SIMPLIFIED) {
  const names = BOLD.includes(name) ? [...bold, ...plain] : plain;
  return `font-family:${name};src:${local(names)};unicode-range:U+2E80-9FFF,U+F900-FAFF,U+FF00-FFEF`;
}

function writeRules(name: string, rules: readonly string[]) {
  const text = rules.map((rule) => `@font-face{${rule}}\n`).join('');
  writeFileSync(join(ROOT, `public/fonts/${name}.css`), text);
}

writeRules('fonts', [
  ...Object.values(FACES).flatMap((name) => [
    `font-family:${name};src:${local(PLAIN)}`,
    chinese(name, SIMPLIFIED),
    `font-family:${name};src:${file(name)};font-display:swap;unicode-range:U+0-2FF,U+2000-22FF`,
  ]),
  `font-family:remixicon;src:${file('remixicon')};font-display:block`,
]);
// Laid over the rules above while the page is in traditional Chinese, whose letters differ.
writeRules(
  'traditional',
  Object.values(FACES).map((name) => chinese(name, TRADITIONAL)),
);

const map: Record<string, { unicode: string }> = JSON.parse(
  readFileSync(resolve('remixicon/fonts/remixicon.glyph.json'), 'utf8'),
);
const glyphs = Object.entries(icons).map(([name, drawing]) => {
  const code = map[drawing]?.unicode.match(/[0-9a-f]{4}/i)?.[0];
  if (!code) throw new Error(`${name} asks for "${drawing}", which the icon font lacks`);
  return { name, code };
});
const characters = glyphs.map(({ code }) => String.fromCodePoint(Number.parseInt(code, 16)));
await cut('remixicon/fonts/remixicon.ttf', characters.join(''), 'remixicon');

const rows = glyphs.map(({ name, code }) => {
  const key = /^\w+$/.test(name) ? name : `'${name}'`;
  return `  ${key}: '\\u${code.toLowerCase()}',`;
});
writeFileSync(
  join(ROOT, GLYPHS_FILE),
  `import type { IconName } from './IconNames';

/** Written by scripts/makeFonts.ts. */
export const GLYPHS: Readonly<Record<IconName, string>> = {\n${rows.join('\n')}\n};\n`,
);
