import { type ReactNode, useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { createAppStore } from './createAppStore';

// Made before anything is drawn: what was stored is read meanwhile.
const store = createAppStore();

/** Holds the screens back until the state is as the last run left it. */
export function StoreWrapper({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const [isRestored, setIsRestored] = useState(false);
  useEffect(() => {
    store.persistor.restored.then(() => setIsRestored(true));
  }, []);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} style={styles.page}>
      <Provider store={store}>{isRestored ? children : null}</Provider>
    </SafeAreaProvider>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
}));
