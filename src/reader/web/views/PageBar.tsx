/*
 * Fills the bar below the page with one of three sets of tools: word steps while the lookup popup
 * has args, reading tools while the page is read aloud, and page tools otherwise. The same play
 * button is passed to whichever set is shown, so reading can be started or stopped from each of
 * them. The choice rests on observable values, so the bar changes by itself.
 */
import { observer } from "mobx-react-lite";
import type { PropsWithChildren } from "react";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { PlayButton } from "../../shared/bar/PlayButton";
import { ReaderBar } from "../../shared/bar/ReaderBar";
import { ReadingTools } from "../../shared/bar/ReadingTools";
import { WordSteps } from "../../shared/bar/WordSteps";
import { webReaderStrings } from "../webReaderStrings";
import type { WebReaderProps } from "./WebReaderProps";

/** What the thumb reaches: the pages before and after, reading aloud, and the marked words. */
export const PageBar = observer(function PageBar(props: WebReaderProps) {
  const { observableScreen } = props;
  const { popup, isReadAudio, state } = observableScreen;
  const { lookupDelegate, readAloudDelegate } = props.screenDelegate.parts;
  // Made before the choice below, so that its rules are the same in each set of tools: it can be
  // pressed only while state is "shown".
  const playButton = (
    <PlayButton
      isReadAudio={isReadAudio}
      disabled={state !== "shown"}
      onPress={readAloudDelegate.playAudio}
    />
  );
  // The order of the checks matters: when a popup is open during reading, the word steps win over
  // the reading tools. Both callbacks of WordSteps get the direction as a boolean, and true leads
  // to the call for the next word.
  return (
    <ReaderBar>
      {popup.args ? (
        <WordSteps
          onStep={(isForward) => (isForward ? lookupDelegate.clickNext() : lookupDelegate.clickPrev())}
          onResize={(isForward) =>
            isForward ? lookupDelegate.clickSelectNext() : lookupDelegate.clickSelectPrev()
          }
        >
          {playButton}
        </WordSteps>
      ) : isReadAudio ? (
        <ReadingTools {...props}>{playButton}</ReadingTools>
      ) : (
        <PageTools {...props}>{playButton}</PageTools>
      )}
    </ReaderBar>
  );
});

/**
 * An observer of its own: canGoBack, canGoForward and disable are read here and not in PageBar, so
 * a change of them redraws only these tools.
 */
const PageTools = observer(function PageTools(props: PropsWithChildren<WebReaderProps>) {
  const { observableScreen, screenDelegate, children } = props;
  const { canGoBack, canGoForward, disable, state } = observableScreen;
  const { menuDelegate, articleDelegate } = screenDelegate.parts;
  // The children, here the play button, sit in the middle, between the page arrows and the other
  // two tools. Opening as text needs a shown page, while the lookup mode can be switched in any
  // state; its book is closed when disable is true.
  return (
    <>
      <IconButton
        testID="PREVIOUS_PAGE"
        icon="arrow-left"
        label={webReaderStrings.previousPage}
        disabled={!canGoBack}
        onPress={screenDelegate.backBrowser}
      />
      <IconButton
        testID="NEXT_PAGE"
        icon="arrow-right"
        label={webReaderStrings.nextPage}
        disabled={!canGoForward}
        onPress={screenDelegate.forwardBrowser}
      />
      {children}
      <IconButton
        testID="LOOKUP_MODE_BTN"
        icon={disable ? "book" : "book-open"}
        label={webReaderStrings.lookupMode}
        onPress={menuDelegate.lookup}
      />
      <IconButton
        testID="AS_TEXT_BTN"
        icon="align-left"
        label={webReaderStrings.asText}
        disabled={state !== "shown"}
        onPress={articleDelegate.openAsText}
      />
    </>
  );
});
