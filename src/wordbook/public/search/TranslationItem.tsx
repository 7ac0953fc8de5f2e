/*
 * Fits one translation into the common row for found words, with the source text as the term and
 * the translated text as its meaning. The row holds no state: the added mark comes from
 * `addedWords`, and adding or opening the menu hands the whole translation to the callbacks.
 */
import { observer } from "mobx-react-lite";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import type { ObservableTranslation } from "../../terms/dictionary/ObservableTranslationListState";
import { TermDetailPronunciation } from "../../terms/views/TermDetailPronunciation";
import type { AddedWords } from "../words/AddedWords";
import { FoundWordRow } from "../words/FoundWordRow";

interface Props {
  translation: ObservableTranslation;
  addedWords: AddedWords;
  speaker: TermSpeaker;
  learningLanguageCode: string;
  addTranslation(translation: ObservableTranslation): void;
  showTranslationActionMenu(translation: ObservableTranslation): void;
}

/** What a machine made of the searched text. */
export const TranslationItem = observer(function TranslationItem(props: Props) {
  const { translation, addedWords, speaker } = props;
  const { sourceText, translatedText } = translation;
  // The same key goes to the button and to `speakText`, which ties the button to the speech it
  // started. If the two differed, that tie would be lost.
  const speakKey = `translation ${sourceText}`;
  // Test IDs and the added mark depend on the source text only, not on the translation.
  return (
    <FoundWordRow
      testIDs={{
        row: `TRANSLATION_CONTAINER_BY_VOCABULARY_TEXT_${sourceText}`,
        add: `ADD_VOCABULARY_FROM_TRANSLATION_BTN_BY_VOCABULARY_TEXT_${sourceText}`,
        menu: `SHOW_TRANSLATION_ACTION_MENU_BTN_BY_VOCABULARY_TEXT_${sourceText}`,
      }}
      term={sourceText}
      meaning={translatedText}
      isAdded={addedWords.has(sourceText)}
      onAdd={() => props.addTranslation(translation)}
      onMenu={() => props.showTranslationActionMenu(translation)}
      speaker={
        <TermDetailPronunciation
          speaker={speaker}
          speakKey={speakKey}
          onPress={() => speaker.speakText(sourceText, props.learningLanguageCode, speakKey)}
        />
      }
    />
  );
});
