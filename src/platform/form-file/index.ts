import { files } from "../files";
import type { CreateFormFile } from "./types";

/** React Native can't make a `Blob` of bytes. Expo's `fetch` also takes a part that hands them over when asked. */
export const createFormFile: CreateFormFile = async (path, name, type) => {
  // Now, or a file that is gone would pass for a failure of the network.
  const content = await files.readBytes(path);
  return { name, type, bytes: async () => content } as unknown as Blob;
};
