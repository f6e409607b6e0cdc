import { SkeletonPlaceholder } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';

const BAR = [{ width: 70, height: 10, borderRadius: 3 }];

/** Stands for the date of a transfer that is under way. */
export const DatePlaceHolder = () => <SkeletonPlaceholder boxes={BAR} />;
