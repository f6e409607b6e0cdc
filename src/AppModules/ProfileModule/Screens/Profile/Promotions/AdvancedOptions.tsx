import { type RefObject, useEffect, useRef, useState } from 'react';
import { Animated, Easing, type ScrollViewInstance, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { ProfileTextRow } from '../../../Components/ProfileTextRow';
import { VIEW_ID } from '../../../ProfileViewIds';
import { DeleteAccountDialog } from './DeleteAccountDialog';
import { ExportDataDialog } from './ExportDataDialog';

const SCREEN = SCREEN_OPTIONS.PROFILE.route_name;
const GLIDES_MS = 200;
const SCROLLS_AFTER_MS = 250;
const HEIGHTS = { narrow: [100, 200], wide: [50, 160] };

interface AdvancedOptionsProps {
  readonly isWide?: boolean;
  /** What they stand in: it shows them once they are open. */
  readonly page: RefObject<ScrollViewInstance | null>;
}

function useOpening(page: AdvancedOptionsProps['page']) {
  const [isOpen, setIsOpen] = useState(false);
  const [height] = useState(() => new Animated.Value(0));
  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) {
      isFirst.current = false;
      return;
    }
    Animated.timing(height, {
      toValue: Number(isOpen),
      duration: prefersReducedMotion() ? 0 : GLIDES_MS,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start();
    if (!isOpen) return;
    const timer = setTimeout(() => page.current?.scrollToEnd({ animated: true }), SCROLLS_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isOpen, height, page]);
  return { isOpen, height, toggle: () => setIsOpen(!isOpen) };
}

/** What a user seldom asks for: all of his data, or the end of his account. */
export function AdvancedOptions({ isWide = false, page }: AdvancedOptionsProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { textGrey } = useColors();
  const { isOpen, height, toggle } = useOpening(page);
  const [asking, setAsking] = useState<string>();
  const close = () => setAsking(undefined);
  const minHeight = height.interpolate({
    inputRange: [0, 1],
    outputRange: isWide ? HEIGHTS.wide : HEIGHTS.narrow,
  });
  return (
    <Animated.View style={{ minHeight }}>
      <K3VTouchableOpacity
        screenName={SCREEN}
        id={VIEW_ID.ADVANCE_OPTIONS_TEXT}
        aria-expanded={isOpen}
        activeOpacity={1}
        style={[styles.header, !isOpen && styles.whole]}
        onPress={toggle}
      >
        <K3VText style={styles.title}>{texts.ADVANCE_OPTIONS}</K3VText>
        <K3VIcon
          icon={isOpen ? FONT_ICON.ARROW_UP : FONT_ICON.ARROW_DOWN}
          size={20}
          color={textGrey}
        />
      </K3VTouchableOpacity>
      {isOpen && (
        <View style={[styles.rows, isWide && styles.divided]}>
          <ProfileTextRow
            viewId={VIEW_ID.EXPORT_DATA}
            title={texts.EXPORT_MY_DATA}
            onRowClicked={setAsking}
          />
          <ProfileTextRow
            viewId={VIEW_ID.DELETE_ACCOUNT}
            title={texts.DELETE_ACCOUNT}
            onRowClicked={setAsking}
          />
        </View>
      )}
      <ExportDataDialog isVisible={asking === VIEW_ID.EXPORT_DATA} close={close} />
      <DeleteAccountDialog isVisible={asking === VIEW_ID.DELETE_ACCOUNT} close={close} />
    </Animated.View>
  );
}

const useStyles = makeStyles((colors) => ({
  // Closed, all of the box opens it.
  whole: { flexGrow: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 50,
    paddingTop: 15,
  },
  title: { flexShrink: 1, ...typography('BOLD', 14), color: colors.black },
  rows: { paddingBottom: 8 },
  divided: { borderTopWidth: 0.5, borderTopColor: '#CCCCCC' },
}));
