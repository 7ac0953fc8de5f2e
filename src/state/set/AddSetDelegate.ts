import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import type { RemoteConfig } from "@/core/saga/RemoteConfig";
import { SetBuilder } from "@/database/builders/SetBuilder";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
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
  saveAdd(
    { languageCode, fullName }: Language,
    { onSaveSucceeded, onSaveFailed }: Callbacks,
    translatedToLanguageCode = "en",
  ): void {
    const set = new SetBuilder().build(this.userStore.existingCurrentUser.userId, {
      setName: fullName,
      learningLanguageCode: languageCode,
      translatedToLanguageCode,
    });
    const select = () => {
      this.eventBus.publish(createAction(ActionType.SET__SELECT, { setId: set.setId }));
      onSaveSucceeded();
    };
    this.eventBus.pubsub(
      createAction(ActionType.SET__ADD, { set }),
      group(
        once(ActionType.SET__ADD_SUCCEEDED, select),
        once(ActionType.SET__ADD_FAILED, (failure: Failure) => {
          if (failure.errorCode === ErrorCode.SET__ALREADY_EXISTS) select();
          else onSaveFailed(failure);
        }),
      ),
    );
  }
}
