/*
 * Replaces the photo picker under Node: both ways of picking return what `setNext` left, again and
 * again until it is changed.
 */
import type { Photos, PickedPhoto } from "./types";

export type { PickedPhoto } from "./types";

let next: PickedPhoto | undefined;

export const photos = {
  pickSquare: async () => next,
  pick: async (_from: "camera" | "library") => next,
  setNext(photo: PickedPhoto | undefined) {
    next = photo;
  },
} satisfies Photos & { setNext(photo: PickedPhoto | undefined): void };
