/*
 * Shows a titled list of texts in a modal and reports the one that is pressed. It keeps no state:
 * the owner supplies the entries and the visibility. A row calls only onModelRowItemClicked, so
 * the owner must hide the popup there as well as in onRequestClose. The close button, the
 * backdrop, a close request and a press on the card beside its rows all take that second way.
 */
import { FlatList, View } from 'react-native';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { SCREEN_NAME, VIEW_ID } from '../TableReservationConstants';

interface TimeSlotListPopupProps {
  readonly title: string;
  /**
   * Shown in the given order. Rows are keyed by position, so equal texts don't clash.
   */
  readonly inputData: readonly string[];
  readonly visible: boolean;
  readonly onModelRowItemClicked: (item: string) => void;
  readonly onRequestClose: () => void;
}

const SCREEN = SCREEN_NAME.LIST_POPUP;

/** A small list from which one text is picked. Its owner closes it. */
export function TimeSlotListPopup({
  title,
  inputData,
  visible,
  onModelRowItemClicked,
  onRequestClose,
}: TimeSlotListPopupProps) {
  const styles = useStyles();
  const colors = useColors();
  const isWide = useIsWide();
  // Applied only in wide windows; a site in a narrow window keeps the small card, just as the app
  // does.
  const wide = isWeb() ? styles.wideSiteCard : styles.wideCard;
  return (
    <K3VModalWrapper
      isVisible={visible}
      aria-label={title}
      animationType="fade"
      style={styles.layer}
      onBackdropPress={onRequestClose}
      onRequestClose={onRequestClose}
    >
      <View
        style={[styles.card, isWide && wide]}
        // Beside its rows, the card counts as what is around it.
        onStartShouldSetResponder={() => true}
        onResponderRelease={onRequestClose}
      >
        <CloseButton
          size={20}
          color={colors.black}
          style={styles.close}
          screenName={SCREEN}
          onPress={onRequestClose}
        />
        <K3VText
          screenName={SCREEN}
          id={VIEW_ID.LIST_POPUP_TITLE}
          role="heading"
          aria-level={2}
          style={styles.title}
        >
          {title}
        </K3VText>
        <FlatList
          id={VIEW_ID.SLOTS_LIST}
          data={inputData}
          keyExtractor={(_, at) => String(at)}
          showsVerticalScrollIndicator
          ItemSeparatorComponent={Line}
          renderItem={({ item }) => (
            <K3VTouchableOpacity style={styles.row} onPress={() => onModelRowItemClicked(item)}>
              <K3VText screenName={SCREEN} id={VIEW_ID.LIST_ITEM} style={styles.text}>
                {item}
              </K3VText>
            </K3VTouchableOpacity>
          )}
        />
      </View>
    </K3VModalWrapper>
  );
}

/**
 * Stands at module level so that the list gets the same component at each drawing. Written inline
 * it would be a new type every time, and the lines would be mounted anew. As a component it may
 * also call the styles hook.
 */
const Line = () => <View style={useStyles().line} />;

/**
 * A wide style is laid over card and replaces only what it names: wideCard keeps the maximum
 * height of 270, wideSiteCard raises it to 350. The small card takes 70% up to 215, so a layer 300
 * wide gives 210, and one 400 wide gives 215 instead of 280. The title's side margins keep its
 * text clear of the close button, which is absolute and takes no room in the layout.
 */
const useStyles = makeStyles((colors) => ({
  layer: { margin: 0, alignItems: 'center' },
  card: {
    ...dialogSurface(colors),
    width: '70%',
    maxWidth: 215,
    maxHeight: 270,
    paddingTop: 12,
    paddingBottom: 8,
    borderRadius: 8,
  },
  wideCard: { width: '100%', maxWidth: 404 },
  wideSiteCard: { width: '100%', maxWidth: 504, maxHeight: 350 },
  close: { position: 'absolute', top: 12, right: 12, zIndex: 1 },
  title: {
    ...typography('MEDIUM', 16),
    color: colors.textMain,
    textAlign: 'center',
    marginHorizontal: 40,
    marginBottom: 8,
  },
  row: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  text: { ...typography('REGULAR', 14), color: colors.textMain, textAlign: 'left' },
  line: { height: 1, backgroundColor: colors.borderColor },
}));
