/*
 * Adds to the platform's map what does not depend on the caller: the provider from the store and
 * the labels in the app's language. In the dark theme the app's own dark rules replace the
 * caller's `darkStyle`, which counts only in the light one.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectMapProvider } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isDarkTheme } from '#/K3VBaseModule/UI/Theme/DeviceTheme';
import { MapView } from '#/platform/ui/map';
import type { MapViewProps } from '#/platform/ui/map/types';
import { mapVariant } from './mapVariant';

/**
 * Callers cannot set the omitted props.
 */
interface MapViewContainerProps extends Omit<MapViewProps, 'ref' | 'provider' | 'labels'> {
  readonly setMapRef?: MapViewProps['ref'];
}

/** Every map of the app is drawn through this; what lies on it comes from `platform/ui/map`. */
export function MapViewContainer({ setMapRef, darkStyle, ...rest }: MapViewContainerProps) {
  const texts = useTexts();
  const provider = useAppSelector(selectMapProvider);
  return (
    <MapView
      {...rest}
      ref={setMapRef}
      provider={provider}
      darkStyle={isDarkTheme() ? mapVariant.dark : darkStyle}
      labels={{ map: texts.MAP_VIEW, zoomIn: texts.ZOOM_IN, zoomOut: texts.ZOOM_OUT }}
    />
  );
}
