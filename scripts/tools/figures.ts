export interface Figure {
  readonly name: string;
  readonly value: number;
  readonly unit: string;
  /** What the value should stay under. */
  readonly limit?: number;
}

/** What a file in scripts/bench/ exports by default; `webApp` is the folder of the built web app. */
export type Measure = (webApp: string) => Promise<readonly Figure[]>;

export const median = (values: readonly number[]) =>
  [...values].sort((one, other) => one - other)[Math.floor(values.length / 2)] ?? Number.NaN;

const texts = ({ name, value, unit, limit }: Figure) => {
  const written = value.toFixed(value < 10 ? 2 : 0);
  const aim = limit === undefined ? '' : `aim: under ${limit} ${unit}`;
  return [name, `${written} ${unit}`, value > (limit ?? value) ? `${aim}  ← over` : aim] as const;
};

export function printFigures(figures: readonly Figure[]) {
  const rows = figures.map(texts);
  const widths = [0, 1].map((at) => Math.max(...rows.map((row) => row[at]?.length ?? 0)));
  for (const [name, value, aim] of rows) {
    console.log(
      `${name.padEnd(widths[0] ?? 0)}  ${value.padStart(widths[1] ?? 0)}  ${aim}`.trimEnd(),
    );
  }
}
