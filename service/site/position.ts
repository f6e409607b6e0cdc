/*
 * Keeps one chosen device state for a local run, and the endpoints that tell it and change it. A
 * PUT picks any entry of the `POSITIONS` table by name; a POST names something the user did, and
 * the `AFTER` table derives the next entry from the present one. Each of them answers with the new
 * state in the same form as the GET.
 */
import type { Hono } from 'hono';
import * as v from 'valibot';
import type { DeviceChange, PlayedDevice } from '#/platform/device/standIn/playedDevice';
import { notFound } from '../answers.ts';
import { DEMO_ADDRESSES } from '../data/addresses.ts';
import { moved, type Point } from '../data/geography.ts';
import { TOWNS } from '../data/towns.ts';
import { bodyOf } from '../input.ts';

const { home, outsideEveryArea } = DEMO_ADDRESSES;

/** In the old town, away from every saved address. */
const YORK: Point = [53.9618, -1.0905];
/**
 * Derived from the saved home address, so it moves along when that sample changes.
 */
const BESIDE_HOME = moved([Number(home.latitude), Number(home.longitude)], 0, 0.015);
/** A street of the samples, so that it has an address. */
const FAR: Point = [Number(outsideEveryArea.latitude), Number(outsideEveryArea.longitude)];

/**
 * By default a fresh, precise fix with location on and access granted; the other entries spread
 * this and override one field. `coarse` instead passes an accuracy of 1500 and an age of 4000 ms.
 */
const at = ([latitude, longitude]: Point, accuracy = 8, ageMs = 0): PlayedDevice => ({
  isOn: true,
  access: 'granted',
  fix: { latitude, longitude, accuracy, ageMs },
});

/** Where the apps of a local run believe they are, and what their device allows. */
const POSITIONS = {
  browser: { label: 'The browser’s own', device: null },
  york: { label: 'York', device: at(YORK) },
  saved: { label: 'Beside a saved address', device: at(BESIDE_HOME) },
  asheville: { label: 'Asheville', device: at(TOWNS.asheville.at) },
  far: { label: 'Far from any takeaway', device: at(FAR) },
  coarse: { label: 'Coarse fix only', device: at(YORK, 1500, 4000) },
  none: { label: 'No fix', device: { ...at(YORK), fix: null } },
  off: { label: 'Location off', device: { ...at(YORK), isOn: false } },
  unasked: { label: 'Access not yet asked', device: { ...at(YORK), access: 'denied' } },
  refused: { label: 'Access refused', device: { ...at(YORK), access: 'blocked' } },
} satisfies Record<string, { label: string; device: PlayedDevice | null }>;

export type PositionName = keyof typeof POSITIONS;
/**
 * Taken from the table's keys, so a new entry also becomes valid in a PUT and appears among the
 * choices.
 */
export const POSITION_NAMES = Object.keys(POSITIONS) as PositionName[];

/** The choice that follows from what the user does in a stand-in of the system. */
const AFTER: Record<DeviceChange, Partial<Record<PositionName, PositionName>>> = {
  switchOn: { off: 'york' },
  allow: { unasked: 'york', refused: 'york' },
  refuse: { unasked: 'refused' },
};

const Choice = v.object({ name: v.picklist(POSITION_NAMES) });

/**
 * The choice lives in this closure: each call has its own, and it starts at York again.
 */
export function createPosition() {
  let chosen: PositionName = 'york';
  const choose = (name: PositionName) => {
    chosen = name;
  };
  const told = () => ({
    name: chosen,
    device: POSITIONS[chosen].device,
    choices: POSITION_NAMES.map((name) => ({ name, label: POSITIONS[name].label })),
  });

  return {
    choose,
    addEndpoints(service: Hono) {
      service.get('/local/position', (call) => call.json(told()));
      service.put('/local/position', async (call) => {
        choose((await bodyOf(call, Choice)).name);
        return call.json(told());
      });
      service.post('/local/position/:change', (call) => {
        // Searching the table's own entries keeps a path such as `toString` from matching an
        // inherited property.
        const after = Object.entries(AFTER).find(([change]) => change === call.req.param('change'));
        if (!after) throw notFound(`change: ${Object.keys(AFTER).join(', ')}`);
        // From `unasked`, `refuse` leads to `refused`, and `allow` from there to `york`. A change
        // without an entry for the present choice, such as `switchOn` at `saved`, leaves it as it
        // is.
        choose(after[1][chosen] ?? chosen);
        return call.json(told());
      });
    },
  };
}
