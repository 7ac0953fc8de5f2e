/** How the system treats the app's sound. Players, voices and microphones all share it. */
export interface AudioSession {
  /** Before a sound is made: learners ask for it by a touch, so it is heard also while the ringer is off. */
  prepare(): Promise<void>;
  /** Before the app records by itself. */
  allowRecording(): Promise<void>;
  /** Whoever has opened the microphone comes back to this: a phone that may record plays everything quietly. */
  playThroughSpeaker(): Promise<void>;
  /** Keeps the end of some other sound from cutting the caller's off, until the returned function is called. */
  hold(): () => void;
}
