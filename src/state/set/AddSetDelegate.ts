import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import type { RemoteConfig } from "@/core/saga/RemoteConfig";
import { SetBuilder } from "@/database/builders/SetBuilder";
import type { ObservableUserStore } from "../user/ObservableUserStore";

type Language = Pick<RemoteConfig["languages"][number], "languageCode" | "fullName">;

interface Callbacks {
  onSaveSucceeded(): void;
  onSaveFailed(failure: Failure): void;
}

/** Starts a set for a language, and makes it the one that the learner works on. */
export class AddSetDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly userStore: ObservableUserStore,
  ) {}

  /** Who learns that language already goes on with the set that they have. */
  async saveAdd(
    { languageCode, fullName }: Language,
    { onSaveSucceeded, onSaveFailed }: Callbacks,
    translatedToLanguageCode = "en",
  ): Promise<void> {
    const set = new SetBuilder().build(this.userStore.existingCurrentUser.userId, {
      setName: fullName,
      learningLanguageCode: languageCode,
      translatedToLanguageCode,
    });
    try {
      await this.eventBus.request(ActionType.SET__ADD, { set });
    } catch (caught) {
      const failure = toFailure(caught);
      if (failure.errorCode !== ErrorCode.SET__ALREADY_EXISTS) return onSaveFailed(failure);
    }
    this.eventBus.publish(createAction(ActionType.SET__SELECT, { setId: set.setId }));
    onSaveSucceeded();
  }
}
