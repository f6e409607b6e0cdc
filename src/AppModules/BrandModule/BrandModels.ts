/*
 * Describes brands as the service returns them and the state the brand pages read. Fields from the
 * service are optional, so readers must cope with missing ones, while the state's own fields are
 * always present.
 */
import type { TakeawayListItem } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';

export interface BrandRow {
  readonly name?: string;
  readonly slug_name?: string;
}

export interface Brand {
  readonly name?: string;
  readonly logo_url?: string;
  readonly banner_url?: string;
  readonly offer_description?: string;
  readonly offer_banner_url?: string;
  readonly description?: string;
  readonly description_image_url?: string;
}

export interface BrandDetails {
  readonly brand?: Brand;
  readonly stores?: readonly TakeawayListItem[];
  readonly located_at?: readonly string[];
}

export interface BrandHomeState {
  /**
   * Null means that no list was stored yet, which differs from an empty list.
   */
  readonly allBrandsList: readonly BrandRow[] | null;
  readonly selectedBrandDetails: BrandDetails | null;
  readonly brandDetailsFetching: boolean;
  readonly brandTakeaways: readonly TakeawayListItem[] | null;
  readonly brandTAFetching: boolean;
}
