import type { EventBus } from "@/core/events/EventBus";
import type { SetExtraDataName } from "@/core/names/SetExtraDataName";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { saveSetRows } from "./saveSetRows";

/** Reads and saves settings of the current set that are stored one by one. */
export abstract class SetSettingsDelegate<Settings extends object> {
  /** Where each setting is stored. Changed ones are saved in this order. */
  protected abstract readonly names: { readonly [Field in keyof Settings]: SetExtraDataName };
  /** What counts while the learner has chosen nothing. */
  protected abstract readonly defaults: Settings;

  constructor(
    private readonly eventBus: EventBus,
    protected readonly setStore: Pick<ObservableSetStore, "existingCurrentSet">,
  ) {}

  getCurrentSettings(): Settings {
    const set = this.setStore.existingCurrentSet;
    const entries = this.fields.map((field) => [
      field,
      set.getSetting(this.names[field]) ?? this.defaults[field],
    ]);
    return Object.fromEntries(entries);
  }

  /** Only what differs is sent; without any difference it has succeeded at once. */
  async saveSettings(settings: Settings, onProgress?: () => void): Promise<void> {
    const current = this.getCurrentSettings();
    const extraData = this.fields
      .filter((field) => settings[field] !== current[field])
      .map((field) => ({ dataName: this.names[field], dataValue: settings[field] }));
    if (extraData.length > 0) await saveSetRows(this.eventBus, this.setStore, extraData, onProgress);
  }

  private get fields(): (keyof Settings)[] {
    return Object.keys(this.names) as (keyof Settings)[];
  }
}
