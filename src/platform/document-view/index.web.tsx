/*
 * Runs the viewer directly in the page, without a web view.
 */
import { loadDocument } from "../documents/loadDocument";
import type { DocumentViewProps, DocumentViewType } from "./types";
import { Viewer } from "./viewer/Viewer";

export const DocumentView = function DocumentView({ path, ...props }: DocumentViewProps) {
  // Library and document load side by side; if either fails, the load rejects.
  return <Viewer {...props} load={() => Promise.all([import("../documents/pdf"), loadDocument(path)])} />;
} satisfies DocumentViewType;
