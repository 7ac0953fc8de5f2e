/*
 * Turns a fetched configuration into the form that the store holds, wrapping each language pair so
 * that it can look up its own languages.
 */
import { ActionType } from "../actions/ActionType";
import { ObservableLanguagePair } from "./ObservableLanguagePair";
import type { ObservableRemoteConfigStore } from "./ObservableRemoteConfigStore";
import { type Handlers, StoreReducer } from "./StoreReducer";

export class RemoteConfigStoreReducer extends StoreReducer {
  constructor(private readonly remoteConfigStore: ObservableRemoteConfigStore) {
    super();
  }

  protected override readonly handlers: Handlers = {
    [ActionType.REMOTE_CONFIG__FETCH_SUCCEEDED]: ({ remoteConfig }) => {
      const { languages, supportedLanguagePairs } = remoteConfig;
      // Assigns a new object, because the field is observed by reference: changing the old one in
      // place would notify no view.
      this.remoteConfigStore.remoteConfig = {
        ...remoteConfig,
        supportedLanguagePairs: supportedLanguagePairs.map(
          (pair) => new ObservableLanguagePair(pair, languages),
        ),
      };
    },
  };
}
