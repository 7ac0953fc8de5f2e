import { compareStructural } from "mobx";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { createTurns } from "@/core/utils/createTurns";
import { type ClipProgress, readClipProgress } from "./ClipProgress";
import { ClipProgressApi } from "./ClipProgressApi";
import { downloadedProgress } from "./downloadedProgress";
import { type ClipEntries, mergeEntries } from "./GameEntry";

export type ClipName = Pick<ClipProgress, "videoId" | "cutclipId">;

const isOf =
  ({ videoId, cutclipId }: ClipName) =>
  (record: ClipName) =>
    record.videoId === videoId && record.cutclipId === cutclipId;

export const findEntries = (list: readonly ClipProgress[], clip: ClipName): ClipEntries =>
  list.find(isOf(clip))?.videoGameProgress ?? {};

/** The list with later plays worked in. */
const merge = (list: readonly ClipProgress[], later: readonly ClipProgress[]): ClipProgress[] =>
  later.reduce<ClipProgress[]>(
    (merged, record) => [
      { ...record, videoGameProgress: mergeEntries(findEntries(merged, record), record.videoGameProgress) },
      ...merged.filter((other) => !isOf(record)(other)),
    ],
    [...list],
  );

/** The entries that `known` does not have as they are. */
const findNews = (entries: ClipEntries, known: ClipEntries): ClipEntries =>
  Object.fromEntries(
    Object.entries(entries).filter(
      ([game, entry]) => !compareStructural(entry, known[game as keyof ClipEntries]),
    ),
  );

/**
 * One learner's progress in the games of clips. The server keeps a clip's record whole, so a play waits on the
 * device until it has been worked into a record that was just fetched.
 */
export class ClipProgressKeeper {
  /** By video, as the server last told it. */
  private readonly fetched = new Map<string, readonly ClipProgress[]>();
  /** Two queues, so that a slow server never holds back what goes to the device. */
  private readonly onDevice = createTurns();
  private readonly onServer = createTurns();

  constructor(
    readonly userId: string,
    /** Rejects once the learner has signed out. */
    private readonly getToken: () => Promise<string>,
  ) {}

  /** All clips of a video. Fails only when the server does and nothing is known of what it holds. */
  async load(videoId: string): Promise<ClipProgress[]> {
    await this.onServer(() => this.fetch(videoId)).catch(async (failure) => {
      if (!(await this.findFetched(videoId))) throw failure;
    });
    return this.getKnown(videoId);
  }

  /** The same without asking the server; it may hold more. */
  async getKnown(videoId: string): Promise<ClipProgress[]> {
    const unsent = (await this.onDevice(() => this.readUnsent())).filter((clip) => clip.videoId === videoId);
    return merge((await this.findFetched(videoId)) ?? [], unsent);
  }

  /** Keeps what is new in `entries` on the device. The others may be older than what another device has sent. */
  add(clip: ClipName, entries: ClipEntries): Promise<void> {
    return this.onDevice(async () => {
      const unsent = await this.readUnsent();
      const known = findEntries(merge((await this.findFetched(clip.videoId)) ?? [], unsent), clip);
      const videoGameProgress = findNews(entries, known);
      await this.writeUnsent(
        merge(unsent, [{ ...clip, videoGameProgress, updated_at: new Date().toISOString() }]),
      );
    });
  }

  /** Sends what waits of one clip. */
  send(clip: ClipName): Promise<void> {
    return this.onServer(async () => {
      const waiting = findEntries(await this.onDevice(() => this.readUnsent()), clip);
      if (Object.keys(waiting).length === 0) return;
      const list = merge(await this.fetch(clip.videoId), [{ ...clip, videoGameProgress: waiting }]);
      const { videoId, cutclipId } = clip;
      const videoGameProgress = findEntries(list, clip);
      await ClipProgressApi.update({ videoId, cutclipId, videoGameProgress }, await this.getToken());
      await this.remember(videoId, list);
      await this.onDevice(async () => {
        // A game may have been saved again meanwhile.
        const left = (await this.readUnsent()).map((record) =>
          isOf(clip)(record)
            ? { ...record, videoGameProgress: findNews(record.videoGameProgress, waiting) }
            : record,
        );
        await this.writeUnsent(left);
      });
    });
  }

  /** Answers the clips that got through; the others wait for the next occasion. */
  async sendAll(): Promise<ClipName[]> {
    const clips = await this.onDevice(() => this.readUnsent());
    const endings = await Promise.allSettled(clips.map((clip) => this.send(clip)));
    return clips.filter((_, index) => endings[index]?.status === "fulfilled");
  }

  private async fetch(videoId: string): Promise<ClipProgress[]> {
    const list = await ClipProgressApi.getOfVideo(videoId, await this.getToken());
    await this.remember(videoId, list);
    return list;
  }

  private async remember(videoId: string, list: readonly ClipProgress[]): Promise<void> {
    this.fetched.set(videoId, list);
    if (await downloadedProgress.find(this.userId, videoId))
      await downloadedProgress.keep(this.userId, videoId, list);
  }

  private async findFetched(videoId: string): Promise<readonly ClipProgress[] | undefined> {
    return this.fetched.get(videoId) ?? downloadedProgress.find(this.userId, videoId);
  }

  private get unsentKey(): string {
    return `${KeyStorage.UNSENT_CLIP_PROGRESS}_${this.userId}`;
  }

  private async readUnsent(): Promise<ClipProgress[]> {
    return readClipProgress((await KeyValueStorage.getObject(this.unsentKey)) ?? []);
  }

  private writeUnsent(list: readonly ClipProgress[]): Promise<void> {
    const waiting = list.filter(({ videoGameProgress }) => Object.keys(videoGameProgress).length > 0);
    return waiting.length > 0
      ? KeyValueStorage.saveObj(this.unsentKey, waiting)
      : KeyValueStorage.delete(this.unsentKey);
  }
}
