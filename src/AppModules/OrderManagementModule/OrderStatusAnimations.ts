/*
 * Draws the icons for the stages of an order and sorts them into tables by order type and present
 * stage. Signs are given as lines and shapes around a zero point, and drawStage turns each into an
 * animation in a pending, reached or done look. All of this runs once, when the module loads, and
 * table entries share the resulting objects, so none may be changed in place. An entry is either
 * one animation or a dark and light pair, which the reader of a table has to tell apart.
 */
import { box, circle, path } from '#/K3VBaseModule/Images/Animations/vectorDrawing';
import type { AnimationDocument } from '#/platform/ui/animation/types';
import { drawStage, type Sign, STAGE_LOOK } from './Stages/drawStage';

/** The stages that the tracking display knows; they are compared by size. */
export const ORDER_STATUS_ENUM = {
  OTHER: 0,
  PLACED: 1,
  COOKING: 2,
  READY: 3,
  COLLECT: 3.5,
  DELIVERED: 4,
} as const;

/**
 * Smaller y is higher up: the stroke falls from 2 to 17 and then rises to -15.
 */
const TICK: Sign = { parts: [path([-22, 2], [-7, 17], [23, -15])], isWritten: true };
/**
 * The body stays put and only the lid with its knob is under `moving`: an offset of -7 takes the
 * lid from y -11 to -18.
 */
const POT: Sign = {
  parts: [path([-24, 0], [-24, 24], [24, 24], [24, 0])],
  moving: { parts: [path([-30, -11], [30, -11]), path([-5, -22], [5, -22])], by: [[0, -7]] },
};
const PARCEL: Sign = {
  parts: [path([-34, -18], [-24, -6], [-24, 26], [24, 26], [24, -6], [34, -18])],
  moving: { parts: [circle([0, 2], 12)], by: [[0, -26]] },
};
/**
 * `parts` is empty because body and handle move together. The body's top edge is at 9 - 40 / 2 =
 * -11, just where the handle starts, so a change of one needs the other.
 */
const BAG: Sign = {
  parts: [],
  moving: {
    parts: [box([0, 9], [48, 40], 6), path([-12, -11], [-12, -25], [12, -25], [12, -11])],
    by: [[0, -6]],
  },
};
/**
 * Wheels, frame and box share the offsets, 5 to one side and 5 to the other, so they stay
 * together.
 */
const SCOOTER: Sign = {
  parts: [],
  moving: {
    parts: [
      circle([-21, 22], 15),
      circle([23, 22], 15),
      path([-11, 20], [11, 20], [19, -24], [8, -24]),
      box([-21, -4], [22, 18], 3),
    ],
    by: [
      [5, 0],
      [-5, 0],
    ],
  },
};
const HOUSE: Sign = {
  parts: [path([-31, -2], [0, -28], [31, -2]), path([-21, -6], [-21, 25], [21, 25], [21, -6])],
};

/** A done stage is drawn for the theme that shows it. */
export interface ThemedIcon {
  readonly dark: AnimationDocument;
  readonly light: AnimationDocument;
}

const pending = (sign: Sign) => drawStage(sign, STAGE_LOOK.pending);
/**
 * The only place that passes true as the third argument; the other icons are drawn without it.
 */
const current = (sign: Sign) => drawStage(sign, STAGE_LOOK.reached, true);
const done = (sign: Sign): ThemedIcon => ({
  dark: drawStage(sign, STAGE_LOOK.doneOnDark),
  light: drawStage(sign, STAGE_LOOK.doneOnLight),
});

/**
 * Has no pending icon, as the tables show this stage only as current or done.
 */
const PLACED = { current: current(TICK), done: done(TICK) };
const COOKING = { pending: pending(POT), current: current(POT), done: done(POT) };
/**
 * Has no done pair: collection stages 3 and 4 both show the reached icon.
 */
const COLLECTION = { pending: pending(BAG), reached: current(BAG) };
const ON_THE_WAY = { pending: pending(SCOOTER), current: current(SCOOTER), done: done(SCOOTER) };
/**
 * The house has no moving parts, and its reached icon is drawn directly, without the flag that
 * current() passes.
 */
const DELIVERED = { pending: pending(HOUSE), reached: drawStage(HOUSE, STAGE_LOOK.reached) };

/** The icons of an order whose present stage is the one that the name ends in. */
export const ORDER_STATUS_ICON_ANIMATION_JSON_BLACK = {
  COLLECTION_TYPE_WITH_STAGE_1: {
    PLACED: PLACED.current,
    COOKING: COOKING.pending,
    READY: COLLECTION.pending,
  },
  COLLECTION_TYPE_WITH_STAGE_2: {
    PLACED: PLACED.done,
    COOKING: COOKING.current,
    READY: COLLECTION.pending,
  },
  COLLECTION_TYPE_WITH_STAGE_3: {
    PLACED: PLACED.done,
    COOKING: COOKING.done,
    READY: COLLECTION.reached,
  },
  COLLECTION_TYPE_WITH_STAGE_4: {
    PLACED: PLACED.done,
    COOKING: COOKING.done,
    READY: COLLECTION.reached,
  },
  DELIVERY_TYPE_WITH_STAGE_1: {
    PLACED: PLACED.current,
    COOKING: COOKING.pending,
    READY: ON_THE_WAY.pending,
    DELIVERED: DELIVERED.pending,
  },
  DELIVERY_TYPE_WITH_STAGE_2: {
    PLACED: PLACED.done,
    COOKING: COOKING.current,
    READY: ON_THE_WAY.pending,
    DELIVERED: DELIVERED.pending,
  },
  DELIVERY_TYPE_WITH_STAGE_3: {
    PLACED: PLACED.done,
    COOKING: COOKING.done,
    READY: ON_THE_WAY.current,
    DELIVERED: DELIVERED.pending,
  },
  DELIVERY_TYPE_WITH_STAGE_4: {
    PLACED: PLACED.done,
    COOKING: COOKING.done,
    READY: ON_THE_WAY.done,
    DELIVERED: DELIVERED.reached,
  },
  // Laid over the icons of a delivery from a shop, which packs.
  GROCERY_DELIVERY_COOKING_SILVER: { COOKING: pending(PARCEL) },
  GROCERY_DELIVERY_COOKING_GREEN: { COOKING: current(PARCEL) },
  GROCERY_DELIVERY_COOKING_BLACK: { COOKING: drawStage(PARCEL, STAGE_LOOK.done) },
} as const;

/** One icon a stage, for displays that show only the present one. */
export const ORDER_STATUS_ANIMATION_ICON = {
  PLACED: PLACED.done.dark,
  COOKING: COOKING.done.dark,
  READY_DELIVERY: ON_THE_WAY.done.dark,
  READY_COLLECTION: drawStage(BAG, STAGE_LOOK.doneOnDark),
} as const;
