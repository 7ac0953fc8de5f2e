import { File } from "expo-file-system";
import { ImageManipulator } from "expo-image-manipulator";
import { recognizeText as recognize } from "expo-mlkit-ocr";
import type { RecognizeText } from "./types";

/** A camera stores its pictures as its sensor lies, with a note how to turn them; a copy is turned already. */
async function copyUpright(photo: string): Promise<string> {
  const context = ImageManipulator.manipulate(photo);
  try {
    const image = await context.renderAsync();
    return (await image.saveAsync({ compress: 0.9 }).finally(() => image.release())).uri;
  } finally {
    context.release();
  }
}

export const recognizeText: RecognizeText = async (photo) => {
  const upright = await copyUpright(photo);
  try {
    const { blocks } = await recognize(upright);
    return (
      blocks
        .flatMap(({ lines }) => lines)
        // Android leaves the box of a line empty when it has none.
        .filter(({ boundingBox }) => boundingBox.height > 0)
        .map(({ text, boundingBox: { x, y, width, height } }) => ({ text, left: x, top: y, width, height }))
    );
  } finally {
    new File(upright).delete();
  }
};
