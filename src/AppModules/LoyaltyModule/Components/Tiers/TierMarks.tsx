/*
 * Draws two overlays for a tier card: a pill with the points still to earn, and a check for the
 * customer's own level. Both are positioned absolutely, so they take no room in the layout and
 * hang on the box that encloses them. They share one style table but no state.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { Vector } from '#/platform/ui/vector';
import { LOYALTY_PICTURES } from '../../Images/loyaltyPictures';

interface RenderLockViewProps {
  readonly unlockToPoint: number | undefined;
  readonly cardBgColor: readonly string[];
  readonly screenName: string;
}

/** How many points are still missing. */
export function RenderLockView({ unlockToPoint, cardBgColor, screenName }: RenderLockViewProps) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <K3VLinearGradient screenName={screenName} colors={cardBgColor} style={styles.pill}>
      <K3VText screenName={screenName} style={styles.text}>
        {texts.formatString(texts.EARN_TO_UNLOCK_POINTS, unlockToPoint)}
      </K3VText>
      <Vector svg={LOYALTY_PICTURES.LOCK} width={15} height={15} />
    </K3VLinearGradient>
  );
}

/** Marks the customer's own level. */
export function RenderTierSelectedIconView({ screenName }: { readonly screenName: string }) {
  const styles = useStyles();
  const texts = useTexts();
  // The picture has no text beside it, so its label is what a screen reader can announce.
  return (
    <K3VView screenName={screenName} style={styles.mark}>
      <Vector svg={LOYALTY_PICTURES.CHECK} width={30} height={30} aria-label={texts.TIER_STATUS} />
    </K3VView>
  );
}

/**
 * With a picture 30 wide, the offset of -19 leaves 11 inside the corner and 19 outside, so a
 * parent that clips its content would cut the mark. The pill's text may shrink, which leaves room
 * for the lock on a narrow card.
 */
const useStyles = makeStyles((colors) => ({
  pill: {
    position: 'absolute',
    left: 8,
    right: 8,
    bottom: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 20,
  },
  text: {
    flexShrink: 1,
    ...typography('SEMI_BOLD', 11),
    color: colors.defaultBlack,
    textAlign: 'center',
  },
  mark: { position: 'absolute', top: -19, right: -19 },
}));
