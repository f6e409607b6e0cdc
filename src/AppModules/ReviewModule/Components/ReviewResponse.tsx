/*
 * Draws the heading of a takeaway's answer to a review, an icon with the takeaway's name beside
 * it, both in the same green.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { VIEW_ID } from '../ReviewViewIds';

interface ResponseTitleProps {
  readonly screenName: string;
  /**
   * Follows the translated words after a space: "Response from" and "Tavola" would read "Response
   * from Tavola".
   */
  readonly storeName: string;
}

/** Says who answers. */
export function RenderResponseTitle({ screenName, storeName }: ResponseTitleProps) {
  const styles = useStyles();
  const colors = useColors();
  const { RESPONSE_FROM } = useTexts();
  return (
    <View style={styles.row}>
      <K3VIcon icon={FONT_ICON.BACKWARD} size={16} color={colors.ratingGreen} />
      <K3VText
        screenName={screenName}
        id={VIEW_ID.REVIEW_RESPONSE_STORE_HEADING}
        style={styles.title}
      >
        {`${RESPONSE_FROM} ${storeName}`}
      </K3VText>
    </View>
  );
}

/**
 * flexShrink is needed because React Native doesn't shrink a row's children by default: a long
 * name would run past the edge instead of wrapping beside the icon.
 */
const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { ...typography('BOLD', 14), flexShrink: 1, color: colors.ratingGreen },
}));
