import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ELEMENT_TYPE } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/ElementTypes';
import { K3VUniversalView } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/K3VUniversalView';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { TakeawayList, type TakeawayListProps } from '../Card/TakeawayList';
import { GUTTER } from './ListFrame';
import { useDrawDistance } from './useDrawDistance';

export type CardListHandle = FlashListRef<TakeawayListItem>;

interface CardListProps extends Omit<FlashListProps<TakeawayListItem>, 'data' | 'renderItem'> {
  readonly takeaways: readonly TakeawayListItem[];
  readonly columns: number;
  readonly listRef?: Ref<CardListHandle>;
  /** What all cards are told. */
  readonly card: Omit<TakeawayListProps, 'item' | 'position'>;
}

const NO_ANCHOR = { disabled: true };

/** Takeaways in columns; only the cards near the window are drawn. */
export function CardList({ takeaways, columns, card, ...list }: CardListProps) {
  const drawDistance = useDrawDistance(takeaways);
  return (
    <K3VUniversalView
      key={columns}
      drawDistance={drawDistance}
      type={ELEMENT_TYPE.ANIMATED_FLATLIST}
      data={takeaways}
      // A card tells its place, and by itself a row is drawn again only for another takeaway.
      extraData={takeaways}
      numColumns={columns}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => (
        <View style={styles.cell}>
          <TakeawayList {...card} item={item} position={index} />
        </View>
      )}
      // Or the list would follow its first card to wherever a new sort puts it.
      maintainVisibleContentPosition={NO_ANCHOR}
      keyboardShouldPersistTaps="handled"
      {...list}
    />
  );
}

const styles = StyleSheet.create({
  cell: { paddingHorizontal: GUTTER, paddingTop: 4, paddingBottom: 16 },
});
