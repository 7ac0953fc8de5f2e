"use dom";

import type { DOMProps } from "expo/dom";
import type { DocumentSource } from "../documents/DocumentSource";
import * as pdf from "../documents/pdf";
import { readSource } from "../documents/readSource";
import type { DocumentEvents, DocumentState } from "./types";
import { Viewer } from "./viewer/Viewer";

interface Props extends DocumentEvents, DocumentState, DocumentSource {
  dom?: DOMProps;
}

/** Runs in a web view: Expo bundles this file as a page of its own, which comes with the app. */
export default function DocumentPage({ dom: _, ...props }: Props) {
  return <Viewer {...props} load={async () => [pdf, await readSource(props)]} />;
}
