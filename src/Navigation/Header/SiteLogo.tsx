import { type ReactNode, useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import { selectHasStartFailed } from '#/AppModules/StartupModule/StartupSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { reachable } from '#/platform/network/reachable';
import { measurePicture } from '#/platform/ui/picture';
import { useHeaderStyles } from './useHeaderStyles';
import { useSiteHeaderHeight } from './useSiteHeaderHeight';

const HEIGHT = 40;
const ROOM_AROUND = 12;
const NARROWEST_WITH_NAME = 1.5;

interface SiteLogoProps {
  readonly address: string;
  /** Stands beside a logo that is too narrow to hold it, and in for one that can't be had. */
  readonly name: ReactNode;
}

/** A site's own logo, as wide as its picture is. */
export function SiteLogo({ address, name }: SiteLogoProps) {
  const styles = useHeaderStyles();
  const headerHeight = useSiteHeaderHeight();
  const [measured, setMeasured] = useState({ address: '', ratio: 0 });
  // What has failed with the start is tried again with it.
  const hasStartFailed = useAppSelector(selectHasStartFailed);
  useEffect(() => {
    let isCurrent = true;
    const keep = (ratio: number) => {
      if (isCurrent) setMeasured({ address, ratio });
    };
    measurePicture(address).then(
      ({ width, height }) => keep(width / height),
      () => keep(0),
    );
    return () => {
      isCurrent = false;
    };
  }, [address, hasStartFailed]);

  if (measured.address !== address) return <View style={styles.portalLogo} />;
  if (!measured.ratio) return name;
  const isMark = measured.ratio < NARROWEST_WITH_NAME;
  const height = headerHeight ? headerHeight - ROOM_AROUND : HEIGHT;
  return (
    <View style={styles.namedLogo}>
      <Image
        id="header_logo_img"
        source={{ uri: reachable(address) }}
        resizeMode="contain"
        style={{
          height,
          width: height * measured.ratio,
          maxWidth: 240,
          borderRadius: isMark ? height / 4 : 0,
        }}
      />
      {isMark && name}
    </View>
  );
}
