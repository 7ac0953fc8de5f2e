import { ActionType } from "@/core/actions/ActionType";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import type { Vocabulary } from "@/database/models/completeTerms";
import { standsAlone } from "@/database/queries/search";
import { holds, KEPT_STATUSES, selectTerms } from "@/database/queries/terms";
import { getMeanings, isMeaningOf, listSearchTexts } from "@/state/terms/meanings";
import type { PlayedTerm, TermChoice } from "@/state/terms/ReviewRequests";
import { servePages } from "../sagas/servePages";
import { addChallengePoint } from "./addChallengePoint";
import { toTermFilter } from "./toTermFilter";

interface FetchTermsRequest extends TermChoice {
  offset?: number;
  limit: number;
  /** Leaves out the terms whose meaning cannot be asked for, and those not learned yet where the quiz wants that. */
  quiz?: { learnedOnly: boolean };
  /** Only terms that can mean one of these, archived ones too. */
  meanings?: readonly string[];
}

interface Batch {
  vocabularyList: Vocabulary[];
  noMore: boolean;
  /** Of the terms in all batches. */
  total: number;
}

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.GAME__FETCH_VOCABULARY]: FetchTermsRequest;
    [ActionType.GAME__FETCH_VOCABULARY_SUCCEEDED]: { vocabularyList: Vocabulary[] };
    /** A lesson knows its words by their texts alone. */
    [ActionType.GAME__FETCH_PLAYED_VOCABULARY]:
      | { vocabularyIds: string[] }
      | { setId: string; termList: string[] };
    /** As they are stored now, deleted ones too. */
    [ActionType.GAME__FETCH_PLAYED_VOCABULARY_SUCCEEDED]: { vocabularyList: Vocabulary[] };
    [ActionType.GAME__SAVE_RESULT]: {
      vocabularyList: ReadonlyMap<string, Pick<PlayedTerm, "challengePoint">>;
    };
    [ActionType.REFLEX__PREPARE_FETCH_VOCABULARY]: TermChoice;
    [ActionType.REFLEX__FETCH_VOCABULARY_SUCCEEDED]: Batch;
    [ActionType.ATOM__PREPARE_FETCH_VOCABULARY]: TermChoice;
    [ActionType.ATOM__FETCH_VOCABULARY_SUCCEEDED]: Batch;
  }
}

/** More than the number of questions left at which the games ask for more. */
const BATCH_SIZE = 20;
/** In questions: more than anybody answers at a stretch. */
const LONGEST_GAME = 1000;

/** Serves games that are played whether terms are due or not. They move no level. */
export class GameSaga extends ProtectedSaga {
  constructor(private readonly services: SagaServices) {
    super();
  }

  run() {
    const { database, models } = this.services;
    const userDb = database.getDb("user");
    return [
      serve(
        {
          request: ActionType.GAME__FETCH_VOCABULARY,
          progress: ActionType.GAME__FETCHING_VOCABULARY,
          policy: "parallel",
        },
        async ({ offset, limit, quiz, meanings, ...choice }) => {
          if (quiz) {
            const filter = { ...toTermFilter(choice), ...quiz };
            const ids = await models.quizModel.getIdsWithMeaning(userDb, filter, limit);
            return { vocabularyList: await models.vocabularyModel.getVocabularyIds(userDb, ids) };
          }
          const page = { sortType: VocabularySortType.RANDOM, limit, offset };
          if (meanings) {
            const senses = meanings.flatMap(listSearchTexts);
            const query = selectTerms({ ...toTermFilter(choice), statuses: KEPT_STATUSES })
              .where(({ or, ref }) => or(senses.map((sense) => holds(ref("searchText"), sense))))
              // A short one is also a part of so many words that the page would fill up with these.
              .orderBy(
                ({ or, ref }) => or(senses.map((sense) => standsAlone(ref("searchText"), sense))),
                "desc",
              );
            const found = await models.vocabularyModel.getPage(userDb, query, page);
            const fits = (meaning: string) => isMeaningOf(meaning, meanings);
            return { vocabularyList: found.filter((term) => getMeanings(term).some(fits)) };
          }
          const query = selectTerms(toTermFilter(choice));
          return { vocabularyList: await models.vocabularyModel.getPage(userDb, query, page) };
        },
      ),
      serve(
        {
          request: ActionType.GAME__SAVE_RESULT,
          progress: ActionType.GAME__SAVING_RESULT,
          policy: "parallel",
        },
        ({ vocabularyList }) => {
          const changes = [...vocabularyList].map(
            ([vocabularyId, term]) => [{ vocabularyId, challengePoint: addChallengePoint(term) }] as const,
          );
          return userDb.transaction((transaction) =>
            models.vocabularyModel.updateMultipleVocabulary(transaction, changes, "local"),
          );
        },
      ),
      serve({ request: ActionType.GAME__FETCH_PLAYED_VOCABULARY, policy: "parallel" }, async (played) => {
        const ids =
          "termList" in played
            ? await models.vocabularyLocalDataModel.getTermIdsInCategory(
                userDb,
                played.termList,
                played.setId,
              )
            : played.vocabularyIds;
        return { vocabularyList: await models.vocabularyModel.getVocabularyIds(userDb, ids) };
      }),
      ...this.serveBatches("REFLEX"),
      ...this.serveBatches("ATOM"),
    ];
  }

  /** Hands a game its terms bit by bit, each of them once. */
  private serveBatches(game: "REFLEX" | "ATOM") {
    const { database, models } = this.services;
    const userDb = database.getDb("user");
    let ids: string[] = [];
    return servePages(
      {
        prepare: ActionType[`${game}__PREPARE_FETCH_VOCABULARY`],
        preparing: ActionType[`${game}__PREPARING_FETCH_VOCABULARY`],
        fetch: ActionType[`${game}__FETCH_VOCABULARY`],
        fetching: game === "ATOM" ? ActionType.ATOM__FETCHING_VOCABULARY : undefined,
        clear: ActionType[`${game}__CLEAR_FETCH_VOCABULARY`],
      },
      BATCH_SIZE,
      async (choice, { limit, offset }) => {
        if (offset === 0)
          ids = await models.quizModel.getIdsWithMeaning(userDb, toTermFilter(choice), LONGEST_GAME);
        const end = offset + limit;
        return {
          vocabularyList: await models.vocabularyModel.getVocabularyIds(userDb, ids.slice(offset, end)),
          noMore: end >= ids.length,
          total: ids.length,
        };
      },
    );
  }
}
