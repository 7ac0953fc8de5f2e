import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { columnWidths } from "@/core/theme/measures";
import { reportFailure } from "@/core/utils/reportFailure";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { DefaultTextInput } from "@/ui-framework/controls/DefaultTextInput";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { ClipboardReader } from "./ClipboardReader";
import { ClipboardReaderScreenDelegate } from "./ClipboardReaderScreenDelegate";
import { ClipboardReaderScreenFactory } from "./ClipboardReaderScreenFactory";
import { ClipboardExplainPopup } from "./explain/ClipboardExplainPopup";
import { HeaderBar } from "./HeaderBar";
import { ObservableClipboardReaderScreen } from "./ObservableClipboardReaderScreen";
import { ReaderFrame } from "./ReaderFrame";
import type { ReaderProps } from "./ReaderProps";
import { readerLifecycle } from "./readerLifecycle";
import type { TextReaderParams } from "./TextReaderParams";
import { textReaderStrings } from "./textReaderStrings";

/** Stands in the reader's place while a page is edited. */
const EditBox = observer(function EditBox({ observableScreen, screenDelegate }: ReaderProps) {
  const { text } = usePalette();
  const { fontSize, lineHeight } = observableScreen.layout;
  return (
    <View style={editBoxStyles.edit}>
      <DefaultTextInput
        testID="EDIT_TEXT_INPUT"
        aria-label={textReaderStrings.edit}
        multiline
        autoFocus
        textAlignVertical="top"
        value={observableScreen.editText ?? ""}
        onChangeText={screenDelegate.parts.textDelegate.onEditText}
        style={[editBoxStyles.input, { color: text, fontSize, lineHeight }]}
      />
    </View>
  );
});

const editBoxStyles = StyleSheet.create({
  edit: { flex: 1, alignItems: "center" },
  input: { flex: 1, width: "100%", maxWidth: columnWidths.reading, padding: 16 },
});

interface ExplainReaderScreenProps {
  paste(): void;
}

/** Stands in the reader's place while there is nothing to read, with the way to a text. */
function ExplainReaderScreen({ paste }: ExplainReaderScreenProps) {
  const { note } = usePalette();
  return (
    <ScrollView testID="EXPLAIN_READER" contentContainerStyle={styles.page}>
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

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 32 },
  note: { maxWidth: 320, textAlign: "center" },
});

type Props = OpenScreen<
  TextReaderParams,
  ObservableClipboardReaderScreen,
  ClipboardReaderScreenDelegate,
  ClipboardReaderScreenFactory<TextReaderParams>
>;

/** A text of the learner's own, to be read, looked up and listened to. */
const ClipboardReaderScreen = observer(function ClipboardReaderScreen({
  observableScreen,
  screenDelegate,
  navigatorDelegate,
}: Props) {
  const { textDelegate, settingsDelegate } = screenDelegate.parts;
  const { theme } = settingsDelegate;
  const props = { observableScreen, screenDelegate };
  return (
    <ReaderFrame testID="CLIP_BOARD_READER_SCREEN" {...{ theme, observableScreen, navigatorDelegate }}>
      <HeaderBar {...props} />
      {observableScreen.editText !== null ? (
        <EditBox {...props} />
      ) : observableScreen.hasText ? (
        <ClipboardReader {...props} />
      ) : observableScreen.isOpening ? (
        <LoadingView />
      ) : (
        <ExplainReaderScreen paste={() => void textDelegate.paste()} />
      )}
    </ReaderFrame>
  );
});

export const ClipboardReaderScreenContainer = defineScreen({
  name: ScreenName.CLIP_BOARD_READER_SCREEN,
  options: { popGesture: false },
  factory: ClipboardReaderScreenFactory<TextReaderParams>,
  model: () => new ObservableClipboardReaderScreen(),
  delegate: ({ screenFactory, observableScreen, passedProps }) =>
    new ClipboardReaderScreenDelegate(
      observableScreen,
      screenFactory.createParts(observableScreen, passedProps.source),
    ),
  view: ClipboardReaderScreen,
  onMount: ({ screenDelegate, passedProps }) => {
    screenDelegate.init(passedProps).catch((failure) => reportFailure(failure, "reader"));
  },
  ...readerLifecycle,
});
