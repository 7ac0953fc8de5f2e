import { computed } from "mobx";
import { ObservableStore } from "@/core/store/ObservableStore";
import { ObservableWhatsNewHistoryState } from "./ObservableWhatsNewHistoryState";

export class ObservableWhatsNewHistoryStore extends ObservableStore {
  readonly whatsNewHistoryState = new ObservableWhatsNewHistoryState();

  /** How many notes the learner has not opened. */
  @computed get numUnMark(): number {
    const { markVersion, fullVersions } = this.whatsNewHistoryState;
    return fullVersions.filter(({ version }) => !markVersion.includes(version)).length;
  }

  /** The notes are those of the app, whoever is signed in. */
  override reset(): void {}
}
