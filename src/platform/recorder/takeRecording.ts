import { File } from "expo-file-system";
import { files } from "../files";

/** Moves what a library has recorded to `path`, or drops it: no second copy of the learner's voice stays behind. */
export async function takeRecording(address: string, path: string | undefined): Promise<void> {
  const file = new File(address);
  try {
    if (path) await files.write(path, await file.bytes());
  } finally {
    if (file.exists) file.delete();
  }
}
