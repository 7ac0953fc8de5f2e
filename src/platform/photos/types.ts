export interface PickedPhoto {
  /** A full address, which `files` can read. */
  path: string;
  mime: string;
  name: string;
}

export interface Photos {
  /** Lets the learner choose a photo and cut it square; nothing when they turn back. */
  pickSquare(): Promise<PickedPhoto | undefined>;
}
