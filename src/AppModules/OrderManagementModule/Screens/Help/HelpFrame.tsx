import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { K3VAppBar } from '#/K3VBaseModule/UI/CustomUI/K3VAppBar/K3VAppBar';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useOrderHelpViewStyle } from '../../Styles/OrderHelpViewStyle';

interface HelpFrameProps {
  readonly title: string;
  /** It stands in a host's pane, and this closes it; a page has the navigator's header. */
  readonly close?: () => void;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/** A help screen of an order: a page, or a part of the order's own. */
export function HelpFrame({ title, close, style, children }: HelpFrameProps) {
  const styles = useStyles();
  const { container, webHeaderContainer } = useOrderHelpViewStyle();
  const isWide = useIsWide();
  return (
    <View style={[container, style]}>
      {close && (
        <K3VAppBar
          screenName={title}
          title={title}
          headerStyle={webHeaderContainer}
          handleLeftActionPress={close}
        />
      )}
      <View style={styles.column}>
        {!close && isWide && (
          <K3VText role="heading" aria-level={1} style={styles.heading}>
            {title}
          </K3VText>
        )}
        {children}
      </View>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  column: { flexGrow: 1, flexShrink: 1, width: '100%', maxWidth: 640, alignSelf: 'center' },
  heading: { ...typography('BOLD', 28), paddingHorizontal: 20, paddingVertical: 20 },
}));
