/*
 * Lays out a looked-up passage as a scrolling page: the text, its translation, the bar for saving,
 * then an explanation and the learner's own definitions. The text, the translation and the actions
 * come in through the props, which are also passed on whole to the last two parts. Saving goes
 * through the same actions, with the translation as the definition.
 */
import { observer } from "mobx-react-lite";
import { type ComponentRef, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { AiExplanation } from "../explain/AiExplanation";
import type { DictionaryTabProps } from "../sheet/DictionaryTabProps";
import { OwnDefinitions } from "../sheet/OwnDefinitions";
import { AddWordButton } from "../views/AddWordButton";
import { LookupText } from "../views/LookupText";
import { TextAndSound } from "../views/TextAndSound";
import { TranslateWordbookBar } from "../views/TranslateWordbookBar";
import { LookupLanguagesContext } from "../views/useShowGlobalTrans";

interface Props extends DictionaryTabProps {
  translation: string;
}

/** A sentence and its translation, each to be heard; both can go into the word book. */
export const PassageResult = observer(function PassageResult(props: Props) {
  const { text, translation, translateScreen, actions } = props;
  // Held so that the own definitions can scroll this outer list to its end; the optional call does
  // nothing while no list is mounted.
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // Read while rendering inside an observer, so choosing another word book redraws the bar and the
  // add button. An empty name means that no book is chosen, and disables adding.
  const { selectedCategory } = translateScreen.activeBook;
  const [from, to] = actions.languages;
  const { text: color, secondaryText } = usePalette();
  // A plain function that returns elements, not a component, so it must not use hooks. The text
  // takes the width that the sound button leaves, and the language code goes to both, so that each
  // line is shown and spoken in its own language.
  const line = (content: string, languageCode: string, lineColor: string) => (
    <View style={styles.line}>
      <View style={styles.text}>
        <LookupText text={content} languageCode={languageCode} style={{ color: lineColor }} />
      </View>
      <TextAndSound text={content} languageCode={languageCode} speakText={actions.speakText} />
    </View>
  );
  return (
    <ScrollView
      ref={list}
      testID="TRANSLATED_PASSAGE"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.passage}
    >
      <LookupLanguagesContext value={actions.languages}>
        {line(text, from, color)}
        {line(translation, to, secondaryText)}
      </LookupLanguagesContext>
      <View style={styles.end}>
        <TranslateWordbookBar
          selectedCategory={selectedCategory}
          color={secondaryText}
          onPress={actions.openSelectActiveBook}
        />
        <AddWordButton
          isAdded={actions.checkAdded(text, translation)}
          disabled={!selectedCategory}
          add={() => actions.addWord({ definition: translation })}
        />
      </View>
      <AiExplanation {...props} />
      <OwnDefinitions {...props} scrollToEnd={() => list.current?.scrollToEnd()} listed={[translation]} />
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
