import { action } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { AddVideoDelegate } from "@/dictionary/videos/AddVideoDelegate";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { browsingStrings } from "../browsingStrings";
import type { AddPlayListDelegate } from "../lists/AddPlayListDelegate";
import type { ObservableCourseDetailScreen } from "./ObservableCourseDetailScreen";

/** Keeps a collection among the learner's favourites, and takes it out again. */
export class FavoriteCollectionDelegate {
  /** A second tap waits for nothing: the first one is still being saved. */
  private isSaving = false;

  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservableCourseDetailScreen,
    private readonly setStore: Pick<ObservableSetStore, "favoriteCourse">,
    private readonly addVideoDelegate: AddVideoDelegate,
    private readonly addPlayListDelegate: AddPlayListDelegate,
    private readonly dialogDelegate: Pick<DialogDelegate, "show">,
  ) {}

  loadFavourites(): void {
    const { setId } = this.setStore.favoriteCourse ?? {};
    if (setId === undefined) return;
    this.eventBus.request(ActionType.VIDEO__ALL_FETCH, { setId }).then(
      ({ vocabularyList }) => this.checkExistVideoIsAddFavourite(vocabularyList),
      // It then counts as not kept, and keeping it again makes no second entry.
      () => {},
    );
  }

  readonly toggleAddFavourite = (): void => {
    const { course, vocabularyId, isFavorited } = this.model;
    if (!course.courseID) {
      this.dialogDelegate.show({
        message: browsingStrings.collectionNotFound,
        showCloseButton: true,
        closeOnTouchOutside: true,
      });
      return;
    }
    if (this.isSaving) return;
    this.isSaving = true;
    const { setId } = this.setStore.favoriteCourse ?? {};
    if (vocabularyId !== undefined)
      this.updateFavourite(
        vocabularyId,
        isFavorited ? VocabularyStatus.DELETED : VocabularyStatus.ACTIVE,
        setId,
      );
    else if (setId !== undefined) this.addFavourite(setId);
    else
      this.addPlayListDelegate.createFavoriteCourseAdd({
        onSaveSucceeded: (set) => this.addFavourite(set.setId),
        onSaveFailed: this.release,
      });
  };

  private checkExistVideoIsAddFavourite(favourites: readonly SavedTerm[]): void {
    const { courseID } = this.model.course;
    const kept = favourites.find(({ vocabularyText }) => readVideoFacts(vocabularyText).videoId === courseID);
    if (kept) this.take(kept.vocabularyId, VocabularyStatus.ACTIVE);
  }

  private addFavourite(setId: string): void {
    const { courseID, title, description, backdrop, ...course } = this.model.course;
    const { difficulty, difficultyDescription, primaryCategory } = course;
    const collection = {
      type: "course",
      videoId: courseID,
      title: encodeURIComponent(title),
      description,
      image: backdrop,
      difficulty,
      difficultyDescription,
      primaryCategory,
    };
    this.addVideoDelegate.addVideo(
      collection,
      setId,
      true,
      {
        onAddSucceeded: ({ vocabulary }) => this.take(vocabulary.vocabularyId, VocabularyStatus.ACTIVE),
        onAddFailed: this.release,
      },
      { courseId: courseID },
    );
  }

  private updateFavourite(vocabularyId: string, status: VocabularyStatus, setId = ""): void {
    this.addVideoDelegate.updateStatusVideo(vocabularyId, status, setId, {
      onSucceeded: () => this.take(vocabularyId, status),
      onFailed: this.release,
    });
  }

  @action private take(vocabularyId: string, status: VocabularyStatus): void {
    this.model.vocabularyId = vocabularyId;
    this.model.vocabularyStatus = status;
    this.release();
  }

  private readonly release = (): void => {
    this.isSaving = false;
  };
}
