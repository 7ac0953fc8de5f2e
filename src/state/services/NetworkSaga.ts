import { put, take } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { listenTo } from "@/core/saga/listenTo";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { background } from "@/core/saga/SagaLoop";
import { serve } from "@/core/saga/serve";
import { locale } from "@/platform/locale";
import { network } from "@/platform/network";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.NETWORK__CHECK_CONNECTION_SUCCEEDED]: { isConnected: boolean };
    [ActionType.NETWORK__CONNECTION_CHANGED]: { isConnected: boolean };
    [ActionType.NETWORK__DETECT_LANGUAGE_SUCCEEDED]: { country: string };
  }
}

/** Tells whether the device is connected, and where in the world it is used. */
export class NetworkSaga extends PublicSaga {
  run() {
    return [
      serve({ request: ActionType.NETWORK__CHECK_CONNECTION }, async () => {
        const { isConnected } = await network.getState();
        return { isConnected };
      }),
      serve({ request: ActionType.NETWORK__DETECT_LANGUAGE }, () => ({ country: locale.getCountry() ?? "" })),
      background("connection changes", function* () {
        yield take(ActionType.NETWORK__OBSERVE_CONNECTION_CHANGE);
        yield* listenTo(network.subscribe, function* ({ isConnected }) {
          yield put(createAction(ActionType.NETWORK__CONNECTION_CHANGED, { isConnected }));
        });
      }),
    ];
  }
}
