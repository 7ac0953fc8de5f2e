import { ScrollView, StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { Theme } from "@/core/enums/Theme";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { textReaderStrings } from "../textReaderStrings";
import { ClipboardExplainPopup } from "./ClipboardExplainPopup";

interface Props {
  theme: Theme;
  paste(): void;
}

/** Stands in the reader's place while there is nothing to read, with the way to a text. */
export function ExplainReaderScreen({ theme, paste }: Props) {
  return (
    <ScrollView testID="EXPLAIN_READER" contentContainerStyle={styles.page}>
      <ClipboardExplainPopup theme={theme} />
      <DefaultText kind="note" style={[styles.note, { color: getPalette(theme).note }]}>
        {textReaderStrings.explainCopy}
      </DefaultText>
      <Button
        testID="PASTE_TEXT_BTN"
        theme={theme}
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
