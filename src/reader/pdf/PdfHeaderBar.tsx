/*
 * Shows the document's title until its page count is known, and from then on a bar for seeking
 * pages.
 */
import { observer } from "mobx-react-lite";
import { HeaderFrame } from "../text/HeaderFrame";
import { PageSeekBar } from "../text/pages/PageSeekBar";
import type { ReaderProps } from "../text/ReaderProps";
import type { ObservablePdfReaderScreen } from "./ObservablePdfReaderScreen";
import type { PdfReaderScreenDelegate } from "./PdfReaderScreenDelegate";

/** Where the learner is among the document's own pages. */
export const PdfHeaderBar = observer(function PdfHeaderBar(
  props: ReaderProps<ObservablePdfReaderScreen, PdfReaderScreenDelegate>,
) {
  const { observableScreen, screenDelegate } = props;
  const { page, totalPage } = observableScreen;
  if (totalPage === 0) return <HeaderFrame {...props} title={screenDelegate.title} />;
  // The bar counts from 0 and the document from 1: page 1 goes in as 0, and index 4 comes back as
  // page 5.
  return (
    <HeaderFrame {...props}>
      <PageSeekBar
        page={page - 1}
        total={totalPage}
        goToPage={(index) => screenDelegate.goToPage(index + 1)}
      />
    </HeaderFrame>
  );
});
