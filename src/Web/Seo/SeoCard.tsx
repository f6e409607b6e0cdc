import { memo, useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { type SpacingToken, theme } from '#/K3VBaseModule/UI/Theme/Tokens';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

interface SeoCardProps {
  readonly title: string;
  readonly titleId: string;
  readonly content: string;
  readonly contentID: string;
  readonly screenName: string;
  readonly mb?: SpacingToken;
  readonly style?: StyleProp<ViewStyle>;
}

const { fontSize, lineHeight } = theme.typography.body2;
const FOLDED = 2 * lineHeight;
const OPENING_MS = 300;

/** Two lines of a longer text for search engines, whole after a press. */
function Text({
  title,
  titleId,
  content,
  contentID,
  screenName,
  mb = 'none',
  style,
}: SeoCardProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { black } = useColors();
  const [isOpen, setIsOpen] = useState(false);
  const [height, setHeight] = useState(0);
  const [maxHeight] = useState(() => new Animated.Value(FOLDED));

  function toggle() {
    const toValue = isOpen ? FOLDED : height;
    Animated.timing(maxHeight, { toValue, duration: OPENING_MS, useNativeDriver: false }).start();
    setIsOpen(!isOpen);
  }
  function measure(whole: number) {
    setHeight(whole);
    if (isOpen) maxHeight.setValue(whole);
  }
  const header = () => (
    <View style={styles.header}>
      <K3VText
        screenName={screenName}
        id={titleId}
        role="heading"
        aria-level={1}
        style={styles.title}
      >
        {title}
      </K3VText>
      {height > lineHeight && (
        <K3VTouchableOpacity
          aria-label={isOpen ? texts.READ_LESS : texts.READ_MORE}
          aria-expanded={isOpen}
          onPress={toggle}
          style={styles.arrow}
        >
          <K3VIcon
            name={isOpen ? FONT_ICON.ARROW_UP : FONT_ICON.ARROW_DOWN}
            size={35}
            color={black}
          />
        </K3VTouchableOpacity>
      )}
    </View>
  );
  return (
    <Card bordered p="sm" mb={mb} showHeader={false} header={header} style={style}>
      <Animated.View style={[styles.body, { maxHeight }]}>
        <K3VText
          screenName={screenName}
          id={contentID}
          role="heading"
          aria-level={2}
          style={styles.content}
          onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}
        >
          {content}
        </K3VText>
      </Animated.View>
    </Card>
  );
}

const TOLD = ['titleId', 'title', 'content', 'contentID', 'screenName'] as const;

export const SeoCard = memo(Text, (before, after) =>
  TOLD.every((name) => before[name] === after[name]),
);

const useStyles = makeStyles((colors) => ({
  header: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 18,
    paddingRight: 8,
    borderBottomWidth: 1,
    borderColor: colors.borderColor,
  },
  title: { ...typography('BOLD', 16), flex: 1, paddingVertical: 8 },
  arrow: circle(44),
  body: { overflow: 'hidden', paddingHorizontal: 10 },
  content: { ...typography('LIGHT', fontSize, lineHeight), color: colors.textGrey },
}));
