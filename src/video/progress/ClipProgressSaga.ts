import { ActionType } from "@/core/actions/ActionType";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { inOrder, serve } from "@/core/saga/serve";
import { NO_LEVELS } from "@/database/models/levelCounts";
import { getAccessToken } from "@/state/services/getAccessToken";
import type { VideoGameProgress } from "@/state/set/ObservableSetStore";
import { type AudioBookItem, type ClipProgress, ClipProgressApi } from "./ClipProgressApi";

interface Clip {
  videoId: string;
  /** Empty or absent for the whole video. */
  cutClipId?: string;
}

interface AudioBookChange extends Clip {
  hasAudioBook: boolean;
  audioBookItem?: AudioBookItem;
}

export type AudioBookRow = ReturnType<typeof toAudioBookRow>;

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.VIDEO_GAME__PROGRESS_SAVE]: Clip & Pick<VideoGameProgress, "progress">;
    [ActionType.VIDEO_GAME__PROGRESS_SAVE_SUCCEEDED]: VideoGameProgress;
    [ActionType.VIDEO_GAME__PROGRESS_FETCH]: Clip;
    [ActionType.VIDEO_GAME__PROGRESS_FETCH_SUCCEEDED]: VideoGameProgress;
    [ActionType.VIDEO_GAME__PROGRESS_BY_VIDEO_ID_FETCH]: { videoId: string };
    [ActionType.VIDEO_GAME__PROGRESS_BY_VIDEO_ID_FETCH_SUCCEEDED]: { data: readonly ClipProgress[] };
    [ActionType.VIDEO_GAME__AUDIO_BOOK_SAVE]: AudioBookChange;
    [ActionType.VIDEO_GAME__AUDIO_BOOK_SAVE_SUCCEEDED]: AudioBookChange & { progress: ClipProgress };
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
  constructor(private readonly services: SagaServices) {
    super();
  }

  run() {
    return [this.serveChanges(), ...this.serveReads()];
  }

  private serveChanges() {
    return inOrder(
      serve(
        {
          request: ActionType.VIDEO_GAME__PROGRESS_SAVE,
          progress: ActionType.VIDEO_GAME__PROGRESS_SAVING,
        },
        async ({ videoId, cutClipId = "", progress }) => {
          const change = { videoId, cutclipId: cutClipId, videoGameProgress: progress };
          await ClipProgressApi.update(change, await getAccessToken(this.services));
          return { progress, videoId, cutClipId };
        },
      ),
      serve(
        {
          request: ActionType.VIDEO_GAME__AUDIO_BOOK_SAVE,
          progress: ActionType.VIDEO_GAME__AUDIO_BOOK_SAVING,
        },
        async (payload) => {
          const { videoId, cutClipId = "", hasAudioBook, audioBookItem } = payload;
          const change = { videoId, cutclipId: cutClipId, hasAudioBook, audioBookItem };
          const progress = await ClipProgressApi.update(change, await getAccessToken(this.services));
          return { progress, videoId, cutClipId, hasAudioBook, audioBookItem };
        },
      ),
      serve(
        {
          request: ActionType.DELETE_AUDIO__BY_VIDEO_ID_FETCH,
          progress: ActionType.DELETE_AUDIO__BY_VIDEO_ID_FETCHING,
        },
        async ({ id, cutClipId = "" }) => {
          const change = { videoId: id, cutclipId: cutClipId, hasAudioBook: false };
          await ClipProgressApi.update(change, await getAccessToken(this.services));
          return {};
        },
      ),
    );
  }

  private serveReads() {
    return [
      serve(
        {
          request: ActionType.VIDEO_GAME__PROGRESS_FETCH,
          progress: ActionType.VIDEO_GAME__PROGRESS_FETCHING,
          policy: "parallel",
        },
        async ({ videoId, cutClipId = "" }) => {
          const list = await ClipProgressApi.getOfVideo(
            videoId,
            cutClipId,
            await getAccessToken(this.services),
          );
          const record = list.find(({ cutclipId }) => (cutclipId ?? "") === cutClipId);
          return { progress: record?.videoGameProgress ?? {}, videoId, cutClipId };
        },
      ),
      serve(
        {
          request: ActionType.VIDEO_GAME__PROGRESS_BY_VIDEO_ID_FETCH,
          progress: ActionType.VIDEO_GAME__PROGRESS_BY_VIDEO_ID_FETCHING,
          policy: "parallel",
        },
        async ({ videoId }) => ({
          data: await ClipProgressApi.getOfVideo(videoId, undefined, await getAccessToken(this.services)),
        }),
      ),
      serve(
        {
          request: ActionType.AUDIO__BOOK_ALL_FETCH,
          progress: ActionType.AUDIO__BOOK_ALL_FETCHING,
          failed: ActionType.AUDIO__BOOK_ALL_FAILED,
          policy: "parallel",
        },
        async () => {
          const groups = await ClipProgressApi.getAudioBooks(await getAccessToken(this.services));
          const categoryList = groups.flatMap(({ list }) => list.map(toAudioBookRow));
          return { categoryList, totalCategory: groups.length, totalWord: categoryList.length };
        },
      ),
    ];
  }
}

/** Libraries list audio books among word books, so they look like one. */
const toAudioBookRow = ({ videoId, cutclipId, audioBookItem }: ClipProgress) => ({
  /** Names the clip, the question of a lesson ("ql_…") or the chat ("chat_…"). */
  id: cutclipId,
  videoId,
  categoryName: audioBookItem?.title,
  categoryImage: audioBookItem?.image,
  totalCount: audioBookItem?.pathAudioArr?.length ?? 0,
  ...NO_LEVELS,
  ...audioBookItem,
});
