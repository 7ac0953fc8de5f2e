/*
 * Records in the network store whether there is a connection, and which country and language were
 * detected. The check and later changes share one handler, so both write the same flag.
 */
import { ActionType } from "../actions/ActionType";
import { languageTable } from "../config/languageTable";
import type { ObservableNetworkStore } from "./ObservableNetworkStore";
import { StoreReducer } from "./StoreReducer";

export class NetworkStoreReducer extends StoreReducer {
  constructor(private readonly networkStore: ObservableNetworkStore) {
    super();
  }

  private readonly setConnection = ({ isConnected }: { isConnected: boolean }) => {
    this.networkStore.isConnected = isConnected;
  };

  protected override readonly handlers = {
    [ActionType.NETWORK__CHECK_CONNECTION_SUCCEEDED]: this.setConnection,
    [ActionType.NETWORK__CONNECTION_CHANGED]: this.setConnection,
    [ActionType.NETWORK__DETECT_LANGUAGE_SUCCEEDED]: ({ country }: { country: string }) => {
      // The first entry that lists the country wins, so the table's order decides when several do;
      // a country that no entry lists gives "en".
      const language = languageTable.find(({ countryCodes }) => countryCodes.includes(country));
      this.networkStore.countryCode = country;
      this.networkStore.langNativeCode = language?.code || "en";
    },
  };
}
