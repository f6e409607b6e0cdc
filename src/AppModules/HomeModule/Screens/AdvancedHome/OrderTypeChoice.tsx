/*
 * Offers collection and delivery as two boxes, and only where the takeaway has both. A table holds
 * what differs between the boxes, and one component draws either of them. A press hands the store
 * and the box's order type to pressOrderType, which opens the menu and deals with the basket.
 * During a group order the boxes stay visible but are faded and can't be pressed.
 */
import { View } from 'react-native';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectGroupOrdering } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { selectOffersBothTypes } from '../../HomeSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../HomeViewIds';
import { pressOrderType } from './pressOrderType';

const SCREEN = SCREEN_NAME.HOME_SCREEN;

/**
 * Drawn in this order, collection first. The constant types keep each word a known key of the
 * texts, not just a string.
 */
const BOXES = [
  { orderType: ORDER_TYPE.COLLECTION, icon: FONT_ICON.COLLECTION, word: 'COLLECTION' },
  { orderType: ORDER_TYPE.DELIVERY, icon: FONT_ICON.DELIVERY_CAR, word: 'DELIVERY' },
] as const;

/**
 * Taken from the table, so an entry whose order type or word the code below can't take fails to
 * compile.
 */
type BoxProps = (typeof BOXES)[number];

/**
 * Draws one way to order. The whole box is a single button named by its word, so the icon needs no
 * label of its own.
 */
function Box({ orderType, icon, word }: BoxProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { black } = useColors();
  // The store itself is passed on, not just its dispatch, because the press has to read the state
  // as it is at that moment.
  const store = useAppStore();
  // The group shares one cart, which would move.
  const isGroupOrder = Boolean(useAppSelector(selectGroupOrdering));
  // The fading sits on the outer view, so border, icon and word pale together.
  return (
    <View style={[styles.underlay, isGroupOrder && styles.disabled]}>
      <K3VTouchableOpacity
        screenName={SCREEN}
        id={VIEW_ID.ORDER_TYPE_CLICK}
        aria-label={texts[word]}
        disabled={isGroupOrder}
        style={styles.box}
        onPress={() => pressOrderType(store, orderType)}
      >
        <K3VIcon
          screenName={SCREEN}
          id={`${orderType}_${VIEW_ID.COLLECTION_DELIVERY_ICON}`}
          icon={icon}
          size={30}
          color={black}
        />
        <K3VText
          screenName={SCREEN}
          id={`${orderType}_${VIEW_ID.ORDER_TYPE_CLICK}`}
          style={styles.word}
        >
          {texts[word].toUpperCase()}
        </K3VText>
      </K3VTouchableOpacity>
    </View>
  );
}

/** The ways to the menu of a takeaway that delivers and hands out. */
export function OrderTypeChoice() {
  const styles = useStyles();
  const texts = useTexts();
  // This hook runs on every render, since nothing returns before it. A further hook has to go
  // above this line, or the number of hooks would change once the configuration arrives and the
  // choice appears.
  if (!useAppSelector(selectOffersBothTypes)) return null;
  return (
    <View style={styles.block}>
      <K3VText
        screenName={SCREEN}
        id={VIEW_ID.ORDER_TYPE_CHOOSE_TEXT}
        role="heading"
        aria-level={2}
        style={styles.title}
      >
        {texts.CHOOSE_ORDER_TYPE_TEXT.toUpperCase()}
      </K3VText>
      <View style={styles.row}>
        {BOXES.map((box) => (
          <Box key={box.orderType} {...box} />
        ))}
      </View>
    </View>
  );
}

/**
 * The equal flex of the underlays gives both boxes the same width. Underlay and box share a radius
 * of 8, so no corner shows behind the box at rest. The height is a minimum, as the word may wrap
 * below the icon when the text is large and the box must then grow.
 */
const useStyles = makeStyles((colors) => ({
  // With the page's own gap it stands 25 below the greeting.
  block: { marginTop: 13, paddingHorizontal: 10, gap: 16 },
  title: { ...typography('BOLD', 16, 22), textAlign: 'center', color: colors.textMain },
  row: { flexDirection: 'row', gap: 10 },
  // Shows through while the box is pressed.
  underlay: { flex: 1, borderRadius: 8, backgroundColor: colors.borderColor },
  disabled: { opacity: 0.5 },
  box: {
    minHeight: 64,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
  },
  word: { ...typography('BOLD', 16, 22), color: colors.textMain },
}));
