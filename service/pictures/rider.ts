/*
 * Draws one fixed portrait from back to front: shirt, neck, face and features, then the cap, which
 * has to come after the face to cover its top.
 */
import { circle, line, oval, picture, shape } from './shapes.ts';

/**
 * The neck has a darker tone of its own below, to be changed along with this.
 */
const SKIN = '#B97A56';

/** The driver as the apps show him, in a circle. */
export const rider = () =>
  picture(
    160,
    160,
    circle(80, 80, 80, '#FFD9A3') +
      shape('M18 160C20 124 48 112 80 112S140 124 142 160Z', '#C8401F') +
      shape('M64 96H96V118C90 126 70 126 64 118Z', '#9C6244') +
      oval(80, 78, 30, 34, SKIN) +
      circle(69, 82, 3.6, '#2B1A10') +
      circle(91, 82, 3.6, '#2B1A10') +
      line('M69 96C75 102 85 102 91 96', '#2B1A10', 3) +
      shape('M44 74C42 38 62 24 80 24S118 38 116 74C96 62 64 62 44 74Z', '#2F5D8A') +
      shape('M44 74C64 62 96 62 116 74L113 80C96 70 64 70 47 80Z', '#1F4265') +
      line('M62 36C70 30 90 30 98 36', '#FFFFFF', 4, 'opacity=".5"'),
  );
