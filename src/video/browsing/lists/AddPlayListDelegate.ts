import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import type { EventBus } from "@/core/events/EventBus";
import { assertExists } from "@/core/utils/assertExists";
import { SetBuilder } from "@/database/builders/SetBuilder";
import { random } from "@/platform/random";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";

/** Makes, renames and deletes the lists in which learners keep videos and collections. */
export class AddPlayListDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "currentSet">,
    private readonly userStore: Pick<ObservableUserStore, "currentUser">,
  ) {}

  /** Answers the id of the list, as the other ways to make one do. */
  saveAdd(setName: string): Promise<string> {
    return this.add(random.uuid(), setName, SetType.PLAY_LIST);
  }

  /** The list of watched videos. */
  createWatchedAdd(): Promise<string> {
    return this.addOnly(SetType.WATCHED_LIST, "Watched Video");
  }

  /** The list of kept videos. */
  createFavoriteAdd(): Promise<string> {
    return this.addOnly(SetType.FAVOURITE_LIST, "Favorite Video");
  }

  /** The list of favourite collections. */
  createFavoriteCourseAdd(): Promise<string> {
    return this.addOnly(SetType.FAVOURITE_COURSE_LIST, "Favorite Course");
  }

  updateNamePlayList(setId: string, setName: string): Promise<unknown> {
    return this.eventBus.request(ActionType.SET__EDIT, { set: { setId, setName } });
  }

  deletePlayList(setId: string): Promise<unknown> {
    return this.eventBus.request(ActionType.SET__EDIT, { set: { setId, setStatus: SetStatus.DELETED } });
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
}
