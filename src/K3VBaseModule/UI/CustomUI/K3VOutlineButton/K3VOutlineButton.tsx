/*
 * Fixes `K3VButton` to outlined mode; the caller's text style comes after the black one and so can
 * override it.
 */
import { K3VButton, type K3VButtonProps } from '../K3VButton/K3VButton';
import { useButtonStyles } from '../K3VButton/useButtonStyles';

/** A button without background, for the second choice. */
export function K3VOutlineButton({ buttonTextStyle, ...rest }: Omit<K3VButtonProps, 'mode'>) {
  const { textStyleBlack } = useButtonStyles();
  return (
    <K3VButton {...rest} mode="outlined" buttonTextStyle={[textStyleBlack, buttonTextStyle]} />
  );
}
