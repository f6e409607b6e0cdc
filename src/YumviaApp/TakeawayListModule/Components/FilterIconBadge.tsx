import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { VIEW_ID } from '../TakeawayListViewIds';
import { CountButton } from './CountButton';

interface FilterIconBadgeProps {
  readonly screenName: string;
  readonly handleOnPress: () => void;
  readonly showFilterCount?: boolean;
  readonly badgeCount?: number;
  /** It follows another icon of the header. */
  readonly isFromTAList?: boolean;
  readonly size?: number;
  readonly customStyle?: StyleProp<ViewStyle>;
  /** Of the icon. */
  readonly textColor?: string;
  /** Of the badge. */
  readonly iconColor?: string;
}

const IDS = {
  button: VIEW_ID.FILTER_ICON_VIEW,
  icon: VIEW_ID.FILTER_ICON,
  count: VIEW_ID.CUISINE_COUNT_TEXT,
};

/** The filter button, with the number of filters that are on. It names itself to screen readers. */
export const FilterIconBadge = memo(function FilterIconBadge(props: FilterIconBadgeProps) {
  const texts = useTexts();
  return (
    <CountButton
      screenName={props.screenName}
      ids={IDS}
      label={texts.FILTER}
      icon={FONT_ICON.FILTER_NEW}
      size={props.size ?? 23}
      count={props.showFilterCount ? props.badgeCount : undefined}
      color={props.textColor}
      badgeColor={props.iconColor}
      style={[props.isFromTAList && { marginLeft: 2 }, props.customStyle]}
      onPress={props.handleOnPress}
    />
  );
});
