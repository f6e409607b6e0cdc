/*
 * Draws the body of a screen with one of four scrolling containers, chosen by the `type` of its
 * props. The props are a union told apart by `type`, so each case of the switch sees only the
 * props of its own container. A case takes out what is meant for this component, passes the rest
 * on unchanged and hands `listRef` over as the container's `ref`.
 */
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  SectionList,
  type SectionListProps,
} from 'react-native';
import { ListCell } from '#/platform/ui/listCell';
import { SectionFlatList, type SectionFlatListProps } from '../SectionFlatList/SectionFlatList';
import { ELEMENT_TYPE } from './ElementTypes';

interface RowList<Item> extends FlashListProps<Item> {
  readonly type: typeof ELEMENT_TYPE.ANIMATED_FLATLIST;
  readonly listRef?: Ref<FlashListRef<Item>>;
}

interface Sections<Item> extends SectionListProps<Item> {
  readonly type: typeof ELEMENT_TYPE.SECTION_LIST;
  readonly listRef?: Ref<SectionList<Item>>;
}

interface Strips<Item> extends SectionFlatListProps<Item> {
  readonly type: typeof ELEMENT_TYPE.SECTION_FLATLIST;
}

interface Page extends ScrollViewProps {
  readonly type: typeof ELEMENT_TYPE.SCROLL_VIEW;
  readonly listRef?: Ref<ScrollViewInstance>;
}

export type K3VUniversalViewProps<Item> = RowList<Item> | Sections<Item> | Strips<Item> | Page;

/** One body of a screen as list, sectioned list, strips or plain page, by its `type`. */
export function K3VUniversalView<Item>(props: K3VUniversalViewProps<Item>) {
  switch (props.type) {
    case ELEMENT_TYPE.ANIMATED_FLATLIST: {
      const { type, listRef, ...rest } = props;
      // The cell renderer stands before the spread, so a caller's own `CellRendererComponent`
      // replaces `ListCell`. The ref stands after it, so nothing in `rest` can displace `listRef`.
      return <FlashList CellRendererComponent={ListCell} {...rest} ref={listRef} />;
    }
    case ELEMENT_TYPE.SECTION_LIST: {
      const { type, listRef, ...rest } = props;
      return <SectionList {...rest} ref={listRef} />;
    }
    case ELEMENT_TYPE.SECTION_FLATLIST: {
      const { type, ...rest } = props;
      return <SectionFlatList {...rest} />;
    }
    case ELEMENT_TYPE.SCROLL_VIEW: {
      const { type, listRef, ...rest } = props;
      return <ScrollView {...rest} ref={listRef} />;
    }
    // A `type` from outside the union, which only unchecked data can bring, draws nothing.
    default:
      return null;
  }
}
