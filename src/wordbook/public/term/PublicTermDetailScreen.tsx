import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { Theme } from "@/core/enums/Theme";
import { getPageMargin } from "@/core/theme/measures";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { SpeakerButton } from "../../terms/speech/SpeakerButton";
import type { TermSpeaker } from "../../terms/speech/TermSpeaker";
import { DefinitionCard } from "../../terms/views/DefinitionCard";
import { LeafBar } from "../../terms/views/LeafBar";
import { TermCard } from "../../terms/views/TermCard";
import { publicStrings } from "../publicStrings";
import type { PublicWordList } from "../words/openPublicTerm";
import type { LibraryLanguages } from "../words/toPublicVocabulary";
import type { ObservablePublicTermDetailScreen } from "./ObservablePublicTermDetailScreen";

interface Props {
  theme: Theme;
  observableScreen: ObservablePublicTermDetailScreen;
  wordList: PublicWordList;
  speaker: TermSpeaker | undefined;
  languages: LibraryLanguages;
}

/** One word of the public library, and the button that takes it. */
export const PublicTermDetailScreen = observer(function PublicTermDetailScreen(props: Props) {
  const { theme, observableScreen, wordList, speaker, languages } = props;
  const { vocabulary, vocabularyList, indexVocabulary, screenLayout } = observableScreen;
  if (!vocabulary) return null;
  const isAdded = wordList.addedWords.hasVocabulary(vocabulary);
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
      style={{ backgroundColor: getPalette(theme).page }}
    >
      <ScrollView
        // A new term is read from its top.
        key={vocabulary.vocabularyId}
        contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
      >
        <TermCard
          theme={theme}
          screenLayout={screenLayout}
          vocabulary={vocabulary}
          right={
            <SpeakerButton
              theme={theme}
              speaker={speaker}
              speakKey={vocabulary.vocabularyId}
              onPress={(speaks) => speaks.speakTerm(vocabulary, languages.learning)}
            />
          }
        >
          <Button
            testID="ADD_VOCABULARY_BTN"
            theme={theme}
            kind={isAdded ? "tinted" : "solid"}
            size={ButtonSize.LARGE}
            icon={isAdded ? "check" : "plus"}
            text={isAdded ? publicStrings.inBook : publicStrings.addToBook}
            disabled={isAdded}
            onPress={() => wordList.addVocabulary(vocabulary)}
          />
        </TermCard>
        {vocabulary.definitions.map((definition) => (
          <DefinitionCard
            key={definition.definitionId}
            theme={theme}
            screenLayout={screenLayout}
            definition={definition}
            right={
              <SpeakerButton
                theme={theme}
                speaker={speaker}
                speakKey={definition.definitionId}
                onPress={(speaks) =>
                  speaks.speakText(definition.plainMeaning, languages.meaning, definition.definitionId)
                }
              />
            }
          />
        ))}
      </ScrollView>
      {vocabularyList.length > 1 ? (
        <LeafBar
          theme={theme}
          showPrevious={leaf(indexVocabulary - 1)}
          showNext={leaf(indexVocabulary + 1)}
        />
      ) : null}
    </Screen>
  );
});

const styles = StyleSheet.create({ content: { gap: 12, paddingVertical: 16 } });
