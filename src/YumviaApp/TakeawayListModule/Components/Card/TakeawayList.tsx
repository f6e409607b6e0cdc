/*
 * Draws one takeaway card as a pressable frame around its content, and gives the frame and the
 * order button inside it the same press handler. The handler looks up the store state and the
 * latest props at the moment of the press, so the content is never handed the callbacks that open
 * or track a takeaway. The card's place goes to the content only when it is to be shown; otherwise
 * a card that moves in the list passes on the same props as before.
 */
import { memo, useCallback, useLayoutEffect, useRef } from 'react';
import { Dimensions, Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { CardContent, type CardContentProps } from './CardContent';
import { type CardPress, onTakeawayClick } from './onTakeawayClick';

export interface TakeawayListProps extends CardPress, Omit<CardContentProps, 'onOrderNowPress'> {
  /** Told when the pointer enters the card. */
  readonly handleLocation?: (takeaway: TakeawayListItem) => void;
  /** The card has no margins of its own. */
  readonly customCardStyle?: StyleProp<ViewStyle>;
}

/** The card of one takeaway. A new handler is taken up without drawing its content again. */
export const TakeawayList = memo(function TakeawayList(props: TakeawayListProps) {
  const { item, screenName, handleLocation, customCardStyle } = props;
  const styles = useStyles();
  const store = useAppStore();
  const newest = useRef(props);
  // Without a dependency list this runs after every commit, so a press finds the props that were
  // last drawn. Assigning during render instead could leave props from a render that React threw
  // away.
  useLayoutEffect(() => {
    newest.current = props;
  });
  // Keeps its identity as long as the store does, which is why the props go through the ref and
  // are not a dependency here.
  const press = useCallback(() => onTakeawayClick(store.getState(), newest.current), [store]);

  // Only fingers and pointers press the frame; keys and screen readers take the name inside.
  return (
    <Pressable
      {...setTestId(screenName, VIEW_ID.TAKEAWAY_DETAILED_PRESS)}
      accessible={false}
      tabIndex={-1}
      style={({ pressed }) => [
        styles.frame,
        props.isFromOffer && styles.offer,
        customCardStyle,
        pressed && styles.pressed,
      ]}
      onPress={press}
      onPointerEnter={() => handleLocation?.(item)}
    >
      <CardContent
        item={item}
        screenName={screenName}
        viewType={props.viewType}
        filterByType={props.filterByType}
        isSearched={props.isSearched}
        position={props.showPosition ? props.position : undefined}
        showPosition={props.showPosition}
        isCarousel={props.isCarousel}
        isFromOffer={props.isFromOffer}
        offerImgStyle={props.offerImgStyle}
        customBannerStyle={props.customBannerStyle}
        onOrderNowPress={press}
      />
    </Pressable>
  );
});

/**
 * Takes 80% of the window up to a cap: with `most` 420, a window 400 wide gives 320 and one 600
 * wide gives 420.
 */
const offerWidth = (most: number) => ({
  maxWidth: Math.min(most, 0.8 * Dimensions.get('window').width),
});

const useStyles = makeResponsiveStyles(() => ({
  defaultStyle: { frame: { borderRadius: 16 }, offer: offerWidth(420), pressed: { opacity: 0.85 } },
  webStyle: { offer: {} },
  webSmallScreenStyle: { offer: offerWidth(320) },
}));
