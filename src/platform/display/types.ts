export interface DisplaySize {
  /** What the app's window covers, in points. */
  window: { width: number; height: number; scale: number; fontScale: number };
  /** The whole screen, in points. */
  screen: { width: number; height: number };
}

export interface Display {
  getSize(): DisplaySize;
  /** How far the device's own bars, notch and corners reach into the screen at start. */
  insets: { top: number; bottom: number };
  statusBarHeight: number;
  /** Calls the listener when the window changes or is turned; returns what ends that. */
  subscribe(listener: (size: DisplaySize) => void): () => void;
}
