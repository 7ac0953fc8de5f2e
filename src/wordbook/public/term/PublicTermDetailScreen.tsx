import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { getPageMargin } from "@/core/theme/measures";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { LeafBar } from "../../terms/views/LeafBar";
import { SpokenDefinitions } from "../../terms/views/SpokenDefinitions";
import { TermCard } from "../../terms/views/TermCard";
import { TermDetailPronunciation } from "../../terms/views/TermDetailPronunciation";
import { publicStrings } from "../publicStrings";
import type { PublicWordList } from "../words/openPublicTerm";
import type { LibraryLanguages } from "../words/toPublicVocabulary";
import type { ObservablePublicTermDetailScreen } from "./ObservablePublicTermDetailScreen";

interface Props {
  observableScreen: ObservablePublicTermDetailScreen;
  wordList: PublicWordList;
  speaker: TermSpeaker;
  languages: LibraryLanguages;
}

/** One word of the public library, and the button that takes it. */
export const PublicTermDetailScreen = observer(function PublicTermDetailScreen(props: Props) {
  const { observableScreen, wordList, speaker, languages } = props;
  const palette = usePalette();
  const { vocabulary, vocabularyList, indexVocabulary, screenLayout } = observableScreen;
  if (!vocabulary) return null;
  const definitionEn = vocabulary.explanations?.definitionEn;
  const leaf = (index: number) =>
    vocabularyList[index] &&
    (() =>
      runInAction(() => {
        observableScreen.indexVocabulary = index;
      }));
  return (
    <Screen
      testID="PUBLIC_VOCABULARY_DETAIL_SCREEN"
      observableScreen={observableScreen}
      style={{ backgroundColor: palette.page }}
    >
      <ScrollView
        // A new term is read from its top.
        key={vocabulary.vocabularyId}
        contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
      >
        <TermCard
          vocabulary={vocabulary}
          right={
            <TermDetailPronunciation
              speaker={speaker}
              speakKey={vocabulary.vocabularyId}
              onPress={() => speaker.speakTerm(vocabulary, languages.learning)}
            />
          }
        >
          {wordList.addedWords.has(vocabulary.vocabularyTerm) ? (
            <DefaultText kind="label" style={[styles.added, { color: palette.success }]}>
              {publicStrings.inBook}
            </DefaultText>
          ) : (
            <Button
              testID="ADD_VOCABULARY_BTN"
              size={ButtonSize.LARGE}
              icon="plus"
              text={publicStrings.addToBook}
              onPress={() => wordList.addVocabulary(vocabulary)}
            />
          )}
        </TermCard>
        <SpokenDefinitions
          screenLayout={screenLayout}
          definitions={vocabulary.definitions}
          term={vocabulary.vocabularyTerm}
          speaker={speaker}
          languageCode={languages.meaning}
        />
        {definitionEn && !vocabulary.definitions.some(({ plainMeaning }) => plainMeaning === definitionEn) ? (
          <Card style={styles.explanation}>
            <DefaultText style={{ flex: 1, color: palette.text }}>{definitionEn}</DefaultText>
            <TermDetailPronunciation
              speaker={speaker}
              speakKey={definitionEn}
              onPress={() => speaker.speakText(definitionEn, "en", definitionEn)}
            />
          </Card>
        ) : null}
      </ScrollView>
      {vocabularyList.length > 1 ? (
        <LeafBar showPrevious={leaf(indexVocabulary - 1)} showNext={leaf(indexVocabulary + 1)} />
      ) : null}
    </Screen>
  );
});

const styles = StyleSheet.create({
  content: { gap: 12, paddingVertical: 16 },
  explanation: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  added: { textAlign: "center", paddingVertical: 13 },
});
