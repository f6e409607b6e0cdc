/*
 * Shows a picture with size, border and corners taken from the theme, and can work out its height
 * from the proportions of a picture it measures. The measuring runs beside the drawing: until the
 * ratio is known, or if measuring fails, the given height applies. Loading and failure of the
 * picture itself are left to the component it renders.
 */
import { useEffect, useState } from 'react';
import type { DimensionValue, ImageSourcePropType, ImageStyle } from 'react-native';
import type { SchemeColorName } from '#/K3VBaseModule/UI/Theme/CustomerAppTheme';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import type { RadiusToken } from '#/K3VBaseModule/UI/Theme/Tokens';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { reportFailure } from '#/platform/services/reportFailure';
import { measurePicture } from '#/platform/ui/picture';
import type { PictureProps } from '#/platform/ui/picture/types';
import { LoadingPicture } from './LoadingPicture';

export interface ImageProps
  extends Omit<PictureProps, 'source' | 'testID'>,
    Pick<TestIdProps, 'screenName' | 'id'> {
  readonly source?: ImageSourcePropType | null;
  readonly width?: DimensionValue;
  readonly height?: DimensionValue;
  readonly radius?: RadiusToken;
  readonly bordered?: boolean;
  readonly dynamicBorder?: boolean;
  readonly borderWidth?: number;
  readonly borderColor?: SchemeColorName;
  /** As high as the shape of the picture at `srcUrl` asks for. */
  readonly makeResponsive?: boolean;
  readonly srcUrl?: string;
}

/** Width by height of the picture at the address, once it is known. */
function useAspectRatio(address: string | undefined) {
  // The ratio is kept with its address, so that a ratio measured for one picture is not applied to
  // another.
  const [known, setKnown] = useState<{ address: string; ratio: number }>();
  useEffect(() => {
    if (!address) return;
    let isGone = false;
    measurePicture(address).then(({ width, height }) => {
      // A size of zero is ignored, which keeps the ratio finite. A picture of 800 by 400 gives 2,
      // so at a width of 300 it stands 150 high.
      if (!isGone && width > 0 && height > 0) setKnown({ address, ratio: width / height });
    }, reportFailure);
    return () => {
      // An answer that comes after the address has changed, or after unmounting, is dropped.
      isGone = true;
    };
  }, [address]);
  return known?.address === address ? known?.ratio : undefined;
}

/** The layout kit's picture. */
export function Image({
  source,
  width,
  height,
  radius = 'none',
  bordered = false,
  dynamicBorder = false,
  borderWidth = 1,
  borderColor = 'borderColor',
  makeResponsive = false,
  srcUrl,
  style,
  screenName,
  id,
  ...rest
}: ImageProps) {
  const theme = useTheme();
  const colors = useSchemeColors();
  // Has to run before the early return below, as hooks must be called in the same order on each
  // render.
  const aspectRatio = useAspectRatio(makeResponsive ? srcUrl : undefined);
  if (!source) return null;
  // Once the ratio is known it replaces the height, and the width fills the parent unless given,
  // since a ratio needs one side to start from.
  const look: ImageStyle = {
    width: width ?? (aspectRatio ? '100%' : undefined),
    ...(aspectRatio ? { aspectRatio } : { height }),
    borderWidth: bordered || dynamicBorder ? borderWidth : 0,
    borderRadius: theme.borderRadius[radius],
    borderColor: colors[borderColor],
  };
  return (
    <LoadingPicture
      {...rest}
      {...setTestId(screenName, id)}
      source={source}
      style={[look, style]}
    />
  );
}
