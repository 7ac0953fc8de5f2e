/*
 * Keeps the connection state, the country and the learner's presumed native language in the
 * network store. A connection check and a later change carry the same field, so they share one
 * handler.
 */
import type { PayloadOf } from "../actions/ActionPayloads";
import { ActionType } from "../actions/ActionType";
import { languageTable } from "../config/languageTable";
import type { ObservableNetworkStore } from "./ObservableNetworkStore";
import { type Handlers, StoreReducer } from "./StoreReducer";

export class NetworkStoreReducer extends StoreReducer {
  constructor(private readonly networkStore: ObservableNetworkStore) {
    super();
  }

  /**
   * Defined before the table, which would otherwise pick up undefined.
   */
  private readonly setConnection = ({ isConnected }: PayloadOf<ActionType.NETWORK__CONNECTION_CHANGED>) => {
    this.networkStore.isConnected = isConnected;
  };

  protected override readonly handlers: Handlers = {
    [ActionType.NETWORK__CHECK_CONNECTION_SUCCEEDED]: this.setConnection,
    [ActionType.NETWORK__CONNECTION_CHANGED]: this.setConnection,
    [ActionType.NETWORK__DETECT_LANGUAGE_SUCCEEDED]: ({ country }) => {
      // The first match wins, so the table's order decides for a country listed under several
      // languages.
      const language = languageTable.find(({ countryCodes }) => countryCodes.includes(country));
      this.networkStore.countryCode = country;
      // A country that no language lists gets English.
      this.networkStore.langNativeCode = language?.code || "en";
    },
  };
}
