import { ActionType } from "@/core/actions/ActionType";
import { SetType } from "@/core/enums/SetType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { reportFailure } from "@/core/utils/reportFailure";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { FieldRecord } from "@/state/terms/toFieldValues";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import { AddPlayListDelegate } from "../browsing/lists/AddPlayListDelegate";
import { toVideoFields } from "../catalogue/toVideoFields";
import { VideoConverter } from "../catalogue/VideoConverter";

/** An entry that was taken off the list. */
const UNLISTED = -1;

/** How far the learner has come in a video, in seconds from where it begins. */
interface Place {
  seconds: number;
  duration: number;
  isFinished: boolean;
}

/** A video of the watched list, as it is to be written. */
interface Entry {
  id: string;
  facts: FieldRecord;
}

/** Remembers what the learner has watched, and where they stopped. */
export class WatchedVideoDelegate {
  private readonly converter = new VideoConverter();
  private readonly lists: AddPlayListDelegate;
  /**
   * The entries that are known to exist. A video is finished when its `startTime` reaches its duration. When it is
   * watched again, the time counts on from there: it stays finished, and has a place to go on from.
   */
  private readonly stored = new Map<string, { startTime: number; isFinished: boolean }>();
  /** The entry that is noted on the device. */
  private noted: Entry | undefined;

  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "watched" | "currentSet">,
    private readonly userStore: Pick<ObservableUserStore, "currentUser">,
  ) {
    this.lists = new AddPlayListDelegate(eventBus, setStore, userStore);
  }

  /** Call it before `save`. Answers the second at which the learner left the video; 0 for a new or just finished one. */
  async open(videoId: string): Promise<number> {
    // A list that cannot be made or read is no reason not to play.
    if (!this.setStore.watched) await this.lists.createWatchedAdd().catch(() => {});
    await this.restore();
    const id = this.getId(videoId);
    const found = await this.eventBus.request(ActionType.VIDEO__BY_ID_FETCH, { id }).catch(() => undefined);
    if (!found?.vocabulary) return 0;
    if (found.vocabulary.vocabularyStatus !== VocabularyStatus.ACTIVE) {
      this.stored.set(id, { startTime: UNLISTED, isFinished: false });
      return 0;
    }
    const { startTime, duration } = readVideoFacts(found.vocabulary.vocabularyText);
    const isFinished = startTime >= duration;
    this.stored.set(id, { startTime, isFinished });
    return isFinished ? startTime - duration : startTime;
  }

  /** Works while the screen closes. */
  save(video: ObservableVideoSet, { seconds, duration, isFinished }: Place): void {
    const id = this.getId(video.videoId);
    const before = this.stored.get(id);
    const place = isFinished ? 0 : Math.max(Math.min(Math.floor(seconds), duration - 1), 0);
    const staysFinished = isFinished || before?.isFinished === true;
    const startTime = staysFinished ? duration + place : place;
    if (startTime === before?.startTime) return;
    const entry = { id, facts: { ...toVideoFields(video), duration, startTime } };
    // An app that is being closed has time for this note, but not for the database.
    void KeyValueStorage.saveObj(this.noteKey, entry);
    this.write(entry, this.stored.has(id)).catch((failure) => reportFailure(failure, "place in a video"));
    this.stored.set(id, { startTime, isFinished: staysFinished });
  }

  /** Writes the place at which the app was closed, if that has not reached the list. */
  async restore(): Promise<void> {
    try {
      const entry = await KeyValueStorage.getObject<Entry>(this.noteKey);
      if (!entry) return;
      const { vocabulary } = await this.eventBus.request(ActionType.VIDEO__BY_ID_FETCH, { id: entry.id });
      await this.write(entry, vocabulary !== undefined);
    } catch (failure) {
      reportFailure(failure, "noted place in a video");
    }
  }

  private async write(entry: Entry, exists: boolean): Promise<void> {
    const { eventBus, noteKey, listId: setId } = this;
    const vocabulary = this.converter.convert(entry.facts, entry.id);
    const { vocabularyId, vocabularyText, vocabularyStatus } = vocabulary;
    const change = { vocabularyId, vocabularyText, vocabularyStatus };
    const options = { outlivesScreen: true };
    this.noted = entry;
    if (exists) await eventBus.request(ActionType.VIDEO__EDIT, { vocabulary: change }, options);
    else await eventBus.request(ActionType.VIDEO__ADD, { vocabulary, setId, checkDuplicate: true }, options);
    if (this.noted === entry) await KeyValueStorage.delete(noteKey);
  }

  private get noteKey(): string {
    return `${KeyStorage.UNSAVED_VIDEO_PLACE}_${this.userStore.currentUser?.userId}`;
  }

  private get listId(): string {
    return this.setStore.watched?.setId ?? this.lists.getOnlyId(SetType.WATCHED_LIST);
  }

  private getId(videoId: string): string {
    return `${this.listId}_${videoId}`;
  }
}
