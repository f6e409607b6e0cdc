import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';

export interface PictureProps {
  /** A picture of the app, or a record with an address. */
  readonly source: ImageSourcePropType;
  readonly style?: StyleProp<ImageStyle>;
  readonly resizeMode?: 'cover' | 'contain' | 'stretch' | 'center' | 'repeat';
  /** Draws all that isn't transparent in this colour. */
  readonly tintColor?: string;
  /** Browsers fetch a lazy one shortly before it scrolls into view. */
  readonly loading?: 'lazy' | 'eager';
  /** What it shows; without it the picture is decoration. */
  readonly alt?: string;
  /** Its words are for search engines only. */
  readonly 'aria-hidden'?: boolean;
  readonly testID?: string;
  readonly onLoad?: () => void;
  readonly onError?: () => void;
}

export interface PictureSize {
  readonly width: number;
  readonly height: number;
}

export const addressOf = (source: ImageSourcePropType): string | undefined =>
  typeof source === 'object' && 'uri' in source && typeof source.uri === 'string'
    ? source.uri
    : undefined;
