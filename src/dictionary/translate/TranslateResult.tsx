import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Theme } from "@/core/enums/Theme";
import { StateView } from "@/ui-framework/controls/StateView";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { dictionaryStrings } from "../dictionaryStrings";
import { Dictionary } from "../sheet/Dictionary";
import { LookupText } from "../views/LookupText";
import { MeaningRow } from "../views/MeaningRow";
import { SpokenText } from "../views/SpokenText";
import type { ObservableTranslateLightBox } from "./ObservableTranslateLightBox";
import type { TranslateLightBoxDelegate } from "./TranslateLightBoxDelegate";

interface Props {
  theme: Theme;
  observableScreen: ObservableTranslateLightBox;
  screenDelegate: TranslateLightBoxDelegate;
}

/** For a word all that the dictionary has; for a sentence its translation. */
export const TranslateResult = observer(function TranslateResult(props: Props) {
  const { theme, observableScreen, screenDelegate } = props;
  const { dictionaryState, familyState, translateFullListState } = observableScreen;
  const { translates, translateState } = translateFullListState;
  const { text: color } = getPalette(theme);
  if (translateState === ActivityState.ERROR && !dictionaryState.dictionary)
    return (
      <StateView
        theme={theme}
        kind="error"
        text={dictionaryStrings.failedWord}
        onAction={() => screenDelegate.submit()}
      />
    );
  if (!translates)
    return (
      <StateView
        theme={theme}
        kind={translateState === ActivityState.ACTIVE ? "loading" : "empty"}
        text={translateState === ActivityState.ACTIVE ? undefined : dictionaryStrings.translateHint}
      />
    );
  const { originText, text, source } = translates;
  if (!text) return <StateView theme={theme} kind="empty" text={dictionaryStrings.unknownWord} />;
  if (dictionaryState.dictionary || source.definitions.length > 0)
    return (
      <Dictionary
        key={originText}
        theme={theme}
        text={originText}
        translateScreen={observableScreen}
        dictionaryState={dictionaryState}
        familyState={familyState}
        actions={screenDelegate}
      />
    );
  const [from, to] = screenDelegate.languages;
  const { speakText } = screenDelegate;
  return (
    <ScrollView contentContainerStyle={styles.passage}>
      <View style={styles.line}>
        <View style={styles.text}>
          <LookupText text={originText} style={{ color }} />
        </View>
        <SpokenText theme={theme} text={originText} languageCode={from} speakText={speakText} />
      </View>
      <MeaningRow
        theme={theme}
        text={text}
        isAdded={screenDelegate.checkAdded(originText, text)}
        add={() => screenDelegate.addWord(text)}
      />
      <SpokenText theme={theme} text={text} languageCode={to} speakText={speakText} />
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  passage: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  line: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  text: { flex: 1, paddingTop: 6 },
});
