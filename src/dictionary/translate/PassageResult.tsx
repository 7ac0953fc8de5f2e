import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import type { ObservableTranslateFull } from "@/state/dictionary/ObservableTranslateFull";
import { Button } from "@/ui-framework/controls/Button";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { dictionaryStrings } from "../dictionaryStrings";
import { LookupText } from "../views/LookupText";
import { SpokenText } from "../views/SpokenText";
import { WordBookBar } from "../views/WordBookBar";
import type { ObservableTranslateLightBox } from "./ObservableTranslateLightBox";
import type { TranslateLightBoxDelegate } from "./TranslateLightBoxDelegate";

interface Props {
  theme: Theme;
  observableScreen: ObservableTranslateLightBox;
  screenDelegate: TranslateLightBoxDelegate;
  translates: ObservableTranslateFull;
}

/** A sentence and its translation, each to be heard; both can go into the word book. */
export const PassageResult = observer(function PassageResult(props: Props) {
  const { theme, observableScreen, screenDelegate, translates } = props;
  const { originText, text } = translates;
  const { wbSelected } = observableScreen.activeBook;
  const [isSaving, setIsSaving] = useState(false);
  const [from, to] = screenDelegate.languages;
  const { text: color, secondaryText } = getPalette(theme);
  const isAdded = screenDelegate.checkAdded(originText, text);
  const add = () => {
    setIsSaving(true);
    void screenDelegate.addWord(text).finally(() => setIsSaving(false));
  };
  const line = (content: string, languageCode: string, lineColor: string) => (
    <View style={styles.line}>
      <View style={styles.text}>
        <LookupText text={content} style={{ color: lineColor }} />
      </View>
      <SpokenText
        theme={theme}
        text={content}
        languageCode={languageCode}
        speakText={screenDelegate.speakText}
      />
    </View>
  );
  return (
    <ScrollView testID="TRANSLATED_PASSAGE" contentContainerStyle={styles.passage}>
      {line(originText, from, color)}
      {line(text, to, secondaryText)}
      <View style={styles.end}>
        <WordBookBar
          wbSelected={wbSelected}
          color={secondaryText}
          onPress={screenDelegate.openSelectActiveBook}
        />
        <Button
          testID="ADD_WORD_BTN"
          theme={theme}
          kind={isAdded ? "tinted" : "solid"}
          icon={isAdded ? "check" : "plus"}
          text={isAdded ? dictionaryStrings.added : dictionaryStrings.addWord}
          disabled={!wbSelected}
          busy={isSaving}
          onPress={isAdded ? undefined : add}
        />
      </View>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  passage: { gap: 4, paddingHorizontal: 16, paddingBottom: 16 },
  line: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  text: { flex: 1, paddingTop: 6 },
  end: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    paddingTop: 8,
  },
});
