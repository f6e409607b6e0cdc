import { useContext } from 'react';
import type { SchemeColorName } from '#/K3VBaseModule/UI/Theme/CustomerAppTheme';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Box, type BoxProps } from '../Box/Box';
import { PageFooter } from './PageFooter';

interface PageProps extends BoxProps {
  readonly bgColor?: SchemeColorName;
  readonly showFooter?: boolean;
}

/** A whole page. The site's header stands above it, so it leaves no room for one. */
export function Page({
  bgColor = 'white',
  fullHeight = false,
  showFooter = false,
  style,
  children,
  ...box
}: PageProps) {
  const colors = useSchemeColors();
  const Footer = useContext(PageFooter);
  // A page shorter than the window must not end above its lower edge.
  const page = { flexGrow: 1, backgroundColor: colors[bgColor] };
  return (
    <Box {...box} height={fullHeight ? '100%' : 'auto'} style={[page, style]}>
      {children}
      {showFooter && Footer && <Footer />}
    </Box>
  );
}
