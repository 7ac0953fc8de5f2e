import { observableShallow } from "mobx";
import { ObservableStore } from "./ObservableStore";
import { StoredContent } from "./StoredContent";

/** Settings of this device, which are never sent anywhere. Features name theirs by declaration merging. */
export interface LocalSettings {
  [name: string]: unknown;
  optimizeLoadVideo?: boolean;
}

export class ObservableSettingLocalStore extends ObservableStore {
  /** Set its fields, then publish `SETTING_LOCAL_SAVE` to keep them. */
  @observableShallow accessor data: LocalSettings = {};
  private readonly stored = new StoredContent<LocalSettings>("settingLocalStore", {
    take: (stored) => {
      this.data = { ...stored, ...this.data };
    },
    give: () => this.data,
  });

  load(): Promise<void> {
    return this.stored.load();
  }

  save(): void {
    this.stored.save();
  }

  /** They belong to the device, whoever is signed in. */
  override reset(): void {}
}
