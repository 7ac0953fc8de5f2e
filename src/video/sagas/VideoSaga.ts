/*
 * Stores and reads a learner's videos, which are kept as vocabulary terms in the user database.
 * Changes go through a `TermWriter`, reads through the vocabulary model, and both use the same
 * database handle. Adding, editing and fetching by id are bound together with `inOrder`, while the
 * lists are served in parallel beside them. A list may therefore be read while a change is still
 * being written, but a fetch by id waits its turn.
 */
import { ActionType } from "@/core/actions/ActionType";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { inOrder, serve } from "@/core/saga/serve";
import type { Vocabulary } from "@/database/models/completeTerms";
import type { VocabularyChange } from "@/database/models/writeTerms";
import type { DatabaseHandle } from "@/platform/database/types";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import { TermWriter } from "@/wordbook/sagas/TermWriter";

/**
 * `vocabulary` is the complete term to be stored and `setId` the set it goes into. `isAddPlayList`
 * isn't used for storing; it is handed back in the answer for whoever reads it.
 */
interface AddPayload {
  vocabulary: Vocabulary;
  setId: string;
  checkDuplicate?: boolean;
  isAddPlayList?: boolean;
}
interface VideoList {
  vocabularyList: readonly Vocabulary[];
  totalCount: number;
}
interface ListPayload {
  setId: string;
  sortType?: VocabularySortType;
}

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.VIDEO__ADD]: AddPayload;
    [ActionType.VIDEO__ADDING]: { vocabulary: Vocabulary };
    [ActionType.VIDEO__ADD_SUCCEEDED]: { vocabulary: Vocabulary; isAddPlayList?: boolean };
    [ActionType.VIDEO__ADD_FAILED]: { vocabulary: Vocabulary };
    /**
     * An edit carries a `VocabularyChange`, but its success carries a full `Vocabulary`, so a
     * reader can replace its term with the answer. The failure has only the change to offer.
     */
    [ActionType.VIDEO__EDIT]: { vocabulary: VocabularyChange; setId?: string };
    [ActionType.VIDEO__EDITING]: { vocabulary: VocabularyChange };
    [ActionType.VIDEO__EDIT_SUCCEEDED]: { vocabulary: Vocabulary; setId?: string };
    [ActionType.VIDEO__EDIT_FAILED]: { vocabulary: VocabularyChange };
    [ActionType.VIDEO__BY_ID_FETCH]: { id: string };
    [ActionType.VIDEO__BY_ID_FETCH_SUCCEEDED]: { vocabulary: Vocabulary | undefined };
    [ActionType.VIDEO__ALL_FETCH]: ListPayload;
    [ActionType.VIDEO__ALL_FETCH_SUCCEEDED]: VideoList;
    /** In the order in which the learner added the videos. */
    [ActionType.VIDEO__PLAY_LIST_FETCH]: { setId: string };
    [ActionType.VIDEO__PLAY_LIST_FETCH_SUCCEEDED]: VideoList;
    [ActionType.VIDEO__ALL_VOCABULARY_FETCH]: { ids: readonly string[]; setId: string };
    [ActionType.VIDEO__ALL_VOCABULARY_FETCH_SUCCEEDED]: readonly Vocabulary[];
  }
}

/**
 * The limit for each list read below. Where a set holds more, the terms behind this number in the
 * chosen order are missing from the list.
 */
const MOST_VIDEOS = 10_000;

/** Keeps the learner's videos and clips, which are terms of play lists and clip books. */
export class VideoSaga extends ProtectedSaga {
  private readonly userDb: DatabaseHandle;
  private readonly writer: TermWriter;

  /**
   * The handle has to be fetched before the writer is made, since the writer is given the same
   * one.
   */
  constructor(private readonly services: SagaServices) {
    super();
    this.userDb = services.database.getDb("user");
    this.writer = new TermWriter(this.userDb, services.models);
  }

  run() {
    return [this.serveChanges(), ...this.serveReads()];
  }

  /**
   * Returns one combined entry, not an array, which is why `run` doesn't spread it. Moving a
   * handler out of `inOrder` would let it overtake the others.
   */
  private serveChanges() {
    return inOrder(
      serve(
        {
          request: ActionType.VIDEO__ADD,
          // Puts the term of the request into the failure action, so that a reader who showed it
          // on `VIDEO__ADDING` knows which one to take back.
          failureDetails: ({ vocabulary }) => ({ vocabulary }),
        },
        async ({ vocabulary, setId, checkDuplicate = false, isAddPlayList }, answer) => {
          // Sent before anything is written, so the term in it still has the id from the request,
          // which may not be the final one.
          answer.put(ActionType.VIDEO__ADDING, { vocabulary });
          const { storedVocabularyId } = await this.writer.add(vocabulary, setId, { checkDuplicate });
          // The id that the writer reports replaces the one in the request. Readers should go by
          // the id of this answer when they refer to the stored term.
          return { vocabulary: { ...vocabulary, vocabularyId: storedVocabularyId }, isAddPlayList };
        },
      ),
      serve(
        {
          request: ActionType.VIDEO__EDIT,
          failureDetails: ({ vocabulary }) => ({ vocabulary }),
        },
        async ({ vocabulary, setId }, answer) => {
          answer.put(ActionType.VIDEO__EDITING, { vocabulary });
          // Answers with what the writer returns, not with the change that was sent. `setId` is
          // optional and is passed back as it came.
          return { vocabulary: await this.writer.edit(vocabulary, setId), setId };
        },
      ),
      // Whoever comes back to a video at once finds what was saved on leaving it.
      serve(
        {
          request: ActionType.VIDEO__BY_ID_FETCH,
          progress: ActionType.VIDEO__BY_ID_FETCHING,
        },
        async ({ id }) => ({
          vocabulary: (await this.services.models.vocabularyModel.getVocabularyById(this.userDb, id))
            ?.vocabulary,
        }),
      ),
    );
  }

  private serveReads() {
    const { userDb } = this;
    const { models } = this.services;
    // Shared by the three reads. Without a `sortType`, the terms come by name in ascending order.
    const list = ({ setId, sortType = VocabularySortType.SORT_BY_NAME_ASC }: ListPayload) =>
      models.vocabularyModel.getVocabularyList(userDb, { setId }, { sortType, limit: MOST_VIDEOS });
    return [
      serve(
        {
          request: ActionType.VIDEO__ALL_FETCH,
          progress: ActionType.VIDEO__ALL_FETCHING,
          policy: "parallel",
        },
        list,
      ),
      serve(
        {
          request: ActionType.VIDEO__PLAY_LIST_FETCH,
          progress: ActionType.VIDEO__PLAY_LIST_FETCHING,
          policy: "parallel",
        },
        async ({ setId }) => {
          const sortType = VocabularySortType.SORT_BY_CREATION_TIME_ASC;
          // The database sorts by creation, which decides what falls under the limit; the order of
          // the answer is made below. A video created first but with a status time of 9 comes
          // after one created later with a status time of 5. Equal times keep the order of
          // creation, because the sort is stable.
          const { vocabularyList, totalCount } = await list({ setId, sortType });
          // Who takes a video out and adds it again wants it at the end.
          const getTime = ({ updatedStatusAt }: Vocabulary) => updatedStatusAt.getTime();
          // Sorts a copy, since `sort` changes its array in place and the list is read-only.
          return {
            vocabularyList: [...vocabularyList].sort((first, second) => getTime(first) - getTime(second)),
            totalCount,
          };
        },
      ),
      serve(
        {
          request: ActionType.VIDEO__ALL_VOCABULARY_FETCH,
          progress: ActionType.VIDEO__ALL_VOCABULARY_FETCHING,
          policy: "parallel",
        },
        async ({ ids, setId }) => {
          // `ids` are video ids, read from the text of each term, and not vocabulary ids. The
          // whole set is loaded and then filtered, so the answer is sorted by name and not in the
          // order of `ids`. An id without a term is simply absent, and two terms for one video
          // both appear.
          const wanted = new Set(ids);
          const { vocabularyList } = await list({ setId });
          return vocabularyList.filter(({ vocabularyText }) =>
            wanted.has(readVideoFacts(vocabularyText).videoId),
          );
        },
      ),
    ];
  }
}
