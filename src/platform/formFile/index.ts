import { files } from "../files";
import type { CreateFormFile } from "./types";

/** Phones read the file themselves while they send it, so it never has to fit into memory. */
export const createFormFile: CreateFormFile = async (path, name, type) =>
  ({ uri: await files.getUri(path), name, type }) as unknown as Blob;
