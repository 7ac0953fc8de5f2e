/*
 * Builds the delegates of a look-up in the order in which they need each other: the one for
 * translations comes first, as the one for documents is given that same instance. The caller gets
 * both, so translations asked for directly and those asked for along with a document go through
 * one object.
 */
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import { DocumentDelegate } from "../documents/DocumentDelegate";
import type { ObservableDictionaryState } from "../documents/ObservableDictionaryState";
import type { ObservableFamilyState } from "../documents/ObservableFamilyState";
import { DownloadDelegate } from "../offline/downloads/DownloadDelegate";
import { TranslateFullDelegate } from "../translation/TranslateFullDelegate";

/** Those who ask the translator and the dictionaries about a text. */
export function createLookupDelegates(
  eventBus: EventBus,
  stores: Pick<RootStores, "networkStore" | "downloadStore">,
  model: { dictionaryState: ObservableDictionaryState; familyState: ObservableFamilyState },
) {
  const translateFullDelegate = new TranslateFullDelegate(eventBus, stores);
  // Both states belong to the caller; they are handed on here, not created.
  const { dictionaryState, familyState } = model;
  return {
    translateFullDelegate,
    documentDelegate: new DocumentDelegate(
      translateFullDelegate,
      new DownloadDelegate(eventBus, stores.downloadStore),
      dictionaryState,
      familyState,
    ),
  };
}
