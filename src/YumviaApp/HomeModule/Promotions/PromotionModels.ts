import type { TextStyle, ViewStyle } from 'react-native';

/** One section of a promotion page, as the site's configuration lists it. */
export interface DynamicPromotionSection {
  /** One of `DYNAMIC_COMPONENT`. */
  readonly component: string;
  /** Only "ENABLED" shows, in any case of letters. */
  readonly status?: string;
  /** The only app that shows it: "YUMVIA", "CUSTOMER" or "FRANCHISE". */
  readonly platform?: string;
  /** What the section gets, and in `customStyles` more of that by name. */
  readonly props?: Readonly<Record<string, unknown>>;
}

/** What the page of a section gives it. */
export interface SectionHost {
  readonly screenName: string;
  /** The wide layout. */
  readonly isLandscapeTabletWebDevice: boolean;
  /** An offer's "order now", told the offer's small print. */
  readonly handleButtonPress: (description?: string) => void;
}

export interface PartnerStyles {
  readonly customWrapperStyle: ViewStyle;
  readonly customTitleTextStyle: TextStyle;
  readonly customSubTitleTextStyle: TextStyle;
  readonly customButtonStyle: TextStyle;
}

export interface FaqSettings {
  /** The answers fold. */
  readonly isAccordian: boolean;
  readonly showAccordianIcon: boolean;
  readonly customTitleTextStyle: TextStyle;
  readonly customQuestionTextStyle: TextStyle;
  readonly customIconStyle: TextStyle;
  readonly customAnswerStyle: TextStyle;
}

export interface OfferSettings {
  /** "coupon", "discount", "download" or "text". */
  readonly type: string;
  readonly imageUrl: string;
  readonly offerText: string;
  readonly code: string;
  readonly showCopy: boolean;
  readonly showCopyText: boolean;
  /** The small print. */
  readonly description: string;
  /** A QR code, beside the offer of a download. */
  readonly descriptionImageURL: string;
  readonly showOrderNowButton: boolean;
  readonly customrightWrapperStyle: ViewStyle;
  readonly customOfferTextStyle: TextStyle;
  readonly customCodeTextStyle: TextStyle;
  readonly customDescriptionTextStyle: TextStyle;
  readonly customCopyWrapperStyle: ViewStyle;
  readonly customCopyStyle: TextStyle;
  readonly customButtonStyle: ViewStyle;
  /** A colour. */
  readonly customeButtonBackground: string;
}

export interface PromotionSlide {
  readonly imageUrl: string;
  /** Takes its place in the wide layout. */
  readonly webImageUrl: string;
  /** "internal" leads inside the app; any other picture has no press of its own. */
  readonly linkType: string;
  /** A key of the route table. */
  readonly linkRoute: string;
  readonly linkingUrl: string;
  readonly status: string;
}

export interface SliderOptions {
  readonly loop: boolean;
  readonly autoPlay: boolean;
  /** Between two turns, in milliseconds. */
  readonly autoPlayInterval: number;
  /** Of one turn, in milliseconds. */
  readonly scrollAnimationDuration: number;
  /** A drag ends on a whole picture. */
  readonly snapEnabled: boolean;
  readonly height: number;
  /** Of a picture in the wide layout. */
  readonly width: number;
  /** Added to the width of the other layouts. */
  readonly gutter: number;
}

export interface SliderSettings {
  readonly imageList: readonly unknown[];
  readonly sliderOptions: Partial<SliderOptions>;
}
