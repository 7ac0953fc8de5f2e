/*
 * Applies one edit to many terms. The terms are read first, by condition or by id; those that
 * already have the wanted value drop out, and the rest go to the writer in a single call. What was
 * read before the write is handed back, so the caller still knows the former values.
 */
import { baseConstants } from "@/core/config/baseConstants";
import type { Config } from "@/core/config/config";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { SagaServices } from "@/core/saga/SagaServices";
import { getCategorySetId } from "@/database/models/CategoryModel";
import type { VocabularyState } from "@/database/models/VocabularyModel";
import { selectByIds } from "@/database/queries/terms";
import type { DatabaseHandle } from "@/platform/database/types";
import { completeCategory } from "./completeCategory";
import { type FilterCondition, getCategoryNames, selectByCondition } from "./selectByCondition";
import type { TermWriter } from "./TermWriter";

export type BulkEdit =
  | { type: "moveToSet"; newSetId: string }
  | { type: "changeStatus"; newVocabularyStatus: VocabularyStatus }
  | { type: "recategorize"; newCategoryName: string; newCategoryImage?: string | null };

/** Changes all terms that meet a condition, and with them the markers that stand for whole word books. */
export class BulkEditor {
  constructor(
    private readonly userDb: DatabaseHandle,
    private readonly models: SagaServices["models"],
    private readonly writer: TermWriter,
    private readonly config: Config,
  ) {}

  /** Gives the number of words changed, and every changed term as it was before. */
  async edit(condition: FilterCondition, edit: BulkEdit) {
    return this.change(await this.readStates(condition, edit), edit);
  }

  /** Changes these terms alone. */
  async editTerms(vocabularyIds: readonly string[], edit: BulkEdit) {
    const { vocabularyModel } = this.models;
    // Ids alone pick the terms here, so neither the idle check nor the extra read of markers in
    // `readStates` applies.
    return this.change(
      await vocabularyModel.getVocabularyStates(this.userDb, selectByIds(vocabularyIds)),
      edit,
    );
  }

  private async change(terms: readonly VocabularyState[], edit: BulkEdit) {
    const states = terms.filter((state) => isChanged(state, edit));
    // Built once and shared by all the terms, so a new category is completed a single time.
    const change = await this.createChange(edit);
    // The target set travels beside the change, because `createChange` gives an empty object for a
    // move.
    const newSetId = edit.type === "moveToSet" ? edit.newSetId : undefined;
    await this.writer.update(states.map(({ vocabularyId }) => [{ vocabularyId, ...change }, newSetId]));
    // Markers are changed and returned but not counted: two words and one marker give a
    // `totalCount` of 2 and three former states.
    return {
      totalCount: states.filter(({ vocabularyId }) => !vocabularyId.startsWith("category_")).length,
      formerStates: states,
    };
  }

  private async readStates(condition: FilterCondition, edit: BulkEdit): Promise<VocabularyState[]> {
    if (isIdle(condition, edit)) return [];
    const read = (narrowed: FilterCondition) =>
      this.models.vocabularyModel.getVocabularyStates(
        this.userDb,
        selectByCondition(narrowed, { withMarkers: true }, this.models, this.config),
      );
    const states = (await read(condition)).filter(
      ({ vocabularyId }) => !vocabularyId.startsWith("clipbook_"),
    );
    // Without names, the markers of all word books would change.
    if (edit.type !== "changeStatus" || !("setId" in condition) || !condition.categoryNames) return states;
    // Markers live in a set of their own, which a condition on a word set does not reach. The same
    // condition is therefore read again there, except for clip book sets.
    const { setId } = condition;
    if (!setId || setId.endsWith("_clip_book")) return states;
    return [...states, ...(await read({ ...condition, setId: getCategorySetId(setId) }))];
  }

  private async createChange(edit: BulkEdit) {
    switch (edit.type) {
      case "moveToSet":
        return {};
      case "changeStatus":
        return { vocabularyStatus: edit.newVocabularyStatus };
      case "recategorize": {
        const category = { categoryName: edit.newCategoryName, categoryImage: edit.newCategoryImage };
        return { category: await completeCategory(category, this.userDb, this.models) };
      }
      default:
        throw new Error("Unknown bulk action.");
    }
  }
}

/** What selects terms of the wanted status also selects starred ones, which keep their star. */
function isIdle(condition: FilterCondition, edit: BulkEdit): boolean {
  if (edit.type === "changeStatus")
    return "vocabularyStatus" in condition && condition.vocabularyStatus === edit.newVocabularyStatus;
  // Recategorizing needs a new name and at least one named source; a move is never idle.
  return edit.type === "recategorize" && (!edit.newCategoryName || !getCategoryNames(condition)?.length);
}

function isChanged(state: VocabularyState, edit: BulkEdit): boolean {
  switch (edit.type) {
    case "moveToSet":
      return state.setId !== edit.newSetId;
    case "changeStatus":
      return state.vocabularyStatus !== edit.newVocabularyStatus;
    case "recategorize":
      // A term without a category counts as being in the default one, so moving it there changes
      // nothing.
      return (state.categoryName ?? baseConstants.defaultCategoryName) !== edit.newCategoryName;
    // An unknown type passes, and `createChange` then throws before anything is written.
    default:
      return true;
  }
}
