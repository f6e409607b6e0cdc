export interface VectorProps {
  /** A drawing as SVG text, with a viewBox. */
  readonly svg: string;
  readonly width: number;
  readonly height: number;
  /** What it shows, where that is more than decoration. */
  readonly 'aria-label'?: string;
}
