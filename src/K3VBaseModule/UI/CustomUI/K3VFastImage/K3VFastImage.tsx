import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { isValidString, isValidURL } from '#/K3VBaseModule/Utils/Guards';
import { Picture } from '#/platform/ui/picture';
import type { PictureProps } from '#/platform/ui/picture/types';
import { LoadingPicture } from '../Image/LoadingPicture';

export interface K3VFastImageProps extends TestIdProps {
  readonly source?: { readonly uri?: string | null } | ImageSourcePropType | null;
  readonly style?: StyleProp<ImageStyle>;
  readonly resizeMode?: PictureProps['resizeMode'];
  /** "eager" where it is in view at once: a busy browser asks for a lazy one half a second later. */
  readonly loading?: PictureProps['loading'];
  /** False hides the picture from screen readers, as where its name stands beside it; not from search engines. */
  readonly accessible?: boolean;
  readonly 'aria-label'?: string;
  readonly onError?: () => void;
  /** Drawn where the address is no good or its picture doesn't come. */
  readonly defaultImage?: ImageSourcePropType | '' | null;
  readonly defaultImageStyle?: StyleProp<ImageStyle>;
}

const addressIn = (source: K3VFastImageProps['source']) =>
  source && typeof source === 'object' && 'uri' in source ? source.uri : undefined;

/** A picture from the network, kept on the device once fetched. */
export function K3VFastImage({
  source,
  style,
  resizeMode = 'cover',
  loading,
  accessible = true,
  'aria-label': label,
  onError,
  defaultImage,
  defaultImageStyle,
  screenName,
  id,
  webID,
}: K3VFastImageProps) {
  const words = { alt: label, 'aria-hidden': !accessible || undefined };
  const fallback = isValidString(defaultImage) ? (
    <Picture
      source={defaultImage as ImageSourcePropType}
      style={defaultImageStyle ?? style}
      resizeMode={resizeMode}
      {...words}
    />
  ) : null;
  const uri = addressIn(source);
  if (!isValidURL(uri)) return fallback;
  return (
    <LoadingPicture
      {...setTestId(screenName, id, webID)}
      source={{ uri }}
      style={style}
      resizeMode={resizeMode}
      loading={loading}
      {...words}
      onError={onError}
      fallback={fallback ?? undefined}
    />
  );
}
