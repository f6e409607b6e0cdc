import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { makeStyles } from '../../Theme/makeStyles';
import { typography } from '../../Theme/typography';
import { K3VText } from '../K3VText/K3VText';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '../K3VView/K3VView';

const WIDTH = 100;

/** For a list whose rows uncover it when they are swiped to the left. */
export const swipeToDelete = {
  rightOpenValue: -WIDTH,
  disableRightSwipe: true,
  swipeToOpenPercent: 5,
  swipeToClosePercent: 5,
  closeOnRowBeginSwipe: true,
} as const;

interface HiddenDeleteProps {
  readonly onPress: () => void;
  /** Of the row in front. */
  readonly radius?: number;
  readonly screenName: string;
  readonly areaId?: string;
  readonly id: string;
  readonly titleId: string;
}

/** What a swipe uncovers. Keyboard and screen reader take the row's own button instead. */
export function HiddenDelete({ radius, areaId, titleId, ...press }: HiddenDeleteProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { screenName } = press;
  return (
    <K3VView
      aria-hidden
      screenName={screenName}
      id={areaId}
      style={[styles.strip, { borderRadius: radius }]}
    >
      <K3VTouchableOpacity {...press} focusable={false} style={styles.button}>
        <K3VText screenName={screenName} id={titleId} style={styles.title}>
          {texts.APP_DELETE}
        </K3VText>
      </K3VTouchableOpacity>
    </K3VView>
  );
}

const useStyles = makeStyles((colors) => ({
  // Smaller than the row, so that no red shines around its corners.
  strip: {
    flex: 1,
    alignItems: 'flex-end',
    margin: 1,
    marginLeft: 60,
    backgroundColor: colors.red,
  },
  button: { flex: 1, width: WIDTH, alignItems: 'center', justifyContent: 'center' },
  title: { ...typography('BOLD', 14), color: colors.defaultWhite },
}));
