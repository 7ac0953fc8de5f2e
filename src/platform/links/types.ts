/** Addresses that lead out of the app, and into it. */
export interface Links {
  /** Rejects when nothing on the device can open the address. */
  open(address: string): Promise<void>;
  /** The address that the app was started with, if any. It is asked for once, when it can be followed. */
  takeLaunchAddress(): Promise<string | undefined>;
  /** Calls the listener when the running app is opened with an address; returns what ends that. */
  subscribe(listener: (address: string) => void): () => void;
}
