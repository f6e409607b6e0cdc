import { Image, type ImageContentFit } from 'expo-image';
import { Image as PlainImage } from 'react-native';
import { reachable } from '../../network/reachable';
import { addressOf, type PictureProps, type PictureSize } from './types';

const FIT: Record<NonNullable<PictureProps['resizeMode']>, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'cover',
};

/** Draws a picture; one that was fetched before comes from the device. */
export function Picture({
  source,
  resizeMode = 'cover',
  loading: _browsersOnly,
  alt,
  'aria-hidden': isHidden,
  ...rest
}: PictureProps) {
  const address = addressOf(source);
  return (
    <Image
      {...rest}
      source={(address === undefined ? source : { uri: reachable(address) }) as number}
      contentFit={FIT[resizeMode]}
      // A list that uses a row again must not show the row's last picture.
      recyclingKey={address}
      transition={address === undefined ? 0 : 150}
      accessible={Boolean(alt) && !isHidden}
      accessibilityLabel={isHidden ? undefined : alt}
    />
  );
}

export const measurePicture = (address: string) =>
  new Promise<PictureSize>((resolve, reject) => {
    PlainImage.getSize(reachable(address), (width, height) => resolve({ width, height }), reject);
  });

/** Fetches the picture, so that it is there when it is drawn; false when it can't be had. */
export const prefetchPicture = (address: string): Promise<boolean> =>
  Image.prefetch(reachable(address)).catch(() => false);
