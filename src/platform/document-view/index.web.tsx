import { files } from "../files/index.web";
import type { DocumentViewProps, DocumentViewType } from "./types";
import { Viewer } from "./viewer/Viewer";

export const DocumentView = function DocumentView({ path, ...props }: DocumentViewProps) {
  return <Viewer {...props} load={() => Promise.all([import("../documents/pdf"), files.readBytes(path)])} />;
} satisfies DocumentViewType;
