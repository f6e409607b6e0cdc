import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useCookieStyles } from './useCookieStyles';

interface TextLinkProps {
  readonly text: string;
  readonly onPress: () => void;
}

export function TextLink({ text, onPress }: TextLinkProps) {
  const styles = useCookieStyles();
  return (
    <K3VTouchableOpacity role="link" onPress={onPress} style={{ alignSelf: 'flex-start' }}>
      <K3VText style={styles.link}>{text}</K3VText>
    </K3VTouchableOpacity>
  );
}
