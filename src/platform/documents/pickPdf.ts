/*
 * Lets the user pick one PDF, and gives undefined when nothing was picked.
 */
import { getDocumentAsync } from "expo-document-picker";
import type { Documents } from "./types";

export const pickPdf: Documents["pick"] = async () => {
  const { assets } = await getDocumentAsync({ type: "application/pdf", copyToCacheDirectory: true });
  const file = assets?.[0];
  return file && { name: file.name, uri: file.uri };
};
