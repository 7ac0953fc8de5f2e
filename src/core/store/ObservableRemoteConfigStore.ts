import { observableRef } from "mobx";
import type { RemoteConfig } from "../saga/RemoteConfig";
import { assertExists } from "../utils/assertExists";
import type { ObservableLanguagePair } from "./ObservableLanguagePair";
import { ObservableStore } from "./ObservableStore";

/** The server's settings. They come as a whole, and are replaced as a whole. */
export interface ObservableRemoteConfig extends Omit<RemoteConfig, "supportedLanguagePairs"> {
  supportedLanguagePairs: readonly ObservableLanguagePair[];
}

export class ObservableRemoteConfigStore extends ObservableStore {
  @observableRef accessor remoteConfig: ObservableRemoteConfig | undefined;

  /** For code that runs only when the settings have arrived. */
  get existingRemoteConfig(): ObservableRemoteConfig {
    return assertExists(this.remoteConfig, "The remote configuration is not loaded yet");
  }

  override reset(other: ObservableRemoteConfigStore): void {
    this.remoteConfig = other.remoteConfig;
  }
}
