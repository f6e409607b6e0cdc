/*
 * Shares two things through React context: the constant design tokens, and the gutter that a
 * container sets for its descendants.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { type SpacingToken, type Theme, theme } from './Tokens';

const ThemeContext = createContext<Theme>(theme);

export const MUIThemeProvider = ({ children }: { children?: ReactNode }) => (
  <ThemeContext value={theme}>{children}</ThemeContext>
);

/** The design tokens. */
export const useTheme = () => useContext(ThemeContext);

export interface Gutter {
  readonly gutter?: number;
  readonly spacing?: SpacingToken | number;
}

/**
 * Empty by default, so both fields are undefined outside a provider. A nested provider replaces
 * the pair whole: a field it omits is not inherited.
 */
const GutterContext = createContext<Gutter>({});

/** Hands the distance between columns or chips to what lies inside. */
export const GutterProvider = ({
  gutter,
  spacing,
  children,
}: Gutter & { children?: ReactNode }) => (
  <GutterContext value={{ gutter, spacing }}>{children}</GutterContext>
);

export const useGutter = () => useContext(GutterContext);
