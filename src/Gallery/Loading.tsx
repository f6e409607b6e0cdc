/*
 * Shows progress bars, the refresh control and one section per export of the skeleton loader
 * module, each clipped to a limited height. The skeletons are found by walking the module's
 * exports, so new ones appear by themselves.
 */
import { View } from 'react-native';
import { CustomRefreshControl } from '#/K3VBaseModule/UI/CustomUI/CustomRefreshControl/CustomRefreshControl';
import { K3VProgressBar } from '#/K3VBaseModule/UI/CustomUI/K3VProgressBar/K3VProgressBar';
import * as Skeletons from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonLoaders';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Section } from './Section';

/**
 * Everything that module exports is rendered without props, so a constant or helper exported there
 * would break this page. The grey background is matched by export name and would be lost if that
 * export were renamed.
 */
export function Loading() {
  const colors = useColors();
  return (
    <>
      <Section title="K3VProgressBar">
        <K3VProgressBar />
        <K3VProgressBar
          color={colors.successGreen}
          style={{ backgroundColor: colors.greyDark, height: 8, borderRadius: 10 }}
        />
      </Section>
      <Section title="CustomRefreshControl">
        <View style={{ height: 80 }}>
          <CustomRefreshControl top={-80} />
        </View>
      </Section>
      {Object.entries(Skeletons).map(([name, Skeleton]) => (
        <Section key={name} title={name}>
          <View
            style={{
              maxHeight: 260,
              overflow: 'hidden',
              // This one is for grey pages.
              backgroundColor: name === 'ReviewSkeletonLoader' ? colors.grey : undefined,
            }}
          >
            <Skeleton />
          </View>
        </Section>
      ))}
    </>
  );
}
