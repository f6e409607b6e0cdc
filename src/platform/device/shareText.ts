import { Share } from 'react-native';

/** Opens the system's share sheet; fails where there is none, or when the person closes it. */
export async function shareText(message: string): Promise<void> {
  await Share.share({ message });
}
