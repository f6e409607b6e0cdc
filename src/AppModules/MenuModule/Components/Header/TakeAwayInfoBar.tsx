import { View } from 'react-native';
import { TakeAwayInfoBarSkeletonLoader } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonLoaders';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useTakeAwayInfoBarStyle } from '../../Styles/TakeAwayInfoBarStyle';
import { ControlRow } from './ControlRow';
import { TakeAwayNameInfoComponent } from './TakeAwayNameInfoComponent';

interface TakeAwayInfoBarProps {
  readonly isLoading?: boolean;
}

/** The takeaway, and how one orders from it. */
export function TakeAwayInfoBar({ isLoading = false }: TakeAwayInfoBarProps) {
  const styles = useTakeAwayInfoBarStyle();
  const { isSmallScreenMode, isTabletPortraitMode } = useScreenModes();
  const isWide = !isSmallScreenMode && !isTabletPortraitMode;
  return (
    <View style={isWide ? styles.headerComponentTabStyle : styles.headerComponentStyle}>
      {isLoading ? (
        <TakeAwayInfoBarSkeletonLoader />
      ) : (
        <>
          <TakeAwayNameInfoComponent />
          <ControlRow />
        </>
      )}
    </View>
  );
}
