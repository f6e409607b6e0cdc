import { act, cleanup, render } from '@testing-library/react-native/pure';
import type { Ref } from 'react';
import { Platform } from 'react-native';
import { MapVehicle } from './MapVehicle';

const mockMoves: unknown[][] = [];

jest.mock('react-native-maps', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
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
  const halfway = mockMoves.at(-1);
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
