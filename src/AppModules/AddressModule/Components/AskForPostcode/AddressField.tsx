import { StyleSheet, View } from 'react-native';
import { K3VMUITextInput } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';

interface AddressFieldProps {
  readonly screenName: string;
  readonly id: string;
  readonly label: string;
  readonly text: string;
  readonly error?: string;
  readonly onPress: () => void;
}

/** Looks like a field and takes no typing: a press opens the address search. */
export function AddressField({ label, text, error, onPress, ...ids }: AddressFieldProps) {
  return (
    <View aria-live="polite">
      <K3VMUITextInput
        {...ids}
        label={label}
        value={text}
        isOutlined
        disabled
        error={error}
        errorText={error}
      />
      <K3VTouchableOpacity
        aria-label={text ? `${label}: ${text}` : label}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}
