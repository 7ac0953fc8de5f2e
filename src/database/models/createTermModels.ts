/*
 * Puts together the models that work on terms and defines the quiz, writing and speaking ones
 * itself. WritingModel and SpeakingModel add no methods: they give ReviewModel a scheduler and the
 * names of three fields, and the inherited code does the rest. The spaced repetition, writing and
 * speaking models share one VocabularyModel, which is the one that receives the event bus.
 * QuizModel stands apart and builds its query from the common term filter.
 */
import { sql } from "kysely";
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import type { DatabaseHandle } from "@/platform/database/types";
import type { DatabaseEventBus } from "../facade/DatabaseEventBus";
import { run, userQuery } from "../queries/query";
import { addLearnedCondition, selectTerms, type TermFilter } from "../queries/terms";
import { SpeakingScheduler } from "../schedulers/SpeakingScheduler";
import { WritingScheduler } from "../schedulers/WritingScheduler";
import { CategoryModel } from "./CategoryModel";
import { ReviewModel } from "./ReviewModel";
import { SpacedRepetitionModel } from "./SpacedRepetitionModel";
import { VocabularyLocalDataModel } from "./VocabularyLocalDataModel";
import { VocabularyModel } from "./VocabularyModel";

/** Draws terms for quizzes and games. */
class QuizModel {
  /** Terms whose meaning can be asked for, in random order. */
  async getIdsWithMeaning(
    database: DatabaseHandle,
    { learnedOnly = false, ...filter }: TermFilter & { learnedOnly?: boolean },
    limit: number,
  ): Promise<string[]> {
    // learnedOnly has been split off from the filter by now and becomes a condition of its own in
    // the next step.
    const terms = selectTerms(filter);
    const fitting = learnedOnly ? addLearnedCondition(terms) : terms;
    // The filtered terms serve as a subquery, and `exists` looks for a definition that is active
    // and has a meaning. A join would repeat a term for each such definition, so one with three
    // meanings would be three times as likely to be drawn. The shuffle comes before the limit: out
    // of 50 fitting terms a limit of 9 takes 9 different ones, and if just 4 fit, 4 are returned.
    const query = userQuery
      .selectFrom("wend_vocabulary as v")
      .select("v.vocabularyId")
      .where("v.vocabularyLocalId", "in", fitting.select("vocabularyLocalId"))
      .where(({ exists, selectFrom }) =>
        exists(
          selectFrom("wend_definition as d")
            .select("d.definitionId")
            .whereRef("d.vocabularyId", "=", "v.vocabularyId")
            .where("d.definitionStatus", "=", DefinitionStatus.ACTIVE)
            .where("d.meaning", "!=", ""),
        ),
      )
      .orderBy(sql`random()`)
      .limit(limit);
    return (await run(database, query)).map(({ vocabularyId }) => vocabularyId);
  }
}

/** The reviews by writing. */
class WritingModel extends ReviewModel {
  constructor(vocabularyModel: VocabularyModel) {
    // These three names tell the shared review code where this skill keeps its data, so they must
    // change together with the fields.
    super(vocabularyModel, new WritingScheduler(), {
      level: "writingLevel",
      lastDoneAt: "lastWrittenAt",
      disabled: "writingDisabled",
    });
  }
}

/** The reviews by speaking. */
class SpeakingModel extends ReviewModel {
  constructor(vocabularyModel: VocabularyModel) {
    // Scheduler and field names must belong to the same skill, or reviews of one would be counted
    // for the other.
    super(vocabularyModel, new SpeakingScheduler(), {
      level: "speakingLevel",
      lastDoneAt: "lastSpokenAt",
      disabled: "speakingDisabled",
    });
  }
}

/** The terms of the word book, their reviews in each skill, and the questions that are drawn from them. */
export function createTermModels(events: DatabaseEventBus) {
  const vocabularyModel = new VocabularyModel(events);
  return {
    vocabularyModel,
    vocabularyLocalDataModel: new VocabularyLocalDataModel(),
    categoryModel: new CategoryModel(),
    spacedRepetitionModel: new SpacedRepetitionModel(vocabularyModel),
    writingModel: new WritingModel(vocabularyModel),
    speakingModel: new SpeakingModel(vocabularyModel),
    quizModel: new QuizModel(),
  };
}
