/*
 * Stores clips as terms in a set of their own for each pair of user and video. Reading and adding
 * both derive the set's id from the user and the video, so neither has to look the book up. Adding
 * a clip converts it to a term, makes the book if the set store does not list it, and then sends
 * the term over the event bus. Reading turns the stored terms back into clips.
 */
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { SetType } from "@/core/enums/SetType";
import type { EventBus } from "@/core/events/EventBus";
import { reportFailure } from "@/core/utils/reportFailure";
import { SetBuilder } from "@/database/builders/SetBuilder";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { FieldRecord } from "@/state/terms/toFieldValues";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { convertVocabularyToCutClip } from "@/state/video/convertVocabularyToCutClip";
import { VideoConverter } from "../catalogue/VideoConverter";
import type { CutClip } from "./CutClip";

/** Keeps the learner's clips in books, one for each video. */
export class ClipBookDelegate {
  private readonly converter = new VideoConverter();

  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "sets">,
    private readonly userStore: Pick<ObservableUserStore, "existingCurrentUser">,
  ) {}

  /** The clips of a video, the latest first. Undefined where they cannot be read. */
  async loadClipbookById(videoId: string): Promise<CutClip[] | undefined> {
    try {
      const { vocabularyList } = await this.eventBus.request(ActionType.VIDEO__ALL_FETCH, {
        setId: this.getBookId(videoId),
      });
      // The dates are compared as numbers, second minus first, which puts the larger one in front.
      return vocabularyList
        .map(convertVocabularyToCutClip)
        .sort((first, second) => Number(second.createdAt) - Number(first.createdAt));
    } catch (caught) {
      // A failed read is reported and not thrown, so callers must tell undefined from an empty
      // list, which means a book without clips.
      reportFailure(caught, "clips of a video");
      return undefined;
    }
  }

  async addCutClip(clip: CutClip & FieldRecord, videoTitle: string): Promise<void> {
    const setId = this.getBookId(clip.videoId);
    // Commas and brackets would end the field.
    const record = { ...clip, title: encodeURIComponent(clip.title) };
    // The clip's own `_id` becomes the term's id; without one the converter would draw a random
    // id.
    const vocabulary = this.converter.convert(record, clip._id);
    // The book is awaited before the term is sent. If making it fails for another reason than that
    // it exists, the clip is not sent and the caller gets the error.
    if (!this.setStore.sets.has(setId)) await this.addBook(setId, videoTitle);
    await this.eventBus.request(ActionType.VIDEO__ADD, { vocabulary, setId, checkDuplicate: true });
  }

  /** The same on every device of the learner. */
  private getBookId(videoId: string): string {
    return `${this.userStore.existingCurrentUser.userId}_${SetType.CLIP_BOOK}_${videoId}`;
  }

  private async addBook(setId: string, setName: string): Promise<void> {
    const set = new SetBuilder().build(this.userStore.existingCurrentUser.userId, {
      setName,
      learningLanguageCode: "en",
      translatedToLanguageCode: "en",
      setType: SetType.CLIP_BOOK,
    });
    try {
      // `setId` comes after the spread so that the derived id wins over one from the builder;
      // under another id, later reads would not find the book.
      await this.eventBus.request(ActionType.SET__ADD, { set: { ...set, setId } });
    } catch (caught) {
      // The store does not know the books of earlier runs.
      if (toFailure(caught).errorCode !== ErrorCode.SET__ALREADY_EXISTS) throw caught;
    }
  }
}
