/** The fade of offer and deal labels, from `antiFlashWhite` to `greenShade`. */
export const BOGOFGradient = { start: { x: 1.2, y: 0 }, end: { x: 0.75, y: 0 } } as const;
