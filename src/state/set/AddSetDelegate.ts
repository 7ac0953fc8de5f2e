import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import type { RemoteConfig } from "@/core/saga/RemoteConfig";
import type { RootStores } from "@/core/store/RootStores";
import { SetBuilder } from "@/database/builders/SetBuilder";

type Language = Pick<RemoteConfig["languages"][number], "languageCode" | "fullName">;

/** Starts a set for a language, and makes it the one that the learner works on. */
export class AddSetDelegate {
  constructor(private readonly screen: { eventBus: EventBus; rootStore: Pick<RootStores, "userStore"> }) {}

  /** Who learns that language already goes on with the set that they have. */
  async saveAdd({ languageCode, fullName }: Language, translatedToLanguageCode = "en"): Promise<void> {
    const { eventBus, rootStore } = this.screen;
    const set = new SetBuilder().build(rootStore.userStore.existingCurrentUser.userId, {
      setName: fullName,
      learningLanguageCode: languageCode,
      translatedToLanguageCode,
    });
    try {
      await eventBus.request(ActionType.SET__ADD, { set });
    } catch (caught) {
      if (toFailure(caught).errorCode !== ErrorCode.SET__ALREADY_EXISTS) throw caught;
    }
    eventBus.publish(createAction(ActionType.SET__SELECT, { setId: set.setId }));
  }
}
