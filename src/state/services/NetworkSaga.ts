/*
 * Publishes what the device knows about its connection and its country. The connection and the
 * country are each looked up on request, while later connection changes flow from the network
 * object's subscription into actions. That stream starts only once its own action has been seen.
 */
import { put, take } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Env } from "@/core/config/env";
import { appNetwork } from "@/core/request/appNetwork";
import { listenTo } from "@/core/saga/listenTo";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { background } from "@/core/saga/SagaLoop";
import { serve } from "@/core/saga/serve";
import { locale } from "@/platform/locale";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.NETWORK__CHECK_CONNECTION_SUCCEEDED]: { isConnected: boolean };
    [ActionType.NETWORK__CONNECTION_CHANGED]: { isConnected: boolean };
    /**
     * Empty when the device names no country.
     */
    [ActionType.NETWORK__DETECT_LANGUAGE_SUCCEEDED]: { country: string };
  }
}

/** Tells whether the app is online, and where in the world it is used. */
export class NetworkSaga extends PublicSaga {
  run({ API_URL, LEARNING_URL }: Env) {
    return [
      serve({ request: ActionType.NETWORK__CHECK_CONNECTION }, async () => {
        // The state is read only after this wait, so that the answer describes the network as it
        // is afterwards.
        await appNetwork.hasRecovered();
        const { isConnected } = await appNetwork.getState();
        return { isConnected };
      }),
      serve({ request: ActionType.NETWORK__DETECT_LANGUAGE }, () => ({ country: locale.getCountry() ?? "" })),
      background("connection changes", function* () {
        yield take(ActionType.NETWORK__OBSERVE_CONNECTION_CHANGE);
        // API_URL is joined with a slash and LEARNING_URL without one, so the latter has to bring
        // its own.
        appNetwork.watch(`${API_URL}/get-remote-config`, `${LEARNING_URL}time-server`);
        yield* listenTo(appNetwork.subscribe, function* ({ isConnected }) {
          yield put(createAction(ActionType.NETWORK__CONNECTION_CHANGED, { isConnected }));
        });
      }),
    ];
  }
}
