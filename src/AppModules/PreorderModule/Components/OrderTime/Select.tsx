/*
 * Builds a radio group from parts that are used as Select.Title, Select.Option and Select.Divider.
 * The group holds no choice and shares nothing with its options: the host passes `selected` and
 * `onChange` to each option, which compares its own value to know whether it is chosen.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { RadioMark } from '#/K3VBaseModule/UI/CustomUI/K3VRadioIcon/RadioMark';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { arrowsChoose } from '#/platform/ui/roleKeys';
import { useOrderTimeStyle } from './orderTimeStyle';

interface TitleProps {
  readonly style?: StyleProp<TextStyle>;
  readonly children: ReactNode;
}

function Title({ style, children }: TitleProps) {
  const styles = useOrderTimeStyle();
  // A given style replaces the default one and isn't merged with it.
  return <K3VText style={style ?? styles.title}>{children}</K3VText>;
}

interface OptionProps<Value extends string> {
  readonly label: string;
  readonly subTitle?: string;
  readonly value: Value;
  /**
   * Wider than Value, so it may match no option; then none is checked.
   */
  readonly selected: string;
  readonly isDisabled?: boolean;
  readonly onChange: (value: Value) => void;
  /** Stand below the option. */
  readonly children?: ReactNode;
}

function Option<Value extends string>({
  label,
  subTitle,
  value,
  selected,
  isDisabled = false,
  onChange,
  children,
}: OptionProps<Value>) {
  const styles = useOrderTimeStyle();
  const isChosen = value === selected;
  // The chosen style comes last and so wins over the disabled one where both set the same
  // property. The children stand outside the touchable, so pressing them doesn't choose the
  // option. Pressing an option that is already chosen calls onChange again, which the host must
  // bear.
  return (
    <View style={styles.option}>
      <K3VTouchableOpacity
        role="radio"
        {...arrowsChoose}
        aria-checked={isChosen}
        disabled={isDisabled}
        style={styles.optionRow}
        onPress={() => onChange(value)}
      >
        <RadioMark isChecked={isChosen} isGreyed={isDisabled} />
        <View style={styles.optionTexts}>
          <K3VText
            style={[styles.label, isDisabled && styles.disabled, isChosen && styles.selected]}
          >
            {label}
          </K3VText>
          {subTitle && (
            <K3VText
              style={[
                styles.subTitle,
                isDisabled && styles.disabled,
                isChosen && styles.selectedSubTitle,
              ]}
            >
              {subTitle}
            </K3VText>
          )}
        </View>
      </K3VTouchableOpacity>
      {children}
    </View>
  );
}

interface SelectProps {
  readonly 'aria-label': string;
  readonly children: ReactNode;
}

/**
 * After children are taken out, `label` holds the aria-label, which names the group for screen
 * readers.
 */
function Group({ children, ...label }: SelectProps) {
  const styles = useOrderTimeStyle();
  return (
    <View role="radiogroup" {...label} style={styles.group}>
      {children}
    </View>
  );
}

/** A few options, one of which holds. */
export const Select = Object.assign(Group, { Title, Option, Divider: K3VDivider });
