/*
 * Names the kinds of modal and holds the tables that turn a kind into a size or a place. In
 * `ModalBox`, `sizeOf` reads `MODAL_SIZE` on the web and `MODAL_SIZE_APP` elsewhere, and falls
 * back to the regular row, which the types therefore require. `ModalWrapper` reads `MODAL_STYLE`
 * in a window that isn't wide, where having a row also makes the content a dialog with a backdrop.
 */
import type { ViewStyle } from 'react-native';

/**
 * The values are also the keys of the tables below. `MODAL_STYLE` is keyed by plain strings, so
 * the compiler won't notice a value renamed here.
 */
export const MODAL_TYPES = {
  FULL_SCREEN: 'full_screen',
  WEB_MODAL_REGULAR: 'web_modal_regular',
  WEB_MODAL_VERTICAL: 'web_modal_vertical',
  WEB_MODAL_FIT_CONTENT: 'web_modal_fit_content',
  WEB_MODAL_SMALL: 'web_modal_small',
  WEB_MODAL_VERTICAL_FULL: 'web_modal_vertical_full',
  WEB_MODAL_VERTICAL_WIDE: 'web_modal_vertical_wide',
  MODAL_CENTER_SMALL: 'modal_center_small',
  BOTTOM_SHEET: 'bottom_sheet',
  OTHERS: 'others',
  AUTO: 'auto',
} as const;

export type ModalType = (typeof MODAL_TYPES)[keyof typeof MODAL_TYPES];

/**
 * `sizeOf` turns 0.7 into '70%'. Without `heightDiff`, as for `auto`, the content sets the height,
 * up to the whole frame.
 */
interface ModalSize {
  readonly widthDiff: number;
  readonly heightDiff?: number;
}

/** Shares of the window that a kind takes on the site; a kind without a row is the regular one. */
export const MODAL_SIZE: Partial<Record<ModalType, ModalSize>> &
  Record<typeof MODAL_TYPES.WEB_MODAL_REGULAR, ModalSize> = {
  web_modal_regular: { widthDiff: 0.45, heightDiff: 0.7 },
  web_modal_vertical: { widthDiff: 0.35, heightDiff: 0.9 },
  web_modal_fit_content: { widthDiff: 0.33, heightDiff: 0.65 },
  web_modal_small: { widthDiff: 0.35, heightDiff: 0.3 },
  web_modal_vertical_full: { widthDiff: 0.3, heightDiff: 0.9 },
  web_modal_vertical_wide: { widthDiff: 0.4, heightDiff: 0.95 },
  auto: { widthDiff: 0.35 },
};

/**
 * The height is used as written; for `auto` it is the least height, 30%.
 */
interface AppModalSize {
  readonly widthDiff: number;
  readonly heightDiff: `${number}%`;
}

/** The same on tablets. */
export const MODAL_SIZE_APP: Partial<Record<ModalType, AppModalSize>> &
  Record<typeof MODAL_TYPES.WEB_MODAL_REGULAR, AppModalSize> = {
  web_modal_regular: { widthDiff: 0.45, heightDiff: '70%' },
  web_modal_vertical: { widthDiff: 0.35, heightDiff: '90%' },
  web_modal_fit_content: { widthDiff: 0.33, heightDiff: '65%' },
  web_modal_small: { widthDiff: 0.35, heightDiff: '30%' },
  web_modal_vertical_full: { widthDiff: 0.3, heightDiff: '90%' },
  web_modal_vertical_wide: { widthDiff: 0.4, heightDiff: '95%' },
  auto: { widthDiff: 0.35, heightDiff: '30%' },
};

const centred = { justifyContent: 'center', alignItems: 'center' } as const;

/** Where an upright screen puts the content, over a dimmed page; without a row it fills the screen. */
export const MODAL_STYLE: Partial<Record<string, ViewStyle>> = {
  web_modal_regular: centred,
  web_modal_fit_content: centred,
  bottom_sheet: { justifyContent: 'flex-end' },
};
