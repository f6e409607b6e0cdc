/*
 * Shows an animation above a list while it is pulled down, as tall as the pull. The picture comes
 * from a fetch that uses the table in the store; until it arrives, the bundled one is drawn.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ANIMATION_CONSTANTS } from '#/K3VBaseModule/Constants/Constants';
import pullToRefresh from '#/K3VBaseModule/Images/Animations/pullToRefresh.json';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { fetchAnimationData } from '#/K3VBaseModule/Utils/DeviceActions';
import { Animation } from '#/platform/ui/animation';

interface CustomRefreshControlProps {
  /** How far the list is scrolled; below zero while it is pulled down. */
  readonly top?: number;
  readonly type?: string;
}

const LEAST_PULL = 10;
/**
 * A pull of 40 gives a height of 40, one of 200 stops at 150.
 */
const HIGHEST = 150;

/** A picture that grows with the pull. */
export function CustomRefreshControl({
  top = 0,
  type = ANIMATION_CONSTANTS.PULL_TO_REFRESH,
}: CustomRefreshControlProps) {
  const animations = useAppSelector(selectS3Response)?.animation_data;
  const [fetched, setFetched] = useState<object | null>(null);
  useEffect(() => {
    // An answer for an earlier type or table, or after unmount, is dropped.
    let isLatest = true;
    // A string, for one, is passed on as undefined.
    const table = typeof animations === 'object' ? animations : undefined;
    fetchAnimationData(type, table, (animation) => {
      if (isLatest) setFetched(animation);
    });
    return () => {
      isLatest = false;
    };
  }, [animations, type]);

  // Stands below the hooks, which must run on every render; so fetching starts before any pull.
  if (top >= -LEAST_PULL) return null;
  return (
    <View style={styles.frame}>
      <Animation
        source={fetched ?? pullToRefresh}
        style={{ width: '100%', height: Math.min(HIGHEST, -top) }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, width: '100%', alignItems: 'center' },
});
