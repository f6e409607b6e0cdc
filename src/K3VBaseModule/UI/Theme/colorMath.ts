type Channels = readonly [red: number, green: number, blue: number];

const WHITES = ['#fff', '#ffffff'];

function channelsOfNumber(number: number): Channels {
  return [(number >> 16) & 255, (number >> 8) & 255, number & 255];
}

/**
 * The channels of a hex text or of `rgb(…)`. A short hex text counts as one small number,
 * so that "#eee" is nearly black: the sites' colours are chosen with this in mind.
 */
function readChannels(color: string): Channels | undefined {
  const hex = /^#([0-9a-f]{1,6})(?:[0-9a-f]{2})?$/i.exec(color.trim())?.[1];
  if (hex !== undefined) return channelsOfNumber(Number.parseInt(hex, 16));

  const [red, green, blue] =
    /^rgba?\(([^)]*)\)$/i.exec(color.trim())?.[1]?.match(/[\d.]+%?/g) ?? [];
  if (red === undefined || green === undefined || blue === undefined) return undefined;
  const channel = (text: string) =>
    text.endsWith('%') ? (Number.parseFloat(text) * 255) / 100 : Number.parseFloat(text);
  return [channel(red), channel(green), channel(blue)];
}

/** Whether dark text reads best on the colour; nothing when it can't be read as one. */
export function isLightColor(color: string): boolean | undefined {
  if (WHITES.includes(color)) return true;
  const channels = readChannels(color);
  if (!channels) return undefined;
  const [red, green, blue] = channels;
  return (0.299 * red + 0.587 * green + 0.114 * blue) / 255 > 0.62;
}

/** "#abc" as "#aabbcc"; anything else unchanged. */
export function convertToSixDigit(color: string): string {
  return /^#[0-9a-f]{3}$/i.test(color) ? color.replace(/[0-9a-f]/gi, '$&$&') : color;
}

function hexChannels(color: string): number[] {
  // A site may give its colours as `rgb(…)`.
  if (/^rgb/i.test(color)) return [...(readChannels(color) ?? [])];
  const digits = convertToSixDigit(color.startsWith('#') ? color : `#${color}`).slice(1);
  return [0, 2, 4].map((at) => Number.parseInt(digits.slice(at, at + 2), 16));
}

const hexText = (channels: readonly number[]) =>
  `#${channels.map((channel) => Math.round(channel).toString(16).padStart(2, '0')).join('')}`;

/** The shade for a pressed or contrasting surface; red keeps most, so brand reds stay warm. */
export function getDarkColor<Color extends string | undefined>(color: Color): Color | string {
  if (color === undefined) return color;
  const [red = 0, green = 0, blue = 0] = hexChannels(color);
  return hexText([red - 45, green - 60, blue - 70].map((channel) => Math.max(0, channel || 0)));
}

/** The colour with its lightness raised by so many points of a hundred. */
export function lighten(color: string, points: number): string {
  const channels = hexChannels(color).map((channel) => (channel || 0) / 255);
  const highest = Math.max(...channels);
  const lowest = Math.min(...channels);
  const lightness = (highest + lowest) / 2;
  const spread = highest - lowest;
  const saturation = spread === 0 ? 0 : spread / (1 - Math.abs(2 * lightness - 1));
  const raised = Math.min(1, lightness + points / 100);
  const newSpread = saturation * (1 - Math.abs(2 * raised - 1));
  return hexText(
    channels.map((channel) => {
      const position = spread === 0 ? 0 : (channel - lowest) / spread;
      return (raised - newSpread / 2 + position * newSpread) * 255;
    }),
  );
}

/** WCAG's contrast of two hex colours, 1 to 21. */
export function contrast(one: string, other: string): number {
  const luminance = (color: string) => {
    const [red = 0, green = 0, blue = 0] = hexChannels(color).map((channel) => {
      const share = channel / 255;
      return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
    });
    return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  };
  const [darker = 0, lighter = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (lighter + 0.05) / (darker + 0.05);
}

/** The colour, made just dark or light enough to be read on the background (WCAG AA). */
export function legibleOn(background: string, color: string): string {
  const goal = isLightColor(convertToSixDigit(background)) ? 0 : 255;
  for (let share = 0; share < 1; share += 0.02) {
    const shade = hexText(hexChannels(color).map((channel) => channel + (goal - channel) * share));
    if (contrast(shade, background) >= 4.5) return shade;
  }
  return hexText([goal, goal, goal]);
}

export const isGivenColor = (color: string | null | undefined): color is string =>
  color !== null && color !== undefined && color !== '' && color !== 'null';

export function hexToRgba(color: string | null | undefined, opacity = 1): string | undefined {
  if (!isGivenColor(color)) return undefined;
  const [red, green, blue] = hexChannels(color);
  // A name like "tomato" is still a colour, though none that can be thinned.
  if (Number.isNaN(red)) return color;
  return `rgba(${red}, ${green}, ${blue}, ${Math.min(opacity, 1)})`;
}

interface Contrasting {
  readonly black: string;
  readonly defaultBlack: string;
  readonly defaultWhite: string;
}

/** The palette's black or white, whichever reads on the background. */
export function getTextColor(color: string | null | undefined, palette: Contrasting): string {
  if (!isGivenColor(color)) return palette.black;
  return (isLightColor(color) ?? true) ? palette.defaultBlack : palette.defaultWhite;
}
