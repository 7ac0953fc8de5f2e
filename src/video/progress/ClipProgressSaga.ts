/*
 * Serves the actions for clip progress and audio books. Progress requests go through one
 * ClipProgressKeeper for the signed-in learner: a play is put on the device, then sent, and the
 * answer is read back from what the keeper knows. Plays that stay unsent are tried again by a
 * background loop and after a fetch that succeeds. Audio book requests bypass the keeper and call
 * ClipProgressApi directly. The keeper takes its tokens from getToken, which refuses them once
 * destroy has set isOver.
 */
import { buffers } from "redux-saga";
import { actionChannel, put, take } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Failure } from "@/core/actions/Failure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { errorConverter } from "@/core/request/ErrorConverter";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import { background } from "@/core/saga/SagaLoop";
import type { SagaServices } from "@/core/saga/SagaServices";
import { inOrder, serve } from "@/core/saga/serve";
import { wait } from "@/core/saga/wait";
import { assertExists } from "@/core/utils/assertExists";
import { CodedError } from "@/core/utils/CodedError";
import { redact } from "@/core/utils/redact";
import { reportFailure } from "@/core/utils/reportFailure";
import { NO_LEVELS } from "@/database/models/levelCounts";
import { getAccessToken } from "@/state/services/getAccessToken";
import type { VideoGameProgress } from "@/state/set/ObservableSetStore";
import type { ClipProgress } from "./ClipProgress";
import { type AudioBookItem, ClipProgressApi, type ClipRecord } from "./ClipProgressApi";
import { type ClipName, ClipProgressKeeper, findEntries } from "./ClipProgressKeeper";
import type { ClipEntries } from "./GameEntry";

/**
 * Actions spell `cutClipId`, while the keeper and the API spell `cutclipId`. The handlers
 * translate on the way in and toProgress translates back.
 */
interface Clip {
  videoId: string;
  /** Empty or absent for the whole video. */
  cutClipId?: string;
}

interface AudioBookChange extends Clip {
  hasAudioBook: boolean;
  audioBookItem?: AudioBookItem;
}

/**
 * Follows whatever toAudioBookRow returns, so a field added there reaches the payload below
 * without a second declaration.
 */
export type AudioBookRow = ReturnType<typeof toAudioBookRow>;

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.VIDEO_GAME__PROGRESS_SAVE]: Clip & { progress: ClipEntries };
    [ActionType.VIDEO_GAME__PROGRESS_SAVE_SUCCEEDED]: VideoGameProgress;
    [ActionType.VIDEO_GAME__PROGRESS_FETCH]: Clip;
    [ActionType.VIDEO_GAME__PROGRESS_FETCH_SUCCEEDED]: VideoGameProgress;
    /** With the plays that wait on this device; the server may know of more. */
    [ActionType.VIDEO_GAME__PROGRESS_FETCH_FAILED]: Failure & VideoGameProgress;
    [ActionType.VIDEO_GAME__PROGRESS_BY_VIDEO_ID_FETCH]: { videoId: string };
    [ActionType.VIDEO_GAME__PROGRESS_BY_VIDEO_ID_FETCH_SUCCEEDED]: { data: readonly ClipProgress[] };
    [ActionType.VIDEO_GAME__AUDIO_BOOK_SAVE]: AudioBookChange;
    [ActionType.VIDEO_GAME__AUDIO_BOOK_SAVE_SUCCEEDED]: AudioBookChange & { progress: ClipRecord };
    /**
     * `id` is the video's id here; the handler passes it on as `videoId`.
     */
    [ActionType.DELETE_AUDIO__BY_VIDEO_ID_FETCH]: { id: string; cutClipId?: string };
    [ActionType.DELETE_AUDIO__BY_VIDEO_ID_FETCH_SUCCEEDED]: Record<string, never>;
    [ActionType.AUDIO__BOOK_ALL_FETCH_SUCCEEDED]: {
      categoryList: readonly AudioBookRow[];
      totalCategory: number;
      totalWord: number;
    };
  }
}

/** Keeps how far the learner is with the games of clips, and the audio books made of them. */
export class ClipProgressSaga extends ProtectedSaga {
  /**
   * Holds the fetched lists and the queues of one learner, so it is kept until findKeeper meets
   * another user id.
   */
  private keeper: ClipProgressKeeper | undefined;
  private isOver = false;

  constructor(private readonly services: SagaServices) {
    super();
  }

  run() {
    return [
      ...this.serveProgress(),
      this.sendWhenConnected(),
      this.serveAudioBookChanges(),
      this.serveAudioBooks(),
    ];
  }

  /**
   * A keeper call that is under way goes on until it next asks for a token, and fails there.
   */
  override destroy(): void {
    this.isOver = true;
  }

  /**
   * Requests may overlap here because the keeper's two queues put their device and server steps in
   * order.
   */
  private serveProgress() {
    return [
      // A failure says that the server does not have it yet; it is on the device all the same.
      serve(
        {
          request: ActionType.VIDEO_GAME__PROGRESS_SAVE,
          progress: ActionType.VIDEO_GAME__PROGRESS_SAVING,
          policy: "parallel",
        },
        async ({ videoId, cutClipId = "", progress }) => {
          // The default matters because the keeper compares names with ===: a clip saved as
          // undefined would not match one saved under the default.
          const clip = { videoId, cutclipId: cutClipId };
          const keeper = await this.getKeeper();
          // Must end before `send`, which reads what waits from the device. If `send` then
          // rejects, the play is still stored there.
          await keeper.add(clip, progress);
          await keeper.send(clip);
          // Read back rather than echoed from `progress`, since `send` has merged in the games
          // that only the server's record had.
          return toProgress(await keeper.getKnown(videoId), clip);
        },
      ),
      serve(
        {
          request: ActionType.VIDEO_GAME__PROGRESS_FETCH,
          progress: ActionType.VIDEO_GAME__PROGRESS_FETCHING,
          policy: "parallel",
          // Covers a failure outside the `try`, such as getKeeper finding nobody signed in, when
          // no keeper can tell what is known.
          failureDetails: ({ videoId, cutClipId = "" }) => ({ videoId, cutClipId, progress: {} }),
        },
        async ({ videoId, cutClipId = "" }, answer) => {
          const clip = { videoId, cutclipId: cutClipId };
          const keeper = await this.getKeeper();
          try {
            // Rejects only if the server fails and no earlier list is known, so a success may also
            // carry an older list, with the unsent plays merged in.
            const list = await keeper.load(videoId);
            // Not awaited, so the answer does not wait for other clips. A failed `send` is settled
            // inside `sendAll`; what reaches this catch is a failure to read the device.
            keeper.sendAll().catch((failure) => reportFailure(failure, "unsent clip progress"));
            return toProgress(list, clip);
          } catch (error) {
            const failure = { errorCode: errorConverter.getErrorCode(error), error: redact(error) };
            // Asks only the device. With an unsent play of one game, the failure carries that game
            // instead of an empty `progress`.
            const known = toProgress(await keeper.getKnown(videoId), clip);
            return answer.instead(ActionType.VIDEO_GAME__PROGRESS_FETCH_FAILED, { ...known, ...failure });
          }
        },
      ),
      serve(
        {
          request: ActionType.VIDEO_GAME__PROGRESS_BY_VIDEO_ID_FETCH,
          progress: ActionType.VIDEO_GAME__PROGRESS_BY_VIDEO_ID_FETCHING,
          policy: "parallel",
        },
        async ({ videoId }) => ({ data: await (await this.getKeeper()).load(videoId) }),
      ),
    ];
  }

  /** Also at once, for what an earlier run of the app has left. */
  private sendWhenConnected() {
    // An arrow function keeps `this`, which the generator below would not have.
    const findKeeper = () => this.findKeeper();
    return background("unsent clip progress", function* () {
      // Opened before the first round, so an action that comes while plays are being sent is not
      // missed. The buffer holds one: five changes during a round lead to one more round, not
      // five.
      const occasions = yield actionChannel(
        [ActionType.NETWORK__CONNECTION_CHANGED, ActionType.USER__SIGN_IN_SUCCEEDED],
        buffers.sliding(1),
      );
      while (true) {
        // Undefined while nobody is signed in; the round then sends nothing and the loop waits for
        // the next occasion.
        const keeper = yield* wait(findKeeper());
        for (const progress of keeper ? yield* wait(sendAll(keeper)) : [])
          yield put(createAction(ActionType.VIDEO_GAME__PROGRESS_SAVE_SUCCEEDED, progress));
        // The payload is not looked at, so a lost connection starts a round too. Plays that fail
        // to go out simply keep waiting.
        yield take(occasions);
      }
    });
  }

  /** A sign-in starts its sagas before it stores the session. */
  private async findKeeper(): Promise<ClipProgressKeeper | undefined> {
    const { database, models } = this.services;
    const userId = await models.sessionModel.getUserId(database.getDb("shared"));
    if (!userId) return undefined;
    // Compared and replaced without an await in between, so parallel requests share one keeper.
    // Two keepers for one learner would rewrite the same unsent list without taking turns.
    if (this.keeper?.userId !== userId) this.keeper = new ClipProgressKeeper(userId, this.getToken);
    return this.keeper;
  }

  private async getKeeper(): Promise<ClipProgressKeeper> {
    return assertExists(await this.findKeeper(), "Nobody is signed in.");
  }

  /**
   * An arrow property, because the keeper gets it as a bare function. The check follows the await,
   * as the learner may sign out while the token is being fetched.
   */
  private readonly getToken = async (): Promise<string> => {
    const token = await getAccessToken(this.services);
    // It would be the next learner's.
    if (this.isOver) throw new CodedError(ErrorCode.GENERAL__CANCELLED);
    return token;
  };

  /**
   * Both requests write `hasAudioBook` of a clip, so a save and a delete that follow each other
   * must not overtake one another.
   */
  private serveAudioBookChanges() {
    return inOrder(
      serve(
        {
          request: ActionType.VIDEO_GAME__AUDIO_BOOK_SAVE,
          progress: ActionType.VIDEO_GAME__AUDIO_BOOK_SAVING,
        },
        async (payload) => {
          const { videoId, cutClipId = "", hasAudioBook, audioBookItem } = payload;
          const change = { videoId, cutclipId: cutClipId, hasAudioBook, audioBookItem };
          const progress = await ClipProgressApi.update(change, await getAccessToken(this.services));
          // `progress` is the record that the update answered, not entries by game as in the
          // progress actions.
          return { progress, videoId, cutClipId, hasAudioBook, audioBookItem };
        },
      ),
      serve(
        {
          request: ActionType.DELETE_AUDIO__BY_VIDEO_ID_FETCH,
          progress: ActionType.DELETE_AUDIO__BY_VIDEO_ID_FETCHING,
        },
        async ({ id, cutClipId = "" }) => {
          // Deleting is an update that turns the flag off and names no item.
          const change = { videoId: id, cutclipId: cutClipId, hasAudioBook: false };
          await ClipProgressApi.update(change, await getAccessToken(this.services));
          return {};
        },
      ),
    );
  }

  private serveAudioBooks() {
    return serve(
      {
        request: ActionType.AUDIO__BOOK_ALL_FETCH,
        progress: ActionType.AUDIO__BOOK_ALL_FETCHING,
        failed: ActionType.AUDIO__BOOK_ALL_FAILED,
        policy: "parallel",
      },
      async () => {
        const groups = await ClipProgressApi.getAudioBooks(await getAccessToken(this.services));
        // Flattens the groups into rows: groups of 3 and 2 books give a totalCategory of 2 and a
        // totalWord of 5.
        const categoryList = groups.flatMap(({ list }) => list.map(toAudioBookRow));
        return { categoryList, totalCategory: groups.length, totalWord: categoryList.length };
      },
    );
  }
}

/**
 * A clip without a record in the list gets an empty `progress`.
 */
const toProgress = (list: readonly ClipProgress[], clip: ClipName): VideoGameProgress => ({
  progress: findEntries(list, clip),
  videoId: clip.videoId,
  cutClipId: clip.cutclipId,
});

/** Answers how the clips that got through stand now. */
const sendAll = async (keeper: ClipProgressKeeper): Promise<VideoGameProgress[]> =>
  Promise.all(
    (await keeper.sendAll()).map(async (clip) => toProgress(await keeper.getKnown(clip.videoId), clip)),
  );

/** Libraries list audio books among word books, so they look like one. */
const toAudioBookRow = ({ videoId, cutclipId, audioBookItem }: ClipRecord) => ({
  /** Names the clip, the question of a lesson ("ql_…") or the chat ("chat_…"). */
  id: cutclipId,
  videoId,
  categoryName: audioBookItem?.title,
  categoryImage: audioBookItem?.image,
  totalCount: audioBookItem?.pathAudioArr?.length ?? 0,
  ...NO_LEVELS,
  ...audioBookItem,
});
