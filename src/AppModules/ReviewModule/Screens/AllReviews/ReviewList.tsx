/*
 * Shows the reviews held in the store, between an optional header and an end that tells how the
 * next page fares. Nothing is fetched here: nearing the end and pressing the button there both
 * call onEnd, and the caller decides whether a page is due.
 */
import type { FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { ELEMENT_TYPE } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/ElementTypes';
import { K3VUniversalView } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/K3VUniversalView';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { Spinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/Spinner';
import { ReviewWidget } from '../../Components/ReviewWidget';
import type { ReviewRecord } from '../../ReviewModels';
import { SCREEN_NAME, VIEW_ID } from '../../ReviewViewIds';

export type ReviewListRef = FlashListRef<ReviewRecord>;

export interface ReviewListProps {
  readonly listRef: Ref<ReviewListRef>;
  readonly storeName: string;
  readonly header?: ReactElement;
  /**
   * Hides even the reviews the store still holds, and drops the footer, so that one retry button
   * shows and not two.
   */
  readonly hasFailed: boolean;
  readonly onRetry: () => void;
  readonly onEnd: () => void;
  readonly onScroll?: ScrollViewProps['onScroll'];
}

/**
 * One shared array, so a failed list gets the same data in each render.
 */
const NONE: readonly ReviewRecord[] = [];

/**
 * Stands outside ReviewList so that its type stays the same between renders; a component made
 * inside would be mounted anew each time.
 */
const Gap = () => <View style={styles.gap} />;

/** The list asks for a page only once, so one that failed needs a button. */
function ListEnd({ onRetry }: { readonly onRetry: () => void }) {
  // Loading is looked at first: while a retry runs, the spinner takes the place of the button even
  // if the page still counts as missing.
  const isLoading = useAppSelector((state) => state.reviewState.isFetching);
  const isMissing = useAppSelector((state) => state.reviewState.missingPage !== null);
  if (isLoading) return <Spinner style={styles.more} />;
  return isMissing ? <FailedView onRetry={onRetry} /> : null;
}

/** The reviews that have come so far, of which only those near the window are drawn. */
export function ReviewList({ listRef, storeName, header, hasFailed, ...on }: ReviewListProps) {
  // What is gathered in "on" are the callbacks. onRetry belongs to a list that failed as a whole,
  // onEnd to a later page.
  const reviews = useAppSelector((state) => state.reviewState.reviewsList);
  return (
    <K3VUniversalView
      type={ELEMENT_TYPE.ANIMATED_FLATLIST}
      listRef={listRef}
      testID={VIEW_ID.GET_SCROLL_VIEW}
      // Nothing in it takes the focus, and without that keys couldn't scroll it.
      tabIndex={0}
      data={hasFailed ? NONE : reviews}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => (
        <ReviewWidget
          review={item}
          storeName={storeName}
          screenName={SCREEN_NAME.VIEW_ALL_REVIEWS}
        />
      )}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={header}
      ListEmptyComponent={hasFailed ? <FailedView onRetry={on.onRetry} /> : null}
      ListFooterComponent={hasFailed ? null : <ListEnd onRetry={on.onEnd} />}
      onEndReached={on.onEnd}
      onScroll={on.onScroll}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  gap: { height: 10 },
  more: { paddingVertical: 16 },
  content: { paddingBottom: 24 },
});
