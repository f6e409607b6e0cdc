/*
 * Covers its parent with a white layer that holds three placeholder boxes: a short one at the left
 * for a heading and two wide ones below it.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletonPlaceholder } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

/**
 * The wide boxes are 300 across, but shrink with a parent that is narrower than that.
 */
const row = { width: 300, maxWidth: '100%', height: 50, alignSelf: 'center' } as const;
const BOXES = [
  { width: 140, height: 20, marginTop: 20, marginLeft: 15 },
  { ...row, marginTop: 50 },
  { ...row, marginTop: 10 },
] as const;

/** Lies over the help page while it loads. */
export function HelpPageSkeleton() {
  const { white } = useColors();
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: white }]}>
      <SkeletonPlaceholder boxes={BOXES} />
    </View>
  );
}
