import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Picture } from '#/platform/ui/picture';
import { addressOf, type PictureProps } from '#/platform/ui/picture/types';
import { Glyph } from '../Icons/Glyph';
import { FONT_ICON } from '../Icons/IconNames';

interface LoadingPictureProps extends PictureProps {
  /** Stands in where the picture can't be had; a small sign by default. */
  readonly fallback?: ReactNode;
}

const useStyles = makeStyles((colors) => ({
  waiting: { backgroundColor: colors.greyDark },
  missing: {
    backgroundColor: colors.greyDark,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
}));

/** Keeps the picture's place while it loads, and when it fails. */
export function LoadingPicture({
  fallback,
  source,
  style,
  onLoad,
  onError,
  ...rest
}: LoadingPictureProps) {
  const styles = useStyles();
  const { iconColor } = useColors();
  const address = addressOf(source);
  // Kept with the address, so that another picture starts anew.
  const [outcome, setOutcome] = useState<{ address?: string; isShown: boolean }>();
  const isSettled = address === undefined || outcome?.address === address;

  // A failed picture is not tried again while its address stays the same. A given fallback
  // replaces the sign whole, without this style or test id.
  if (address !== undefined && isSettled && !outcome?.isShown) {
    return (
      fallback ?? (
        <View style={[styles.missing, style as object]} testID={rest.testID}>
          <Glyph name={FONT_ICON.IMAGE} size={24} color={iconColor} />
        </View>
      )
    );
  }
  // The caller's style comes after the grey ground, so a background of its own covers it.
  return (
    <Picture
      {...rest}
      source={source}
      style={[!isSettled && styles.waiting, style]}
      onLoad={() => {
        setOutcome({ address, isShown: true });
        onLoad?.();
      }}
      onError={() => {
        setOutcome({ address, isShown: false });
        onError?.();
      }}
    />
  );
}
