import type { ImagePickerAsset } from "expo-image-picker";

/** Browsers draw what there is of a damaged file, which may be nothing. Only this way do they refuse it. */
export async function assertReadable({ file }: ImagePickerAsset): Promise<void> {
  // They make no bitmap of a drawing.
  if (file && file.type !== "image/svg+xml") (await createImageBitmap(file)).close();
}
