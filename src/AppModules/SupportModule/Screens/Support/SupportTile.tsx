/*
 * Draws a pressable tile with an icon above its label. The caller supplies the icon as children
 * and decides what a press does; the tile itself holds no state.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { SCREEN_NAME, type VIEW_ID } from '../../SupportConstants';

interface SupportTileProps {
  readonly label: string;
  readonly labelId: (typeof VIEW_ID)[keyof typeof VIEW_ID];
  /**
   * Names the pressable area, while `labelId` names the text inside it.
   */
  readonly id?: (typeof VIEW_ID)[keyof typeof VIEW_ID];
  readonly onPress: () => void;
  /** The icon. */
  readonly children: ReactNode;
}

/** One way to reach support; the tiles of a row share its width. */
export function SupportTile({ label, labelId, id, onPress, children }: SupportTileProps) {
  const styles = useStyles();
  // Follows the window, so turning the device resizes the tile. At a height of 800 it is at least
  // 800 / 4 + 20 = 220 high, and a long label can still make it grow.
  const { height } = useWindowDimensions();
  return (
    <K3VTouchableOpacity
      screenName={SCREEN_NAME.SUPPORT}
      id={id}
      style={[styles.tile, { minHeight: height / 4 + 20 }]}
      onPress={onPress}
    >
      <View style={styles.icon}>{children}</View>
      <K3VText screenName={SCREEN_NAME.SUPPORT} id={labelId} style={styles.label}>
        {label}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/**
 * A basis of 0 with equal growth makes widths independent of the labels: in a row of 361 with a
 * divider of 1, two tiles get 180 each.
 */
const useStyles = makeStyles((colors) => ({
  tile: {
    flexGrow: 1,
    flexBasis: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 12,
  },
  // As high as the largest, so that the labels of a row stand on one line.
  icon: { height: 65, justifyContent: 'center' },
  label: { ...typography('REGULAR', 14), color: colors.textMain, textAlign: 'center' },
}));
