import { View } from 'react-native';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VProgressBar } from '#/K3VBaseModule/UI/CustomUI/K3VProgressBar/K3VProgressBar';
import { selectBasketLoader } from '../../BasketSelectors';

const HEIGHT = { width: '100%', height: 3 } as const;

/** The basket is being updated. Keeps its place while it isn't, so that nothing below moves. */
export const BasketProgressbar = () =>
  useAppSelector(selectBasketLoader) ? <K3VProgressBar style={HEIGHT} /> : <View style={HEIGHT} />;
