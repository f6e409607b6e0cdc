import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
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
      {headerComponent && (
        <K3VTouchableOpacity
          screenName={screenName}
          id="expandable_component_header"
          role={isExpandable ? 'button' : 'none'}
          aria-expanded={isExpandable ? isExpanded : undefined}
          disabled={!isExpandable}
          style={styles.expandedContainerStyle}
          onPress={onToggle}
        >
          <View style={styles.expandedHeaderStyle}>{headerComponent}</View>
          {isExpandable && (
            <K3VIcon
              icon={isExpanded ? FONT_ICON.ARROW_UP : FONT_ICON.ARROW_DOWN}
              size={20}
              color={textGrey}
            />
          )}
        </K3VTouchableOpacity>
      )}
      {isExpanded && <View style={[styles.expandedChildStyle, style]}>{children}</View>}
    </View>
  );
}
