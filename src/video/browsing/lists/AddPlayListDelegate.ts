import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { SetType } from "@/core/enums/SetType";
import type { EventBus } from "@/core/events/EventBus";
import { SetBuilder } from "@/database/builders/SetBuilder";
import { random } from "@/platform/random";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";

interface Callbacks {
  onSaveSucceeded(set: { setId: string }): void;
  onSaveFailed?(failure: Failure): void;
}

/** Makes the lists in which learners keep videos and collections. */
export class AddPlayListDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly userStore: Pick<ObservableUserStore, "existingCurrentUser">,
  ) {}

  saveAdd(setName: string, callbacks: Callbacks): void {
    this.add(random.uuid(), setName, SetType.PLAY_LIST, callbacks);
  }

  /** The list of kept videos. */
  createFavoriteAdd(callbacks: Callbacks): void {
    this.addOnly(SetType.FAVOURITE_LIST, "Favorite Video", callbacks);
  }

  /** The list of favourite collections. */
  createFavoriteCourseAdd(callbacks: Callbacks): void {
    this.addOnly(SetType.FAVOURITE_COURSE_LIST, "Favorite Course", callbacks);
  }

  /** A list of which there is one. Every device of the learner makes the same. */
  private addOnly(type: SetType, name: string, callbacks: Callbacks): void {
    this.add(`${this.userStore.existingCurrentUser.userId}_${type}`, name, type, callbacks);
  }

  private add(
    setId: string,
    setName: string,
    setType: SetType,
    { onSaveSucceeded, onSaveFailed }: Callbacks,
  ): void {
    const set = new SetBuilder().build(this.userStore.existingCurrentUser.userId, {
      setName,
      setType,
      learningLanguageCode: "en",
      translatedToLanguageCode: "en",
    });
    this.eventBus.request(ActionType.SET__ADD, { set: { ...set, setId } }).then(
      () => onSaveSucceeded({ setId }),
      (caught) => onSaveFailed?.(toFailure(caught)),
    );
  }
}
