import { runInAction } from "mobx";
import { getMeanings } from "@/state/terms/meanings";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { fetchSynonyms } from "../framework/fetching/fetchSynonyms";
import type { SkillGameTools } from "../framework/play/createSkillGameTools";

interface WrittenQuestion {
  vocabularyTerm: string;
  /** Empty when the question shows a sentence. */
  meaning: string;
  answersMore?: readonly string[];
}

/** Tells a question with a typed answer which other words of the learner mean the same. */
export async function findSynonyms(
  { eventBus, rootStore }: Pick<SkillGameTools, "eventBus" | "rootStore">,
  question: WrittenQuestion,
  term: SavedTerm | undefined,
): Promise<void> {
  const { vocabularyTerm, meaning } = question;
  const meanings = meaning ? [meaning] : term ? getMeanings(term) : [];
  const { existingCurrentSetId } = rootStore.setStore;
  const synonyms = await fetchSynonyms(eventBus, existingCurrentSetId, vocabularyTerm, meanings);
  runInAction(() => {
    question.answersMore = synonyms;
  });
}
