import { observer } from "mobx-react-lite";
import type { Theme } from "@/core/enums/Theme";
import { SpeakerButton } from "../../terms/speech/SpeakerButton";
import type { TermSpeaker } from "../../terms/speech/TermSpeaker";
import type { AddedWords } from "./AddedWords";
import { FoundWordRow } from "./FoundWordRow";
import type { ObservablePublicVocabulary } from "./ObservablePublicVocabulary";

interface PublicVocabularyActions {
  addVocabulary(vocabulary: ObservablePublicVocabulary): void;
  showPublicVocabularyDetail(vocabulary: ObservablePublicVocabulary): void;
  showPublicVocabularyActionMenu(vocabulary: ObservablePublicVocabulary): void;
}

interface Props extends PublicVocabularyActions {
  theme: Theme;
  vocabulary: ObservablePublicVocabulary;
  addedWords: AddedWords;
  speaker: TermSpeaker | undefined;
  learningLanguageCode: string;
}

/** A word of the public library. */
export const PublicVocabularyItem = observer(function PublicVocabularyItem(props: Props) {
  const { theme, vocabulary, addedWords, speaker, learningLanguageCode } = props;
  const { vocabularyId, vocabularyTerm, vocabularyExtraFields, definitions } = vocabulary;
  return (
    <FoundWordRow
      testIDs={{
        row: `PUBLIC_VOCABULARY_CONTAINER_BY_VOCABULARY_TEXT_${vocabularyTerm}`,
        add: `ADD_VOCABULARY_BTN_BY_VOCABULARY_TEXT_${vocabularyTerm}`,
        menu: `SHOW_PUBLIC_VOCABULARY_ACTION_MENU_BTN_BY_VOCABULARY_TEXT_${vocabularyTerm}`,
      }}
      theme={theme}
      term={vocabularyTerm}
      phonetic={vocabularyExtraFields.pronunciation[0]?.[0]}
      meaning={definitions.map(({ plainMeaning }) => plainMeaning).join("; ")}
      isAdded={addedWords.hasVocabulary(vocabulary)}
      onAdd={() => props.addVocabulary(vocabulary)}
      onMenu={() => props.showPublicVocabularyActionMenu(vocabulary)}
      onPress={() => props.showPublicVocabularyDetail(vocabulary)}
      speaker={
        <SpeakerButton
          theme={theme}
          speaker={speaker}
          speakKey={vocabularyId}
          onPress={(speaks) => speaks.speakTerm(vocabulary, learningLanguageCode)}
        />
      }
    />
  );
});
