import { type ImageSourcePropType, View } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import type { PictureProps } from '#/platform/ui/picture/types';
import { LoadingPicture } from '../Image/LoadingPicture';
import { LOADING_TYPE } from './loadingType';

export interface K3VImageProps
  extends Omit<PictureProps, 'source' | 'loading' | 'testID'>,
    TestIdProps {
  /** An address by itself, a record with one, or a picture of the app. */
  readonly source?: ImageSourcePropType | { readonly uri?: string | null } | string | null;
  /** "lazy" waits on the web until the picture is about to scroll into view. */
  readonly loading?: string;
}

function sourceOf(source: K3VImageProps['source']): ImageSourcePropType | undefined {
  if (typeof source === 'string') return source ? { uri: source } : undefined;
  if (!source || (typeof source === 'object' && 'uri' in source && !source.uri)) return undefined;
  return source as ImageSourcePropType;
}

/** A plain picture. */
export function K3VImage({ source, loading, screenName, id, webID, ...rest }: K3VImageProps) {
  const ids = setTestId(screenName, id, webID);
  const picture = sourceOf(source);
  // Without a picture its place stays, as the layout around it counts on it.
  if (!picture) return <View {...ids} style={rest.style as object} />;
  return (
    <LoadingPicture
      {...ids}
      {...rest}
      source={picture}
      loading={loading === LOADING_TYPE.LAZY ? 'lazy' : 'eager'}
    />
  );
}
