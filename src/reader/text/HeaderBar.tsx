/*
 * Picks the contents of the reader's top bar from the model, testing the cases in a fixed order:
 * no text, editing, searching, and last the bar with the page slider. In that last case the tools
 * beside the slider depend on whether words are selected. Each view is a MobX observer, so it is
 * drawn again when the observables it has read change, and the buttons pass their presses on to
 * the delegates in `screenDelegate.parts`.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { strings } from "@/core/strings/strings";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { SearchField } from "@/ui-framework/controls/SearchField";
import { BarButton } from "@/ui-framework/top-bar/BarButton";
import { LookUpSwitch } from "../shared/bar/LookUpSwitch";
import { SpeedButton } from "../shared/speed/SpeedButton";
import { HeaderFrame } from "./HeaderFrame";
import { ClipboardReaderState } from "./ObservableClipboardReaderScreen";
import { PageSeekBar } from "./pages/PageSeekBar";
import type { ReaderProps } from "./ReaderProps";
import { textReaderStrings } from "./textReaderStrings";

/** Where the learner is in the text, with what can be done with all of it. */
export const HeaderBar = observer(function HeaderBar(props: ReaderProps) {
  const { observableScreen, screenDelegate } = props;
  const { readerState, hasText, layout } = observableScreen;
  const { textDelegate, pagesDelegate } = screenDelegate.parts;
  // This goes before the tests of the state, so a text of nothing but white space gets the plain
  // title whatever the state is.
  if (!hasText) return <HeaderFrame {...props} title={strings.clipBoard} />;
  if (readerState === ClipboardReaderState.EDIT_STATE)
    return (
      <HeaderFrame {...props} title={textReaderStrings.edit}>
        <BarButton testID="SAVE_EDIT_BTN" text={strings.save} onPress={textDelegate.saveEdit} />
      </HeaderFrame>
    );
  // No title is passed here, so `HeaderFrame` puts the field into its row of tools instead of at
  // the right of a title.
  if (readerState === ClipboardReaderState.SEARCH_STATE)
    return (
      <HeaderFrame {...props}>
        <TextSearch {...props} />
      </HeaderFrame>
    );
  // Two states are left here. While the text is read aloud, `readerState` is NORMAL_STATE even
  // with a selection, so `TextActions` stays in the bar then.
  return (
    <HeaderFrame {...props}>
      <PageSeekBar
        page={layout.page}
        total={layout.textPagination.length}
        goToPage={pagesDelegate.goToPage}
      />
      {readerState === ClipboardReaderState.SELECT_STATE ? (
        <>
          <LookUpSwitch {...props} />
          <SpeedButton {...props} />
        </>
      ) : (
        <TextActions {...props} />
      )}
    </HeaderFrame>
  );
});

const TextActions = observer(function TextActions({ observableScreen, screenDelegate }: ReaderProps) {
  // `isSaved` compares the shown text with the saved record. Saving therefore disables the button,
  // and an edit that changes the text enables it again.
  const { isSaved } = observableScreen;
  const { textDelegate, searchDelegate } = screenDelegate.parts;
  return (
    <>
      <BarButton
        testID="SAVE_TEXT_BTN"
        icon={isSaved ? "check" : "bookmark"}
        label={isSaved ? strings.savedClipboard : textReaderStrings.saveText}
        disabled={isSaved}
        onPress={textDelegate.saveClipBoard}
      />
      <BarButton
        testID="SEARCH_TEXT_BTN"
        icon="search"
        label={textReaderStrings.search}
        onPress={searchDelegate.goToSearch}
      />
    </>
  );
});

const TextSearch = observer(function TextSearch({ observableScreen, screenDelegate }: ReaderProps) {
  const { searchDelegate } = screenDelegate.parts;
  // The field asks for focus only while the search is empty; drawn with words already in it, it
  // does not. Clearing goes through `searchWord` as typing does, so the delegate hears of both in
  // the same way.
  const { textSearch } = observableScreen;
  return (
    <SearchField
      testID="SEARCH_INPUT"
      label={textReaderStrings.search}
      value={textSearch}
      autoFocus={textSearch === ""}
      onChangeText={searchDelegate.searchWord}
      right={
        textSearch ? (
          <IconButton
            icon="x"
            label={textReaderStrings.clearSearch}
            onPress={() => searchDelegate.searchWord("")}
          />
        ) : null
      }
      style={styles.search}
    />
  );
});

const styles = StyleSheet.create({
  search: { flex: 1, marginRight: 10 },
});
