/*
 * Tests the phone's map components against a mocked `react-native-maps`, whose handles write each
 * call into one shared list instead of moving anything. The tests empty that list after the first
 * render or layout, so what they compare comes only from the step under test.
 */
import { act, cleanup, render } from '@testing-library/react-native/pure';
import { createRef, type Ref } from 'react';
import { Platform } from 'react-native';
import { MapVehicle, MapView } from './index';
import type { MapHandle } from './types';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only when
 * their names begin with `mock`. The list is first touched when a handle is called, by which time
 * it exists.
 */
const mockMoves: unknown[][] = [];

jest.mock('react-native-maps', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    __esModule: true,
    default({ ref, ...props }: { ref: Ref<object> }) {
      useImperativeHandle(ref, () => ({
        fitToCoordinates: (...move: unknown[]) => mockMoves.push(move),
      }));
      return <View {...props} testID="map" />;
    },
    Marker({ ref, ...props }: { ref: Ref<object> }) {
      useImperativeHandle(ref, () => ({
        animateMarkerToCoordinate: (...move: unknown[]) => mockMoves.push(move),
        setCoordinates: (...move: unknown[]) => mockMoves.push(move),
      }));
      return <View {...props} testID="marker" />;
    },
  };
});

const HOME = { latitude: 53, longitude: -1 };
const AWAY = { latitude: 54, longitude: -1 };

afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each(['android', 'ios'] as const)('a vehicle glides and turns on %s', (system) => {
  jest.useFakeTimers();
  // `restoreAllMocks` puts the real system back after each test.
  jest.replaceProperty(Platform, 'OS', system);
  const icon = { width: 40, height: 40, color: 'red' };
  const vehicle = (coordinate: typeof HOME) => (
    <MapVehicle coordinate={coordinate} glideTime={500} rotation={90} title="Sam" icon={icon} />
  );
  const page = render(vehicle(HOME));
  act(() => jest.advanceTimersByTime(600));
  mockMoves.splice(0);

  page.rerender(vehicle(AWAY));
  act(() => jest.advanceTimersByTime(250));
  // Half of the 500 milliseconds have passed, so the latitude is near 53.5. The check allows 0.05
  // either way, since the last frame may lie a little before that moment.
  const halfway = mockMoves.at(-1);
  // Now 600 milliseconds have passed, beyond the glide's end, so the last step lands exactly on
  // `AWAY`.
  act(() => jest.advanceTimersByTime(350));

  // The map itself would put it back where its property says.
  expect(page.getByTestId('marker').props.coordinate).toEqual(HOME);
  if (system === 'android') {
    expect(mockMoves).toEqual([[AWAY, 500]]);
    expect(page.getByTestId('marker').props.rotation).toBe(90);
  } else {
    expect(halfway).toEqual([{ latitude: expect.closeTo(53.5, 1), longitude: -1 }]);
    expect(mockMoves.at(-1)).toEqual([AWAY]);
    expect(JSON.stringify(page.toJSON())).toContain('90deg');
  }
});

test('a small map keeps half its room for the places that it is fitted to', () => {
  const map = createRef<MapHandle>();
  const all = (width: number) => ({ top: width, right: width, bottom: width, left: width });
  const region = { ...HOME, latitudeDelta: 1, longitudeDelta: 1 };
  const labels = { map: 'Map', zoomIn: '', zoomOut: '' };
  const page = render(
    <MapView ref={map} initialRegion={region} labels={labels} mapPadding={all(90)} />,
  );
  const layout = { width: 360, height: 1000 };
  // The test renderer lays nothing out, so the size is handed over here.
  act(() => page.getByTestId('map').props.onLayout({ nativeEvent: { layout } }));
  mockMoves.splice(0);
  // Padding and margin make 180 on each side. Across, 360 is twice the 180 that half the width
  // allows, so each side shrinks to 90, and less the padding 0 is left. Down, 360 fits within 500,
  // so 180 stays and 90 is left.
  map.current?.fitTo([HOME, AWAY], all(90));
  // Over the padding, which the map adds.
  const edgePadding = { top: 90, right: 0, bottom: 90, left: 0 };
  expect(mockMoves).toEqual([[expect.anything(), { edgePadding, animated: true }]]);
});
