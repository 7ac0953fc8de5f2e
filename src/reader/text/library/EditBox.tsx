/*
 * Edits one page in a text box that is controlled by the model: typing goes to `onEditText`, and
 * `editText` comes back as the value. Nothing is saved from here.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { columnWidths } from "@/core/theme/measures";
import { DefaultTextInput } from "@/ui-framework/controls/DefaultTextInput";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ReaderProps } from "../ReaderProps";
import { textReaderStrings } from "../textReaderStrings";

/** Stands in the reader's place while a page is edited. */
export const EditBox = observer(function EditBox({ observableScreen, screenDelegate }: ReaderProps) {
  const { text } = usePalette();
  // Taken from the layout of the pages, so the words are as large in the box as they are when
  // read.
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

/**
 * The box takes the full width up to the reading column, and is centred on wider screens.
 */
const styles = StyleSheet.create({
  edit: { flex: 1, alignItems: "center" },
  input: { flex: 1, width: "100%", maxWidth: columnWidths.reading, padding: 16 },
});
