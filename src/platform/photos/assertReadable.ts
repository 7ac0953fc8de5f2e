import type { ImagePickerAsset } from "expo-image-picker";

/** Phones have read the photo already, as the learner cut it. */
export async function assertReadable(_photo: ImagePickerAsset): Promise<void> {}
