import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';

const draw = (size: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size}">${content}</svg>`;

/** A letter on its way. */
export const sentMail = ({ primaryColor, borderColor, white }: Palette) =>
  draw(
    '180 180',
    `<circle cx="90" cy="90" r="78" fill="${primaryColor}" opacity=".12"/>
<g stroke="${primaryColor}" stroke-width="4" stroke-linecap="round" opacity=".55">
<path d="M14 74h26M4 92h30M18 110h20"/></g>
<rect x="46" y="56" width="96" height="68" rx="9" fill="${white}" stroke="${borderColor}" stroke-width="2"/>
<path d="M49 62l45 35 45-35" fill="none" stroke="${primaryColor}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>
<circle cx="140" cy="124" r="17" fill="${primaryColor}"/>
<path d="M132 124l6 6 11-12" fill="none" stroke="#fff" stroke-width="4.500" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

const letter = (color: string, flap: string) =>
  draw(
    '24 24',
    `<rect x="2" y="4.500" width="20" height="15" rx="2.500" fill="${color}"/>
<path d="M4 7.500l8 6 8-6" fill="none" stroke="${flap}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

/** The marks of the two inboxes of the web. */
export const INBOX_LOGOS = {
  gmail: letter('#ea4335', '#fff'),
  outlook: letter('#0f6cbd', '#fff'),
} as const;
