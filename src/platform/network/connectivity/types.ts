/** What the system knows: whether the device is in a network, not whether that leads anywhere. */
export interface Network {
  isConnected(): Promise<boolean>;
  /** Calls back when the device joins or leaves a network; returns how to stop. */
  follow(listener: () => void): () => void;
}
