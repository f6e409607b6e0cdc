/*
 * Turns the browser's pointer events into places within the view.
 */
import type { PointerEvent } from 'react';
import type { PointerEvents } from './types';

export const pointerEvents: PointerEvents = (onMove, onLeave) => ({
  onPointerMove({ pointerType, clientX, clientY, currentTarget }: PointerEvent<HTMLElement>) {
    // A finger that moves is scrolling.
    if (pointerType === 'touch') return;
    // Measured at each move, since scrolling shifts the view: with its left edge at 100, a pointer
    // at 130 has x 30.
    const { left, top, width, height } = currentTarget.getBoundingClientRect();
    onMove({ x: clientX - left, y: clientY - top, width, height });
  },
  onPointerLeave: onLeave,
});
