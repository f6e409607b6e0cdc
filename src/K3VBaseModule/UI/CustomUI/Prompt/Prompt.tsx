import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { FONT_ICON } from '../Icons/IconNames';
import { K3VIcon } from '../Icons/K3VIcon';
import { K3VText } from '../K3VText/K3VText';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';

interface PartProps {
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

interface TextPartProps {
  readonly style?: StyleProp<TextStyle>;
  readonly children?: ReactNode;
}

interface HeaderProps {
  readonly styles: {
    readonly headerRow?: StyleProp<ViewStyle>;
    readonly closeIconStyle?: StyleProp<ViewStyle>;
  };
  readonly onClose: () => void;
  readonly children?: ReactNode;
}

function Header({ styles, onClose, children }: HeaderProps) {
  const { textMain } = useColors();
  const { CLOSE } = useTexts();
  return (
    <View style={styles.headerRow}>
      {children}
      <K3VTouchableOpacity
        aria-label={CLOSE}
        hitSlop={4}
        style={styles.closeIconStyle}
        onPress={onClose}
      >
        <K3VIcon name={FONT_ICON.CLOSE} size={22} color={textMain} />
      </K3VTouchableOpacity>
    </View>
  );
}

const Title = (props: TextPartProps) => <K3VText role="heading" aria-level={2} {...props} />;
const Describtion = (props: TextPartProps) => <K3VText {...props} />;
const Footer = (props: PartProps) => <View {...props} />;
const Frame = (props: PartProps) => <View {...props} />;

/** A question laid out in parts, each styled by who asks it. */
export const Prompt = Object.assign(Frame, { Header, Title, Describtion, Footer });
