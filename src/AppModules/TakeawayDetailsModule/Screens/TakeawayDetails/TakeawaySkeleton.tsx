/*
 * Draws a fixed, scrollable column of grey cards in place of the page while its takeaway loads.
 */
import { ScrollView } from 'react-native';
import {
  type SkeletonBox,
  SkeletonPlaceholder,
} from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';

/**
 * Title, its margin and picture fill the height exactly: 14 + 6 + 80 = 100.
 */
const card: SkeletonBox = {
  height: 100,
  margin: 5,
  boxes: [
    { width: '20%', height: 14, marginBottom: 6, borderRadius: 3 },
    { width: '100%', height: 80, borderRadius: 6 },
  ],
};
/**
 * All ten entries are the same object, so none may be changed by itself.
 */
const cards = Array.from({ length: 10 }, () => card);

/** Until the takeaway is known. */
export function TakeawaySkeleton() {
  const styles = useStyles();
  return (
    <ScrollView style={styles.page}>
      <SkeletonPlaceholder boxes={cards} />
    </ScrollView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, padding: 5, backgroundColor: colors.white },
}));
