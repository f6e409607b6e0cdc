import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { BUTTON_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { K3VTouchableNativeFeedback } from '../K3VTouchableNativeFeedback/K3VTouchableNativeFeedback';
import {
  K3VTouchableOpacity,
  type K3VTouchableOpacityProps,
} from '../K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VTouchableWithoutFeedback } from '../K3VTouchableWithoutFeedback/K3VTouchableWithoutFeedback';
import type { LinkAction, LinkTarget } from '../NavLink/linkTarget';
import { NavLink } from '../NavLink/NavLink';
import { HoverLink } from './HoverLink';

export interface K3VLinkButtonProps extends Omit<K3VTouchableOpacityProps, 'onPress'> {
  readonly to: LinkTarget;
  readonly action: LinkAction;
  /** How a phone answers the press. */
  readonly buttonType?: (typeof BUTTON_TYPE)[keyof typeof BUTTON_TYPE];
  /** The look of the site's menus, which answers the pointer. */
  readonly isHoverEnable?: boolean;
  readonly overrideLinkStyle?: StyleProp<ViewStyle>;
  /** Said by screen readers before the content; part of the hover look. */
  readonly screenReaderOnly?: string | null;
  readonly children?: ReactNode;
}

const TOUCHABLES = {
  [BUTTON_TYPE.K3V_TOUCHABLE_OPACITY]: K3VTouchableOpacity,
  [BUTTON_TYPE.K3V_TOUCHABLE_NATIVE_FEEDBACK]: K3VTouchableNativeFeedback,
  [BUTTON_TYPE.K3V_TOUCHABLE_WITHOUT_NATIVE_FEEDBACK]: K3VTouchableWithoutFeedback,
};

/** A link of headers, menus and texts: a real one on the site, a touchable on phones. */
export function K3VLinkButton({
  to,
  action,
  buttonType = BUTTON_TYPE.K3V_TOUCHABLE_OPACITY,
  isHoverEnable = false,
  overrideLinkStyle,
  screenReaderOnly,
  ...rest
}: K3VLinkButtonProps) {
  if (!isWeb()) {
    const Touchable = TOUCHABLES[buttonType];
    return <Touchable role="link" {...rest} onPress={action} />;
  }
  if (!isHoverEnable) return <NavLink to={to} action={action} {...rest} />;
  return (
    <HoverLink
      to={to}
      action={action}
      overrideLinkStyle={overrideLinkStyle}
      screenReaderOnly={screenReaderOnly}
      {...rest}
    />
  );
}
