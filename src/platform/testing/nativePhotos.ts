/*
 * Stands in for the photo picker and the tool that crops and resizes. A test sets
 * `nativePhotos.picked`, runs the code, and finds the resulting size in `saved`. No pixels are
 * involved, just widths and heights.
 */
import { replaceNativeModule } from "./replaceNativeModule";

interface Size {
  width: number;
  height: number;
}

/** The library of the phone, and what cuts its pictures. */
export const nativePhotos = {
  /** Nothing while the learner turns back. */
  picked: undefined as (Size & { mimeType: string }) | undefined,
  /** The size of what was saved last. */
  saved: undefined as Size | undefined,
};

replaceNativeModule("ExponentImagePicker", {
  async launchImageLibraryAsync() {
    const { picked } = nativePhotos;
    return picked
      ? { canceled: false, assets: [{ ...picked, type: "image", uri: "file:///photo" }] }
      : { canceled: true, assets: null };
  },
});

replaceNativeModule("ExpoImageManipulator", {
  manipulate() {
    // Copies that `crop` and `resize` change in turn, while `picked` stays as it was. A photo must
    // have been picked before.
    let { width, height } = nativePhotos.picked!;
    return {
      crop(area: Size & { originX: number; originY: number }) {
        // In a picture 400 wide, a crop of 300 from 100 just fits, and from 101 it throws.
        if (area.originX + area.width > width || area.originY + area.height > height)
          throw new Error("The area is larger than the picture.");
        ({ width, height } = area);
      },
      resize(size: Size) {
        // The proportions must match exactly: 400 × 300 may become 200 × 150, but not 200 × 151.
        if (size.width / size.height !== width / height) throw new Error("The picture would be distorted.");
        ({ width, height } = size);
      },
      renderAsync: async () => ({
        async saveAsync({ format }: { format: string }) {
          nativePhotos.saved = { width, height };
          return { ...nativePhotos.saved, uri: `file:///cache/cut.${format}` };
        },
        release() {},
      }),
      release() {},
    };
  },
});
