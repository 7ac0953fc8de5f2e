import { runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { DownloadDelegate } from "../offline/downloads/DownloadDelegate";
import type { TranslateFullDelegate } from "../translation/TranslateFullDelegate";
import type { ObservableDictionaryState } from "./ObservableDictionaryState";
import type { ObservableFamilyState } from "./ObservableFamilyState";
import type { ObservableLookupState } from "./ObservableLookupState";

/** Looks a word up in the dictionaries, and then its family. Only the last word asked for is shown. */
export class DocumentDelegate {
  private lookUps = 0;

  constructor(
    private readonly translateFullDelegate: Pick<TranslateFullDelegate, "fetchDictionary" | "fetchFamily">,
    private readonly downloads: Pick<DownloadDelegate, "isGenDownloaded">,
    private readonly dictionaryState: ObservableDictionaryState,
    private readonly familyState: ObservableFamilyState,
  ) {}

  /** The dictionary answers without the network. */
  get isOnDevice(): boolean {
    return this.downloads.isGenDownloaded;
  }

  readonly fetchMoreInfo = (text: string): void => {
    this.clear();
    const callbacks = this.follow(this.dictionaryState, (document) => {
      if (document?.families) this.familyState.found = document.families;
      else if (document?.wfamily) this.fetchFamily(document.wfamily);
    });
    this.translateFullDelegate.fetchDictionary(text, this.isOnDevice, callbacks);
  };

  readonly fetchFamily = (key: string): void =>
    this.translateFullDelegate.fetchFamily(key, this.follow(this.familyState));

  readonly clear = (): void => {
    this.lookUps++;
    this.dictionaryState.reset();
    this.familyState.reset();
  };

  private follow<Found>(state: ObservableLookupState<Found>, then?: (found: Found | null) => void) {
    const lookUp = this.lookUps;
    const update = (translateState: ActivityState, change?: () => void) => {
      if (lookUp !== this.lookUps) return;
      runInAction(() => {
        state.translateState = translateState;
        change?.();
      });
    };
    return {
      onTranslating: () => update(ActivityState.ACTIVE),
      onTranslateSucceeded: (found: Found | null) =>
        update(ActivityState.INACTIVE, () => {
          state.found = found;
          then?.(found);
        }),
      onTranslateFailed: ({ errorCode }: { errorCode?: string }) =>
        update(ActivityState.ERROR, () => {
          state.translateError = errorCode;
        }),
    };
  }
}
