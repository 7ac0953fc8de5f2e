/** Makes the app stay on the device. A phone has all of it from the store; a browser must fetch it, and may forget it. */
export interface Installation {
  /**
   * Fetches what is still missing of the app's own files, so that it starts and opens every screen without a
   * connection. After a failure, the next call goes on where this one stopped.
   */
  complete(): Promise<void>;
  /** Asks that the app's data is spared when space runs short. A refusal changes nothing. */
  protectData(): Promise<void>;
  /** Whether the server has a newer build in place of the running one, whose missing code it no longer hands out. */
  isReplaced(): Promise<boolean>;
}
