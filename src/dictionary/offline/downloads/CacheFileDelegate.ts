import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

interface CacheCallbacks {
  caching?(request: { uri: string; languageCode: string }): void;
  cacheSucceeded(filePath: string): void;
  cacheFailed?(failure: Failure): void;
}

/** Keeps a copy of one file from elsewhere on the device. */
export class CacheFileDelegate {
  constructor(private readonly eventBus: EventBus) {}

  readonly cacheFile = (uri: string, languageCode: string, callbacks: CacheCallbacks): void => {
    this.eventBus.pubsub(
      createAction(ActionType.IMG__SYNTHESIZE, { uri, languageCode }),
      group(
        on(ActionType.IMG__SYNTHESIZE, (request: { uri: string; languageCode: string }) =>
          callbacks.caching?.(request),
        ),
        once(ActionType.IMG__SYNTHESIZE_SUCCEEDED, ({ filePath }: { filePath: string }) =>
          callbacks.cacheSucceeded(filePath),
        ),
        once(ActionType.IMG__SYNTHESIZE_FAILED, (failure: Failure) => callbacks.cacheFailed?.(failure)),
      ),
    );
  };
}
