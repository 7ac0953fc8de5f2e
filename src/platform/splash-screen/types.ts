/** The picture that the system shows while the app starts. Browsers have none. */
export interface SplashScreen {
  /** Leaves it up until `hide`. Called before anything is drawn. */
  keep(): void;
  hide(): void;
}
