/*
 * Defines the reader's screen: how its model and delegate are made, what happens as it comes and
 * goes, and which view fills it. The lifecycle hooks hand everything to the delegate, which
 * changes the model; the view observes the model and shows the edit box, the reader, a loading
 * view or an explanation below the header. Time is counted between appearing and disappearing,
 * while the text is loaded once, on mounting.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { columnWidths } from "@/core/theme/measures";
import { reportFailure } from "@/core/utils/reportFailure";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { DefaultTextInput } from "@/ui-framework/controls/DefaultTextInput";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { ClipboardReader } from "./ClipboardReader";
import { ClipboardReaderScreenDelegate } from "./ClipboardReaderScreenDelegate";
import { createReaderParts } from "./createReaderParts";
import { ClipboardExplainPopup } from "./explain/ClipboardExplainPopup";
import { HeaderBar } from "./HeaderBar";
import { ObservableClipboardReaderScreen } from "./ObservableClipboardReaderScreen";
import type { ReaderProps } from "./ReaderProps";
import { textReaderStrings } from "./textReaderStrings";

/** A text of the learner's own, to be read, looked up and listened to. */
export const ClipboardReaderScreenContainer = defineScreen({
  name: ScreenName.CLIP_BOARD_READER_SCREEN,
  kind: "sheet",
  options: { popGesture: false },
  model: () => new ObservableClipboardReaderScreen(),
  // The parts and the delegate get the same screen, so they all work on one model. The source
  // passed to the screen decides which parts are made.
  delegate: (screen) =>
    new ClipboardReaderScreenDelegate(screen, createReaderParts(screen, screen.passedProps.source)),
  onMount: ({ screenDelegate, passedProps }) => {
    // Mounting does not wait for the text. A failure is reported here, as no one else holds the
    // promise.
    screenDelegate.init(passedProps).catch((failure) => reportFailure(failure, "reader"));
  },
  onAppear: ({ screenDelegate }) => screenDelegate.startTime(),
  // Does more than stop the clock: it also keeps the reading place and stops reading aloud, so
  // this happens whenever the screen is covered, not just when it closes.
  onDisappear: ({ screenDelegate }) => screenDelegate.stopTime(),
  // Silences reading aloud and the sound of the look-up.
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  onBack: ({ screenDelegate }) => {
    // Closes one thing at a time. With the settings open over a selected word, the first call
    // closes the settings, the second the selection, and the third leaves the reader.
    screenDelegate.back();
    return true;
  },
  // The order of the conditions matters. Editing is compared with null, so a page emptied to ""
  // keeps its edit box. An existing text goes before isOpening, so it stays visible while another
  // is opened.
  view: ({ observableScreen, screenDelegate }) => {
    const { textDelegate } = screenDelegate.parts;
    const props = { observableScreen, screenDelegate };
    return (
      <Screen testID="CLIP_BOARD_READER_SCREEN" observableScreen={observableScreen} useSafeAreaView>
        <HeaderBar {...props} />
        {observableScreen.editText !== null ? (
          <EditBox {...props} />
        ) : observableScreen.hasText ? (
          <ClipboardReader {...props} />
        ) : observableScreen.isOpening ? (
          <LoadingView />
        ) : (
          <Explanation paste={() => void textDelegate.paste()} />
        )}
      </Screen>
    );
  },
});

/** Stands in the reader's place while a page is edited. */
const EditBox = observer(function EditBox({ observableScreen, screenDelegate }: ReaderProps) {
  const { text } = usePalette();
  // Taken from the reader's layout, so that the text has the same size while it is edited.
  const { fontSize, lineHeight } = observableScreen.layout;
  return (
    <View style={styles.edit}>
      <DefaultTextInput
        testID="EDIT_TEXT_INPUT"
        aria-label={textReaderStrings.edit}
        multiline
        autoFocus
        textAlignVertical="top"
        value={observableScreen.editText ?? ""}
        onChangeText={screenDelegate.parts.textDelegate.onEditText}
        style={[styles.input, { color: text, fontSize, lineHeight }]}
      />
    </View>
  );
});

/** Stands in the reader's place while there is nothing to read, with the way to a text. */
function Explanation({ paste }: { paste(): void }) {
  // Reads no observable, and so needs no observer around it; paste is handed in by the view.
  const { note } = usePalette();
  return (
    <ScrollView testID="EXPLAIN_READER" contentContainerStyle={styles.explanation}>
      <ClipboardExplainPopup />
      <DefaultText kind="note" style={[styles.note, { color: note }]}>
        {textReaderStrings.explainCopy}
      </DefaultText>
      <Button
        testID="PASTE_TEXT_BTN"
        size={ButtonSize.LARGE}
        icon="clipboard"
        text={textReaderStrings.paste}
        onPress={paste}
      />
    </ScrollView>
  );
}

/**
 * The explanation uses flexGrow instead of flex: short content is centred in the full height, and
 * long content can grow past it and scroll.
 */
const styles = StyleSheet.create({
  edit: { flex: 1, alignItems: "center" },
  input: { flex: 1, width: "100%", maxWidth: columnWidths.reading, padding: 16 },
  explanation: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 32 },
  note: { maxWidth: 320, textAlign: "center" },
});
