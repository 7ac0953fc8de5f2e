/*
 * Turns changes of the system's appearance into actions that carry the app's own theme value. One
 * background listener runs from the subscription to the action; nothing is stored here, and no
 * start-up action is awaited.
 */
import { put } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { Theme } from "@/core/enums/Theme";
import { listenTo } from "@/core/saga/listenTo";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { background } from "@/core/saga/SagaLoop";
import { appearance } from "@/platform/appearance";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.THEME__SYSTEM_MODE_CHANGED]: { systemMode: Theme };
  }
}

export class ThemeSaga extends PublicSaga {
  run() {
    return [
      background("appearance changes", () =>
        listenTo(appearance.subscribe, function* (colorScheme) {
          // Whatever is not exactly "dark", a missing scheme included, counts as light.
          const systemMode = colorScheme === "dark" ? Theme.DARK : Theme.LIGHT;
          yield put(createAction(ActionType.THEME__SYSTEM_MODE_CHANGED, { systemMode }));
        }),
      ),
    ];
  }
}
