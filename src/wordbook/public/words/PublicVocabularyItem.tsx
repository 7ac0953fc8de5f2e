/*
 * Connects a word of the library to the general row for found words. The learner's settings decide
 * which parts appear, AddedWords decides between add button and check mark, and presses go back to
 * the caller together with the vocabulary. A word without explanations can instead show its full
 * definitions and their sources below the row.
 */
import { observer } from "mobx-react-lite";
import { useWindowDimensions } from "react-native";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import type { LearnerSettings } from "@/state/user/ObservableUser";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { ShowLink } from "@/ui-framework/links/createShowLink";
import { Attributions } from "../../terms/dictionary/Attributions";
import { termStrings } from "../../terms/termStrings";
import { DefinitionDetails } from "../../terms/views/DefinitionDetails";
import { TermDetailPronunciation } from "../../terms/views/TermDetailPronunciation";
import type { AddedWords } from "./AddedWords";
import { FoundWordRow } from "./FoundWordRow";
import type { ObservablePublicVocabulary } from "./ObservablePublicVocabulary";

interface PublicEntryProps {
  vocabulary: ObservablePublicVocabulary;
  showLink: ShowLink;
}

/** The definitions of a found word in full, and whom to thank for them. */
function PublicEntry({ vocabulary, showLink }: PublicEntryProps) {
  // Follows the size of the window, so that the definitions are laid out anew when it changes.
  const screenLayout = useWindowDimensions();
  const { vocabularyTerm, definitions, attributions } = vocabulary;
  return (
    <>
      {definitions.map((definition) => (
        <DefinitionDetails
          key={definition.definitionId}
          screenLayout={screenLayout}
          definition={definition}
          term={vocabularyTerm}
          isCompact
        />
      ))}
      {attributions.length > 0 ? (
        <DefaultText kind="small">
          <Attributions
            kind="small"
            start={`${termStrings.from} `}
            attributions={attributions}
            showLink={showLink}
          />
        </DefaultText>
      ) : null}
    </>
  );
}

/**
 * Each action receives the whole vocabulary object, so a screen can share the same three functions
 * among all its rows.
 */
interface PublicVocabularyActions {
  addVocabulary(vocabulary: ObservablePublicVocabulary): void;
  showPublicVocabularyDetail(vocabulary: ObservablePublicVocabulary): void;
  showPublicVocabularyActionMenu(vocabulary: ObservablePublicVocabulary): void;
}

interface Props extends PublicVocabularyActions {
  vocabulary: ObservablePublicVocabulary;
  /**
   * Read while rendering: when a check replaces its set of words, the observer draws the row again
   * with the right button.
   */
  addedWords: AddedWords;
  speaker: TermSpeaker;
  learningLanguageCode: string;
  /**
   * Hides parts of the row without changing the vocabulary: with showImage off, no picture is
   * passed on even if the word has one.
   */
  wordStoreSetting: LearnerSettings["wordStoreSettings"];
  /** Opens the sources of an entry. */
  showLink?: ShowLink;
  /** Given to the one row whose add button is to be explained now. */
  openTutorial?(place: { top: number; left: number }): void;
}

/** A word of the public library. */
export const PublicVocabularyItem = observer(function PublicVocabularyItem(props: Props) {
  const { vocabulary, addedWords, speaker, learningLanguageCode, wordStoreSetting: shows } = props;
  // Whether explanations exist at all chooses the layout: an object with both texts undefined
  // still counts, and keeps the full definitions away. Those also need showLink, as their sources
  // must be able to open.
  const { vocabularyId, vocabularyTerm, vocabularyExtraFields, explanations } = vocabulary;
  // Image and phonetics are the first value of the first group in their extra field; an empty
  // field gives undefined, and the row leaves that part out. The test IDs contain the term, so two
  // rows with the same term share them.
  return (
    <FoundWordRow
      testIDs={{
        row: `PUBLIC_VOCABULARY_CONTAINER_BY_VOCABULARY_TEXT_${vocabularyTerm}`,
        add: `ADD_VOCABULARY_BTN_BY_VOCABULARY_TEXT_${vocabularyTerm}`,
        menu: `SHOW_PUBLIC_VOCABULARY_ACTION_MENU_BTN_BY_VOCABULARY_TEXT_${vocabularyTerm}`,
      }}
      term={vocabularyTerm}
      image={shows.showImage ? vocabularyExtraFields.image[0]?.[0] : undefined}
      phonetic={shows.showPhonetic ? vocabularyExtraFields.pronunciation[0]?.[0] : undefined}
      meaning={shows.showDefinitionYourLang ? explanations?.translation : undefined}
      definition={shows.showDefinitionEn ? explanations?.definitionEn : undefined}
      isAdded={addedWords.has(vocabularyTerm)}
      details={
        !explanations && props.showLink ? (
          <PublicEntry vocabulary={vocabulary} showLink={props.showLink} />
        ) : undefined
      }
      onAdd={() => props.addVocabulary(vocabulary)}
      onAddPlaced={props.openTutorial}
      onMenu={() => props.showPublicVocabularyActionMenu(vocabulary)}
      onPress={() => props.showPublicVocabularyDetail(vocabulary)}
      speaker={
        <TermDetailPronunciation
          speaker={speaker}
          speakKey={vocabularyId}
          onPress={() => speaker.speakTerm(vocabulary, learningLanguageCode)}
        />
      }
    />
  );
});
