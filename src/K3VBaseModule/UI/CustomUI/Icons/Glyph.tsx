import { Text, type TextProps } from 'react-native';
import { GLYPHS } from './Glyphs';

interface GlyphProps extends TextProps {
  readonly name?: string;
  readonly size: number;
  readonly color?: string;
}

const isGlyph = (name: string | undefined): name is keyof typeof GLYPHS =>
  name !== undefined && name in GLYPHS;

/** One drawing of the icon font. Screen readers pass over it unless it has a label. */
export function Glyph({ name, size, color, style, ...rest }: GlyphProps) {
  return (
    <Text
      allowFontScaling={false}
      aria-hidden={rest['aria-label'] === undefined}
      selectable={false}
      {...rest}
      style={[
        { fontFamily: 'remixicon', fontSize: size, lineHeight: size, color, textAlign: 'center' },
        style,
      ]}
    >
      {isGlyph(name) ? GLYPHS[name] : ''}
    </Text>
  );
}
