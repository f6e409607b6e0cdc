import type { ViewStyle } from 'react-native';

/** Only browsers know it. */
export const fixedToWindow = { position: 'fixed' } as unknown as ViewStyle;

/** On a site: the room at the window's foot that the question about cookies takes on wide pages. */
export const COOKIE_ROOM = 'var(--room-above-tabs, 0px)';

/** On a site: the frame of a dialog over a wide page, whose box that question mustn't cover. */
export const wideFrame = { ...fixedToWindow, paddingBottom: COOKIE_ROOM } as ViewStyle;
