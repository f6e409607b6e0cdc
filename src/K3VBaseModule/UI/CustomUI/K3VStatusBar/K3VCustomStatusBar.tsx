import { useIsFocused } from '@react-navigation/native';
import { K3VStatusBar, type K3VStatusBarProps } from './K3VStatusBar';

/** For screens that stay under others: a covered one asks for nothing. */
export function K3VCustomStatusBar({ isDark = false, isModal = false }: K3VStatusBarProps) {
  const focused = useIsFocused();
  return <K3VStatusBar isDark={isDark && focused} isModal={isModal && focused} />;
}
