import { createSource } from "../documents/createSource";
import DocumentPage from "./DocumentPage";
import type { DocumentViewProps, DocumentViewType } from "./types";

const WEB_VIEW = {
  // The one that the app shows all other pages in.
  useExpoDOMWebView: false,
  style: { flex: 1 },
  // The viewer scrolls and zooms by itself.
  bounces: false,
  setBuiltInZoomControls: false,
  contentInsetAdjustmentBehavior: "never",
  // The hidden text must lie exactly over the drawn one, whatever size the learner's texts have.
  textZoom: 100,
} as const;

/** The systems' own PDF views don't tell which word was touched, so phones use the browser's viewer too. */
export const DocumentView = function DocumentView({ path, ...props }: DocumentViewProps) {
  return <DocumentPage {...props} dom={WEB_VIEW} {...createSource(path)} />;
} satisfies DocumentViewType;
