/*
 * Centres dialogs at 40% on wide screens; otherwise gives `false`, which styles ignore.
 */
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';

const WIDE = { width: '40%', alignSelf: 'center' } as const;

/** Of the profile's dialogs. */
export const useDialogWidth = () => useIsWide() && WIDE;
