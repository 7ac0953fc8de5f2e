"use dom";

import type { DOMProps } from "expo/dom";
import { fromBase64 } from "../documents/fromBase64";
import * as pdf from "../documents/pdf";
import type { DocumentEvents, DocumentState } from "./types";
import { Viewer } from "./viewer/Viewer";

interface Props extends DocumentEvents, DocumentState {
  dom?: DOMProps;
  readBase64(): Promise<string>;
}

/** Runs in a web view: Expo bundles this file as a page of its own, which comes with the app. */
export default function DocumentPage({ readBase64, dom: _, ...props }: Props) {
  return <Viewer {...props} load={async () => [pdf, fromBase64(await readBase64())]} />;
}
