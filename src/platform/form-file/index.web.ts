/*
 * Reads the file's bytes into memory and wraps them in a `File`.
 */
import { files } from "../files";
import type { CreateFormFile } from "./types";

export const createFormFile: CreateFormFile = async (path, name, type) =>
  new File([await files.readBytes(path)], name, { type });
