/*
 * Lets the learner pick a picture and returns its address, type and name. `pickSquare` checks it,
 * cuts out the middle where needed and scales it down, while `pick` hands on the whole photo.
 * Turning back leaves no asset, and that `undefined` passes through either way; a video, an
 * unreadable picture for the square or a refused camera rejects.
 */
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from "expo-image-picker";
import { assertReadable } from "./assertReadable";
import type { Photos, PickedPhoto } from "./types";

export type { PickedPhoto } from "./types";

/** What the app shows of a square photo is small everywhere. */
const SIDE = 200;

function getAsset({ assets }: ImagePickerResult): ImagePickerAsset | undefined {
  const photo = assets?.[0];
  // A browser lets the learner choose any file.
  if (photo?.type === "video") throw new Error("The chosen file is no picture.");
  return photo;
}

function getPhoto(result: ImagePickerResult): PickedPhoto | undefined {
  const photo = getAsset(result);
  // The picker may know neither type nor name; the photo then counts as a JPEG.
  return (
    photo && { path: photo.uri, mime: photo.mimeType ?? "image/jpeg", name: photo.fileName ?? "photo.jpg" }
  );
}

/** Phones let the learner choose the part; of what is not square yet, the middle is taken. */
async function cutSquare(photo: ImagePickerAsset): Promise<PickedPhoto> {
  const { uri, width, height, mimeType } = photo;
  const side = Math.min(width, height);
  // Must come before the crop and the scaling, for which a side of 0 leaves nothing.
  if (side === 0) throw new Error("The chosen picture can't be read.");
  await assertReadable(photo);
  const context = ImageManipulator.manipulate(uri);
  try {
    // Of 4000 x 3001, the crop begins at column 499, which is 999 / 2 rounded down, and leaves out
    // 500 columns on the right.
    if (width !== height)
      context.crop({
        originX: Math.floor((width - side) / 2),
        originY: Math.floor((height - side) / 2),
        width: side,
        height: side,
      });
    context.resize({ width: SIDE, height: SIDE });
    const image = await context.renderAsync();
    // Other formats may be transparent, which a JPEG can't be.
    const format = (mimeType ?? "image/jpeg") === "image/jpeg" ? SaveFormat.JPEG : SaveFormat.PNG;
    // The image is released whether or not saving works; the outer `finally` does the same for the
    // context, also when rendering fails.
    const saved = await image.saveAsync({ format, compress: 0.9 }).finally(() => image.release());
    return { path: saved.uri, mime: `image/${format}`, name: `photo.${format}` };
  } finally {
    context.release();
  }
}

export const photos: Photos = {
  async pickSquare() {
    const photo = getAsset(
      await launchImageLibraryAsync({ mediaTypes: "images", allowsEditing: true, aspect: [1, 1] }),
    );
    return photo && cutSquare(photo);
  },
  async pick(from) {
    const options: ImagePickerOptions = { mediaTypes: "images", quality: 0.8 };
    if (from === "library") return getPhoto(await launchImageLibraryAsync(options));
    const { granted } = await requestCameraPermissionsAsync();
    // Rejecting keeps a refusal apart from turning back, which gives `undefined`.
    if (!granted) throw new Error("The app may not use the camera.");
    return getPhoto(await launchCameraAsync(options));
  },
};
