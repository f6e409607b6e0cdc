/*
 * Stands in for the list while the orders load, and uses that time to read the clock of the
 * store's time zone once, ahead of the first date that needs it.
 */
import { useEffect } from 'react';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { SkeletonPlaceholder } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { now } from '#/K3VBaseModule/Utils/TimeValue';

const TITLE = { width: 180, height: 20, marginVertical: 16, borderRadius: 4 } as const;
/**
 * A square at the left and three bars beside it, which share the height evenly.
 */
const ROW = {
  flexDirection: 'row',
  gap: 12,
  marginBottom: 7,
  padding: 10,
  boxes: [
    { width: 94, height: 90, borderRadius: 8 },
    {
      flex: 1,
      justifyContent: 'space-around',
      boxes: [
        { width: '70%', height: 18, borderRadius: 4 },
        { width: '40%', height: 14, borderRadius: 4 },
        { width: '50%', height: 14, borderRadius: 4 },
      ],
    },
  ],
} as const;

/**
 * Seven boxes in all: one title and six rows.
 */
const BOXES = [TITLE, ...Array.from({ length: 6 }, () => ROW)];

export function HistorySkeleton() {
  const { grey } = useColors();
  // Nothing drawn depends on the zone. The `void` in the effect drops what `now` returns, because
  // React would take a returned value for a cleanup.
  const timeZone = useAppSelector((state) => selectTimeZone(state));
  // The first reading of a zone's clock takes long: better now than with the first order's date.
  useEffect(() => void now(timeZone), [timeZone]);
  return <SkeletonPlaceholder boxes={BOXES} highlightColor={grey} />;
}
