export interface NetworkState {
  isConnected: boolean;
  /** Whether data may cost the learner money, as far as the device tells. */
  isExpensive: boolean;
}

export interface Network {
  getState(): Promise<NetworkState>;
  /** Calls the listener at every change from now on; returns what ends that. */
  subscribe(listener: (state: NetworkState) => void): () => void;
}
