export interface PickedPhoto {
  /** A full address, which `files` can read. */
  path: string;
  mime: string;
  name: string;
}

export interface Photos {
  /** Lets the learner choose a photo, and makes a small square of it; nothing when they turn back. */
  pickSquare(): Promise<PickedPhoto | undefined>;
  /** The same for a whole photo, also a new one. Rejects when the app may not use the camera. */
  pick(from: "camera" | "library"): Promise<PickedPhoto | undefined>;
}
