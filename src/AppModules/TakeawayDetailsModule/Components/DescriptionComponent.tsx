import { useState } from 'react';
import { View } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { countLines } from '#/platform/ui/textLines';
import { DEFAULT_LINE_COUNT, MAX_LINE_COUNT, VIEW_ID } from '../TakeawayDetailsConstants';

interface DescriptionComponentProps {
  readonly screenName: string;
  readonly text: string;
}

const LINE_HEIGHT = 25;

/** What the takeaway says of itself. */
export function DescriptionComponent({ screenName, text }: DescriptionComponentProps) {
  const styles = useStyles();
  if (!text) return null;
  if (!isWeb()) return <FoldedText key={text} screenName={screenName} text={text} />;
  return (
    <View style={styles.card}>
      <K3VText role="heading" aria-level={3} style={styles.text}>
        {text}
      </K3VText>
    </View>
  );
}

/** Phones cut a text that is longer than two lines, which an unseen copy of it tells. */
function FoldedText({ screenName, text }: DescriptionComponentProps) {
  const styles = useStyles();
  const isWide = useIsWide();
  const [lines, setLines] = useState(0);
  const [isExpanded, setIsExpanded] = useState(false);
  const isLong = lines > MAX_LINE_COUNT;
  return (
    <View style={(lines > 0 || isWide) && styles.card}>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.DESCRIPTION}
        aria-hidden
        style={[styles.text, styles.copy]}
        {...countLines(setLines, setFont(LINE_HEIGHT))}
      >
        {text}
      </K3VText>
      {(lines > 0 || isWide) && (
        <K3VText
          numberOfLines={isLong && !isExpanded ? MAX_LINE_COUNT : DEFAULT_LINE_COUNT}
          style={styles.text}
        >
          {text}
        </K3VText>
      )}
      {isLong && (
        <ReadMore
          screenName={screenName}
          isExpanded={isExpanded}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      )}
    </View>
  );
}

interface ReadMoreProps {
  readonly screenName: string;
  readonly isExpanded: boolean;
  readonly onPress: () => void;
}

function ReadMore({ screenName, isExpanded, onPress }: ReadMoreProps) {
  const styles = useStyles();
  const texts = useTexts();
  function toggle() {
    logEvent(ANALYTICS_SCREENS.ABOUT_US, ANALYTICS_EVENTS.TOGGLE_READ_MORE);
    onPress();
  }
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={VIEW_ID.READ_MORE_DOT}
      aria-expanded={isExpanded}
      hitSlop={15}
      style={isExpanded ? styles.less : styles.more}
      onPress={toggle}
    >
      <K3VText style={styles.text}>
        {isExpanded ? '' : ' ... '}
        <K3VText screenName={screenName} id={VIEW_ID.READ_MORE} style={styles.link}>
          {isExpanded ? texts.READ_LESS : texts.READ_MORE}
        </K3VText>
      </K3VText>
    </K3VTouchableOpacity>
  );
}

const PADDING = 12;

const useStyles = makeStyles((colors) => ({
  card: { padding: PADDING, borderRadius: 10, backgroundColor: colors.white },
  text: typography('REGULAR', 14, LINE_HEIGHT),
  copy: { position: 'absolute', top: 0, left: PADDING, right: PADDING, opacity: 0 },
  more: { position: 'absolute', right: PADDING, bottom: PADDING, backgroundColor: colors.white },
  less: { alignSelf: 'flex-end' },
  link: { ...typography('REGULAR', 12), color: colors.blue },
}));
