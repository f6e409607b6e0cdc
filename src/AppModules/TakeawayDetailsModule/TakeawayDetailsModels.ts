import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

export interface GalleryEntry {
  readonly image?: string;
}

export interface HygieneRating {
  readonly scheme_type?: string;
  readonly status?: string;
  readonly rating_value?: LooseNumber;
  readonly rating_date?: string;
  readonly image_url?: string;
  readonly url?: string;
}

/** Of the takeaway that was answered last. */
export interface TakeawayDetailsState {
  readonly images: readonly GalleryEntry[];
  /** How far the last request for them has come. */
  readonly imagesLoad: 'loading' | 'failed' | 'done';
  readonly rating: HygieneRating;
  /** One HTML text for each current offer. */
  readonly offerBannerResponse: readonly string[];
}
