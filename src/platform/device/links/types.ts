/** The addresses by which other apps and pages open this one. */
export interface Links {
  /** The address that started the app, or null when a person opened it. */
  first(): Promise<string | null>;
  /** Calls back for each address opened while the app runs; returns how to stop. */
  follow(listener: (address: string) => void): () => void;
}
