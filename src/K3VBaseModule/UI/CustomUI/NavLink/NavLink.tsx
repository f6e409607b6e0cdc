import {
  K3VTouchableOpacity,
  type K3VTouchableOpacityProps,
} from '../K3VTouchableOpacity/K3VTouchableOpacity';
import { insideApp, type LinkAction, type LinkTarget, useHref } from './linkTarget';

export interface NavLinkProps extends Omit<K3VTouchableOpacityProps, 'onPress'> {
  readonly to: LinkTarget;
  readonly action?: LinkAction;
  /** In place of `action`. */
  readonly onPress?: LinkAction | null;
}

/** A link that the browser can open in a tab of its own, and that the app follows itself. */
export function NavLink({ to, action, onPress, ...rest }: NavLinkProps) {
  const href = useHref(to);
  const press = onPress ?? action;
  return (
    <K3VTouchableOpacity
      role="link"
      // The browser would follow the address of a disabled link all the same.
      {...{ href: rest.disabled ? undefined : href }}
      {...rest}
      onPress={insideApp((event) => press?.(event))}
    />
  );
}
