/*
 * Draws a short text with an arrow down and passes the press on to its caller. It doesn't look
 * whether there are charges; `TotalLine` settles that before it draws the link.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { useTotalSummaryStyle } from '../../Styles/TotalSummaryStyle';

/**
 * Both come from `TotalLine`, which draws no link at a total of zero.
 */
interface ChargesLinkProps {
  readonly screenName: string;
  /**
   * Where `TotalLine` gets no such callback, the link is left out altogether.
   */
  readonly onPress: () => void;
}

/** Says beside a total that there is more in it than the dishes, and leads to it. */
export function ChargesLink({ screenName, onPress }: ChargesLinkProps) {
  const styles = useTotalSummaryStyle();
  const { CHARGES_INCLUDED } = useTexts();
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id="charges_link"
      hitSlop={slopAround(22)}
      style={styles.chargesLink}
      onPress={onPress}
    >
      <K3VText style={styles.chargesText}>{CHARGES_INCLUDED}</K3VText>
      <K3VIcon icon={FONT_ICON.ARROW_DOWN} size={16} />
    </K3VTouchableOpacity>
  );
}
