/*
 * Fills the empty reader with the explanation, a note on copying and a button that calls `paste`.
 * What pasting does is left to the owner.
 */
import { ScrollView, StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { textReaderStrings } from "../textReaderStrings";
import { ClipboardExplainPopup } from "./ClipboardExplainPopup";

interface Props {
  paste(): void;
}

/** Stands in the reader's place while there is nothing to read, with the way to a text. */
export function ExplainReaderScreen({ paste }: Props) {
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

/**
 * `flexGrow` makes the content at least as high as the scroll view, so a short page is centred; a
 * taller one grows past it and scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 32 },
  note: { maxWidth: 320, textAlign: "center" },
});
