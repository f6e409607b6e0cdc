import { StyleSheet } from 'react-native';
import { Spinner } from './Spinner';

/** In the middle of what it fills, as of a web page that is loading. */
export const PageSpinner = () => <Spinner size="large" style={styles.page} />;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
