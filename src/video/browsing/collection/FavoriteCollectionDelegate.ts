/*
 * Stores a collection as a term in the learner's list of favourite courses and mirrors its id and
 * status in the screen's model. Loading looks for an existing term; toggling adds one the first
 * time and from then on only edits its status. The model is written after the request has
 * succeeded, so the heart follows what is stored.
 */
import { action } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { createVideoTerm } from "../../catalogue/toVideoFields";
import { browsingStrings } from "../browsingStrings";
import { AddPlayListDelegate } from "../lists/AddPlayListDelegate";
import type { ObservableCourseDetailScreen } from "./ObservableCourseDetailScreen";

/** Keeps a collection among the learner's favourites, and takes it out again. */
export class FavoriteCollectionDelegate {
  /** A second tap waits for nothing: the first one is still being saved. */
  private isSaving = false;

  constructor(private readonly screen: OpenScreen<object, ObservableCourseDetailScreen>) {}

  async loadFavourites(): Promise<void> {
    const { eventBus, observableScreen } = this.screen;
    const { listId: setId } = this;
    if (setId === undefined) return;
    // A failed request counts as nothing found, so opening the collection is not disturbed by an
    // error dialog.
    const found = await eventBus.request(ActionType.VIDEO__ALL_FETCH, { setId }).catch(() => undefined);
    // The collection's id is compared with videoId, because addFavourite stores it under that
    // name.
    const kept = found?.vocabularyList.find(
      ({ vocabularyText }) => readVideoFacts(vocabularyText).videoId === observableScreen.course.courseID,
    );
    // One that is not found counts as not kept, and keeping it again makes no second entry.
    if (kept) this.take(kept.vocabularyId, VocabularyStatus.ACTIVE);
  }

  /**
   * The id outlives a removal, which decides the path: the first tap adds a term, the second marks
   * it DELETED, and the third makes that same term ACTIVE again.
   */
  readonly toggleAddFavourite = async (): Promise<void> => {
    const { dialogDelegate, observableScreen } = this.screen;
    const { course, vocabularyId, isFavorited } = observableScreen;
    if (!course.courseID) {
      dialogDelegate.show({
        message: browsingStrings.collectionNotFound,
        showCloseButton: true,
        closeOnTouchOutside: true,
      });
      return;
    }
    if (this.isSaving) return;
    // No await lies between the check and this line, so two taps cannot both get through.
    this.isSaving = true;
    const saving =
      vocabularyId === undefined
        ? this.addFavourite()
        : this.updateFavourite(
            vocabularyId,
            isFavorited ? VocabularyStatus.DELETED : VocabularyStatus.ACTIVE,
          );
    // After a failure the heart still shows what is stored.
    await saving.catch((caught) => dialogDelegate.showSaveFailedDialog(toFailure(caught)));
    // Reached after a failed save as well, since the failure has been caught above. Otherwise the
    // button would stay dead.
    this.isSaving = false;
  };

  /**
   * Read from the store each time, because the list may come into being while the screen is open.
   */
  private get listId(): string | undefined {
    return this.screen.rootStore.setStore.favoriteCourse?.setId;
  }

  private async addFavourite(): Promise<void> {
    const { eventBus, observableScreen, rootStore } = this.screen;
    const lists = new AddPlayListDelegate(eventBus, rootStore.setStore, rootStore.userStore);
    // The list is created with the first favourite, and only if there is none yet.
    const setId = this.listId ?? (await lists.createFavoriteCourseAdd());
    const { courseID, title, description, backdrop, ...course } = observableScreen.course;
    const { difficulty, difficultyDescription, primaryCategory } = course;
    // The id goes in twice: loadFavourites finds the collection again by videoId. The title is
    // percent-encoded, the description is not.
    const collection = {
      type: "course",
      videoId: courseID,
      title: encodeURIComponent(title),
      description,
      image: backdrop,
      difficulty,
      difficultyDescription,
      primaryCategory,
      startTime: 0,
      courseId: courseID,
    };
    const { vocabulary } = await eventBus.request(ActionType.VIDEO__ADD, {
      vocabulary: createVideoTerm(collection, setId),
      setId,
      checkDuplicate: true,
    });
    // Takes the id from the answer, as later toggles must address the term that is really stored.
    this.take(vocabulary.vocabularyId, VocabularyStatus.ACTIVE);
  }

  /**
   * Changes nothing but the status. The model is updated after the request, so a failure leaves
   * the old status on show.
   */
  private async updateFavourite(vocabularyId: string, vocabularyStatus: VocabularyStatus): Promise<void> {
    const vocabulary = { vocabularyId, vocabularyStatus };
    await this.screen.eventBus.request(ActionType.VIDEO__EDIT, { vocabulary, setId: this.listId ?? "" });
    this.take(vocabularyId, vocabularyStatus);
  }

  /**
   * Called after an await, so it needs an action of its own, which also lets id and status change
   * together.
   */
  @action private take(vocabularyId: string, status: VocabularyStatus): void {
    const { observableScreen } = this.screen;
    observableScreen.vocabularyId = vocabularyId;
    observableScreen.vocabularyStatus = status;
  }
}
