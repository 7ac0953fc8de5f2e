import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { SetType } from "@/core/enums/SetType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import { SetBuilder } from "@/database/builders/SetBuilder";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { VideoConverter } from "@/state/terms/VideoConverter";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import { toVideoFields } from "../catalogue/toVideoFields";

/** Remembers what the learner has watched, and where they stopped. */
export class WatchedVideoDelegate {
  private readonly converter = new VideoConverter();
  private readonly stored = new Set<string>();

  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "watched">,
    private readonly userStore: Pick<ObservableUserStore, "currentUser">,
  ) {}

  /** Call it before `save`. Answers the second at which the learner left the video; 0 for a new one. */
  open(videoId: string, done: (startTime: number) => void): void {
    if (!this.setStore.watched) this.addList();
    const id = this.getId(videoId);
    this.eventBus.request(ActionType.VIDEO__BY_ID_FETCH, { id }).then(
      ({ vocabulary }) => {
        if (vocabulary) this.stored.add(id);
        const isListed = vocabulary?.vocabularyStatus === VocabularyStatus.ACTIVE;
        done(isListed ? readVideoFacts(vocabulary.vocabularyText).startTime : 0);
      },
      () => done(0),
    );
  }

  /** `startTime` is where the learner goes on next time, in seconds. Works while the screen closes. */
  save(video: ObservableVideoSet, startTime: number): void {
    const id = this.getId(video.videoId);
    const facts = { ...toVideoFields(video), startTime: Math.floor(startTime) };
    const vocabulary = this.converter.convert(facts, id);
    const { vocabularyId, vocabularyText, vocabularyStatus } = vocabulary;
    this.eventBus.publish(
      this.stored.has(id)
        ? createAction(ActionType.VIDEO__EDIT, {
            vocabulary: { vocabularyId, vocabularyText, vocabularyStatus },
          })
        : createAction(ActionType.VIDEO__ADD, { vocabulary, setId: this.listId, checkDuplicate: true }),
    );
    this.stored.add(id);
  }

  /** Every device of the learner makes the same list. */
  private get listId(): string {
    return this.setStore.watched?.setId ?? `${this.userStore.currentUser?.userId}_${SetType.WATCHED_LIST}`;
  }

  private getId(videoId: string): string {
    return `${this.listId}_${videoId}`;
  }

  private addList(): void {
    const { userId } = this.userStore.currentUser ?? {};
    if (!userId) return;
    const set = new SetBuilder().build(userId, {
      setName: "Watched Video",
      learningLanguageCode: "en",
      translatedToLanguageCode: "en",
      setType: SetType.WATCHED_LIST,
    });
    this.eventBus.publish(createAction(ActionType.SET__ADD, { set: { ...set, setId: this.listId } }));
  }
}
