export interface VectorProps {
  /** A drawing as SVG text, with a viewBox. */
  readonly svg: string;
  /** "100%" fills what it stands in. */
  readonly width: number | '100%';
  readonly height: number | '100%';
  /** What it shows, where that is more than decoration. */
  readonly 'aria-label'?: string;
}
