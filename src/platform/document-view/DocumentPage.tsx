"use dom";

import type { DOMProps } from "expo/dom";
import * as pdfjs from "pdfjs-serverless";
import type { DocumentEvents, DocumentState } from "./types";
import { Viewer } from "./viewer/Viewer";

interface Props extends DocumentEvents, DocumentState {
  dom?: DOMProps;
  readBase64(): Promise<string>;
}

function toBytes(base64: string): Uint8Array {
  const characters = atob(base64);
  const bytes = new Uint8Array(characters.length);
  for (let index = 0; index < bytes.length; index++) bytes[index] = characters.charCodeAt(index);
  return bytes;
}

/** Runs in a web view: Expo bundles this file as a page of its own, which comes with the app. */
export default function DocumentPage({ readBase64, dom: _, ...props }: Props) {
  return <Viewer {...props} load={async () => [pdfjs, toBytes(await readBase64())]} />;
}
