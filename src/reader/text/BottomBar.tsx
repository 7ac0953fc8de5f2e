/*
 * Chooses the tools in the bar under the text from the reader's state. Searching shows the steps
 * through the results, a selection shows the word steps, and otherwise the tools depend on whether
 * the text is being read aloud. The components hold no state of their own: they read the
 * observable screen and pass presses straight to the delegates, whose changes to the model then
 * choose the next set of tools.
 */
import { observer } from "mobx-react-lite";
import type { PropsWithChildren } from "react";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { PlayButton } from "../shared/bar/PlayButton";
import { ReaderBar } from "../shared/bar/ReaderBar";
import { ReadingTools } from "../shared/bar/ReadingTools";
import { WordSteps } from "../shared/bar/WordSteps";
import { ClipboardReaderState } from "./ObservableClipboardReaderScreen";
import type { ReaderProps } from "./ReaderProps";
import { SwitchOption } from "./SwitchOption";
import { textReaderStrings } from "./textReaderStrings";

/** What the thumb reaches: reading aloud, the marked words, the found places, and the text itself. */
export const BottomBar = observer(function BottomBar(props: ReaderProps) {
  const { observableScreen } = props;
  // The state is tested before isReadAudio: a word selected during reading aloud brings the word
  // steps, not the reading tools.
  const { readerState, isReadAudio } = observableScreen;
  // While the text is edited there is no bar at all.
  if (readerState === ClipboardReaderState.EDIT_STATE) return null;
  const { selectionDelegate, readAloudDelegate } = props.screenDelegate.parts;
  // One element for the three sets of tools that take it as a child, so that play looks and acts
  // the same in each. The search steps go without it.
  const playButton = <PlayButton isReadAudio={isReadAudio} onPress={readAloudDelegate.readPage} />;
  return (
    <ReaderBar>
      {readerState === ClipboardReaderState.SEARCH_STATE ? (
        <SearchSteps {...props} />
      ) : readerState === ClipboardReaderState.SELECT_STATE ? (
        <WordSteps onStep={selectionDelegate.changeEachWord} onResize={selectionDelegate.selectMultipleWord}>
          {playButton}
          <IconButton
            testID="TRANSLATE_SENTENCE"
            icon="align-left"
            label={textReaderStrings.sentence}
            onPress={selectionDelegate.clickTranslateParagraph}
          />
        </WordSteps>
      ) : isReadAudio ? (
        <ReadingTools {...props}>{playButton}</ReadingTools>
      ) : (
        <TextTools {...props}>{playButton}</TextTools>
      )}
    </ReaderBar>
  );
});

/**
 * The tools for a text at rest. The play button comes in as children and stands between the
 * buttons for other texts and those for editing and settings.
 */
const TextTools = observer(function TextTools(props: PropsWithChildren<ReaderProps>) {
  const { observableScreen, screenDelegate } = props;
  // A text from the web gets no buttons for the copied texts. For others, the way back to the
  // current text is disabled as long as there is no originalSource.
  const { originalSource, source } = observableScreen;
  // What changes the text goes to one delegate, and scrolling mode and settings to the other.
  const { textDelegate, settingsDelegate } = screenDelegate.parts;
  return (
    <>
      <SwitchOption
        testID="SCROLLING_SWITCH"
        text={strings.scrollingMode}
        shortText={textReaderStrings.scrolling}
        isSelected={observableScreen.layout.scrollingMode}
        onSelect={settingsDelegate.toggleScrollingMode}
      />
      {source.fromWeb ? null : (
        <>
          <IconButton
            testID="CURRENT_TEXT_BTN"
            icon="rotate-ccw"
            label={textReaderStrings.currentText}
            disabled={!originalSource}
            onPress={textDelegate.backToCurrentClipBoard}
          />
          <IconButton
            testID="EARLIER_TEXTS_BTN"
            icon="clock"
            label={textReaderStrings.earlierTexts}
            onPress={textDelegate.goToClipBoardHistory}
          />
        </>
      )}
      {props.children}
      <IconButton
        testID="EDIT_TEXT_BTN"
        icon="edit-2"
        label={textReaderStrings.edit}
        onPress={textDelegate.goToEdit}
      />
      <IconButton
        testID="READER_SETTINGS_BTN"
        icon="sliders"
        label={strings.settings}
        onPress={settingsDelegate.gotToSetting}
      />
    </>
  );
});

/**
 * Shows which result is current, with a button to either side of it. The delegate moves the index;
 * this just reads it back.
 */
const SearchSteps = observer(function SearchSteps({ observableScreen, screenDelegate }: ReaderProps) {
  const { secondaryText } = usePalette();
  // indexSearch counts from 0, so the first result has nothing before it and disables the left
  // button.
  const { indexSearch, searchResult } = observableScreen;
  const { goToPrevSearchIndex, goToNextSearchIndex } = screenDelegate.parts.searchDelegate;
  // The place as people count it. With 3 results, index 0 shows 1 of 3 and index 2 shows 3 of 3,
  // where the right button is disabled since 3 >= 3. With no results it is 0 of 0, which disables
  // that button too.
  const place = searchResult.length > 0 ? indexSearch + 1 : 0;
  const { search_bottom_result, of_bottom_result } = strings;
  return (
    <>
      <IconButton
        testID="PREVIOUS_RESULT"
        icon="chevron-left"
        label={textReaderStrings.previousResult}
        disabled={indexSearch === 0}
        onPress={goToPrevSearchIndex}
      />
      <DefaultText testID="RESULT_POSITION" kind="label" style={{ color: secondaryText }}>
        {`${search_bottom_result} ${place} ${of_bottom_result} ${searchResult.length}`}
      </DefaultText>
      <IconButton
        testID="NEXT_RESULT"
        icon="chevron-right"
        label={textReaderStrings.nextResult}
        disabled={place >= searchResult.length}
        onPress={goToNextSearchIndex}
      />
    </>
  );
});
