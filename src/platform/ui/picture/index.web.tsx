import { Image as PlainImage, type StyleProp, View, type ViewStyle } from 'react-native';
import { reachable } from '../../network/reachable';
import { addressOf, type PictureProps, type PictureSize } from './types';

const FIT = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'cover',
} as const;

export function Picture({
  source,
  style,
  resizeMode = 'cover',
  loading = 'lazy',
  alt = '',
  onLoad,
  onError,
  ...rest
}: PictureProps) {
  const address = addressOf(source);
  if (address === undefined || rest.tintColor) {
    return (
      <PlainImage
        {...rest}
        source={address === undefined ? source : { uri: reachable(address) }}
        style={style}
        resizeMode={resizeMode}
        alt={alt}
        onLoad={onLoad}
        onError={onError}
      />
    );
  }
  return (
    <View {...rest} style={[{ overflow: 'hidden' }, style as StyleProp<ViewStyle>]}>
      <img
        // Another picture starts afresh instead of showing the last one until it has come.
        key={address}
        src={reachable(address)}
        alt={alt}
        loading={loading}
        decoding="async"
        draggable={false}
        onLoad={onLoad}
        onError={({ currentTarget }) => {
          currentTarget.style.color = '';
          onError?.();
        }}
        style={{
          // Firefox writes the words while the picture is on its way: only a lost one needs them.
          color: 'transparent',
          position: 'absolute',
          inset: 0,
          width: '100%',
          height: '100%',
          objectFit: FIT[resizeMode],
        }}
      />
    </View>
  );
}

export function measurePicture(address: string): Promise<PictureSize> {
  const image = new window.Image();
  image.src = reachable(address);
  return image.decode().then(() => ({ width: image.naturalWidth, height: image.naturalHeight }));
}

/** Fetches the picture, so that it is there when it is drawn; false when it can't be had. */
export const prefetchPicture = (address: string): Promise<boolean> =>
  measurePicture(address).then(
    () => true,
    () => false,
  );
