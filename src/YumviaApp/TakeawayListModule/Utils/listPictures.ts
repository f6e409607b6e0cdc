import { OUTSIDE_LINKS } from '#/K3VBaseModule/Constants/AppConstants';

const { staticHost, groceryBanner, giftBanner } = OUTSIDE_LINKS;

export const getTop10BannerImage = (isWide?: boolean): string =>
  `${staticHost}/static/top10/top_10_banner_${isWide ? 'web' : 'app'}.png`;

export const getGroceryBannerImage = (isWide?: boolean): string =>
  isWide ? groceryBanner.wide : groceryBanner.narrow;

export const getGiftBannerImage = (isWide?: boolean): string =>
  isWide ? giftBanner.wide : giftBanner.narrow;

const tilePictures = (name: string) => ({
  imageUrl: { uri: `${staticHost}/compressed_images/${name}-icon.png` },
  bgUrl: { uri: `${staticHost}/compressed_images/${name}-tile.png` },
});

export const QUICK_LIST_PICTURES = {
  groceries: tilePictures('groceries'),
  offers: tilePictures('offers'),
};
