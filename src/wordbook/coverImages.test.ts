/*
 * Guards the table against missing or repeated pictures and ids; a new cover means raising both
 * counts.
 */
import { getImage } from "@/core/theme/getImage";
import { coverImages, coverObj } from "./coverImages";

test("every cover has an id and a picture of its own", () => {
  const pictures = coverImages.map(({ image }) => getImage(image));
  expect(pictures).not.toContain("");
  expect(new Set(pictures).size).toBe(24);
  expect(coverObj.size).toBe(24);
});
