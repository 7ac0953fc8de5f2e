/*
 * Sends typed text to the suggestion service over the event bus and reports progress, results and
 * failures through the caller's callbacks. It keeps no results of its own.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";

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

  /**
   * An empty text returns before any request, so no callback runs and the caller has to clear old
   * suggestions itself.
   */
  readonly searchSuggestAction = (text: string, callbacks: SuggestCallbacks): void => {
    if (!text) return;
    // Read anew for each request, so a change of set counts from the next letter on; without a
    // current set it is undefined.
    const hl = this.setStore.currentSet?.learningLanguageCode;
    this.eventBus
      .request(
        ActionType.API_YT__SUGGEST,
        { text, hl, gl: "en" },
        { onProgress: () => callbacks.onGetting?.() },
      )
      .then(
        ({ data }) => callbacks.onSuccess(data),
        (caught) => {
          const failure = toFailure(caught);
          // Every letter that is typed cancels the request before it.
          if (failure.errorCode !== ErrorCode.GENERAL__CANCELLED) callbacks.onFail?.(failure);
        },
      );
  };
}
