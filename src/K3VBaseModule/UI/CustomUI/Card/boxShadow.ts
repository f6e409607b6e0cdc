import { hexToRgba } from '#/K3VBaseModule/UI/Theme/colorMath';

interface Shadow {
  readonly shadowColor?: string;
  readonly shadowOffset: { readonly width: number; readonly height: number };
  readonly shadowOpacity: number;
  readonly shadowRadius: number;
}

/** Shadows of the tokens as one style value; `color` takes the place of their own. */
export const boxShadow = (shadows: readonly Shadow[], color?: string): string =>
  shadows
    .map(({ shadowColor, shadowOffset: { width, height }, shadowOpacity, shadowRadius }) => {
      const shade = shadowColor?.startsWith('rgba')
        ? shadowColor
        : hexToRgba(color ?? '#000000', shadowOpacity);
      // A phone's shadow of one radius is as soft as a blur of two.
      return `${width}px ${height}px ${2 * shadowRadius}px ${shade}`;
    })
    .join(', ');
