import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from "expo-image-picker";
import type { Photos, PickedPhoto } from "./types";

export type { PickedPhoto } from "./types";

function getPhoto({ assets }: ImagePickerResult): PickedPhoto | undefined {
  const photo = assets?.[0];
  // A browser lets the learner choose any file.
  if (photo?.type === "video") throw new Error("The chosen file is no picture.");
  return (
    photo && { path: photo.uri, mime: photo.mimeType ?? "image/jpeg", name: photo.fileName ?? "photo.jpg" }
  );
}

export const photos: Photos = {
  pickSquare: async () =>
    getPhoto(
      await launchImageLibraryAsync({
        mediaTypes: "images",
        allowsEditing: true,
        aspect: [1, 1],
        quality: 0.8,
      }),
    ),
  async pick(from) {
    const options: ImagePickerOptions = { mediaTypes: "images", quality: 0.8 };
    if (from === "library") return getPhoto(await launchImageLibraryAsync(options));
    const { granted } = await requestCameraPermissionsAsync();
    if (!granted) throw new Error("The app may not use the camera.");
    return getPhoto(await launchCameraAsync(options));
  },
};
