import { Alert } from 'react-native';

/** The system's own alert; its button only closes it. */
export function showSystemAlert(title: string, message: string, button: string): void {
  Alert.alert(title, message, [{ text: button }]);
}
