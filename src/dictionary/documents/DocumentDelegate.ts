import { runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableDownloadStore } from "@/state/download/ObservableDownloadStore";
import type { TranslateFullDelegate } from "../translation/TranslateFullDelegate";
import type { DictionaryDocument, WordFamily } from "./DictionaryDocument";
import type { ObservableDictionaryState } from "./ObservableDictionaryState";
import type { ObservableFamilyState } from "./ObservableFamilyState";

/** Looks a word up in the dictionaries, and then its family. Only the last word asked for is shown. */
export class DocumentDelegate {
  private text = "";

  constructor(
    private readonly translateFullDelegate: Pick<TranslateFullDelegate, "getDictionary" | "getFamily">,
    private readonly downloadStore: Pick<ObservableDownloadStore, "downloadState">,
    private readonly dictionaryState: ObservableDictionaryState,
    private readonly familyState: ObservableFamilyState,
  ) {}

  readonly getMoreInfo = (text: string): void => {
    this.clear();
    this.text = text;
    const { isDownloaded } = this.downloadStore.downloadState;
    const callbacks = this.follow(this.dictionaryState, (document: DictionaryDocument | null) => {
      this.dictionaryState.dictionary = document;
      if (document?.families) this.familyState.family = document.families;
      else if (document?.wfamily) this.getFamily(document.wfamily);
    });
    this.translateFullDelegate.getDictionary(text, isDownloaded, callbacks);
  };

  readonly getFamily = (key: string): void => {
    const callbacks = this.follow(this.familyState, (family: WordFamily | null) => {
      this.familyState.family = family;
    });
    this.translateFullDelegate.getFamily(key, callbacks);
  };

  readonly clear = (): void => {
    this.text = "";
    this.dictionaryState.reset();
    this.familyState.reset();
  };

  private follow<Found>(
    state: Pick<ObservableDictionaryState, "translateState" | "translateError">,
    take: (found: Found) => void,
  ) {
    const { text } = this;
    const update = (translateState: ActivityState, change?: () => void) => {
      if (this.text !== text) return;
      runInAction(() => {
        state.translateState = translateState;
        change?.();
      });
    };
    return {
      onTranslating: () => update(ActivityState.ACTIVE),
      onTranslateSucceeded: (found: Found) => update(ActivityState.INACTIVE, () => take(found)),
      onTranslateFailed: ({ errorCode }: { errorCode?: string }) =>
        update(ActivityState.ERROR, () => {
          state.translateError = errorCode;
        }),
    };
  }
}
