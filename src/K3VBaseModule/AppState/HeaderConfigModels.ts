import type { ImageStyle, ViewStyle } from 'react-native';

/** A route as the configuration names it: nothing says that the app has it. */
export interface PromotionTarget {
  readonly screen?: string;
  /** A route of the navigator inside `screen`. */
  readonly nestedScreen?: string;
  readonly routeParams?: object;
}

/** What the configuration may say of a promotion picture. */
export interface PromotionImageSettings {
  /** Takes the picture's place in landscape. */
  readonly webImageUrl?: string | null;
  readonly linkingUrl?: string | null;
  readonly deepLinkParams?: {
    readonly landscape?: PromotionTarget;
    readonly potrait?: PromotionTarget;
    readonly defaults?: PromotionTarget;
  } | null;
  readonly trackOnClick?: boolean;
  readonly resizeMode?: 'cover' | 'contain' | 'stretch' | 'center';
  readonly customImageStyle?: ImageStyle;
  readonly customImageViewStyle?: ViewStyle;
}

/** The look of the takeaway list's header in one part of the country. */
export interface CustomHeaderConfig
  extends Pick<PromotionImageSettings, 'customImageStyle' | 'customImageViewStyle'> {
  /** Beginnings of postcodes. */
  readonly customPostCodes?: readonly string[] | null;
  readonly headerViewStyle?: {
    readonly backgroundColor?: string;
    readonly textColor?: string;
    readonly iconColor?: string;
  };
  readonly dynamicHeaderViewStyle?: ViewStyle;
  readonly headerBackgroundImage?: string;
  readonly bannerUrl?: string;
  readonly dynamicImageComponentProps?: PromotionImageSettings;
}
