import { launchImageLibraryAsync } from "expo-image-picker";
import type { Photos } from "./types";

export type { PickedPhoto } from "./types";

export const photos: Photos = {
  async pickSquare() {
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: "images",
      allowsEditing: true,
      aspect: [1, 1],
      quality: 0.8,
    });
    const photo = assets?.[0];
    if (!photo) return undefined;
    return { path: photo.uri, mime: photo.mimeType ?? "image/jpeg", name: photo.fileName ?? "photo.jpg" };
  },
};
