/*
 * Requests a local copy of a file over the event bus and reports the outcome through callbacks,
 * not a returned promise.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";

interface CacheCallbacks {
  caching?(request: { uri: string; languageCode: string }): void;
  cacheSucceeded(filePath: string): void;
  cacheFailed?(failure: Failure): void;
}

/** Keeps a copy of one file from elsewhere on the device. */
export class CacheFileDelegate {
  constructor(private readonly eventBus: EventBus) {}

  readonly cacheFile = (uri: string, languageCode: string, callbacks: CacheCallbacks): void => {
    // Runs before the request is sent, so the caller can show that work has begun.
    callbacks.caching?.({ uri, languageCode });
    // Both handlers sit in one `then`, so an error thrown by `cacheSucceeded` isn't reported as a
    // failed download.
    this.eventBus.request(ActionType.IMG__SYNTHESIZE, { uri, languageCode }).then(
      ({ filePath }) => callbacks.cacheSucceeded(filePath),
      (caught) => callbacks.cacheFailed?.(toFailure(caught)),
    );
  };
}
