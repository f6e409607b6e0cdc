import { StatusBar } from 'react-native';
import { useIsDark } from '#/K3VBaseModule/UI/Theme/useColors';

export interface K3VStatusBarProps {
  readonly isDark?: boolean;
  /** For screens over a dimmed page. */
  readonly isModal?: boolean;
}

/** The clock and icons of the system, under which every screen draws. */
export function K3VStatusBar({ isDark = false, isModal = false }: K3VStatusBarProps) {
  const isDarkTheme = useIsDark();
  const needsLight = isModal || isDark || isDarkTheme;
  return <StatusBar barStyle={needsLight ? 'light-content' : 'dark-content'} />;
}
