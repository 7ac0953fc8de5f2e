import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { AddVideoDelegate } from "@/dictionary/videos/AddVideoDelegate";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import type { AddPlayListDelegate } from "../lists/AddPlayListDelegate";
import type { ObservableCourseDetailScreen } from "./ObservableCourseDetailScreen";

/** Keeps a collection among the learner's favourites, and takes it out again. */
export class FavoriteCollectionDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservableCourseDetailScreen,
    private readonly setStore: Pick<ObservableSetStore, "favoriteCourse">,
    private readonly addVideoDelegate: AddVideoDelegate,
    private readonly addPlayListDelegate: AddPlayListDelegate,
  ) {}

  load(): void {
    const { setId } = this.setStore.favoriteCourse ?? {};
    if (setId === undefined) return;
    this.eventBus.request(ActionType.VIDEO__ALL_FETCH, { setId }).then(
      ({ vocabularyList }) => {
        const { courseID } = this.model.course;
        const kept = vocabularyList.find(
          ({ vocabularyText }) => readVideoFacts(vocabularyText).videoId === courseID,
        );
        this.take(kept?.vocabularyId);
      },
      // It then counts as not kept, and keeping it again makes no second entry.
      () => {},
    );
  }

  readonly toggleAddFavourite = (): void => {
    const { vocabularyId } = this.model;
    const { setId } = this.setStore.favoriteCourse ?? {};
    if (vocabularyId !== undefined) this.remove(vocabularyId, setId);
    else if (setId !== undefined) this.add(setId);
    else this.addPlayListDelegate.createFavoriteCourseAdd({ onSaveSucceeded: (set) => this.add(set.setId) });
  };

  private add(setId: string): void {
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
      { onAddSucceeded: ({ vocabulary }) => this.take(vocabulary.vocabularyId) },
      0,
      courseID,
    );
  }

  private remove(vocabularyId: string, setId = ""): void {
    this.addVideoDelegate.updateStatusVideo(vocabularyId, VocabularyStatus.DELETED, setId, {
      onSucceeded: () => this.take(undefined),
    });
  }

  private take(vocabularyId: string | undefined): void {
    runInAction(() => {
      this.model.vocabularyId = vocabularyId;
    });
  }
}
