import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { SCREEN_NAME } from '../../MenuViewIds';
import { useAdvanceDiscountStyle } from '../../Styles/AdvanceDiscountStyle';

interface ExpandableComponentProps {
  readonly headerComponent?: ReactNode;
  readonly isExpandable: boolean;
  readonly isExpanded: boolean;
  readonly onToggle: () => void;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

const screenName = SCREEN_NAME.MENU_SEARCH_SCREEN;
const header = { screenName, id: 'expandable_component_header' };

/** A header that shows and hides what is below it. */
export function ExpandableComponent({
  headerComponent,
  isExpandable,
  isExpanded,
  onToggle,
  style,
  children,
}: ExpandableComponentProps) {
  const styles = useAdvanceDiscountStyle();
  const { textGrey } = useColors();
  return (
    <View {...setTestId(screenName, 'expandable_component')}>
      {headerComponent &&
        (isExpandable ? (
          <K3VTouchableOpacity
            {...header}
            style={styles.expandedContainerStyle}
            aria-expanded={isExpanded}
            onPress={onToggle}
          >
            <View style={styles.expandedHeaderStyle}>{headerComponent}</View>
            <K3VIcon
              icon={isExpanded ? FONT_ICON.ARROW_UP : FONT_ICON.ARROW_DOWN}
              size={20}
              color={textGrey}
            />
          </K3VTouchableOpacity>
        ) : (
          <K3VView {...header} style={styles.expandedContainerStyle}>
            <View style={styles.expandedHeaderStyle}>{headerComponent}</View>
          </K3VView>
        ))}
      {isExpanded && <View style={[styles.expandedChildStyle, style]}>{children}</View>}
    </View>
  );
}
