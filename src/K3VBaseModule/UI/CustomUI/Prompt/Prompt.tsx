import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { CloseButton } from '../CloseButton/CloseButton';
import { K3VText } from '../K3VText/K3VText';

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

const Header = ({ styles, onClose, children }: HeaderProps) => (
  <View style={styles.headerRow}>
    {children}
    <CloseButton size={22} style={styles.closeIconStyle} onPress={onClose} />
  </View>
);

const Title = (props: TextPartProps) => <K3VText role="heading" aria-level={2} {...props} />;
const Describtion = (props: TextPartProps) => <K3VText {...props} />;
const Footer = (props: PartProps) => <View {...props} />;
const Frame = (props: PartProps) => <View {...props} />;

/** A question laid out in parts, each styled by who asks it. */
export const Prompt = Object.assign(Frame, { Header, Title, Describtion, Footer });
