import { useEffect, useState } from 'react';
import { useIsFeedbackOffered } from '#/AppModules/AppFeedbackModule/Components/useIsFeedbackOffered';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { keyInFront } from '#/K3VBaseModule/Navigation/NavigationService';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { fixedToWindow } from '#/K3VBaseModule/UI/Theme/fixedToWindow';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { browserPage } from '#/platform/page/browserPage';
import { pageGeometry } from '#/platform/page/pageGeometry';
import { watchPages } from './pageChanges';

/** Whether the page in front is scrolled by more than a window's height. */
function useIsFarDown(): boolean {
  const [front, setFront] = useState(keyInFront);
  const [page, setPage] = useState<string>();
  useEffect(() => watchPages(() => setFront(keyInFront())), []);
  useEffect(
    () => pageGeometry.onPageScroll((windows) => setPage(windows > 1 ? keyInFront() : undefined)),
    [],
  );
  return page !== undefined && page === front;
}

interface BackToTopProps {
  readonly isLandscapeTabletWebDevice: boolean;
}

/** The way back from far down a long page. */
export function BackToTop({ isLandscapeTabletWebDevice }: BackToTopProps) {
  const styles = useStyles();
  const { BACK_TO_TOP } = useTexts();
  const { textMain } = useColors();
  const isBesideFeedback = useIsFeedbackOffered();
  if (!useIsFarDown()) return null;
  return (
    <K3VTouchableOpacity
      id="back_to_top"
      aria-label={BACK_TO_TOP}
      onPress={browserPage.scrollToTop}
      style={[
        styles.button,
        isBesideFeedback && styles.besideFeedback,
        isLandscapeTabletWebDevice && styles.wide,
      ]}
    >
      <K3VIcon icon={FONT_ICON.UP_ARROW} size={22} color={textMain} />
    </K3VTouchableOpacity>
  );
}

const useStyles = makeStyles((colors) => ({
  button: {
    ...fixedToWindow,
    // Clear of the tabs and of the bars above them, and of the footer's links, which begin at the left.
    right: 12,
    bottom: 142,
    zIndex: 1000,
    ...circle(44),
    borderWidth: 1,
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(0,0,0,0.25)',
  },
  // Above it, it would hide the hygiene rating at the end of the page.
  besideFeedback: { right: 66, bottom: 170 },
  // Beside what a wide page shows.
  wide: { left: 8, right: 'auto', bottom: 16 },
}));
