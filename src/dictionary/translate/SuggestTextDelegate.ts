import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

interface SuggestCallbacks {
  onGetting?(): void;
  onSuccess(texts: readonly string[]): void;
  onFail?(failure: Failure): void;
}

/** Completes what the learner types into a search box. */
export class SuggestTextDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "currentSet">,
  ) {}

  readonly searchSuggestAction = (
    text: string,
    callbacks: SuggestCallbacks,
    hl = this.setStore.currentSet?.learningLanguageCode,
    gl = "en",
  ): void => {
    if (!text) return;
    this.eventBus.pubsub(
      createAction(ActionType.API_YT__SUGGEST, { text, hl, gl }),
      group(
        on(ActionType.API_YT__SUGGESTING, () => callbacks.onGetting?.()),
        once(ActionType.API_YT__SUGGEST_SUCCEEDED, ({ data }: { data: readonly string[] }) =>
          callbacks.onSuccess(data),
        ),
        once(ActionType.API_YT__SUGGEST_FAILED, (failure: Failure) => callbacks.onFail?.(failure)),
      ),
    );
  };
}
