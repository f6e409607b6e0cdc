export interface Connectivity {
  isConnected(): Promise<boolean>;
  /** Calls back when the connection comes or goes; returns how to stop. */
  follow(listener: (isConnected: boolean) => void): () => void;
}
