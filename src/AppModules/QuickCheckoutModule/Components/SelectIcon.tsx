import type { StyleProp, ViewStyle } from 'react-native';
import { CHECKBOX_STATUS } from '#/AppModules/HomeModule/HomeConstants';
import { K3VCheckBox } from '#/K3VBaseModule/UI/CustomUI/K3VCheckBox/K3VCheckBox';
import { K3VRadioIcon } from '#/K3VBaseModule/UI/CustomUI/K3VRadioIcon/K3VRadioIcon';

interface SelectIconProps {
  readonly selected?: boolean;
  readonly onPress?: () => void;
  readonly disabled?: boolean;
  readonly screenName?: string;
  readonly isCheckBox?: boolean;
  /** Greys the ring of a disabled radio. */
  readonly showDisabledColor?: boolean;
  readonly radioStyle?: StyleProp<ViewStyle>;
  /** The name of the option, which stands beside it. */
  readonly 'aria-label'?: string;
}

/** The radio or check box of an option. */
export default function SelectIcon({
  selected,
  screenName,
  isCheckBox,
  showDisabledColor = true,
  radioStyle,
  ...control
}: SelectIconProps) {
  return isCheckBox ? (
    <K3VCheckBox
      {...control}
      screenName={screenName}
      id="payment_check_box"
      size={25}
      status={selected}
    />
  ) : (
    <K3VRadioIcon
      {...control}
      status={selected ? CHECKBOX_STATUS.CHECKED : CHECKBOX_STATUS.UNCHECKED}
      showDisabledColor={showDisabledColor}
      style={radioStyle}
    />
  );
}
