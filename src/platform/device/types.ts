export interface Device {
  platform: "ios" | "android" | "web";
  /** The model as people know it; empty in most browsers. */
  model: string;
  /** The operating system, as "iOS". */
  system: string;
  systemVersion: string;
  /** The API level on Android, elsewhere the first number of the version. */
  systemLevel: string;
  /** In bytes. Not every browser tells. */
  memory: number | undefined;
  appVersion: string;
  /** Tells two uploads of one version apart. A browser has none. */
  buildNumber: string | undefined;
  /** Of phones and tablets only: a browser's window has any size. */
  isTablet: boolean;
  /** Made at the first run of this installation; says nothing about the device or the person. */
  getInstallationId(): Promise<string>;
}
