/*
 * Draws the frame around a tab's screen, with room for the device's bars and, on request, an app
 * bar above the children. Header props pass through to K3VAppBar unchanged, while those for chat
 * and notifications are taken out and given to CommonActions.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SAFE_AREA_CONSTRAINTS } from '#/K3VBaseModule/Constants/Constants';
import { K3VAppBar, type K3VAppBarProps } from '#/K3VBaseModule/UI/CustomUI/K3VAppBar/K3VAppBar';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { BASE_COMPONENT, CommonActions, type CommonActionsProps } from './CommonActions';

type Edge = (typeof SAFE_AREA_CONSTRAINTS.POSITION)[number];

/**
 * What is picked here ends up in `bar` and reaches K3VAppBar without further code, except
 * `actions`, which is taken out by name. A new prop of CommonActionsProps, however, has to be
 * taken out and added to `common`, or it would go to the app bar instead.
 */
type BarProps = Pick<
  K3VAppBarProps,
  | 'id'
  | 'icon'
  | 'title'
  | 'showLeftIcon'
  | 'handleLeftActionPress'
  | 'alongBackButton'
  | 'customView'
  | 'customViewStyle'
  | 'actions'
  | 'customActionContainerStyle'
  | 'headerStyle'
  | 'showElevation'
  | 'showLogo'
>;

interface BaseComponentProps extends BarProps, CommonActionsProps {
  /** Without it all that belongs to the header is left out. */
  readonly showHeader?: boolean;
  /** False leaves only the screen's own `actions`. */
  readonly showCommonActions?: boolean;
  /** Where the device's own bars are kept clear. */
  readonly edges?: readonly Edge[];
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/**
 * Turns the wanted edges into padding, with 0 for the others. With edges of just 'top' and insets
 * of 47 above and 34 below, paddingTop is 47 and paddingBottom is 0.
 */
function useSafeRoom(edges: readonly Edge[]) {
  const insets = useSafeAreaInsets();
  const room = (edge: Edge) => (edges.includes(edge) ? insets[edge] : 0);
  return {
    paddingTop: room('top'),
    paddingLeft: room('left'),
    paddingRight: room('right'),
    paddingBottom: room('bottom'),
  };
}

/** The frame of a tab's screen: the device's safe area and, if asked for, a header. */
export function BaseComponent({
  showHeader = false,
  showCommonActions = true,
  edges = SAFE_AREA_CONSTRAINTS.POSITION,
  style,
  children,
  showZendeskChat,
  showNotificationOption,
  notificationCount,
  chatNotificationCount,
  actions,
  ...bar
}: BaseComponentProps) {
  const styles = useStyles();
  const room = useSafeRoom(edges);
  if (!showHeader) return <View style={[styles.frame, room]}>{children}</View>;
  const common = {
    showZendeskChat,
    showNotificationOption,
    notificationCount,
    chatNotificationCount,
  };
  // `style` comes last, so a padding set in it wins over the safe-area room. The common actions
  // stand in front of the screen's own.
  return (
    <View style={[styles.frame, room, style]}>
      <K3VAppBar
        {...bar}
        screenName={BASE_COMPONENT}
        actions={
          showCommonActions ? (
            <>
              <CommonActions {...common} />
              {actions}
            </>
          ) : (
            actions
          )
        }
      />
      {children}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  frame: { flex: 1, backgroundColor: colors.white },
}));
