/*
 * Puts a fetched remote configuration into its store, with the plain language pairs turned into
 * observable ones.
 */
import { ActionType } from "../actions/ActionType";
import type { RemoteConfig } from "../saga/RemoteConfig";
import { ObservableLanguagePair } from "./ObservableLanguagePair";
import type { ObservableRemoteConfigStore } from "./ObservableRemoteConfigStore";
import { StoreReducer } from "./StoreReducer";

export class RemoteConfigStoreReducer extends StoreReducer {
  constructor(private readonly remoteConfigStore: ObservableRemoteConfigStore) {
    super();
  }

  protected override readonly handlers = {
    [ActionType.REMOTE_CONFIG__FETCH_SUCCEEDED]: ({ remoteConfig }: { remoteConfig: RemoteConfig }) => {
      const { languages, supportedLanguagePairs } = remoteConfig;
      // Builds a new object, so the payload stays unchanged. The pairs must come after the spread,
      // or the raw ones would win. Each pair is given the whole language list of the same
      // configuration.
      this.remoteConfigStore.remoteConfig = {
        ...remoteConfig,
        supportedLanguagePairs: supportedLanguagePairs.map(
          (pair) => new ObservableLanguagePair(pair, languages),
        ),
      };
    },
  };
}
