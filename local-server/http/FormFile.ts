import { z } from "zod";

export interface FormFile {
  name: string;
  type: string;
  bytes: Buffer;
}

/** A file field of a form. */
export const formFile = z.custom<FormFile>(
  (value) => typeof value === "object" && value !== null && "bytes" in value,
  "must be a file",
);
