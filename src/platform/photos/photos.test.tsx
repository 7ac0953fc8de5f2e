/*
 * Runs `pickSquare` with `nativePhotos` in place of the phone's picker and image tools: a test
 * sets what is picked, then looks at the result.
 */
import { nativePhotos } from "../testing/nativePhotos";
import { photos } from "./index";

// The second photo is not square and no JPEG, so it also has to be cropped and stay a PNG.
test.each([
  [3000, 3000, "image/jpeg", "jpeg"],
  [4000, 3001, "image/png", "png"],
])("a photo of %i x %i becomes a small square", async (width, height, mimeType, format) => {
  nativePhotos.picked = { width, height, mimeType };
  expect(await photos.pickSquare()).toEqual({
    path: `file:///cache/cut.${format}`,
    mime: mimeType,
    name: `photo.${format}`,
  });
  expect(nativePhotos.saved).toEqual({ width: 200, height: 200 });
});

test("a file that is no picture is refused, and turning back is no failure", async () => {
  nativePhotos.picked = { width: 0, height: 0, mimeType: "image/png" };
  await expect(photos.pickSquare()).rejects.toThrow();
  nativePhotos.picked = undefined;
  expect(await photos.pickSquare()).toBeUndefined();
});
