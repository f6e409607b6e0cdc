import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** The picture that covers the app while it starts. */
export const splash = {
  /** Without this the system takes it away with the first thing drawn. */
  keep: () => void preventAutoHideAsync().catch(() => {}),
  hide,
};
