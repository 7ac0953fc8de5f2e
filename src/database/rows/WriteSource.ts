/** Who made a change: the learner on this device, or the server. */
export type WriteSource = "local" | "remote";

export interface WriteOptions {
  doNotPublishEvent?: boolean;
}
