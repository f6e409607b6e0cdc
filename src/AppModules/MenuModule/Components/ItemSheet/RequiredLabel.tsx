import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { VIEW_ID } from '../../MenuViewIds';
import { animationSequence } from '../../Utils/AddOns/addOnLooks';
import { GroupTitle, type GroupTitleProps, useGroupTitleStyle } from './GroupTitle';

const BLINK_MS = 4000;
const WARNING_COLORS = ['rgba(237, 81, 91, 0.7)', 'rgba(237, 81, 91, 0.3)'];

interface RequiredLabelProps extends Omit<GroupTitleProps, 'children' | 'bandColor'> {
  /** Whether the group demands a choice. */
  readonly addOnType?: boolean;
  /** Whether it has what it demands. */
  readonly isAddOnSelected?: boolean;
  /** Whether a group that lacks a choice stands out. */
  readonly showRequiredWarning?: boolean;
  readonly isBlink?: boolean;
  /** The time to blink is over. */
  readonly onChangeIsBlink?: () => void;
}

function useBlink(isBlinking: boolean, onEnd: (() => void) | undefined) {
  const [value] = useState(() => new Animated.Value(0));
  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    if (!isBlinking) return;
    const loop = Animated.loop(animationSequence(value));
    if (!prefersReducedMotion()) loop.start();
    const timer = setTimeout(end, BLINK_MS);
    return () => {
      clearTimeout(timer);
      loop.stop();
    };
  }, [isBlinking, value]);
  return value.interpolate({ inputRange: [0, 1], outputRange: WARNING_COLORS });
}

/** The title of an add-on group that must not stay empty. */
export function RequiredLabel({
  addOnType = false,
  isAddOnSelected = false,
  showRequiredWarning = false,
  isBlink = false,
  onChangeIsBlink,
  ...title
}: RequiredLabelProps) {
  const styles = useGroupTitleStyle();
  const colors = useColors();
  const { REQUIRED } = useTexts();
  const isWarning = addOnType && !isAddOnSelected && showRequiredWarning;
  const bandColor = useBlink(isWarning && isBlink, onChangeIsBlink);
  const calmColor = isAddOnSelected ? colors.turquoiseGreen : colors.textMain;
  const color = isWarning ? colors.borderRed : calmColor;
  return (
    <GroupTitle {...title} bandColor={isWarning ? bandColor : undefined}>
      {addOnType && (
        <>
          {(isAddOnSelected || showRequiredWarning) && (
            <K3VIcon
              icon={isAddOnSelected ? FONT_ICON.ADDON_CHECK : FONT_ICON.INFO_ICON_UNFILLED}
              size={20}
              color={color}
            />
          )}
          <K3VText
            screenName={title.screenName}
            id={VIEW_ID.REQUIRED_TEXT}
            style={[styles.badgeText, { color }]}
          >
            {REQUIRED}
          </K3VText>
        </>
      )}
    </GroupTitle>
  );
}
