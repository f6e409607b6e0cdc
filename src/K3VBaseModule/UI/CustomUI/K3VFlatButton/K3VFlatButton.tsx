import type { ButtonLook } from '../K3VButton/buttonBox';
import { K3VButton } from '../K3VButton/K3VButton';
import { useButtonStyles } from '../K3VButton/useButtonStyles';

interface K3VFlatButtonProps extends ButtonLook {
  readonly title?: string;
}

/** A button that looks like a link. */
export function K3VFlatButton({
  mode = 'text',
  color,
  buttonTextStyle,
  ...rest
}: K3VFlatButtonProps) {
  const { flatButtonTextStyle } = useButtonStyles();
  return (
    <K3VButton
      {...rest}
      mode={mode}
      color={color ?? 'transparent'}
      buttonTextStyle={[flatButtonTextStyle, buttonTextStyle]}
    />
  );
}
