import { K3VProgressBar } from '#/K3VBaseModule/UI/CustomUI/K3VProgressBar/K3VProgressBar';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';

interface BusyBarProps {
  readonly isBusy: boolean;
  /** For a page whose header doesn't show it. */
  readonly isAlwaysHere?: boolean;
}

/** Shows that a form is under way where the header has no room for it, as on a wide site. */
export function BusyBar({ isBusy, isAlwaysHere = false }: BusyBarProps) {
  const isWide = useIsWide();
  return isBusy && (isWide || isAlwaysHere) ? <K3VProgressBar /> : null;
}
