import { useContext } from 'react';
import type { RootState } from '#/App/rootReducer';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import type { SchemeColorName } from '#/K3VBaseModule/UI/Theme/CustomerAppTheme';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isLandscapeScreen, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { Box, type BoxProps } from '../Box/Box';
import { PageFooter } from './PageFooter';

interface PageProps extends BoxProps {
  readonly bgColor?: SchemeColorName;
  readonly showFooter?: boolean;
}

const selectHeaderHeight = ({ appState }: RootState) => appState.dynamicHeaderHeight;

/** A whole page, clear of the header that a wide site lays over it. */
export function Page({
  bgColor = 'white',
  fullHeight = false,
  showFooter = false,
  style,
  children,
  ...box
}: PageProps) {
  const colors = useSchemeColors();
  const headerHeight = useAppSelector(selectHeaderHeight);
  const isWide = isLandscapeScreen(useScreenModes());
  const Footer = useContext(PageFooter);
  const page = {
    backgroundColor: colors[bgColor],
    paddingTop: isWeb() && isWide ? headerHeight : 0,
  };
  return (
    <Box {...box} height={fullHeight ? '100%' : 'auto'} style={[page, style]}>
      {children}
      {showFooter && Footer && <Footer />}
    </Box>
  );
}
