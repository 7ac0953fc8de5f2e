import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import type { EventBus } from "@/core/events/EventBus";
import { assertExists } from "@/core/utils/assertExists";
import { SetBuilder } from "@/database/builders/SetBuilder";
import type { SetChange } from "@/database/models/SetModel";
import { random } from "@/platform/random";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";

type AddCallbacks = Partial<Omit<SaveCallbacks<{ setId: string }>, "onSaving">>;

interface EditCallbacks {
  onSucceeded?(): void;
  onFailed?(failure: Failure): void;
}

/** Makes, renames and deletes the lists in which learners keep videos and collections. */
export class AddPlayListDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "currentSet">,
    private readonly userStore: Pick<ObservableUserStore, "currentUser">,
  ) {}

  saveAdd(setName: string, callbacks: AddCallbacks): void {
    report(this.add(random.uuid(), setName, SetType.PLAY_LIST), callbacks);
  }

  /** The list of watched videos. */
  createWatchedAdd(callbacks: AddCallbacks = {}): void {
    report(this.addOnly(SetType.WATCHED_LIST, "Watched Video"), callbacks);
  }

  /** The list of kept videos. */
  createFavoriteAdd(callbacks: AddCallbacks): void {
    report(this.addOnly(SetType.FAVOURITE_LIST, "Favorite Video"), callbacks);
  }

  /** The list of favourite collections. */
  createFavoriteCourseAdd(callbacks: AddCallbacks): void {
    report(this.addOnly(SetType.FAVOURITE_COURSE_LIST, "Favorite Course"), callbacks);
  }

  updateNamePlayList(setId: string, setName: string, callbacks: EditCallbacks): void {
    this.edit({ setId, setName }, callbacks);
  }

  deletePlayList(setId: string, callbacks: EditCallbacks): void {
    this.edit({ setId, setStatus: SetStatus.DELETED }, callbacks);
  }

  /** Of a list of which there is one. Every device of the learner makes the same. */
  getOnlyId(type: SetType): string {
    return `${this.userStore.currentUser?.userId}_${type}`;
  }

  private async addOnly(type: SetType, name: string): Promise<string> {
    const setId = this.getOnlyId(type);
    try {
      await this.add(setId, name, type);
    } catch (caught) {
      if (toFailure(caught).errorCode !== ErrorCode.SET__ALREADY_EXISTS) throw caught;
      // A download has brought it meanwhile, and the store may not know yet.
      await this.eventBus.request(ActionType.SET__FETCH_ALL, {});
    }
    return setId;
  }

  private async add(setId: string, setName: string, setType: SetType): Promise<string> {
    const { userId, nativeLanguage } = assertExists(this.userStore.currentUser, "Nobody is signed in.");
    const { currentSet } = this.setStore;
    const set = new SetBuilder().build(userId, {
      setName,
      setType,
      learningLanguageCode: currentSet?.learningLanguageCode ?? "en",
      translatedToLanguageCode: nativeLanguage || (currentSet?.translatedToLanguageCode ?? "en"),
    });
    await this.eventBus.request(ActionType.SET__ADD, { set: { ...set, setId } });
    return setId;
  }

  private edit(set: SetChange, { onSucceeded, onFailed }: EditCallbacks): void {
    this.eventBus.request(ActionType.SET__EDIT, { set }).then(
      () => onSucceeded?.(),
      (caught) => onFailed?.(toFailure(caught)),
    );
  }
}

function report(adding: Promise<string>, { onSaveSucceeded, onSaveFailed }: AddCallbacks): void {
  adding.then(
    (setId) => onSaveSucceeded?.({ setId }),
    (caught) => onSaveFailed?.(toFailure(caught)),
  );
}
