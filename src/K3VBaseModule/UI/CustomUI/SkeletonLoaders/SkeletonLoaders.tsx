import { Dimensions } from 'react-native';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { type SkeletonBox, SkeletonPlaceholder } from './SkeletonPlaceholder';

const { width } = Dimensions.get('window');

const tenTimes = (box: SkeletonBox) => Array.from({ length: 10 }, () => box);
/** As wide as the box around it. */
const bar: SkeletonBox = { padding: 10 };
const apart = { flexDirection: 'row', justifyContent: 'space-between' } as const;

/** Grey shapes with a light sweep. */
const skeleton = (boxes: readonly SkeletonBox[]) =>
  function Skeleton() {
    return <SkeletonPlaceholder boxes={boxes} />;
  };

export const MenuSkeletonLoader = skeleton(
  tenTimes({
    boxes: [
      { width: 100, height: 20, marginTop: 10, marginLeft: 10 },
      {
        ...apart,
        alignSelf: 'stretch',
        boxes: [
          { width: 200, height: 30, marginTop: 10, marginLeft: 10 },
          { width: 100, height: 30, marginTop: 10, marginRight: 10 },
        ],
      },
    ],
  }),
);

export const GridViewSkeletonLoader = skeleton(
  tenTimes({
    height: 250,
    marginHorizontal: 5,
    boxes: [
      { width: width / 2, height: 200, marginVertical: 2, borderRadius: 10 },
      { width: width / 3, height: 20, marginTop: 10, paddingVertical: 10 },
    ],
  }),
);

export const ListViewSkeletonLoader = skeleton(
  tenTimes({
    flexDirection: 'row',
    marginVertical: 5,
    paddingVertical: 10,
    marginHorizontal: 5,
    boxes: [
      {
        flex: 1,
        height: 20,
        marginLeft: 5,
        boxes: [
          { ...bar, width: '20%' },
          { width: '90%', height: 80, paddingVertical: 10, boxes: [bar] },
        ],
      },
      { margin: 10, boxes: [{ width: 20, height: 20 }] },
    ],
  }),
);

const infoBox: SkeletonBox = { width: 50, height: 80, paddingVertical: 10, boxes: [bar] };

export const AppCardSkeletonLoader = skeleton([
  { height: 136, marginHorizontal: 12, marginVertical: 8, borderRadius: 12 },
]);

export const TakeAwayInfoBarSkeletonLoader = skeleton([
  {
    // Below the place of the logo.
    marginTop: 62,
    marginBottom: 16,
    paddingVertical: 10,
    boxes: [
      { width: '80%', height: 20, borderRadius: 10 },
      { ...apart, height: 80, marginLeft: 5, boxes: [infoBox, infoBox, infoBox] },
    ],
  },
]);

const barBox = (width: SkeletonBox['width']): SkeletonBox => ({ width, height: 30, boxes: [bar] });

export const TopBarSkeletonLoader = skeleton([
  {
    marginHorizontal: 10,
    paddingVertical: 10,
    boxes: [{ ...apart, boxes: [barBox('10%'), barBox('60%'), barBox('10%')] }],
  },
]);

export const SwitchSkeletonLoader = skeleton([
  {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    height: 50,
    width: '100%',
    padding: 10,
    boxes: [{ width: 80, boxes: [bar] }],
  },
]);

const orderCard: SkeletonBox = { width: 170, height: 120, margin: 10, borderRadius: 6 };

export const RecommendedOrdersListSkeletonLoader = skeleton([
  { width: 180, height: 20, marginHorizontal: 10, marginTop: 15, borderRadius: 3 },
  {
    flexDirection: 'row',
    alignItems: 'center',
    height: 140,
    boxes: [orderCard, orderCard, orderCard],
  },
]);

export const PreviousOrdersSkeletonLoader = skeleton([
  {
    ...apart,
    paddingHorizontal: 10,
    boxes: [
      { width: 180, height: 20, borderRadius: 3 },
      { width: 40, height: 20, borderRadius: 3 },
    ],
  },
  { width: '95%', height: 140, alignSelf: 'center', marginTop: 15, borderRadius: 6 },
]);

const reviewCards = tenTimes({ width: '100%', height: 100, marginTop: 10, borderRadius: 12 });

/** Stands on a grey page, so its sweep is grey. */
export function ReviewSkeletonLoader({ count = 10 }: { readonly count?: number }) {
  const { grey } = useColors();
  return <SkeletonPlaceholder boxes={reviewCards.slice(0, count)} highlightColor={grey} />;
}
