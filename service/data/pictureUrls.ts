export type PictureKind = 'food' | 'logo' | 'brand' | 'banner' | 'promotion' | 'cuisine';

/** Drawn by the service itself when asked for; the same name always gives the same picture. */
export const pictureUrl = (kind: PictureKind, name: string) =>
  `https://pictures.yumvia.test/${kind}/${encodeURIComponent(name)}.svg`;
