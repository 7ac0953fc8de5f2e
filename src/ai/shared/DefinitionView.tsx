import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { SoundIcon } from "@/dictionary/views/SoundIcon";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { copyText } from "@/ui-framework/utils/copyText";
import { aiStrings } from "../aiStrings";

interface Props {
  theme: Theme;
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
export function DefinitionView({ theme, label, text, isSpeaking, speakText, children }: Props) {
  return (
    <View style={styles.head}>
      <DefaultText kind="label" role="heading" style={[styles.label, { color: getPalette(theme).note }]}>
        {label || strings.Definition}
      </DefaultText>
      {text ? (
        <>
          <SoundIcon theme={theme} isActive={isSpeaking} onPress={speakText} />
          <IconButton theme={theme} icon="copy" label={aiStrings.copy} onPress={() => copyText(text)} />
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
