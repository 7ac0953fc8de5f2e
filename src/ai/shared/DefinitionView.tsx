import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { SoundIcon } from "@/dictionary/views/SoundIcon";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { copyText } from "@/ui-framework/utils/copyText";
import { aiStrings } from "../aiStrings";

interface Props {
  /** The name of the block, "Definition" when not given. */
  label?: string;
  /** What is heard and copied. */
  text: string;
  isSpeaking: boolean;
  speakText(): void;
  /** Controls at the end. */
  children?: ReactNode;
}

/** The head of a block of text: its name, and what can be done with the text. */
export function DefinitionView({ label, text, isSpeaking, speakText, children }: Props) {
  const { note } = usePalette();
  return (
    <View style={styles.head}>
      <DefaultText kind="label" role="heading" style={[styles.label, { color: note }]}>
        {label || strings.Definition}
      </DefaultText>
      {text ? (
        <>
          <SoundIcon isActive={isSpeaking} onPress={speakText} />
          <IconButton icon="copy" label={aiStrings.copy} onPress={() => copyText(text)} />
        </>
      ) : null}
      <View style={styles.end}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    minHeight: 48,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: 4,
    paddingVertical: 4,
  },
  label: { flexShrink: 1, marginRight: 4 },
  end: { flexGrow: 1, alignItems: "flex-end" },
});
