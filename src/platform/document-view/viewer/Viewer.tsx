/*
 * Loads the document once after mounting, opens it with the PDF library and gives the frame to a
 * `PageColumn`, which works on the element outside React. Later changes of `jump` and `mark` reach
 * that column through effects of their own. One abort signal, fired on unmounting, ends whatever
 * of this still goes on.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { LoadedDocument } from "../../documents/pdf";
import type { DocumentEvents, DocumentState } from "../types";
import { PageColumn } from "./PageColumn";

import { viewerCss } from "./viewerCss";

type Pdf = typeof import("../../documents/pdf");

interface Props extends DocumentEvents, DocumentState {
  load(): Promise<[Pdf, LoadedDocument]>;
}

/** The document in a browser's page. It fills its parent. */
export function Viewer(props: Props) {
  const frame = useRef<HTMLDivElement>(null);
  const [column, setColumn] = useState<PageColumn>();
  const getProps = useEffectEvent(() => props);

  useEffect(() => {
    const closing = new AbortController();
    const { signal } = closing;
    const open = async () => {
      const [library, source] = await getProps().load();
      if (signal.aborted) return;
      const loading = library.openDocument(source);
      // Set before the wait below, so that unmounting while the document still opens destroys it
      // too.
      signal.addEventListener("abort", () => void loading.destroy());
      const pdf = await loading.promise;
      const { width, height } = (await pdf.getPage(1)).getViewport({ scale: 1 });
      if (signal.aborted || !frame.current) return;
      setColumn(new PageColumn(frame.current, { library, pdf, ratio: width / height }, getProps, signal));
      getProps().onLoad(pdf.numPages);
    };
    // Destroying a document that still opens can make `open` fail; after an abort nobody is told.
    open().catch((failure) => signal.aborted || getProps().onError(String(failure)));
    return () => closing.abort();
  }, []);

  // A web view gets new objects with every change, so only their values tell what has changed.
  const { page, count } = props.jump;
  // `count` lets the same page be asked for twice. A jump from before the column existed is made
  // once it is set.
  useEffect(() => {
    if (count > 0) column?.goToPage(page);
  }, [column, page, count]);
  const { page: markedPage, start = 0, end = 0 } = props.mark ?? {};
  useEffect(() => {
    column?.setMark(markedPage === undefined ? null : { page: markedPage, start, end });
  }, [column, markedPage, start, end]);

  return (
    <>
      <style>{viewerCss}</style>
      <div ref={frame} className="pdf-frame" data-testid="DOCUMENT_VIEW" />
    </>
  );
}
